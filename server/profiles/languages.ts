import type { Member } from '../members.ts';
import { untilReset } from '../table.ts';
import { searchFor } from '../text.ts';
import { privacyOf, shows } from './privacy.ts';

/** The languages to choose from. Their ids are their positions in the list, from 1. */
const names =
  'Afrikaans,Albanian,Amharic,Arabic,Armenian,Assamese,Azerbaijani,Basque,Belarusian,Bengali,Bosnian,Bulgarian,Burmese,Cantonese,Catalan,Croatian,Czech,Danish,Dutch,English,Estonian,Finnish,French,Galician,Georgian,German,Greek,Gujarati,Haitian Creole,Hausa,Hebrew,Hindi,Hungarian,Icelandic,Igbo,Indonesian,Irish,Italian,Japanese,Kannada,Kazakh,Khmer,Kinyarwanda,Konkani,Korean,Kurdish,Lao,Latvian,Lithuanian,Macedonian,Malay,Malayalam,Maltese,Mandarin,Marathi,Mizo,Mongolian,Nepali,Norwegian,Odia,Pashto,Persian,Polish,Portuguese,Punjabi,Romanian,Russian,Samoan,Serbian,Sinhala,Slovak,Slovenian,Somali,Spanish,Swahili,Swedish,Tagalog,Tamil,Telugu,Thai,Tigrinya,Turkish,Twi,Ukrainian,Urdu,Uzbek,Vietnamese,Welsh,Xhosa,Yoruba,Zulu'.split(
    ',',
  );

const languages = names.map((name, index) => ({ id: index + 1, name }));

export function languagesWith(search?: string) {
  const fits = searchFor(search);
  return languages.filter(({ name }) => fits(name));
}

const spoken = untilReset(new Map<number, string[]>());

/** Replaces the languages of a member. Returns false if one of the names is unknown. */
export function setLanguages(member: Member, chosen: string[]): boolean {
  if (!chosen.every((name) => names.includes(name))) return false;
  spoken.set(member.id, [...new Set(chosen)]);
  return true;
}

/** The languages of a member; an empty list if the viewer may not see them. */
export function languagesFor(viewer: Member, member: Member) {
  if (!shows('language_visible', member.id, viewer.id)) return [];
  const language_visible = viewer === member ? privacyOf(member.id).language_visible : 1;
  return (spoken.get(member.id) ?? []).map((language, index) => ({
    id: index + 1,
    language,
    language_visible,
  }));
}
