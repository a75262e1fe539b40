/*
 * Tests how the handlers of the back key share one press. pressBack sends the press, each handler
 * writes its name into heard, and the joined names show who was asked and in which order. Handlers
 * stay registered between the steps, so each expectation builds on the removals before it.
 */
import { DeviceEventEmitter, Platform } from 'react-native';

import { onBack, setBackFallback } from '../screen/back';

async function pressBack() {
  if (Platform.OS !== 'web') return DeviceEventEmitter.emit('hardwareBackPress');
  history.back();
  await new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));
}

// iPhones have no back key.
const testWithBackKey = Platform.OS === 'ios' ? test.skip : test;

testWithBackKey(
  'the back key calls the latest handler first, and closes the top screen only if no handler stops it',
  async () => {
    const heard: string[] = [];
    const handler = (name: string, handles: boolean) => () => {
      heard.push(name);
      return handles;
    };
    const pressed = async () => {
      heard.length = 0;
      await pressBack();
      return heard.join(', ');
    };

    const passing = handler('sheet', false);
    const removeForm = onBack(handler('form', true));
    const removeSheet = onBack(passing);
    const removeSecondSheet = onBack(passing);
    setBackFallback(handler('top screen', true));

    expect(await pressed()).toBe('sheet, sheet, form');
    removeSecondSheet();
    // The same function is registered twice, so a repeated removal must not take out the other
    // entry: one "sheet" is left.
    removeSecondSheet();
    expect(await pressed()).toBe('sheet, form');
    removeForm();
    expect(await pressed()).toBe('sheet, top screen');
    removeSheet();
    expect(await pressed()).toBe('top screen');
  },
);
