import { Keyboard, StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { ButtonComp } from './ButtonComp';

interface WhiteButtonProps {
  title: string;
  /** Makes only the frame white, for the less important of two buttons. */
  outlined?: boolean;
  onPress: () => void;
}

/** The button that sends a form on a dark background. It also hides the keyboard. */
export function WhiteButton({ title, outlined = false, onPress }: WhiteButtonProps) {
  const press = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <ButtonComp
      title={title}
      onPress={press}
      btnContainerStyle={[styles.button, outlined && styles.outlined]}
      titleStyle={!outlined && styles.title}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: moderateScale(50),
    marginTop: moderateScale(10),
    borderRadius: moderateScale(8),
    backgroundColor: Colors.Common_White,
  },
  outlined: {
    borderWidth: 1,
    borderColor: Colors.Common_White,
    backgroundColor: 'transparent',
  },
  title: { color: Colors.Common_Red },
});
