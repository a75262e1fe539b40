/*
 * Edits a loaded NGO on one page and keeps what is new apart from what the server already has.
 * Texts go into a draft, the new cover into local state, and new members and pictures into
 * useUpdate, while the two useRemoval hooks take away existing rows by id. The member and gallery
 * lists on the page are joined from both sources, so a pressed position must first be traced back
 * to its source. Saving hands the draft, the dialling code and the cover to update, and closes the
 * screen on success.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FilteredField, keep } from '@/components/form/FilteredField';
import { fieldPlace } from '@/components/form/formLook';
import { PictureField } from '@/components/form/PictureField';
import { FormPage } from '@/components/keyboard/FormPage';
import { PullToRefresh } from '@/components/list/PullToRefresh';
import { ProgressBar } from '@/components/overlay/ProgressBar';
import { PAGE_MARGIN } from '@/components/page/DarkPage';
import { Icon } from '@/components/picture/Icon';
import { Pictures } from '@/components/picture/ImageAssets';
import { pictureAddress } from '@/components/picture/Picture';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Colors } from '@/components/theme/Colors';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import type { NgoProfile } from '@/core/records/ngo';
import { closeScreen } from '@/navigation/open';
import type { FilePart } from '@/platform/files/files';
import { DiallingCode } from '@/shared/account/DiallingCode';
import { keptNumber } from '@/shared/account/personRules';
import { useCountries } from '@/shared/account/useCountries';
import { useDraft } from '@/shared/forms/useDraft';

import { pictureOf } from '../data';
import { useRemoval } from '../useRemoval';
import { useUpdate } from '../useUpdate';
import { CoverField } from './CoverField';
import { MembersField } from './MembersField';
import { PictureTiles } from './PictureTiles';

const MOST_PICTURES = 15;
/**
 * A lower bound for the limit, not a fixed one: an address that already has 55 characters gets a
 * limit of 55, one with 20 gets 40.
 */
const LONGEST_LINE = 40;

const pencil = <Icon source={Pictures.edit} size={15} color={Colors.GREY8080} />;
const dollar = <Text style={CommonStyle.fontMedium15Grey}>$</Text>;

const line = { maxLength: LONGEST_LINE };
/**
 * The const assertion keeps 'phone-pad' as a literal type; as a plain string it would not fit
 * keyboardType.
 */
const amount = {
  ...line,
  placeholder: 'Amount',
  before: dollar,
  keyboardType: 'phone-pad',
} as const;
const address = { ...line, autoCapitalize: 'words', autoComplete: 'off' } as const;
/**
 * Each name must be a key of both the NGO and the draft, because the page reads ngo[name] and
 * form[name] and fills the draft under it. The const assertion lets the compiler check this.
 */
const texts = [
  {
    name: 'about',
    label: 'About',
    placeholder: 'Enter details *',
    multiline: true,
    maxLength: 2000,
    autoCapitalize: 'sentences',
  },
  { name: 'fund_taken', label: 'Funds Taken', ...amount },
  { name: 'fund_given', label: 'Funds Given', ...amount },
  { name: 'address1', label: 'Address line 1', placeholder: 'Address line 1', ...address },
  { name: 'address2', label: 'Address line 2', placeholder: 'Address line 2', ...address },
] as const;

interface EditFormProps {
  ngo: NgoProfile;
  refreshing: boolean;
  /**
   * Shared by pulling down, both removals and the update, so they all refresh the same profile.
   */
  reload: () => Promise<NgoProfile | null>;
  route: { key: string };
}

/**
 * The form that changes an NGO. Existing members and pictures are removed at once; all other changes are sent
 * together.
 */
export function EditForm({ ngo, refreshing, reload, route }: EditFormProps) {
  const { about, fund_taken, fund_given, address1, address2, phone } = ngo;
  // phone is part of the draft but not of texts, since its field depends on the chosen country.
  const [form, fill] = useDraft({ about, fund_taken, fund_given, address1, address2, phone });
  const countries = useCountries({ known: ngo.country_code });
  // Both follow the selected country: code goes to the phone filter and to the saved fields,
  // digits limits the length. Choosing another country empties the phone, as the old number was
  // typed under other rules.
  const { code, digits } = countries.dialling;
  const [cover, setCover] = useState<FilePart>();
  const [typed, type] = useState('');

  // Renamed so that the short form below yields the field name the request uses.
  const { id: ngo_id } = ngo;
  // The function turns the id of the pressed member into the fields of the request, which names
  // the NGO as well.
  const memberRemoval = useRemoval(
    ApiList.NGOEDITREMOVEMEMBER,
    (member_id) => ({ ngo_id, member_id }),
    reload,
  );
  // Here the id of the picture is sent alone, without the NGO.
  const pictureRemoval = useRemoval(
    ApiList.NGOEDITREMOVEGALLERY,
    (gallery_id) => ({ gallery_id }),
    reload,
  );
  // New names are shown before these. With two new names, place 1 is dropped from newMembers,
  // while place 3 means members[1] and is removed by its id. Changing the order on the page means
  // changing this sum too.
  const members = ngo.member.filter(memberRemoval.stays);
  // The order is the reverse of the members: existing pictures come first. With 5 of them, place 6
  // is the new picture at 1.
  const gallery = ngo.gallery.filter(pictureRemoval.stays);

  // Counted after the filter, so a removed picture frees its place: 12 remaining pictures leave
  // room for 3 new ones.
  const room = MOST_PICTURES - gallery.length;
  const update = useUpdate(ngo, room, reload);
  const { members: newMembers, pictures: newPictures } = update;
  // Saving is left out because ProgressBar appears for either, but gets busy only from update.
  const isBusy = memberRemoval.busy || pictureRemoval.busy || newPictures.busy;

  async function save() {
    // The code is added here because it lives in countries and not in the draft. A save that fails
    // keeps the screen open with everything typed.
    if (await update.save({ ...form, country_code: code }, cover)) closeScreen(route);
  }

  return (
    <>
      <FormPage
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
        contentContainerStyle={styles.page}
      >
        <CoverField cover={cover} onChange={setCover} present={pictureOf(ngo)} />
        <View style={styles.part}>
          <View style={styles.name}>
            <Text style={CommonStyle.fontMedium15Grey}>NGO name</Text>
            <Text style={styles.fixed}>{ngo.name}</Text>
          </View>
          {texts.map(({ name, maxLength, ...field }) => (
            <FilteredField
              {...field}
              key={name}
              light
              // The registration takes longer texts, which must remain correctable.
              maxLength={Math.max(maxLength, ngo[name].length)}
              after={pencil}
              filter={keep.all}
              value={form[name]}
              onChangeText={(text) => fill({ [name]: text })}
            />
          ))}
          {countries.loading && (
            <View style={styles.name}>
              <Text style={CommonStyle.fontMedium15Grey}>Contact Number</Text>
              <View style={fieldPlace} />
            </View>
          )}
          {countries.rows.length > 0 && (
            <FilteredField
              light
              label="Contact Number"
              placeholder="Mobile Number"
              before={
                <DiallingCode light countries={countries} onChange={() => fill({ phone: '' })} />
              }
              after={pencil}
              filter={(text) => keptNumber(text, code)}
              maxLength={digits}
              keyboardType="phone-pad"
              autoComplete="tel-national"
              value={form.phone}
              onChangeText={(text) => fill({ phone: text })}
            />
          )}
        </View>
        <View style={styles.part}>
          <MembersField
            light
            title="Our Members"
            members={[...newMembers, ...members.map(({ name }) => name)]}
            onRemove={(place) =>
              place < newMembers.length
                ? update.setMembers(newMembers.filter((_name, at) => at !== place))
                : memberRemoval.remove(members[place - newMembers.length].id)
            }
            typed={typed}
            onType={type}
            onAdd={(name) => update.setMembers([...newMembers, name])}
          />
        </View>
        <View style={styles.part}>
          <Text role="heading" style={CommonStyle.fontMedium16Grey}>
            Certificate/License
          </Text>
          <PictureTiles name="certificate" pictures={ngo.certificate} />
        </View>
        <View style={styles.part}>
          <PictureField
            light
            title="Our Gallery"
            name="picture"
            pictures={[
              ...gallery.map((picture) => ({
                uri: pictureAddress(pictureOf(picture)),
                name: picture.filename,
                type: 'image/jpeg',
              })),
              ...newPictures.pictures,
            ]}
            add={() => newPictures.add()}
            remove={(place) =>
              place < gallery.length
                ? pictureRemoval.remove(gallery[place].id)
                : newPictures.remove(place - gallery.length)
            }
          />
        </View>
        <ButtonComp title="Save" onPress={() => void save()} btnContainerStyle={styles.save} />
      </FormPage>
      {(update.busy || isBusy) && <ProgressBar busy={update.busy} />}
    </>
  );
}

/**
 * part brings its own side margin. The cover stands outside of any part, since it is as wide as
 * the window, and so does the save button, which therefore needs a margin itself. fixed sets the
 * name in a grey box, as it is a plain text that cannot be edited.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: moderateScale(30) },
  part: {
    ...CommonStyle.sectionView,
    gap: moderateScale(16),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: moderateScale(20),
  },
  name: { gap: moderateScale(6) },
  fixed: {
    ...CommonStyle.fontMedium16Grey,
    padding: moderateScale(14),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Light_Gray,
    textTransform: 'capitalize',
  },
  save: { marginTop: moderateScale(20), marginHorizontal: PAGE_MARGIN },
});
