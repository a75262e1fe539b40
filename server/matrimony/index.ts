/*
 * Ties the matrimony features to the app's paths: option lists, creating and reading profiles,
 * match lists and preferences. A profile has the id of its member and is created in one call;
 * family, hobbies and preferences then go through forOwner, which refuses members without a
 * profile. Handlers that read a profile form get either a value or a text, and return the text as
 * a refusal before anything is changed. Requests between members are left to the second area in
 * the exported list.
 */
import { type Area, done, forMember, refused } from '../frame.ts';
import { type Member, memberById } from '../members.ts';
import type { News } from '../notifications.ts';
import { now } from '../times.ts';
import { forOwner, GONE, isShown } from './access.ts';
import { connecting } from './connecting.ts';
import { familyIn, hobbiesIn, profileIn } from './creating.ts';
import { matches, othersFor } from './matches.ts';
import { communities, heights, hobbies, incomes, qualifications, religions } from './options.ts';
import { cities, countries, statesOf } from './places.ts';
import { preferenceData, preferenceOf, updatePreference } from './preferences.ts';
import { profileFor, profiles } from './profiles.ts';
import { seedProfiles } from './seed.ts';

const options = (rows: unknown) => forMember(() => done(rows));

const matchList = (list: Parameters<typeof matches>[0]) =>
  forMember(({ member, fields }) => {
    // `pages` holds what is left, the `total_page`, and is handed to `done` apart from the list.
    const { data, ...pages } = matches(list, member, fields.page);
    return done(data, pages);
  });

/**
 * Shares the type "15" with the news about an accepted request in connecting.ts.
 */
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

/** The options of the forms, the profiles, the matches and the preferences. */
const finding: Area = {
  seed: seedProfiles,

  news: (member, round) => {
    // othersFor also works without a profile, by the gender of the member, so this test is what
    // keeps the news from members who have none.
    const others = profiles.get(member.id) ? othersFor(member) : [];
    const newcomer = memberById(others[round]?.id);
    if (!newcomer) return [];
    // The list runs from the newest: round 0 gives the newest profile plus the news about matches,
    // round 1 only the second newest.
    return [newcomerNews(newcomer), ...(round ? [] : [matchesNews(newcomer)])];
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
      // Keeps one profile per member: a repeated form is refused and leaves the existing profile
      // as it is.
      if (profiles.get(id)) return refused('You already have a matrimony profile.');
      const form = profileIn(call);
      if (typeof form === 'string') return refused(form);
      // Starts without hobbies and family; the two calls below fill them in, and the featured list
      // passes over the profile until then.
      profiles.add({ ...form.answers, id, created: now(), pictures: form.pictures, hobbies: [] });
      return done('', { message: 'Your profile has been created.' });
    }),

    'api/AddUserFamilyDetails': forOwner(({ own, fields }) => {
      const family = familyIn(fields);
      if (typeof family === 'string') return refused(family);
      // Skipped details arrive as undefined and replace any given before.
      own.family = family;
      return done();
    }),

    'api/AddUserHobby': forOwner(({ own, fields }) => {
      const chosen = hobbiesIn(fields);
      if (typeof chosen === 'string') return refused(chosen);
      own.hobbies = chosen;
      return done();
    }),

    /** A profile. The answer is an empty record if it is the member's own and doesn't exist yet. */
    'api/getUserDetails': forMember(({ member, fields }) => {
      const profile = profiles.get(fields.user_id);
      // The member's own profile bypasses isShown, so it can be read while it waits for approval.
      if (Number(fields.user_id) === member.id) {
        return done(profile ? profileFor(member.id, profile) : {});
      }
      // A missing profile and a hidden one get the same refusal, so the caller can't tell them
      // apart.
      return profile && isShown(member, profile)
        ? done(profileFor(member.id, profile))
        : refused(GONE);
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

    'api/getPartnerpreference': forOwner(({ own }) => done(preferenceData(preferenceOf(own)))),

    'api/UpdatePartnerPrefrences': forOwner(({ own, fields }) => {
      const fault = updatePreference(preferenceOf(own), fields);
      return fault ? refused(fault) : done('', { message: 'Your preferences have been saved.' });
    }),
  },
};

export const matrimony: Area[] = [finding, connecting];
