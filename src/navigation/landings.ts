import { Login } from '@/screens/Accounts/Login';
import { OnBoardingMain } from '@/screens/Accounts/OnBoardingMain';

import { BottomTabNavigation } from './BottomTabNavigation';

/** The screens that can open first when the app starts. All others are downloaded later. */
export const landings = {
  BottomTabNavigation: () => BottomTabNavigation,
  OnBoardingMain: () => OnBoardingMain,
  Login: () => Login,
};

export type LandingScreen = keyof typeof landings;
export const landingNames = Object.keys(landings) as LandingScreen[];
