/*
 * Holds a fixed table of residents and turns each row into a `Person` once, when the module loads.
 * A row stores one portrait number, from which both the picture and the gender are derived, so the
 * two can't disagree. Importers share the resulting array and its objects, so a change to an entry
 * is seen by the others. The order counts as well: the reviews in places/details.ts choose their
 * authors by position, and inserting or moving a row gives existing reviews other names.
 */
import { portraits } from './media/index.ts';

/**
 * The people of the sample community, from whom every area draws. The number is that of the
 * portrait: odd ones show women, even ones men.
 */
const rows: [name: string, portrait: number, birthday: string, town: string, work: string][] = [
  ['Anna Berg', 1, '1968-01-05', 'Larkmere', 'Primary school teacher'],
  ['Daniel Osei', 2, '1973-06-21', 'Larkmere', 'Carpenter'],
  ['Ruth Keller', 3, '1951-11-03', 'Larkmere', 'Nurse'],
  ['Samuel Lindqvist', 4, '2000-04-18', 'Larkmere', 'Bus driver'],
  ['Grace Okafor', 5, '1954-09-12', 'Merrowfield', 'Midwife'],
  ['Peter Castillo', 6, '1985-02-02', 'Elmsworth', 'Electrician'],
  ['Miriam Moreau', 7, '1980-07-07', 'Amberley Cross', 'Baker'],
  ['Luke Mensah', 8, '1950-12-03', 'Oakhollow', 'Physiotherapist'],
  ['Esther Nowak', 9, '1975-05-14', 'Tarnwick', 'Librarian'],
  ['Joel Fischer', 10, '1952-10-08', 'Wrenford', 'Piano tuner'],
  ['Naomi Haddad', 11, '1953-03-18', 'Larkmere', 'Florist'],
  ['Thomas Lindgren', 12, '1975-08-02', 'Fennbridge', 'Farmer'],
  ['Lydia Okoye', 13, '2000-01-19', 'Saltmere', 'Lawyer'],
  ['Caleb Navarro', 14, '1955-06-08', 'Thistledown', 'Cook'],
  ['Hannah Marchand', 15, '1988-11-21', 'Merrowfield', 'Pharmacist'],
  ['Mateo Castro', 16, '1985-04-02', 'Elmsworth', 'Gardener'],
  ['Priya Nair', 17, '1984-09-19', 'Amberley Cross', 'Software developer'],
  ['Kofi Boateng', 18, '1973-02-02', 'Oakhollow', 'Sound engineer'],
  ['Ingrid Solberg', 19, '1962-07-02', 'Tarnwick', 'Architect'],
  ['Elias Sorensen', 20, '1983-12-28', 'Wrenford', 'Postman'],
  ['Sofia Moretti', 21, '1956-05-10', 'Larkmere', 'Interpreter'],
  ['Noah Whitfield', 22, '2003-10-05', 'Fennbridge', 'Student of history'],
  ['Clara Castellanos', 23, '1982-03-04', 'Saltmere', 'Bookseller'],
  ['Jonas Menzel', 24, '1984-08-10', 'Thistledown', 'Roofer'],
  ['Amara Nwosu', 25, '1983-01-27', 'Merrowfield', 'Doctor'],
  ['Tobias Fischer', 26, '1991-06-06', 'Elmsworth', 'Clockmaker'],
  ['Leah Haddon', 27, '1954-11-19', 'Amberley Cross', 'Social worker'],
  ['Isaac Ofori', 28, '1984-04-21', 'Oakhollow', 'Accountant'],
  ['Selma Lindberg', 29, '1960-09-12', 'Tarnwick', 'Ferry captain'],
  ['Andrew Castle', 30, '1954-02-18', 'Wrenford', 'Teacher of maths'],
  ['Marta Moraes', 31, '1993-07-03', 'Larkmere', 'Seamstress'],
  ['Philip Mensah', 32, '1984-12-02', 'Fennbridge', 'Plumber'],
  ['Joy Adeyemi', 33, '1987-05-07', 'Saltmere', 'Radio host'],
  ['Simon Haas', 34, '1979-10-22', 'Thistledown', 'Stonemason'],
  ['Rosa Okello', 35, '1982-03-14', 'Merrowfield', 'Shop owner'],
  ['David Lindholm', 36, '1997-08-11', 'Elmsworth', 'Paramedic'],
  ['Eunice Mwangi', 37, '1977-01-19', 'Amberley Cross', 'Choir leader'],
  ['Victor Nowicki', 38, '1977-06-12', 'Oakhollow', 'Photographer'],
  ['Irene Pappas', 39, '1951-11-08', 'Tarnwick', 'Retired headmistress'],
  ['Nathan Haddock', 40, '1998-04-06', 'Wrenford', 'Train driver'],
  ['Paula Ferreira', 41, '1992-09-25', 'Larkmere', 'Vet'],
  ['Felix Oberman', 2, '1963-02-03', 'Fennbridge', 'Barber'],
  ['Ada Moretz', 3, '1984-07-10', 'Saltmere', 'Potter'],
  ['Gideon Castell', 4, '1981-12-16', 'Thistledown', 'Surveyor'],
  ['Teresa Nowell', 5, '2004-05-11', 'Merrowfield', 'Dentist'],
  ['Oscar Mendes', 6, '1994-10-15', 'Elmsworth', 'Fisherman'],
  ['Helena Haldane', 7, '1966-03-20', 'Amberley Cross', 'Translator'],
  ['Adam Fisher', 8, '1952-08-04', 'Oakhollow', 'Bricklayer'],
  ['Judith Olsen', 9, '1980-01-14', 'Tarnwick', 'Judge'],
  ['Stephen Lind', 10, '1958-06-25', 'Wrenford', 'Optician'],
  ['Nina Morozova', 43, '1969-11-05', 'Larkmere', 'Violinist'],
  ['Mark Casey', 12, '1979-04-14', 'Fennbridge', 'Firefighter'],
  ['Vera Novak', 13, '1950-09-22', 'Saltmere', 'Biologist'],
  ['Levi Menard', 14, '1952-02-25', 'Thistledown', 'Joiner'],
  ['Agnes Hadley', 15, '1983-07-19', 'Merrowfield', 'Hotel manager'],
  ['Hugo Fournier', 16, '1998-12-27', 'Elmsworth', 'Chemist'],
  ['Olivia Oduya', 17, '1968-05-11', 'Amberley Cross', 'Journalist'],
  ['Emil Lindahl', 18, '1992-10-12', 'Oakhollow', 'Forester'],
  ['Maya Morel', 45, '1986-03-16', 'Tarnwick', 'Dancer'],
  ['Bruno Cassini', 20, '1985-08-26', 'Wrenford', 'Mechanic'],
  ['Sarah Norris', 21, '1977-01-03', 'Larkmere', 'Kindergarten teacher'],
  ['Jacob Menon', 42, '2001-06-03', 'Fennbridge', 'Data analyst'],
  ['Ines Haro', 23, '1965-11-16', 'Saltmere', 'Judo coach'],
  ['Matthias Brandt', 24, '1992-04-22', 'Thistledown', 'Organ builder'],
  ['Ebba Lund', 25, '1952-09-02', 'Merrowfield', 'Glass blower'],
  ['Martin Weiss', 26, '1994-02-23', 'Elmsworth', 'Wine grower'],
  ['Salome Abebe', 27, '1967-07-21', 'Amberley Cross', 'Speech therapist'],
  ['George Stavros', 28, '1984-12-22', 'Oakhollow', 'Harbour master'],
  ['Noemi Silva', 29, '2000-05-15', 'Tarnwick', 'Illustrator'],
  ['Haruto Tanaka', 30, '1966-10-23', 'Wrenford', 'Noodle cook'],
  ['Rahel Tesfaye', 31, '1972-03-22', 'Larkmere', 'Weather forecaster'],
  ['Pablo Reyes', 32, '1970-08-01', 'Fennbridge', 'Football coach'],
  ['Greta Vogel', 47, '1954-01-12', 'Saltmere', 'Retired nurse'],
  ['Yusuf Demir', 34, '1958-06-20', 'Thistledown', 'Tailor'],
  ['Linnea Holm', 35, '1955-11-16', 'Merrowfield', 'Ceramic painter'],
  ['Ivan Petrov', 36, '1951-04-07', 'Elmsworth', 'Chess teacher'],
  ['Dora Kovacs', 37, '1997-09-10', 'Amberley Cross', 'Cheesemaker'],
];

/**
 * The form in which a row leaves this module. The portrait number isn't kept, and the reviews look
 * up a portrait by the name alone, so two people shouldn't have the same name.
 */
export interface Person {
  name: string;
  /**
   * Doesn't identify a person, because later rows use some portraits again: the 2nd and the 42nd
   * row both have number 2.
   */
  picture: string;
  /** 1 a man, 2 a woman. */
  gender: number;
  /**
   * Year, month and day with leading zeros, so that sorting as text also sorts by date.
   */
  birthday: string;
  /**
   * One of the ten names that `TOWNS` in places/town.ts also has. Nothing links the two lists, so
   * a new town must be added to both if it is to be on the map.
   */
  town: string;
  work: string;
}

/**
 * Portrait numbers start at 1 and the array at 0. The highest, 47, reads `portraits[46]`, and with
 * a shorter list `picture` would be undefined. The remainder gives the gender: 1 + 47 % 2 is 2,
 * and 1 + 2 % 2 is 1. The reviews step through the 77 people by 13. With a length divisible by 13,
 * such as 78, an author would appear twice at a place with seven reviews.
 */
export const people: Person[] = rows.map(([name, portrait, birthday, town, work]) => ({
  name,
  picture: portraits[portrait - 1],
  gender: 1 + (portrait % 2),
  birthday,
  town,
  work,
}));
