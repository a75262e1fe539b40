import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';

import { BackArrowHeaderNew } from '@/components/BackArrowHeaderNew';
import { ButtonComp } from '@/components/ButtonComp';
import { Colors } from '@/components/Colors';
import { CommonStyle } from '@/components/CommonStyle';
import { EmptyState } from '@/components/EmptyState';
import { GradientWrapper } from '@/components/GradientWrapper';
import { PressArea } from '@/components/PressArea';
import { RadioMark } from '@/components/RadioMark';
import { moderateScale } from '@/components/ScreenSizing';
import { ScreenWrapper } from '@/components/ScreenWrapper';
import { ApiList } from '@/core/ApiList';
import { ConstantData } from '@/core/ConstantData';
import type { Count } from '@/core/data/records';
import { useLoad } from '@/core/hooks/useLoad';
import { useSubmit } from '@/core/hooks/useSubmit';
import { showToast } from '@/core/toast';
import { goBack } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';

import { postAction } from './postActions';

interface Reason {
  id: Count;
  title: string;
  description: string;
}

/** Reports another member's post, for one of the reasons that the server knows. */
export function ReportPost({ route }: ScreenProps<'ReportPost'>) {
  const { reply, failed, reload } = useLoad<Reason[]>({ path: ApiList.REPORT_QUESTION });
  const [chosen, choose] = useState<Count>();
  const { submit } = useSubmit();

  async function report() {
    if (chosen === undefined) {
      return showToast(ConstantData.MESSAGE_ERROR_PLEASE_SELECT_REPORT_TYPE);
    }
    const fields = { report_comment_id: chosen };
    const outcome = await submit(postAction(route.params.post_id, 'report', fields));
    if (outcome.kind !== 'done') return;
    goBack();
    showToast(outcome.reply.message);
  }

  return (
    <ScreenWrapper>
      <GradientWrapper>
        <BackArrowHeaderNew title="Report Post" />
        <View style={CommonStyle.whiteFlex}>
          <ScrollView contentContainerStyle={styles.content}>
            <Text role="heading" style={CommonStyle.fontMedium16Grey}>
              Why are you reporting this post?
            </Text>
            <Text style={CommonStyle.fontRegular13Grey9999}>
              Please select an issue to continue.
            </Text>
            {!reply && !failed && (
              <ActivityIndicator color={Colors.Common_Red} style={styles.wait} />
            )}
            {!reply && failed && (
              <EmptyState
                text="The reasons could not be loaded."
                action={{ text: 'Try again', onPress: () => void reload() }}
              />
            )}
            <View role="radiogroup" aria-label="Reasons" style={styles.reasons}>
              {reply?.data?.map((reason) => (
                <ReasonRow
                  key={reason.id}
                  reason={reason}
                  chosen={reason.id === chosen}
                  onPress={() => choose(reason.id)}
                />
              ))}
            </View>
          </ScrollView>
          <ButtonComp title="Submit Report" onPress={report} btnContainerStyle={styles.button} />
        </View>
      </GradientWrapper>
    </ScreenWrapper>
  );
}

interface ReasonRowProps {
  reason: Reason;
  chosen: boolean;
  onPress: () => void;
}

const ReasonRow = ({ reason, chosen, onPress }: ReasonRowProps) => (
  <PressArea role="radio" aria-checked={chosen} onPress={onPress} style={styles.reason}>
    <RadioMark chosen={chosen} />
    <View style={styles.texts}>
      <Text style={CommonStyle.fontMedium14Grey}>{reason.title}</Text>
      <Text style={CommonStyle.fontRegular12Grey9999}>{reason.description}</Text>
    </View>
  </PressArea>
);

const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  content: { gap: moderateScale(6), padding: moderateScale(20) },
  wait: { padding: moderateScale(30) },
  reasons: { marginTop: moderateScale(10) },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    paddingVertical: moderateScale(10),
  },
  texts: { flex: 1, gap: 2 },
  button: { height: 50, margin: EDGE },
});
