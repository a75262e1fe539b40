/*
 * Asks for a kind and a title, then opens the upload form for that kind. The title of a movie is
 * just handed to the next screen, whereas a series is created on the server first, because its
 * episodes are sent with the id from that answer.
 */
import { useState } from 'react';

import { ApiList } from '@/core/connection/ApiList';
import { useSubmit } from '@/core/hooks/useSubmit';
import { newSeries } from '@/core/records/watch';
import { open, openFrom } from '@/navigation/open';
import type { ScreenProps } from '@/navigation/routes';
import type { Form } from '@/shared/forms/fields';
import { FormStep } from '@/shared/forms/FormStep';

import { written } from './details';
import { contentTypes, EPISODES, MOVIE, TypeTiles } from './TypeTiles';

/** Asks what kind of video a member would like to upload. */
export function WatchSelectTestmonial({ route }: ScreenProps<'WatchSelectTestmonial'>) {
  const [form, setForm] = useState<Form>({ type: '', title: '' });
  const { busy, submit } = useSubmit();
  // Merges a change into the latest state, so that choosing a tile keeps the typed title and the
  // other way round.
  const fill = (change: Form) => setForm((before) => ({ ...before, ...change }));
  const { type, title } = form;

  async function goOn() {
    if (type === MOVIE) {
      open('WatchUploadMovie', { title });
    } else {
      const answer = await submit({
        path: ApiList.ADDEPISODEMAINCONTENT,
        fields: { title },
        reads: newSeries,
      });
      // If the series wasn't created, the screen stays as it is, with the title still filled in.
      if (answer.kind !== 'done') return;
      openFrom(route, 'WatchUploadEpisodeNew', { episodeApiRes: answer.data });
    }
    // Empties the title for the next upload, but keeps the chosen kind.
    fill({ title: '' });
  }

  return (
    <FormStep
      title="My Testimony"
      heading="What would you like to upload?"
      fields={[
        {
          name: 'type',
          label: 'Type',
          kind: 'content',
          content: <TypeTiles value={type} onChange={(chosen) => fill({ type: chosen })} />,
          // The empty string at the start is no key of `contentTypes`, so it is reported; '1' and
          // '2' pass.
          fault: () => (type in contentTypes ? undefined : 'Please Select Content type.'),
        },
        written(
          'title',
          type === EPISODES ? 'Main Title*' : 'Title*',
          'Please Enter Valid title.',
          { placeholder: 'Enter Title', longest: 60 },
        ),
      ]}
      form={form}
      onFill={fill}
      button="Next"
      buttonBelow
      onDone={goOn}
      busy={busy}
    />
  );
}
