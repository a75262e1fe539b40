import { useState } from 'react';

import { Dialog } from '@/components/overlay/Dialog';
import { ManageData } from '@/core/connection/ManageData';
import { showToast } from '@/core/device/toast';
import { useBackKey } from '@/core/hooks/useBackKey';
import { open } from '@/navigation/open';

import { getMatriProfileDetails, getMatrimonyDashboard } from '../data';
import { registration } from './answers';

/** Ends the registration. Others will see the profile once it has been approved. */
export function finish() {
  void getMatriProfileDetails(ManageData.LoginUserID);
  void getMatrimonyDashboard();
  open('MatrimonyMain');
  registration.begin();
  showToast('Your profile is created, Please wait for its approval.');
}

/**
 * Asks whether to skip the remaining steps. The back key asks the same: the profile exists by now, so the
 * member can't go back to the steps before it. Draw `question` on the page.
 */
export function useExit(text: string) {
  const [isAsking, setAsking] = useState(false);
  const ask = () => setAsking(true);
  useBackKey(ask);
  return {
    ask,
    question: isAsking && (
      <Dialog
        title="Exit or Continue"
        text={text}
        confirmText="Exit"
        cancelText="Continue"
        onConfirm={finish}
        onCancel={() => setAsking(false)}
      />
    ),
  };
}
