/*
 * Sends the matrimony requests as signed-in members would and checks the answers, from creating a
 * profile to connections, matches and preferences. formOf turns readable names into the ids that
 * the server lists, create posts that form with photos, and profileOf reads a profile back. The
 * tests change the server's data, and the first two both need Anna without a profile, so they rely
 * on fresh sample data. One test moves the clock on by an hour, another replaces Date and then
 * resets the data.
 */
import dayjs from 'dayjs';
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { reset } from '../areas.ts';
import { dateText, HOUR, pass } from '../times.ts';
import { heard, root, signIn } from './community.ts';

interface Option {
  id: number;
  name: string;
  title: string;
}
/**
 * connected is a code in text form: the tests below meet '5' for no link, '0' for an open request,
 * '1' for connected, '2' after a refusal and '3' after a removal. The index signature leaves the
 * other fields unknown, so they need a cast.
 */
interface Entry {
  user_id: number;
  connected: string;
  [field: string]: unknown;
}

type Caller = ReturnType<typeof signIn>;

/**
 * A row may carry title instead of name, hence the fallback. Without a match, reading id throws,
 * so a renamed option stops the test here instead of sending an undefined id.
 */
const idIn = (rows: Option[], text: string) =>
  rows.find(({ name, title }) => (name ?? title) === text)!.id;

/** The form of a woman from Kochi, with the given changes. */
async function formOf(member: Caller, changes: Record<string, string | number> = {}) {
  const list = async (path: string, fields = {}) =>
    (await member.post<Option[]>(path, fields)).data;
  const country_id = idIn(await list('getCountry'), 'India');
  const state_id = idIn(await list('getState', { country_id }), 'Kerala');
  const city_id = idIn(await list('getCity', { state_id }), 'Kochi');
  // The changes come last and so replace the values here, but the ids above aren't looked up
  // again: { country_id: 1 } still goes out with Kerala and Kochi. The test of mistakes needs that
  // to build forms that contradict themselves.
  return {
    profile_for: 1,
    gender: 2,
    first_name: 'Anna',
    last_name: 'Berg',
    dob: '1990-05-01',
    phone: '9876543210',
    email: 'anna@vellora.test',
    religion_id: idIn(await list('getReligion'), 'Lutheran'),
    community_id: idIn(await list('getCommunity'), 'Swedish'),
    language_id: idIn(await list('language_list'), 'Swedish'),
    country_id,
    state_id,
    city_id,
    marital_status: 1,
    diet: 1,
    height_id: 20,
    children_status: '',
    no_of_children: '',
    h_qualification: 5,
    h_college1: 'Fennbridge College',
    work_status: 1,
    work_with: 2,
    other_work_with_desc: '',
    occupation: 'Teacher',
    current_compony: 'Larkmere School',
    annual_income_from: 3,
    annual_income_to: 5,
    my_self_desc: ' Sings. ',
    ...changes,
  };
}

async function create(
  member: Caller,
  changes: Record<string, string | number> = {},
  photos = ['1700000000000_1', '1700000000001_1'],
) {
  // Each file holds its own name as its content, so the text of a downloaded photo tells which one
  // it is.
  const files = photos.map((name) => new File([name], name, { type: 'image/jpeg' }));
  const form = await formOf(member, changes);
  return member.post('AddUserMatrimonyDetails', { ...form, 'image[]': files });
}

/**
 * With one argument the default makes members look at their own profile; with two, the first
 * member asks for the profile of the second.
 */
const profileOf = async (viewer: Caller, { id } = viewer) =>
  (await viewer.post<Entry>('getUserDetails', { user_id: id })).data;

test('a member can create one profile, which others see when it is approved an hour later', async () => {
  const [anna, daniel] = [signIn('anna'), signIn('daniel')];
  assert.deepEqual(await profileOf(anna), {});
  assert.equal((await create(anna)).status, 200);
  assert.match((await create(anna)).message, /already/);

  const family = { mother_name: 'Karin', father_name: 'Nils', financial_status: 'Middle' };
  const given = { is_available_family_details: 1, birth_place: 'Uppsala' };
  await anna.post('AddUserFamilyDetails', { ...family, ...given });
  const interest = JSON.stringify([{ interest_id: 9 }, { interest_id: 2 }]);
  await anna.post('AddUserHobby', { interest, is_available_hobby_details: 1 });

  const own = await profileOf(anna);
  const place = { city_name: 'Kochi', state_name: 'Kerala', country_name: 'India' };
  const names = { religion_name: 'Lutheran', language_name: 'Swedish', community_name: 'Swedish' };
  // The form sent only ids, and the answer has their names. height_id 20 comes back as 5 feet 7
  // inches, and is_approved is still '0'.
  assert.partialDeepStrictEqual(own, { ...place, ...names, is_approved: '0', feet: 5, inch: 7 });
  assert.deepEqual(
    (own.hobby as Option[]).map(({ id }) => id),
    [9, 2],
  );
  assert.partialDeepStrictEqual(own.family_details, {
    father_name: 'Nils',
    native_place: 'Uppsala',
  });
  const photos = (own.file_names as string[]).map(async (path) =>
    (await fetch(root() + path)).text(),
  );
  assert.deepEqual(await Promise.all(photos), ['1700000000000_1', '1700000000001_1']);

  // The same request is made twice: it gets 400 while Anna's own profile waits for approval and
  // 200 after the hour.
  const ask = () => anna.post('addConnection', { request_user_id: daniel.id });
  assert.equal((await daniel.post('getUserDetails', { user_id: anna.id })).status, 400);
  assert.equal((await ask()).status, 400);
  pass(HOUR);
  assert.equal((await profileOf(anna)).is_approved, '1');
  assert.equal((await profileOf(daniel, anna)).user_id, anna.id);
  assert.equal((await ask()).status, 200);
});

test('a profile with a mistake is refused, with a message about it', async () => {
  const anna = signIn('anna');
  const years = (count: number) => dateText(dayjs().subtract(count, 'year'));
  const nextState = { state_id: (await formOf(anna)).state_id + 1 };
  // Each row spoils one thing in an otherwise valid form. With gender 2 the limit is 18 years,
  // with gender 1 it is 21, so 20 are too few there. 30 February doesn't exist and gets the
  // message about age. marital_status 3 needs answers about children, and 'No' together with 1
  // child contradicts itself.
  const faults: [changes: Record<string, string | number>, message: RegExp][] = [
    [nextState, /Kochi doesn’t lie in this state/],
    [{ country_id: 1 }, /Kochi/],
    [{ dob: years(17) }, /18/],
    [{ dob: years(20), gender: 1 }, /21/],
    [{ dob: '1990-02-30' }, /18/],
    [{ profile_for: 2 }, /gender/],
    [{ marital_status: 3 }, /children/],
    [{ marital_status: 3, children_status: 'No', no_of_children: '1' }, /children/],
    [{ annual_income_from: '' }, /income/],
    [{ my_self_desc: ' ' }, /description/],
  ];
  // One member can try all the forms only because a refused one saves nothing: a saved profile
  // would make the later ones fail for already having one.
  for (const [changes, message] of faults) {
    const answer = await create(anna, changes);
    assert.equal(answer.status, 400, JSON.stringify(changes));
    assert.match(answer.message, message);
  }
  assert.match((await create(anna, {}, [])).message, /photo/);
  assert.match((await create(anna, {}, ['1_1', '1_1'])).message, /same name/);
  assert.deepEqual(await profileOf(anna), {});

  const unemployed = { work_status: 2, work_with: 0, occupation: '', current_compony: '' };
  const noIncome = { annual_income_from: '', annual_income_to: '' };
  const form = { dob: years(18), ...unemployed, ...noIncome };
  const photos = Array.from({ length: 20 }, (_, index) => `${index}_1`);
  assert.equal((await create(anna, form, photos)).status, 200);
});

test('in a country without states, a member chooses a city of the country', async () => {
  const anna = signIn('anna');
  const country_id = idIn((await anna.post<Option[]>('getCountry')).data, 'Singapore');
  const states = (await anna.post<Option[]>('getState', { country_id })).data;
  // The single row repeats the country's name and has no id, so the cities are asked for with
  // country_id instead, and the form sends 0 as state_id.
  assert.deepEqual(states, [{ name: 'Singapore', country_id }]);
  const [city] = (await anna.post<Option[]>('getCity', { country_id })).data;
  assert.equal((await create(anna, { country_id, state_id: 0, city_id: city.id })).status, 200);
});

test('two members see the same state of their connection, and private details only while connected', async () => {
  const [daniel, maya] = [signIn('daniel'), signIn('maya')];
  const act = async (by: Caller, other: Caller, status: number) =>
    (await by.post('acceptRejectConnectionRequest', { request_user_id: other.id, status })).status;
  const ask = () => daniel.post('addConnection', { request_user_id: maya.id });
  const people = async (member: Caller, path: string) =>
    (await member.post<Entry[]>(path)).data.map(({ user_id }) => user_id);
  const [ACCEPT, REJECT, REMOVE] = [1, 2, 3];
  // Reads the profiles from both sides, checks that they agree, and returns the common state as
  // [connected, action_id]. Each call thus also tests that private details open and close with the
  // connection.
  const seen = async () => {
    const views = [await profileOf(daniel, maya), await profileOf(maya, daniel)];
    assert.equal(views[0].connected, views[1].connected);
    assert.equal(views[0].action_id, views[1].action_id);
    for (const { connected, family_details, ...view } of views) {
      const { phone, email, current_compony, h_college1 } = view;
      const { father_name, mother_name } = family_details as Record<string, string>;
      // These six must all be filled when connected is '1' and all be missing or empty otherwise;
      // a count in between, such as 5, fails in either state.
      const secrets = [phone, email, current_compony, h_college1, father_name, mother_name];
      const told = secrets.filter(Boolean).length;
      assert.equal(told, connected === '1' ? 6 : 0, `${connected}: ${secrets.join()}`);
    }
    return [views[0].connected, views[0].action_id];
  };

  assert.deepEqual(await seen(), ['5', '']);
  assert.equal(await act(maya, daniel, ACCEPT), 400, 'nobody has asked');
  for (let time = 0; time < 2; time++) assert.equal((await ask()).status, 200);
  // Asking twice leaves one open request, and action_id names the member who asked. Daniel can't
  // accept it himself, but he can take it back with REJECT.
  assert.deepEqual(await seen(), ['0', daniel.id]);
  assert.equal(await act(daniel, maya, ACCEPT), 400, 'the other has to accept');
  assert.equal(await act(daniel, maya, REJECT), 200, 'taken back');
  assert.deepEqual(await seen(), ['5', '']);

  await ask();
  assert.ok((await people(daniel, 'getSentConnectionRequest')).includes(maya.id));
  assert.deepEqual(await people(maya, 'getConnectionRequest'), [daniel.id]);
  const [news] = (await maya.post<{ type: string }[]>('EventNotification')).data;
  assert.equal(news.type, '14');
  for (let time = 0; time < 2; time++) assert.equal(await act(maya, daniel, ACCEPT), 200);
  assert.deepEqual(await seen(), ['1', '']);
  assert.deepEqual(await people(maya, 'getAcceptConnection'), [daniel.id]);
  const ids = (await daniel.post<string>('getAcceptConnectionOnlyId')).data;
  assert.ok(ids.split(',').includes(String(maya.id)));

  await act(daniel, maya, REMOVE);
  assert.deepEqual(await seen(), ['3', '']);
  assert.equal((await ask()).status, 200, 'they may ask again after the connection has ended');
  // REJECT ends differently depending on who sends it: from the asker it led back to '5' above,
  // from the member asked it leads to '2'.
  await act(maya, daniel, REJECT);
  assert.deepEqual(await seen(), ['2', '']);
});

test('members who aren’t friends can chat only while they are connected', async () => {
  const [daniel, beatriz] = [signIn('daniel'), signIn('beatriz')];
  const answer = (status: number) =>
    daniel.post('acceptRejectConnectionRequest', { request_user_id: beatriz.id, status });
  const flags = async (member: Caller, other: Caller) =>
    (await member.post<object>('getBlockUnfriend', { requested_user_id: other.id })).data;
  // No request is made in this test, so the sample data must already link the two.
  await answer(1);
  assert.partialDeepStrictEqual(await flags(beatriz, daniel), {
    both_friend_status: 2,
    matrimony_unfriend: 0,
  });
  await answer(3);
  assert.partialDeepStrictEqual(await flags(beatriz, daniel), {
    both_friend_status: 2,
    matrimony_unfriend: 1,
  });
  assert.partialDeepStrictEqual(await flags(daniel, beatriz), { matrimony_you_unfriend: 1 });
  const socket = await beatriz.connect();
  // The listener has to be in place before the message goes out, or the refusal could arrive
  // unheard.
  const refusal = heard(socket, 'errorMsg');
  socket.emit('sendMessage', { message_id: 'm1', message: 'Hello', receiver_id: daniel.id });
  assert.match(((await refusal) as { message: string }).message, /Daniel/);
});

test('matches are sent page by page, without blocked members', async () => {
  const daniel = signIn('daniel');
  const page = async (path: string, number = 1) => {
    const { data, ...more } = await daniel.post<Entry[]>(path, { page: number });
    const { total_page } = more as unknown as { total_page: number };
    return { ids: data.map(({ user_id }) => user_id), total_page };
  };
  const { ids: first, total_page } = await page('getNewMatches');
  // These two pages are loaded before the total is known; the check for exactly 3 pages then
  // ensures that the list is complete, and the Set finds members who appear twice.
  const rest = await Promise.all([2, 3].map((number) => page('getNewMatches', number)));
  const all = [...first, ...rest.flatMap(({ ids }) => ids)];
  assert.equal(total_page, 3);
  assert.equal(new Set(all).size, all.length);
  assert.ok(all.length > 20);
  const near = await page('getNearMeMatches');
  assert.ok(near.ids.includes(signIn('marta').id) && !near.ids.includes(signIn('hana').id));

  const [blocked] = first;
  await daniel.post('acceptRejectBlockfriendRequest', { request_user_id: blocked, status: 4 });
  assert.ok(!(await page('getNewMatches')).ids.includes(blocked));
  assert.equal((await daniel.post('addConnection', { request_user_id: blocked })).status, 400);
});

test('the saved preferences decide which matches a member gets', async ({ mock }) => {
  // The sample members have fixed birthdays, so some day they would be too old.
  mock.timers.enable({ apis: ['Date'], now: Date.parse('2026-06-01') });
  // The reset and the sign-in follow the switch of the clock, so they run under the mocked date.
  // Only Date is mocked; timers go on as usual.
  reset();
  const samuel = signIn('samuel');
  const load = async () => (await samuel.post<Record<string, never>>('getPartnerpreference')).data;
  const save = async (fields: Record<string, string | number>) =>
    (await samuel.post('UpdatePartnerPrefrences', fields)).status;
  const found = async () =>
    (await samuel.post<Entry[]>('getMyMatches', { page: 1 })).data.map((one) => one.religion_name);
  const { id: basic_id } = (await load()).basic[0] as { id: number };
  const religions = (await samuel.post<Option[]>('getReligion')).data;
  const chosen = ['Catholic', 'Reformed'].map((title) => idIn(religions, title));
  const religion = JSON.stringify(
    chosen.map((religion_id) => ({ id: '', religion_id, open_all: '0', type: 1 })),
  );

  // More than two religions at this point show that the narrower result later comes from the saved
  // preference.
  assert.ok(new Set(await found()).size > 2);
  assert.equal(await save({ age_from: 25, age_upto: 35, religion }), 400, 'without its id');
  assert.equal(await save({ age_from: 36, age_upto: 35, basic_id }), 400);
  assert.equal(await save({ religion: '[{"religion_id":999}]' }), 400);
  // Ages are read by their leading digits: '025' becomes 25 and ' 35 x' becomes 35. basic_id has
  // to go with them, as the ages without it were refused above.
  assert.equal(await save({ age_from: '025', age_upto: ' 35 x', religion, basic_id }), 200);
  const { basic, communityformatted } = await load();
  assert.partialDeepStrictEqual(basic[0], { age_from: 25, age_upto: 35 });
  const { religion: saved } = communityformatted as { religion: Option[] };
  assert.deepEqual(
    saved.map(({ title }) => title),
    ['Catholic', 'Reformed'],
  );
  const matches = await found();
  assert.ok(matches.length > 0);
  assert.deepEqual(
    matches.filter((name) => !['Catholic', 'Reformed'].includes(`${name}`)),
    [],
  );

  // Income alone is accepted without basic_id, unlike the ages. With an upper end of 1 no match
  // remains.
  const income = [{ income_from: '', income_to: 1, open_all: '0', type: 9 }];
  assert.equal(await save({ income: JSON.stringify(income) }), 200);
  assert.deepEqual(await found(), []);
});
