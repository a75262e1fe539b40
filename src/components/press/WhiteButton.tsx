import { Keyboard, StyleSheet } from 'react-native';

import { Colors } from '../theme/Colors';
import { moderateScale } from '../theme/ScreenSizing';
import { ButtonComp } from './ButtonComp';

interface WhiteButtonProps {
  title: string;
  onPress: () => void;
}

/** The button that sends a form on a dark ground, and hides the keyboard. */
export function WhiteButton({ title, onPress }: WhiteButtonProps) {
  const press = () => {
    Keyboard.dismiss();
    onPress();
  };
  return (
    <ButtonComp
      title={title}
      onPress={press}
      btnContainerStyle={styles.button}
      titleStyle={styles.title}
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
  title: { color: Colors.Common_Red },
});
