/*
 * Loads the NGOs, hands them with their loading state to NgoList, and opens the pressed one.
 */
import { Page } from '@/components/page/Page';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/navigation/routes';

import { NgoList } from './components/NgoList';
import { ALL_NGOS, openNgo } from './data';

/** All NGOs. */
export function NgoViewAll({ route }: ScreenProps<'NgoViewAll'>) {
  // With onFocus, coming back from an NGO loads the list again, so changes made there can show.
  const { data, failed, refreshing, reload } = useLoad(ALL_NGOS, { onFocus: true });
  return (
    <Page title="NGO's">
      <NgoList
        items={data}
        failed={failed}
        refresh={reload}
        refreshing={refreshing}
        onOpen={(ngo) => openNgo(ngo, route.params.data)}
      />
    </Page>
  );
}
