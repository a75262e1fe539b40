import { ApiList } from '../ApiList';
import { submitForm } from '../request';
import type { ApiReply } from '../reply';
import { forThisLogin } from '../session';
import { KeyValueStore, parsed, Storeddata } from '../storage';
import { change, type Thunk } from '../store/Store';
import { pagedLoad, saveCache } from './load';
import type { CountryRow, FeedPost, UserProfileData } from './records';

/** The member's own posts, page by page. */
export const getUserProfilePostData = pagedLoad<FeedPost, UserProfileData>({
  path: ApiList.GET_PROFILE,
  fields: { datatype: '1' },
  itemsOf: (data) => data.post ?? [],
  lastPageOf: (reply) => reply.data?.post?.[0]?.last_page,
  shown: (state) => state.globalReducer.ProfilePostData,
  show: (posts) => change('PROFILE_POST_DATA_STATE_CHANGE', posts),
  pages: (pageNo, lastPage) => [
    change('PROFILE_POST_TO_PAGE_NO_STATE_CHANGE', pageNo),
    change('PROFILE_POST_TO_LAST_PAGE_STATE_CHANGE', lastPage),
  ],
  cacheKey: 'ProfilepostStoredData',
  cacheFirst: false,
});

/** The own posts as they were stored last, unless newer ones are shown. */
export const showStoredOwnPosts = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const posts = parsed<FeedPost[]>(await forThisLogin(KeyValueStore.get('ProfilepostStoredData')));
  if (posts && !getState().globalReducer.ProfilePostData)
    dispatch(change('PROFILE_POST_DATA_STATE_CHANGE', posts));
};

/** The own profile record: keeps the given one, or brings the stored one back. */
export function setProfileDataAction(profile?: UserProfileData | null): Thunk<Promise<void>> {
  return async (dispatch, getState) => {
    const shown = getState().globalReducer.myProfileData;
    if (profile) void saveCache('logindetails', profile);
    const record = profile ?? (await forThisLogin(Storeddata.retrieveLoginData()));
    // What has come while the copy was being read is newer than the copy.
    const isNewer = getState().globalReducer.myProfileData === shown;
    if (record && isNewer) dispatch(change('MY_PROFILE_DATA_STATE_CHANGE', record));
  };
}

/** The countries with their dialling codes. */
export const CallGetCountryCodeApi = (): Thunk<Promise<void>> => async (dispatch) => {
  const outcome = await submitForm<CountryRow[]>({ path: ApiList.GET_COUNTRY_CODE, token: 'none' });
  if (outcome.kind === 'done') {
    dispatch(change('COUNTRY_CODE_LISTING', outcome.reply as ApiReply<CountryRow[]>));
  }
};
