import { SheetRow } from '@/components/overlay/SheetRow';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';

const pictures = {
  personalacc: Pictures.personal_Account,
  password: Pictures.lock,
  notifications: Pictures.notification,
  profilelock: Pictures.profile_lock,
  blocking: Pictures.block,
  activestatus: Pictures.active_status,
  terms: Pictures.terms,
  privacy: Pictures.privacy_acc,
  cookies: Pictures.cookies,
  about: Pictures.info_about,
  news: Pictures.news,
  settings_events: Pictures.settings_events,
  search: ImageAssets.search,
};

export interface CompoAccSettingProps {
  type: keyof typeof pictures;
  title: string;
  /** Missing if the row is only a text. */
  onPress?: () => void;
}

/** A row of a settings page, with an icon. */
export const CompoAccSetting = ({ type, ...row }: CompoAccSettingProps) => (
  <SheetRow picture={pictures[type]} {...row} />
);
