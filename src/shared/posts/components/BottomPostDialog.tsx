/*
 * Maps the name of an action to its icon and passes everything else on to a sheet row unchanged.
 */
import { SheetRow } from '@/components/overlay/SheetRow';
import { ImageAssets, Pictures } from '@/components/picture/ImageAssets';

const icons = {
  savepost: Pictures.save_post,
  unsavepost: Pictures.unsave,
  hidepost: Pictures.hide_post,
  reportpost: Pictures.report_post,
  editpost: Pictures.edit,
  deletepost: Pictures.delete,
  copylink: Pictures.copy_link,
  sharepost: ImageAssets.share,
  newcollection: Pictures.add,
  friends: ImageAssets.MatriConnections,
  otherapps: ImageAssets.shareNews,
};

interface BottomPostDialogProps {
  /**
   * Taken from the keys of `icons`, so a new action needs only an entry there, and a name without
   * an icon doesn't compile.
   */
  type: keyof typeof icons;
  title: string;
  description?: string;
  onPress: () => void;
}

/** A row in a sheet about a post, for one action. */
export const BottomPostDialog = ({ type, ...row }: BottomPostDialogProps) => (
  <SheetRow picture={icons[type]} {...row} />
);
