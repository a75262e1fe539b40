/*
 * Loads an NGO by its id and gives the record to `EditForm`, along with the means to load it
 * again.
 */
import { Page } from '@/components/page/Page';
import { Loaded } from '@/components/status/Loaded';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/navigation/routes';

import { EditForm } from './components/EditForm';
import { detailsOf } from './data';

/** The page where owners edit their NGO. */
export function NgoEditMyDetails({ route }: ScreenProps<'NgoEditMyDetails'>) {
  // Despite its name, `data` in this route is the id of the NGO, as `NgoDetails` passes it, and
  // not a record.
  const { data, failed, refreshing, reload } = useLoad(detailsOf(route.params.data), {
    onFocus: true,
  });
  return (
    <Page title="Update NGO Detail's">
      <Loaded
        value={data}
        failed={failed}
        failedText="This NGO could not be loaded."
        onRetry={reload}
      >
        {(ngo) => <EditForm ngo={ngo} refreshing={refreshing} reload={reload} route={route} />}
      </Loaded>
    </Page>
  );
}
