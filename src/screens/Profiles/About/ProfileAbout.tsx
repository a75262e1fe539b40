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
import { isEntry, type SheetName } from './sheets';

const TITLE = 'About Profile';

/** All details of the member's own profile, with buttons to change them and their audiences. */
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

/** What the member has typed into a sheet. */
interface Draft {
  sheet: SheetName;
  typed: Form;
  /** The profile as it was when the sheet opened. */
  record: UserProfileData;
  /** True if saving has failed after the sheet was closed. */
  isUnsaved?: boolean;
}

/** The open sheet, with the values of the profile and the changes that the member has typed. */
function useEditing(record: UserProfileData) {
  const [opened, setOpened] = useState<Editing>();
  const [draft, setDraft] = useState<Draft>();

  /** The changes from the last time when the sheet was open, unless the profile has changed since. */
  function typedBefore(sheet: SheetName): Form {
    if (draft?.sheet !== sheet || isEntry(sheet)) return {};
    return draft.isUnsaved || draft.record === record ? draft.typed : {};
  }
  function edit(next: Editing) {
    setOpened(next);
    setDraft({ sheet: next.sheet, typed: typedBefore(next.sheet), record });
  }
  const fill = (change: Form) =>
    setDraft((now) => now && { ...now, typed: { ...now.typed, ...change } });
  async function close(saving?: Promise<boolean>) {
    setOpened(undefined);
    if (!saving || (await saving)) return;
    setDraft((now) => (now && now.typed === draft?.typed ? { ...now, isUnsaved: true } : now));
  }

  const known = opened && { ...opened.form, ...formsOf(record.profile)[opened.sheet] };
  const editing = opened && { ...opened, form: { ...known, ...draft?.typed } };
  return { editing, edit, fill, close };
}
