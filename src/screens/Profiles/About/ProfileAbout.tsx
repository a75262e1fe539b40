import { useState } from 'react';

import { Page } from '@/components/page/Page';
import type { UserProfileData } from '@/core/records/people';
import { open } from '@/navigation/open';
import type { Form } from '@/shared/forms/fields';
import { OwnProfile } from '@/shared/people/OwnProfile';

import { AboutSections } from './components/AboutSections';
import { EditSheet } from './components/EditSheet';
import { VisibilityModal } from './components/VisibilityModal';
import { aboutSections, type Audience, type Editing, formsOf } from './sections';
import { isEntry } from './sheets';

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
 * The sheet that was opened last. What the member typed stands above what the profile says, and outlives
 * the closing until that has changed or, where the sheet closed before the server had it, until it is
 * saved; entries begin anew.
 */
function useEditing(record: UserProfileData) {
  const [last, setLast] = useState<
    Editing & { typed: Form; record: UserProfileData; isOpen: boolean; isUnsaved?: boolean }
  >();

  function edit(edits: Editing) {
    const isSame = last?.sheet === edits.sheet && !isEntry(edits.sheet);
    const goesOn = isSame && (last.isUnsaved || last.record === record);
    setLast({ ...edits, typed: goesOn ? last.typed : {}, record, isOpen: true });
  }
  function editing({ sheet, id, form, typed }: NonNullable<typeof last>) {
    return { sheet, id, form: { ...form, ...formsOf(record.profile)[sheet], ...typed } };
  }
  async function close(saving?: Promise<boolean>) {
    setLast((now) => now && { ...now, isOpen: false });
    if (!saving || (await saving)) return;
    setLast((now) => (now && now.typed === last?.typed ? { ...now, isUnsaved: true } : now));
  }
  return {
    editing: last?.isOpen ? editing(last) : undefined,
    edit,
    fill: (change: Form) => setLast((now) => now && { ...now, typed: { ...now.typed, ...change } }),
    close,
  };
}
