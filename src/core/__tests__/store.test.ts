/*
 * Sends actions to the app's real store and checks the state that results, including the reset,
 * unknown actions and thunks. The tests share this one store, so what one of them dispatches is
 * still there in the next.
 */
import { Store } from '../store/Store';

const { dispatch, getState } = Store;

test('a reset empties all slices except the one of the guest', () => {
  // This has to be the initial state, since the reset is compared with it. The test therefore
  // comes before the others that fill slices.
  const first = getState();
  dispatch({ type: 'GUEST_LOGIN_DETAILS_SAVE', playload: 'guest token' });
  dispatch({ type: 'GET_QUIZ_LISTING', playload: [{ id: 1 }] });
  dispatch({ type: 'DASHBOARD_POST_TO_PAGE_NO_STATE_CHANGE', playload: 4 });
  dispatch({ type: 'SET_ALL_COLOR_SIZE', payload: ['red'] });
  dispatch({ type: 'RESET_APP', playload: null });
  expect(getState()).toEqual({ ...first, guestLoginReducer: { guestLoginInfo: 'guest token' } });
});

test('an unknown action doesn’t change the state', () => {
  const before = getState();
  dispatch({ type: 'VALIDATE_SESSION_STATE_CHANGE', playload: 1 });
  // The state is the same object, not just an equal one, so nothing that compares references sees
  // a change.
  expect(getState()).toBe(before);
});

test('each action takes its value from its own field, `payload` or `playload`', () => {
  dispatch({ type: 'SET_CART_ITEM_COUNT', payload: 3, playload: 4 });
  expect(getState().storeReducer.cartItemCount).toBe(3);
  // This action reads `playload`, so the 3 in `payload` is not taken over.
  dispatch({ type: 'ORVO_MUSIC_PLAYLIST_LIKES_DATA_STATE_CHANGE', payload: 3 });
  expect(getState().orvomusicReducer.LikesCount).toBeUndefined();
});

test('`dispatch` returns the result of a thunk', async () => {
  expect(await dispatch(async (_dispatch, state) => state().chatReducer.msgUnreadCount)).toBe(0);
});
