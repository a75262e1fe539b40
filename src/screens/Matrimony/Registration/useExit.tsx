import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { Dialog } from '@/components/overlay/Dialog';
import { ManageData } from '@/core/connection/ManageData';
import { showToast } from '@/core/device/toast';
import { useBackKey } from '@/core/hooks/useBackKey';
import { openFrom } from '@/navigation/open';

import { getMatriProfileDetails, getMatrimonyDashboard } from '../data';
import { registration } from './answers';

/**
 * Asks whether to skip the remaining steps, also for the back key: after the profile was created, the member
 * can't go back. The screen has to draw `question`.
 */
export function useExit(text: string) {
  const screen = useRoute();
  const [isAsking, setAsking] = useState(false);
  const ask = () => setAsking(true);
  useBackKey(ask);

  /** Ends the registration. Others will see the profile once it has been approved. */
  function finish() {
    void getMatriProfileDetails(ManageData.LoginUserID);
    void getMatrimonyDashboard();
    openFrom(screen, 'MatrimonyMain');
    registration.begin();
    showToast('Your profile is created, Please wait for its approval.');
  }

  return {
    ask,
    finish,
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
