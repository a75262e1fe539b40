import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';

/**
 * The scores that members can give to a talent. The member's own score is shown in colour, the others are
 * grey.
 */
export const scores = [
  {
    code: '1',
    label: 'Excellent',
    total: 'excellent',
    color: Colors.GOLDEN_YELLOW,
    picture: ImageAssets.yellowStar,
    grey: ImageAssets.grayStar,
  },
  {
    code: '2',
    label: 'Good',
    total: 'good',
    color: Colors.GREEN,
    picture: ImageAssets.greenSmile,
    grey: ImageAssets.graySmile,
  },
  {
    code: '3',
    label: 'Bad',
    total: 'bad',
    color: Colors.RED,
    picture: ImageAssets.redSad,
    grey: ImageAssets.graySad,
  },
] as const;
