import { type Area, type Call, done, forMember, type Handler, refused } from '../frame.ts';
import { meets } from '../friends/relations.ts';
import { type Member, memberById } from '../members.ts';
import { type News, notify } from '../notifications.ts';
import { now } from '../times.ts';
import { askedBy, askingFor, connectedFor, connectedWith, setConnection } from './connections.ts';
import { familyIn, hobbiesIn, profileIn } from './creating.ts';
import { matches, othersFor } from './matches.ts';
import { communities, heights, hobbies, incomes, qualifications, religions } from './options.ts';
import { cities, countries, statesOf } from './places.ts';
import { preferenceData, preferenceOf, updatePreference } from './preferences.ts';
import { isApproved, type Profile, profileFor, profiles } from './profiles.ts';
import { seedProfiles } from './seed.ts';

const GONE = 'This profile is not available.';
const TAKEN_BACK = 'This request is no longer there.';

const options = (rows: unknown) => forMember(() => done(rows));

const matchList = (list: Parameters<typeof matches>[0]) =>
  forMember(({ member, fields }) => {
    const { data, ...pages } = matches(list, member, fields.page);
    return done(data, pages);
  });

/** A path for members who have a matrimony profile. */
const forOwner = (
  handler: (call: Call & { member: Member; own: Profile }) => ReturnType<Handler>,
) =>
  forMember((call) => {
    const own = profiles.get(call.member.id);
    return own ? handler({ ...call, own }) : refused('Please create your matrimony profile first.');
  });

/** What somebody who is approved does to another, whom the form names. */
const withOther = (act: (call: Call & { member: Member }, other: Profile) => string | undefined) =>
  forOwner((call) => {
    const other = profiles.get(call.fields.request_user_id);
    if (!isApproved(call.own)) return refused('Your profile is still waiting for its approval.');
    if (!other || other === call.own || !meets(call.member.id, other.id)) return refused(GONE);
    const message = act(call, other);
    return message ? done('', { message }) : refused(TAKEN_BACK);
  });

const requestNews = (from: Member): News => ({
  from,
  type: '14',
  subject: 'Matrimony',
  message: `${from.full_name} would like to get to know you.`,
  other: from.id,
});

const connectionNews = (from: Member): News => ({
  from,
  type: '15',
  subject: 'Matrimony',
  message: `${from.full_name} would like to get to know you too.`,
  other: from.id,
});

const newcomerNews = (from: Member): News => ({
  from,
  type: '15',
  subject: 'Matrimony',
  message: `${from.full_name} has a matrimony profile now.`,
  other: from.id,
});

const matchesNews = (from: Member): News => ({
  from,
  type: '16',
  subject: 'Matrimony',
  message: 'There are new profiles that may suit you.',
  other: from.id,
});

function accept(member: Member, other: Profile): string {
  setConnection(member.id, other.id, '1');
  notify(other.id, connectionNews(member));
  return `${other.first_name} and you are connected now.`;
}

/** The answers to a request, by their codes; one who has asked takes the request back with "2". */
function answer(code: string, member: Member, other: Profile): string | undefined {
  const state = connectedFor(member.id, other.id);
  const isAsked = askingFor(member.id).includes(other.id);
  // It may come again because its answer was lost.
  if (code === '1' && state === '1') return `${other.first_name} and you are connected now.`;
  if (code === '1' && isAsked) return accept(member, other);
  if (code === '2' && ['0', '2', '5'].includes(state)) {
    if (state === '0') setConnection(member.id, other.id, isAsked ? '2' : '5');
    return 'The request has been removed.';
  }
  if (code === '3' && ['1', '3'].includes(state)) {
    if (state === '1') setConnection(member.id, other.id, '3');
    return `${other.first_name} and you are no longer connected.`;
  }
}

/** Members as the lists of connections show them. */
const people = (ids: (member: number) => number[]) =>
  forMember(({ member }) =>
    done(
      ids(member.id).flatMap((id) => {
        const profile = profiles.get(id);
        if (!profile) return [];
        const { user_id, username, first_name, last_name, file_names } = profileFor(
          member.id,
          profile,
        );
        const full_name = `${first_name} ${last_name}`;
        return { user_id, full_name, username, file_path: file_names[0] };
      }),
    ),
  );

export const matrimony: Area = {
  seed: seedProfiles,

  news: (member, round) => {
    const asking = memberById(askingFor(member.id)[round]);
    const connected = memberById(connectedWith(member.id)[round]);
    const newcomer = memberById(othersFor(member)[round]?.id);
    return [
      ...(asking ? [requestNews(asking)] : []),
      ...(connected ? [connectionNews(connected)] : []),
      ...(newcomer ? [newcomerNews(newcomer), matchesNews(newcomer)] : []),
    ];
  },

  paths: {
    'api/getReligion': options(religions),
    'api/getCommunity': options(communities),
    'api/getPreferenceQualificationConfig': options(qualifications),
    'api/getHeightList': options(heights),
    'api/getIncomeList': options(incomes),
    'api/getHobby': options(hobbies),
    'api/getCountry': options(countries),

    'api/getState': forMember(({ fields }) => {
      const country = countries.find(({ id }) => String(id) === fields.country_id);
      return country ? done(statesOf(country)) : refused('Please choose a country.');
    }),

    /** The cities of a state, or those of a country. */
    'api/getCity': forMember(({ fields: { state_id, country_id } }) =>
      done(
        cities.filter((city) =>
          state_id ? String(city.state_id) === state_id : String(city.country_id) === country_id,
        ),
      ),
    ),

    'api/AddUserMatrimonyDetails': forMember((call) => {
      const { id } = call.member;
      if (profiles.get(id)) return refused('You have a matrimony profile already.');
      const form = profileIn(call);
      if (typeof form === 'string') return refused(form);
      profiles.add({ ...form.answers, id, created: now(), pictures: form.pictures, hobbies: [] });
      return done('', { message: 'Your profile has been created.' });
    }),

    'api/AddUserFamilyDetails': forOwner(({ own, fields }) => {
      const family = familyIn(fields);
      if (typeof family === 'string') return refused(family);
      own.family = family;
      return done();
    }),

    'api/AddUserHobby': forOwner(({ own, fields }) => {
      const chosen = hobbiesIn(fields);
      if (typeof chosen === 'string') return refused(chosen);
      own.hobbies = chosen;
      return done();
    }),

    /** Somebody's profile; an empty record for members who have none of their own yet. */
    'api/getUserDetails': forMember(({ member, fields }) => {
      const profile = profiles.get(fields.user_id);
      if (Number(fields.user_id) === member.id) {
        return done(profile ? profileFor(member.id, profile) : {});
      }
      const isShown = profile && isApproved(profile) && meets(member.id, profile.id);
      return isShown ? done(profileFor(member.id, profile)) : refused(GONE);
    }),

    'api/matrimonyDashboard': forMember(({ member }) =>
      done({
        featured: matches('featured', member).data,
        newMatches: matches('new', member).data,
        banner: [{ filename: 'family-at-sunset.jpg' }, { filename: 'flowers.jpg' }],
      }),
    ),

    'api/getNewMatches': matchList('new'),
    'api/getFeaturedMatches': matchList('featured'),
    'api/getDailyMatches': matchList('daily'),
    'api/getMyMatches': matchList('mine'),
    'api/getNearMeMatches': matchList('near'),

    'api/addConnection': withOther(({ member }, other) => {
      if (askingFor(member.id).includes(other.id)) return accept(member, other);
      if (!['0', '1'].includes(connectedFor(member.id, other.id))) {
        setConnection(member.id, other.id, '0');
        notify(other.id, requestNews(member));
      }
      return `${other.first_name} has your request.`;
    }),

    'api/acceptRejectConnectionRequest': withOther(({ member, fields }, other) =>
      answer(fields.status, member, other),
    ),

    'api/getSentConnectionRequest': people(askedBy),
    'api/getConnectionRequest': people(askingFor),
    'api/getAcceptConnection': people(connectedWith),
    'api/getAcceptConnectionOnlyId': forMember(({ member }) =>
      done(connectedWith(member.id).join()),
    ),

    'api/getPartnerpreference': forOwner(({ own }) => done(preferenceData(preferenceOf(own)))),

    'api/UpdatePartnerPrefrences': forOwner(({ own, fields }) => {
      const fault = updatePreference(preferenceOf(own), fields);
      return fault ? refused(fault) : done('', { message: 'Your preferences have been saved.' });
    }),
  },
};
