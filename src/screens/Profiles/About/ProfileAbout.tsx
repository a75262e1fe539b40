import { useState } from 'react';

import { Page } from '@/components/Page';
import type { UserProfileData } from '@/core/records/people';
import { open } from '@/navigation/open';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { AboutSections } from './components/AboutSections';
import { EditSheet } from './components/EditSheet';
import { VisibilityModal } from './components/VisibilityModal';
import { aboutSections, type Audience, type Editing } from './sections';
import { type Form, isEntry } from './sheets';

const TITLE = 'About Profile';

/** What the own profile tells, and who else may see it. */
export const ProfileAbout = () => (
  <OwnProfile title={TITLE}>{(record) => <OwnAbout record={record} />}</OwnProfile>
);

function OwnAbout({ record }: { record: UserProfileData }) {
  const { editing, edit, fill, close } = useEditing(record);
  const [audience, choose] = useState<Audience>();
  return (
    <Page title={TITLE}>
      <AboutSections
        sections={aboutSections(record, true)}
        onEdit={(edits) => (edits === 'languages' ? open('EditprofileLanguage') : edit(edits))}
        onAudience={choose}
      />
      {editing && <EditSheet {...editing} onFill={fill} onClose={close} />}
      {audience && <VisibilityModal audience={audience} onClose={() => choose(undefined)} />}
    </Page>
  );
}

/**
 * The sheet that was opened last. What was typed about the member outlives its closing, until the
 * profile has changed; entries begin anew.
 */
function useEditing(record: UserProfileData) {
  const [last, setLast] = useState<Editing & { record: UserProfileData; isOpen: boolean }>();

  function edit(edits: Editing) {
    const goesOn = last?.sheet === edits.sheet && last.record === record && !isEntry(edits.sheet);
    setLast({ ...edits, form: goesOn ? last.form : edits.form, record, isOpen: true });
  }
  return {
    editing: last?.isOpen ? last : undefined,
    edit,
    fill: (change: Form) => setLast((now) => now && { ...now, form: { ...now.form, ...change } }),
    close: () => setLast((now) => now && { ...now, isOpen: false }),
  };
}
