/*
 * Lists the stored invitations and puts a reject and a confirm button on each card. The buttons
 * hand their event to the functions from useAnswers, whose dialogs are rendered once beside the
 * list and not once per card.
 */
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/components/list/PagedList';
import { Page } from '@/components/page/Page';
import { ImageAssets } from '@/components/picture/ImageAssets';
import { Colors } from '@/components/theme/Colors';
import { moderateScale } from '@/components/theme/ScreenSizing';
import { useStored } from '@/core/hooks/useStored';

import { AnswerButtons } from './components/AnswerButtons';
import { InvitationCard } from './components/InvitationCard';
import { getCreateEventInviteAllData } from './data';
import { useAnswers } from './useAnswers';

/** The invitations that wait for the member's answer. */
export function InviteAllList() {
  // reload is taken out because PagedList expects it under the name refresh. The remaining reading
  // state is passed on as it is.
  const { value: invitations, reload, ...reading } = useStored(getCreateEventInviteAllData);
  // Called without leave and onAccepted, unlike in AnswerBar: no single event is open here that
  // would have to be closed or updated after an answer.
  const { accept, reject, dialogs } = useAnswers();

  return (
    <Page title="Invites">
      <PagedList
        {...reading}
        items={invitations}
        refresh={reload}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <InvitationCard event={item} guests={String(item.invited_count)}>
            <View style={styles.answers}>
              <AnswerButtons event={item} onReject={reject} onAccept={accept} />
            </View>
          </InvitationCard>
        )}
        contentContainerStyle={styles.list}
        emptyPicture={ImageAssets.MatriNoData}
        emptyText="No invitation"
      />
      {dialogs}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: moderateScale(14), padding: moderateScale(15) },
  answers: {
    marginHorizontal: moderateScale(10),
    paddingVertical: moderateScale(10),
    borderTopWidth: 1,
    borderTopColor: Colors.LineGreyColor,
  },
});
