/*
 * Checks that a marker's content appears, with the map library replaced by a fake.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { PlaceMap } from '../media/PlaceMap';

jest.mock('react-native-maps', () => jest.requireActual('@/platform/__tests__/fakes/maps'));

test('a place is shown with its marker, also where a phone can’t draw a map', async () => {
  await render(<PlaceMap point={{ latitude: 50, longitude: 8 }} marker={<Text>Church</Text>} />);
  // Waits, so the marker may also appear after the first rendering.
  expect(await screen.findByText('Church')).toBeOnTheScreen();
});
