import { Component, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from './Colors';
import { CommonStyle } from './CommonStyle';
import { PressArea } from './PressArea';
import { moderateScale } from './ScreenSizing';

interface TroubleProps {
  text: string;
  onRetry: () => void;
  onBack?: () => void;
}

/** Stands in for a page that can't be shown, with the ways out of it. */
export function Trouble({ text, onRetry, onBack }: TroubleProps) {
  return (
    <View style={styles.page}>
      <Text role="alert" style={[CommonStyle.fontRegular14White, styles.text]}>
        {text}
      </Text>
      <PressArea onPress={onRetry} style={styles.button}>
        <Text style={CommonStyle.fontMedium14White}>Try again</Text>
      </PressArea>
      {onBack && (
        <PressArea onPress={onBack} style={styles.button}>
          <Text style={CommonStyle.fontMedium14White}>Back</Text>
        </PressArea>
      )}
    </View>
  );
}

interface BoundaryProps {
  children: ReactNode;
  /** Called when the content can't be drawn, before it is tried again. */
  onFault?: () => void;
  onBack?: () => void;
}

/** A fault while its content is drawn shows here, and leaves the rest of the app alone. */
export class Boundary extends Component<BoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch() {
    this.props.onFault?.();
  }

  override render() {
    const { children, onBack } = this.props;
    if (!this.state.failed) return children;
    const retry = () => this.setState({ failed: false });
    return <Trouble text="This page could not be shown." onRetry={retry} onBack={onBack} />;
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(12),
    padding: moderateScale(24),
    backgroundColor: Colors.GRADIENT_COLOR2,
  },
  text: { textAlign: 'center' },
  button: {
    minWidth: moderateScale(120),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: moderateScale(24),
    borderRadius: 22,
    backgroundColor: Colors.White_Opacity_10,
  },
});
