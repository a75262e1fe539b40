/*
 * Gives the sample members their "About" pages, with years derived from their dates of birth.
 * `seedAbout` goes through the rows of `members`, finds a life by first name, and sets the
 * personal details on the member itself. It then works out the years and passes them to `addWork`
 * and `addCollege`, which write through `add` into the shared `entries` table. The members must be
 * in their table, with address, work and date of birth, before it runs. The index of a member
 * varies the audiences, so a different order of members changes who sees what.
 */
import { type Member, members } from '../members.ts';
import { type AboutEntry, entries } from './about.ts';
import { setLanguages } from './languages.ts';
import { setPrivacy } from './privacy.ts';

/**
 * The position gives a value its meaning, and `seedAbout` unpacks the values in this same order.
 * Most are plain strings, so the compiler won't notice two that have been swapped. A new value has
 * to be added in both places.
 */
type Life = [
  /** Where they work. Their work itself is in `people.ts`. */
  office: string,
  /** What they studied, and where. Both are "" for those who didn't study. */
  subject: string,
  college: string,
  /** City, state and country, or "" for those who live where they were born. */
  birthplace: string,
  /** Their languages, in addition to English. */
  languages: string,
  /** 1 single, 2 in a relationship, 3 married, 4 separated, 5 divorced, 6 widowed, 7 engaged. */
  relationship: number,
  faith: string,
  bio: string,
  /** Their work before, and where that was. */
  earlier?: [work: string, office: string],
];

/** The "About" pages of the sample members, by their first names. */
// prettier-ignore
const lives: Record<string, Life> = {
  Anna: ['Larkmere Primary School', 'Education', 'Fennbridge College', 'Uppsala, Uppland, Sweden', 'Swedish', 3, 'Lutheran', '', ['Teaching assistant', 'Harbour Nursery']],
  Daniel: ['Osei & Daughter Joinery', 'Carpentry', 'Larkmere Trade School', 'Kumasi, Ashanti, Ghana', 'Twi', 6, 'Methodist', '', ['Shipwright', 'Saltmere Boatyard']],
  Ruth: ['Larkmere General Hospital', 'Nursing', 'University of Tarnwick', 'Bern, Bern, Switzerland', 'German,French', 6, 'Reformed', ''],
  Samuel: ['Lakeshire Buses', '', '', '', 'Swedish', 1, 'Lutheran', 'Knows every stop between here and the coast.'],
  Grace: ['Merrowfield Birth Centre', 'Midwifery', 'University of Tarnwick', 'Enugu, Enugu, Nigeria', 'Igbo', 3, 'Anglican', 'Four thousand babies, and still in awe.', ['Nurse', 'Enugu Mission Hospital']],
  Peter: ['Castillo Electrics', 'Electrical installation', 'Elmsworth Trade School', '', 'Spanish', 5, 'Catholic', 'If it hums, I can mend it.'],
  Miriam: ['Five Loaves Bakery', 'Baking', 'Amberley Cross Trade School', 'Lyon, Rhône, France', 'French', 3, 'Catholic', 'Up at three, asleep by nine.'],
  Luke: ['Oakhollow Practice', 'Physiotherapy', 'University of Tarnwick', 'Accra, Greater Accra, Ghana', 'Twi', 3, 'Methodist', 'Retirement can wait until everybody sits up straight.', ['Sports trainer', 'Oakhollow Rovers']],
  Esther: ['Tarnwick Town Library', 'Library science', 'University of Tarnwick', 'Gdańsk, Pomerania, Poland', 'Polish', 1, 'Catholic', 'Two books at a time: one for the bus, one for the bath.'],
  Joel: ['Fischer Pianos', 'Piano building', 'Wrenford School of Music', '', 'German', 3, 'Lutheran', 'I listen for a living.', ['Organist', 'Wrenford Parish']],
  Naomi: ['Wild Thyme Flowers', '', '', 'Beirut, Beirut, Lebanon', 'Arabic,French', 6, 'Maronite', 'Every Sunday bouquet is a small thank you.'],
  Thomas: ['Lindgren Farm', 'Agriculture', 'Fennbridge College', '', 'Swedish', 3, 'Lutheran', 'Cows, barley, four children.'],
  Lydia: ['Saltmere Legal Aid', 'Law', 'University of Tarnwick', 'Lagos, Lagos, Nigeria', 'Yoruba', 7, 'Pentecostal', 'Justice like a river. Getting married in spring!'],
  Caleb: ['The Thistle and Spoon', 'Cooking', 'Elmsworth Trade School', 'Granada, Andalusia, Spain', 'Spanish', 3, 'Catholic', 'Stay for supper. There is always enough.', ['Ship’s cook', 'Saltmere Ferries']],
  Hannah: ['Merrowfield Pharmacy', 'Pharmacy', 'University of Tarnwick', '', 'French', 3, 'Baptist', 'Mother of twins, friend of coffee.'],
  Mateo: ['Lime Tree Gardens', 'Horticulture', 'Fennbridge College', 'Braga, Norte, Portugal', 'Portuguese,Spanish', 2, 'Catholic', 'Ask me about roses. Or don’t, if you are in a hurry.'],
  Priya: ['Blue Heron Software', 'Computer science', 'University of Tarnwick', 'Kochi, Kerala, India', 'Malayalam,Hindi', 3, 'Mar Thoma', 'Writes code on weekdays and psalms into a notebook.'],
  Kofi: ['Lantern Studio', 'Sound engineering', 'Wrenford School of Music', 'Accra, Greater Accra, Ghana', 'Twi', 3, 'Pentecostal', 'Behind the mixing desk every Sunday.'],
  Ingrid: ['Solberg & Dahl Architects', 'Architecture', 'University of Tarnwick', 'Bergen, Vestland, Norway', 'Norwegian', 5, 'Lutheran', 'Builds houses. Would love to build a chapel.'],
  Elias: ['Wrenford Post Office', '', '', '', 'Danish', 3, 'Moravian', 'Eleven miles a day, most of them in the rain.'],
  Sofia: ['Larkmere Town Hall', 'Languages', 'University of Tarnwick', 'Bologna, Emilia-Romagna, Italy', 'Italian,Spanish,German', 6, 'Catholic', 'Says in one language what was meant in another.'],
  Noah: ['', 'History', 'University of Tarnwick', '', '', 1, 'Anglican', 'Usually in the archive.'],
  Clara: ['Paper Boat Books', 'Literature', 'University of Tarnwick', '', 'Spanish', 2, 'Quaker', 'Quiet, until somebody asks for a good novel.'],
  Jonas: ['Menzel Roofing', 'Roofing', 'Elmsworth Trade School', 'Leipzig, Saxony, Germany', 'German', 3, 'Lutheran', 'Closer to heaven than most, at least at work.'],
  Amara: ['Merrowfield Surgery', 'Medicine', 'University of Tarnwick', 'Owerri, Imo, Nigeria', 'Igbo', 3, 'Catholic', 'Family doctor, and aunt to half the street.'],
  Tobias: ['Fischer Clocks', 'Clockmaking', 'Elmsworth Trade School', '', 'German', 2, 'Lutheran', 'Never late, seldom early.'],
  Leah: ['Amberley Cross Family Centre', 'Social work', 'Fennbridge College', '', '', 3, 'Methodist', 'Kettle on, door open.', ['Youth worker', 'The Anchor']],
  Isaac: ['Ofori & Partners', 'Accounting', 'Fennbridge College', 'Tema, Greater Accra, Ghana', 'Twi', 3, 'Baptist', 'Treasurer of three choirs. Sings in none.'],
  Selma: ['Saltmere Ferries', 'Navigation', 'Saltmere Nautical College', '', 'Swedish,Finnish', 3, 'Lutheran', 'Bringing people across since 1984.', ['Deckhand', 'Saltmere Ferries']],
  Andrew: ['Wrenford High School', 'Mathematics', 'University of Tarnwick', '', '', 3, 'Anglican', 'Proof that numbers can be kind.'],
  Marta: ['Needle and Thread', 'Dressmaking', 'Larkmere Trade School', 'Porto, Norte, Portugal', 'Portuguese', 1, 'Catholic', 'Mends anything but hearts. Well, sometimes.'],
  Philip: ['Mensah Plumbing', 'Plumbing', 'Larkmere Trade School', '', 'Twi', 3, 'Methodist', 'Call me before it reaches the carpet.'],
  Joy: ['Radio Saltmere', 'Journalism', 'University of Tarnwick', 'Ibadan, Oyo, Nigeria', 'Yoruba', 1, 'Pentecostal', 'Good morning, Saltmere! Every day from six.'],
  Simon: ['Thistledown Stone Yard', 'Stonemasonry', 'Elmsworth Trade School', '', 'German', 4, 'Lutheran', 'Slow work, for a long time.'],
  Rosa: ['Okello’s Corner Shop', '', '', 'Gulu, Northern Region, Uganda', 'Swahili', 3, 'Anglican', 'Open from seven, and for a chat at any time.'],
  David: ['Lakeshire Ambulance', 'Paramedic science', 'University of Tarnwick', '', 'Swedish', 7, 'Baptist', 'Night shifts and sunrise swims.'],
  Eunice: ['Amberley Cross Gospel Choir', 'Choral conducting', 'Wrenford School of Music', 'Nakuru, Nakuru County, Kenya', 'Swahili', 3, 'Presbyterian', 'You can sing. I will prove it.', ['Music teacher', 'Elm Hill School']],
  Victor: ['Nowicki Photography', 'Photography', 'Fennbridge College', 'Kraków, Lesser Poland, Poland', 'Polish', 5, 'Catholic', 'Weddings, baptisms, one very patient dog.'],
  Irene: ['Tarnwick Girls’ School', 'Classics', 'University of Tarnwick', 'Patras, Western Greece, Greece', 'Greek', 6, 'Orthodox', 'Once a headmistress, always asking where your coat is.'],
  Nathan: ['Lakeshire Railways', '', '', '', '', 2, 'Salvation Army', 'Drives trains, plays the cornet. Never both at once.'],
  Paula: ['Larkmere Animal Clinic', 'Veterinary medicine', 'University of Tarnwick', 'Recife, Pernambuco, Brazil', 'Portuguese', 1, 'Baptist', 'Two cats, one tortoise, no sofa left.'],
  Felix: ['Oberman’s', '', '', '', 'German', 3, 'Lutheran', 'Short back and sides, long conversations.'],
  Ada: ['Saltmere Pottery', 'Ceramics', 'Fennbridge College', '', '', 3, 'Quaker', 'Clay under every nail.'],
  Gideon: ['Lakeshire Land Office', 'Surveying', 'Fennbridge College', '', '', 3, 'Presbyterian', 'Measures twice.'],
  Teresa: ['Merrowfield Dental Practice', 'Dentistry', 'University of Tarnwick', '', '', 1, 'Catholic', 'Youngest in the practice. Be brave, I am too.'],
  Oscar: ['Mendes & Sons', '', '', 'Nazaré, Centro, Portugal', 'Portuguese', 2, 'Catholic', 'Follows a trade with good company in the Gospels.'],
  Helena: ['Haldane Translations', 'Languages', 'University of Tarnwick', '', 'French,Russian', 3, 'Presbyterian', 'Looking for the right word.'],
  Adam: ['Fisher Brothers', 'Bricklaying', 'Larkmere Trade School', '', '', 3, 'Methodist', 'Half of Oakhollow stands on my knees.'],
  Judith: ['Tarnwick Court', 'Law', 'University of Tarnwick', '', 'Danish', 1, 'Lutheran', 'Grows tomatoes with due process.', ['Lawyer', 'Saltmere Legal Aid']],
  Stephen: ['Lind Opticians', 'Optometry', 'University of Tarnwick', '', 'Swedish', 3, 'Lutheran', 'Sees the good in people, at six metres.'],
  Nina: ['Lakeshire Philharmonic', 'Violin', 'Wrenford School of Music', 'Kazan, Tatarstan, Russia', 'Russian', 5, 'Orthodox', 'Bach in the morning, everything else later.'],
  Mark: ['Fennbridge Fire Station', '', '', '', '', 3, 'Catholic', 'Please check your smoke alarms.'],
  Vera: ['Saltmere Marine Station', 'Biology', 'University of Tarnwick', 'Brno, South Moravia, Czechia', 'Czech', 3, 'Catholic', 'Counts seals, and blessings.'],
  Levi: ['Menard Windows', 'Joinery', 'Elmsworth Trade School', '', 'French', 6, 'Mennonite', 'Wood remembers.'],
  Agnes: ['The Merrow Hotel', 'Hotel management', 'Fennbridge College', '', '', 1, 'Anglican', 'Room for one more. There is always room.'],
  Hugo: ['Elmsworth Water Works', 'Chemistry', 'University of Tarnwick', '', 'French', 1, 'Catholic', 'Makes sure that water is only water.'],
  Olivia: ['The Lakeshire Herald', 'Journalism', 'University of Tarnwick', 'Kisumu, Kisumu County, Kenya', 'Swahili', 3, 'Anglican', 'Good news is news too.'],
  Emil: ['Oakhollow Forest', 'Forestry', 'Fennbridge College', '', 'Swedish', 2, 'Lutheran', 'Plants trees for people he will never meet.'],
  Maya: ['Tarnwick Dance House', 'Dance', 'Wrenford School of Music', '', 'French', 1, 'Catholic', 'David danced. So can you.'],
  Bruno: ['Cassini Motors', 'Mechanics', 'Elmsworth Trade School', 'Turin, Piedmont, Italy', 'Italian', 3, 'Waldensian', 'Old cars, old jokes.'],
  Sarah: ['Harbour Nursery', 'Early education', 'Fennbridge College', '', '', 3, 'Baptist', 'Glitter is forever.'],
  Jacob: ['Lakeshire Statistics', 'Mathematics', 'University of Tarnwick', 'Kottayam, Kerala, India', 'Malayalam', 1, 'Syrian Orthodox', 'Numbers by day, table tennis by night.'],
  Ines: ['Saltmere Judo Club', 'Sports science', 'University of Tarnwick', 'Bilbao, Basque Country, Spain', 'Spanish,Basque', 3, 'Catholic', 'First you learn to fall.'],
  Matthias: ['Brandt Organs', 'Organ building', 'Elmsworth Trade School', '', 'German', 3, 'Lutheran', 'Two thousand pipes, one of them always sulking.'],
  Ebba: ['Merrowfield Glass', 'Glass making', 'Fennbridge College', 'Växjö, Småland, Sweden', 'Swedish', 6, 'Lutheran', 'Sand, fire, breath.'],
  Martin: ['Weiss Vineyard', 'Viticulture', 'Fennbridge College', '', 'German', 2, 'Catholic', 'Tends a vineyard, and takes the parables personally.'],
  Salome: ['Amberley Cross Clinic', 'Speech therapy', 'University of Tarnwick', 'Gondar, Amhara, Ethiopia', 'Amharic', 3, 'Ethiopian Orthodox', 'Every word is worth the wait.'],
  George: ['Oakhollow Canal Harbour', 'Navigation', 'Saltmere Nautical College', '', 'Greek', 3, 'Orthodox', 'Safe in, safe out.'],
  Noemi: ['', 'Illustration', 'Fennbridge College', 'Coimbra, Centro, Portugal', 'Portuguese', 1, 'Catholic', 'Draws the children’s Bible that she would have liked.'],
  Haruto: ['Tanaka Noodles', '', '', 'Sapporo, Hokkaido, Japan', 'Japanese', 3, 'Anglican', 'The soup needs eight hours. So do I.'],
  Rahel: ['Lakeshire Weather Service', 'Meteorology', 'University of Tarnwick', 'Asmara, Maekel, Eritrea', 'Tigrinya', 3, 'Orthodox', 'Don’t ask me about Saturday.'],
  Pablo: ['Fennbridge United', 'Sports science', 'University of Tarnwick', 'Rosario, Santa Fe, Argentina', 'Spanish', 3, 'Catholic', 'Under elevens. The toughest league of all.'],
  Greta: ['Saltmere Hospital', 'Nursing', 'University of Tarnwick', '', 'German', 6, 'Lutheran', 'Knits for every newborn in the parish.'],
  Yusuf: ['Demir Tailoring', 'Tailoring', 'Elmsworth Trade School', 'Mardin, Mardin, Türkiye', 'Turkish', 3, 'Syriac', 'A good suit fits the man, not the mirror.'],
  Linnea: ['Merrowfield Ceramics', 'Painting', 'Fennbridge College', '', 'Swedish', 3, 'Lutheran', 'Blue flowers, mostly.'],
  Ivan: ['Elmsworth Chess School', 'Mathematics', 'University of Tarnwick', 'Plovdiv, Plovdiv, Bulgaria', 'Bulgarian,Russian', 6, 'Orthodox', 'Think first, then touch the piece.'],
  Dora: ['Amberley Cross Dairy', 'Dairy science', 'Fennbridge College', 'Pécs, Baranya, Hungary', 'Hungarian', 1, 'Reformed', 'Patience, salt, and a cool cellar.'],
};

/**
 * These codes go into `looking_for` as numbers. `savesFields` in `edit.ts` looks at the type of
 * the present value to decide whether it converts a form's text, so a text here would make later
 * edits save texts too.
 */
const FRIENDS = 1;
const NETWORKING = 5;

/**
 * Only the city differs between members, and it comes from their address. The keys are those that
 * a form for `lives` produces, so the result can be stored as the fields of an entry as it is.
 */
const homeOf = (member: Member) => ({
  city: member.address,
  state: 'Lakeshire',
  country: 'United Kingdom',
});

/**
 * Stores the member's id, not the member. Unlike an entry added by a form, which starts with
 * audience 0, one added here gets the audience that the caller chooses.
 */
const add = (
  { id }: Member,
  list: AboutEntry['list'],
  audience: number,
  fields: AboutEntry['fields'],
) => entries.add({ member: id, list, audience, fields });

/** Adds work that began in September of `from` and ended in August of `to`. Without `to`, it goes on. */
function addWork(member: Member, title: string, office: string, from: number, to?: number) {
  const { city, country } = homeOf(member);
  // Finished work gets audience 2 and present work 3. With `from` 2004 and `to` 2010, it runs from
  // 2004-09-01 to 2010-08-31 with `now` "0". Without `to`, `end_date` is empty and `now` is "1",
  // as in an entry from a form.
  add(member, 'work', to ? 2 : 3, {
    degree_designation: title,
    collage_office: office,
    start_date: `${from}-09-01`,
    end_date: to ? `${to}-08-31` : '',
    now: to ? '0' : '1',
    city,
    country,
  });
}

/**
 * Studies last four years from the year in which the member turns 19. For a birth in 1980 that is
 * 1999 to 2003.
 */
function addCollege(member: Member, audience: number, subject: string, college: string) {
  const from = bornIn(member) + 19;
  const to = from + 4;
  // The comparison is strict, so studies that end in the current year still count as going on.
  const isOver = to < new Date().getFullYear();
  // `year` has two shapes, as in the form: the full end date for finished studies, or just the
  // first year for those that go on. The city is the first word of the college's name, after
  // "University of " if it has that, so "University of Tarnwick" gives "Tarnwick". A name that
  // doesn't begin with an unaccented letter, a digit or an underscore has no match, and reading
  // its city throws.
  add(member, 'education', audience, {
    school_college: '2',
    degree_designation: subject,
    collage_office: college,
    graduated: isOver ? '1' : '0',
    start_date: isOver ? `${from}-10-01` : '',
    year: isOver ? `${to}-06-30` : String(from),
    city: /^(?:University of )?(\w+)/.exec(college)![1],
    country: homeOf(member).country,
  });
}

/**
 * Takes the year from the front of the date, so "1980-05-17" gives 1980. An empty date would give
 * 0, which is why `seedAbout` skips members without one before it calls this.
 */
const bornIn = ({ dob }: Member) => Number(dob.slice(0, 4));

/** Fills in the "About" pages of all sample members. Their entries have different audiences. */
export function seedAbout() {
  const lastYear = new Date().getFullYear() - 1;
  members.rows.forEach((member, index) => {
    // The key is the part of the name before the first space, so two members with the same first
    // name would get the same life.
    const life = lives[member.full_name.split(' ')[0]];
    // Without a date of birth no years can be worked out, so such a member is left as it is, just
    // like one who has no row in `lives`.
    if (!life || !member.dob) return;
    const [office, subject, college, birthplace, languages, relationship, faith, bio, earlier] =
      life;

    // A bio that the member already has wins over the one in the table, while relationship and
    // faith are overwritten.
    Object.assign(member, { relationship, faith, bio: member.bio || bio });
    member.looking_for = relationship === 1 ? FRIENDS : NETWORKING;
    // Splitting "" gives one empty text, which the filter drops, so members without further
    // languages get just English. "German,French" gives three languages.
    setLanguages(member, ['English', ...languages.split(',').filter(Boolean)]);
    // Applies to the indexes 2, 5, 8 and so on. The other members keep the setting that they have.
    if (index % 3 === 2) setPrivacy(member.id, { language_visible: 2 });

    const born = bornIn(member);
    // Work begins a year after the studies that `addCollege` works out, or at 18 without studies:
    // for a birth in 1980, in 2004 or 1998. The limit of last year keeps this September in the
    // past for young members.
    const begun = Math.min(born + (subject ? 24 : 18), lastYear);
    // "Retired nurse" gives "nurse", which becomes the title "Nurse" below. For other work there
    // is no match, so the empty array leaves `former` undefined and the title is the work as it
    // stands.
    const [, former] = /^Retired (.+)/.exec(member.work) ?? [];
    const title = former ? former[0].toUpperCase() + former.slice(1) : member.work;
    // Retired members stop in the year in which they turn 65, so a birth in 1950 gives an end in
    // August 2015. Undefined makes `addWork` treat the work as going on.
    const end = former ? born + 65 : undefined;
    if (office) addWork(member, title, office, earlier ? begun + 6 : begun, end);
    // The earlier work fills the six years by which the main work was moved back. If `begun` is
    // 2004, it ends on 2010-08-31 and the main work starts on 2010-09-01, without gap or overlap.
    if (earlier) addWork(member, earlier[0], earlier[1], begun, begun + 6);

    const home = homeOf(member);
    // A birthplace needs its three parts in this order, separated by a comma and a space. For ""
    // the city is empty and the rest undefined, so the next line takes the home instead.
    const [city, state, country] = birthplace.split(', ');
    const birth = birthplace ? { city, state, country } : home;
    // The indexes 0 to 3 give the audiences 3, 2, 1 and 3, and then it starts again: index 6 gives
    // 1.
    if (subject) addCollege(member, [3, 2, 1, 3][index % 4], subject, college);
    // Members with index 0, 3, 6 and so on also get a school in their place of birth, with
    // audience 4. It has the shape of education that goes on: no start date, and a plain year,
    // 1991 for a birth in 1980.
    if (index % 3 === 0) {
      add(member, 'education', 4, {
        school_college: '1',
        degree_designation: 'Class 5',
        collage_office: `${birth.city} School`,
        graduated: '0',
        start_date: '',
        year: String(born + 11),
        city: birth.city,
        country: birth.country,
      });
    }

    add(member, 'lives', 3, home);
    // The audience runs from 0 to 3, so index 4 gives 0, an entry whose audience hasn't been
    // chosen. No other entry added here has that value. Those who live where they were born get no
    // second place.
    if (birthplace) add(member, 'lives', index % 4, birth);
  });
}
