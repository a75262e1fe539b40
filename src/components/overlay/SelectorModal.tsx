/*
 * Draws the dialog through `Overlay` while the caller keeps `isModal` true; the open state lives
 * with the caller. A tap on an option passes it to `onChangeValue` and then closes, while a close
 * through `Overlay` reports no option. The selected option is neither kept nor marked here.
 */
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { PressArea } from '../press/PressArea';
import { Colors } from '../theme/Colors';
import { CommonStyle } from '../theme/CommonStyle';
import { height, moderateScale, width } from '../theme/ScreenSizing';
import { Overlay } from './Overlay';

/**
 * Each option is both the visible text and the React key of its row, so two equal ones would
 * clash.
 */
interface SelectorModalProps<Option extends string | number> {
  modalName: string;
  /** The options. All of them must be different. */
  dataList: readonly Option[];
  isModal: boolean;
  /**
   * Called here only with `false`; to open the dialog, the caller sets `isModal` itself.
   */
  setIsModal: (isOpen: boolean) => void;
  onChangeValue: (option: Option) => void;
  modelWraperCustomStyle?: StyleProp<ViewStyle>;
}

/** A dialog with a few short options, of which the person selects one. */
export function SelectorModal<Option extends string | number>({
  modalName,
  dataList,
  isModal,
  setIsModal,
  onChangeValue,
  modelWraperCustomStyle,
}: SelectorModalProps<Option>) {
  // Without `Overlay` in the tree, its cleanup calls `hide`, which marks the layer as leaving
  // instead of dropping it at once.
  if (!isModal) return null;
  const close = () => setIsModal(false);
  return (
    <Overlay label={modalName} onClose={close}>
      <View style={[styles.card, modelWraperCustomStyle]}>
        <Text role="heading" style={[CommonStyle.fontMedium16Grey, styles.text]}>
          {modalName}
        </Text>
        <ScrollView>
          {dataList.map((option) => (
            <PressArea
              key={option}
              onPress={() => {
                onChangeValue(option);
                close();
              }}
              style={styles.option}
            >
              <Text style={[CommonStyle.fontRegular14Grey, styles.text]}>{option}</Text>
            </PressArea>
          ))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    width: width / 2,
    maxHeight: height * 0.4,
    alignSelf: 'center',
    gap: moderateScale(8),
    padding: moderateScale(14),
    borderRadius: moderateScale(14),
    backgroundColor: Colors.Common_White,
  },
  text: { textAlign: 'center' },
  option: { minHeight: 44, justifyContent: 'center' },
});
