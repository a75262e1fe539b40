import { StyleSheet } from 'react-native';

import { CommonStyle } from '../theme/CommonStyle';
import { moderateScale } from '../theme/ScreenSizing';
import { TitleWithViewMoreOption } from './TitleWithViewMoreOption';

interface SectionTitleProps {
  title: string;
  /** A text below the title. */
  text?: string;
  /** Called by the button beside the title. Without it there is no button. */
  onMore?: () => void;
  /** The text of the button. */
  more?: string;
}

/** The title of a section that is as wide as the screen, with a button for the whole list. */
export const SectionTitle = ({ title, text, onMore, more = 'View more' }: SectionTitleProps) => (
  <TitleWithViewMoreOption
    title={title}
    titleStyle={CommonStyle.fontMedium18Grey}
    text={text}
    option={more}
    hideOption={!onMore}
    onOptionPress={onMore}
    containerStyle={[styles.row, text !== undefined && styles.spaced]}
  />
);

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    marginTop: moderateScale(12),
    marginBottom: moderateScale(4),
    paddingHorizontal: moderateScale(15),
  },
  // Two lines need the whole height, a single line has space around it.
  spaced: { marginTop: moderateScale(22), marginBottom: moderateScale(10) },
});
