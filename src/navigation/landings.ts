import { Login } from '@/screens/Accounts/Login';
import { OnBoardingMain } from '@/screens/Accounts/OnBoardingMain';

import { BottomTabNavigation } from './BottomTabNavigation';

/** The screens on which a start can land. They come with it, and each is read only once it opens. */
export const landings = {
  BottomTabNavigation: () => BottomTabNavigation,
  OnBoardingMain: () => OnBoardingMain,
  Login: () => Login,
};

export type LandingScreen = keyof typeof landings;
export const landingNames = Object.keys(landings) as LandingScreen[];
