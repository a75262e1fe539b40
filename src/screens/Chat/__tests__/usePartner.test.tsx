/*
 * Tests which conversation the message screen shows while the list of chats changes around it. A
 * small navigator holds a login screen and a message screen that only prints the code found by
 * usePartner. The test opens a new chat through the app's own open function, then changes the list
 * in the Store and reads the printed code after each step.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import type { ChatListRow } from '@/core/records/chat';
import { change, Store } from '@/core/store/Store';
import { holdNavigation, navigationRef, open } from '@/navigation/open';
import { subjectOf } from '@/navigation/options';
import type { RootParams, ScreenProps } from '@/navigation/routes';

import { usePartner } from '../usePartner';

const Stack = createNativeStackNavigator<RootParams>();

const Code = ({ route }: ScreenProps<'MessageScreen'>) => (
  <Text>{`Chat: ${usePartner(route.params).partner?.chat_unique_code}`}</Text>
);

/**
 * Both chats are between members 1 and 2 and differ only in their code, so the member alone can't
 * tell them apart.
 */
const chat = (chat_unique_code: string) =>
  ({ chat_unique_code, my_user_id: '1', sender_id: '2', receiver_id: '1' }) as ChatListRow;
const [first, second] = ['first', 'second'].map(chat);
/**
 * Replaces the whole list, and act lets the screen render again before the next check.
 */
const list = (...chats: ChatListRow[]) =>
  act(async () => change('CHAT_LIST_ITEMS_STATE_CHANGE', chats));

test('a conversation stays open when another chat with the same member gets a message', async () => {
  await render(
    <Provider store={Store}>
      <NavigationContainer ref={holdNavigation}>
        <Stack.Navigator>
          <Stack.Screen name="Login">{() => null}</Stack.Screen>
          <Stack.Screen name="MessageScreen" component={Code} getId={subjectOf('MessageScreen')} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The id is a number here but the string '2' in the rows, so the two forms have to match.
  const daniel = { user_id: 2, full_name: 'Daniel Osei', profile_image: '' };
  // The list has no chats yet, so there is no code to show.
  await act(async () => open('MessageScreen', { openNewChat: daniel }));
  expect(screen.getByText('Chat: undefined')).toBeOnTheScreen();
  await list(first, second);
  expect(screen.getByText('Chat: first')).toBeOnTheScreen();
  // The second chat moves to the top, as after a new message. A hook that took the first match
  // again would now switch to it.
  await list(second, first);
  expect(screen.getByText('Chat: first')).toBeOnTheScreen();
  // Opens the same partner from a row of the list instead of a profile. The two routes are Login
  // and one message screen, so getId has to give the same id for both kinds of params.
  await act(async () => open('MessageScreen', { itemList: first }));
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});
