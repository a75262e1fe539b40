/*
 * Lists the saved stories and lets the member remove one or clear them all. Single removals go
 * through useLeaving, whose stays also decides which stories are still listed, while clearing runs
 * through useTask, whose busy state is handed to the page. A story has two ids here: saved_id
 * names the saved entry to remove, and id names the story to open.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Page } from '@/components/page/Page';
import { PressArea } from '@/components/press/PressArea';
import { CommonStyle } from '@/components/theme/CommonStyle';
import { useLeaving } from '@/core/hooks/useLeaving';
import { useStored } from '@/core/hooks/useStored';
import { useTask } from '@/core/hooks/useTask';
import type { Id } from '@/core/records/shape';
import { open } from '@/navigation/open';

import { SavedNewsComp } from './components/SavedNewsComp';
import { StoryList } from './components/StoryList';
import { GetNewsSaved } from './data';
import { removeAll, removeOne } from './removing';

/** The stories that the member has saved. */
export function SavedNews() {
  const { value, ...list } = useStored(GetNewsSaved);
  const { stays, letGo } = useLeaving();
  const { busy, run } = useTask();
  const remove = (id: Id) => void letGo(id, () => removeOne(id));
  // Without a value this stays undefined instead of becoming an empty list, so StoryList can tell
  // "not loaded" from "nothing saved". The Clear All button follows the filtered list and
  // disappears with its last story.
  const stories = value && value.filter(({ saved_id }) => stays(saved_id));
  return (
    <Page
      title="Saved Posts"
      actions={
        !!stories?.length && (
          <PressArea onPress={() => void run(removeAll)} style={styles.clear}>
            <Text style={CommonStyle.fontMedium14White}>Clear All</Text>
          </PressArea>
        )
      }
      busy={busy}
    >
      <StoryList
        {...list}
        items={stories}
        emptyText="No News Saved."
        renderItem={({ item: { saved_id, ...item } }) => (
          <View style={styles.story}>
            <SavedNewsComp
              item={item}
              onPress={() => open('TopStoryDetail', { newsId: item.id })}
              onDeletePress={saved_id === undefined ? undefined : () => remove(saved_id)}
            />
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  clear: { minHeight: 44, justifyContent: 'center' },
  story: { paddingHorizontal: 15, paddingTop: 15 },
});
