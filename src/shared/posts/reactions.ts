import { Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import type { Id } from '@/core/records/shape';

/** How members react to a post. */
interface Reaction {
  label: string;
  /** The label once the member has reacted. */
  givenLabel: string;
  /** The icon on the button. */
  icon: PictureSource;
  /** The icon beside the count. */
  countIcon: PictureSource;
}

const amen: Reaction = {
  label: 'Amen',
  givenLabel: 'Amen',
  icon: Pictures.amen,
  countIcon: Pictures.fillprayer,
};
const iWill: Reaction = {
  label: 'I Will',
  givenLabel: 'I Will',
  icon: Pictures.iwillred,
  countIcon: Pictures.iwillfill,
};
const like: Reaction = {
  label: 'Like',
  givenLabel: 'Liked',
  icon: Pictures.likeactive,
  countIcon: Pictures.RedFillLikeIcon,
};

/** The reaction to a type of post: 1 is a prayer request and 2 a call for help. All others are liked. */
export const reactionOf = (type: Id | undefined): Reaction =>
  ({ 1: amen, 2: iWill })[Number(type)] ?? like;

export const reactionColor = (given: boolean) => (given ? Colors.Common_Red : Colors.TabDeactivate);

/** Prayer requests, calls for help and testimonies have a title. */
export const hasSubject = (type: Id) => [1, 2, 3].includes(Number(type));
