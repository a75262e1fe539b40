import { members, sampleNamed } from '../members.ts';
import { DAY, now } from '../times.ts';
import { setConnection } from './connections.ts';
import { communities, heights, incomes, qualifications, religions } from './options.ts';
import { cities } from './places.ts';
import { type Profile, profiles } from './profiles.ts';

export function seedProfiles() {
  const marital: Record<number, string> = { 1: '1', 5: '3', 6: '4' };
  const free = members.rows.filter(({ relationship }) => marital[relationship]);
  free.forEach((member, index) => {
    const [first_name, last_name] = member.full_name.split(' ');
    const city = cities.find(({ name }) => name === member.address)!;
    const income = incomes[index % incomes.length];
    const profile: Profile = {
      id: member.id,
      created: now() - (index + 2) * DAY,
      pictures: [member.profile_image, 'media/drawn/scenes/picnic.jpg'],
      hobbies: [1 + (index % 8), 9 + (index % 7), 16 + (index % 7)],
      first_name,
      last_name,
      gender: String(member.gender),
      dob: member.dob,
      phone: member.phone,
      email: member.email,
      religion_id: String(religions.find(({ title }) => title === member.faith)?.id ?? 1),
      community_id: String(1 + (index % communities.length)),
      language_id: '20',
      country_id: String(city.country_id),
      state_id: String(city.state_id),
      city_id: String(city.id),
      marital_status: marital[member.relationship],
      diet: String(1 + (index % 3)),
      height_id: String(1 + ((12 + index) % heights.length)),
      children_status: member.relationship === 1 ? '' : 'No',
      no_of_children: '',
      h_qualification: String(1 + (index % qualifications.length)),
      h_college1: 'University of Tarnwick',
      work_status: '1',
      work_with: String(1 + (index % 4)),
      other_work_with_desc: '',
      occupation: member.work,
      current_compony: 'Larkmere',
      annual_income_from: String(income.income_from),
      annual_income_to: String(income.income_to),
      my_self_desc: member.bio,
      family: {
        father_name: 'Paul',
        mother_name: 'Mary',
        total_brothers: '1',
        total_sisters: '2',
        financial_status: 'Middle',
        native_place: member.address,
      },
    };
    profiles.add(profile);
  });
  const idOf = (name: string) => sampleNamed(name).id;
  setConnection(idOf('marta'), idOf('daniel'), '0');
  setConnection(idOf('joy'), idOf('daniel'), '0');
  setConnection(idOf('daniel'), idOf('paula'), '0');
  setConnection(idOf('daniel'), idOf('esther'), '1');
}
