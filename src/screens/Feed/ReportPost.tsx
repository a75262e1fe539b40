/*
 * Loads the reasons, lets the member choose one and sends it with the id of the post from the
 * route. The choice is kept as the id of a reason, and the radio rows compare their own id with
 * it. The report goes out through submit, which also supplies the busy flag for the page. After
 * success the screen closes and the server's message appears as a toast.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { RadioRow } from '@/components/form/RadioRow';
import { Page } from '@/components/page/Page';
import { ButtonComp } from '@/components/press/ButtonComp';
import { Loaded } from '@/components/status/Loaded';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { ApiList } from '@/core/connection/ApiList';
import { showToast } from '@/core/device/toast';
import { useLoad } from '@/core/hooks/useLoad';
import { useSubmit } from '@/core/hooks/useSubmit';
import { filled, type Id, id, list, record, text } from '@/core/records/shape';
import { ConstantData } from '@/core/text/ConstantData';
import { closeScreen } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import { postAction } from '@/shared/posts/postActions';

/**
 * The shape of one reason: the id is sent with the report, and the two texts are shown in its row.
 */
const reason = record({ id, title: text, description: text });

/** Reports another member's post, for one of the reasons that the server knows. */
export function ReportPost({ route }: ScreenProps<'ReportPost'>) {
  const { data, failed, reload } = useLoad({
    path: ApiList.REPORT_QUESTION,
    reads: filled(list(reason)),
  });
  // Undefined means that nothing is chosen yet. No reason is chosen in advance, so the member has
  // to pick one.
  const [chosen, choose] = useState<Id>();
  const { busy, submit } = useSubmit();

  async function report() {
    // Compares with undefined and doesn't test for a falsy value, so a reason with the id 0 would
    // still count as chosen. Without a choice, a toast asks for one and nothing is sent.
    if (chosen === undefined) {
      return showToast(ConstantData.MESSAGE_ERROR_PLEASE_SELECT_REPORT_TYPE);
    }
    const fields = { report_comment_id: chosen };
    // postAction builds the request from the post's id, the action "report" and the extra field
    // with the reason.
    const answer = await submit(postAction(route.params.post_id, 'report', fields));
    // With any other outcome the screen stays open and keeps the choice, so another press sends
    // the same report again.
    if (answer.kind !== 'done') return;
    closeScreen(route);
    showToast(answer.reply.message);
  }

  // The button stands below the ScrollView and stays in place however long the list of reasons is.
  // It can be pressed before the reasons have loaded; report then finds no choice and only shows
  // the toast.
  return (
    <Page title="Report Post" busy={busy}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={CommonStyle.fontMedium16Grey}>
          Why are you reporting this post?
        </Text>
        <Text style={CommonStyle.fontRegular13Grey7070}>Please select an issue to continue.</Text>
        <Loaded
          value={data}
          failed={failed}
          failedText="The reasons could not be loaded."
          onRetry={reload}
        >
          {(reasons) => (
            <View role="radiogroup" aria-label="Reasons" style={styles.reasons}>
              {reasons.map((row) => (
                <RadioRow
                  key={row.id}
                  title={row.title}
                  description={row.description}
                  chosen={row.id === chosen}
                  onPress={() => choose(row.id)}
                />
              ))}
            </View>
          )}
        </Loaded>
      </ScrollView>
      <ButtonComp title="Submit Report" onPress={report} btnContainerStyle={styles.button} />
    </Page>
  );
}

const EDGE = moderateScale(15);

const styles = StyleSheet.create({
  content: { gap: moderateScale(6), padding: moderateScale(20) },
  reasons: { marginTop: moderateScale(10) },
  button: { minHeight: 50, margin: EDGE },
});
