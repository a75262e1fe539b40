import { Pictures, type PictureSource } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import type { Id } from '@/core/records/shape';

/** How members answer a post. */
interface Reaction {
  label: string;
  /** The label once the member has answered. */
  givenLabel: string;
  /** On the button. */
  icon: PictureSource;
  /** Beside the count. */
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

/** The reaction that a type of post asks for: prayer requests 1, calls for help 2, all others a like. */
export const reactionOf = (type: Id | undefined): Reaction =>
  ({ 1: amen, 2: iWill })[Number(type)] ?? like;

export const reactionColor = (given: boolean) => (given ? Colors.Common_Red : Colors.TabDeactivate);

/** Prayer requests, calls for help and testimonies have a title. */
export const hasSubject = (type: Id) => [1, 2, 3].includes(Number(type));
