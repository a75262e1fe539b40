import { saveProfileFields } from '@/core/data/ownProfile';
import { useTask } from '@/core/hooks/useTask';
import { goBack } from '@/navigation/open';

/**
 * Saves fields of the own profile, which show at once, and closes the page. What goes wrong is said
 * wherever the member is by then.
 */
export function useSaveAndClose() {
  const { run } = useTask();
  return (...form: Parameters<typeof saveProfileFields>) =>
    void run(() => {
      const saving = saveProfileFields(...form);
      goBack();
      return saving;
    });
}
