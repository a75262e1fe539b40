/*
 * Turns a settings row's `type` into its picture and hands the other props to `SheetRow`
 * unchanged, so a new kind of row first needs an entry in `icons`.
 */
import { SheetRow } from '@/components/overlay/SheetRow';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';

const icons = {
  editprofile: Pictures.edit,
  accountsetting: ImageAssets.settings,
  privacy: Pictures.lock,
  managepost: Pictures.hide_post,
  savedpost: Pictures.save_post,
};

interface BottomSettingDialogProps {
  type: keyof typeof icons;
  title: string;
  description: string;
  onPress: () => void;
}

/** A row of the settings sheet. */
export const BottomSettingDialog = ({ type, ...row }: BottomSettingDialogProps) => (
  <SheetRow picture={icons[type]} {...row} />
);
