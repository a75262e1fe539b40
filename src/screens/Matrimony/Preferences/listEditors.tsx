/*
 * Builds the screens for the list preferences, which differ only in the name they pass to
 * ListEditor.
 */
import type { PreferenceEntry } from '@/core/records/matrimony';

import { ListEditor } from './ListEditor';
import type { ListName } from './lists';

interface ListEditorScreenProps {
  route: { params?: { alreadySelect?: PreferenceEntry[] } };
}

/**
 * Called once for each export when the module loads. Calling it during a render would create a new
 * component type each time, and React would remount the editor and lose its state.
 */
const editorOf = (name: ListName) =>
  function ListEditorScreen({ route }: ListEditorScreenProps) {
    return <ListEditor name={name} saved={route.params?.alreadySelect} />;
  };

export const MatrimonyMaritalStatusPreference = editorOf('marital_status');
export const MatrimonyReligionPreference = editorOf('religion');
export const MatrimonyCommunityPreference = editorOf('community');
export const MatrimonyMotherTonguePreference = editorOf('mother_tounge');
export const MatrimonyCountryPreference = editorOf('country');
export const MatrimonyQualificationPreference = editorOf('qualifications');
export const MatrimonyWorkingWithPreference = editorOf('working_with');
export const MatrimonyDietPreference = editorOf('diet');
