import { fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';

NativeModules.RNCWebViewModule = {};
const { WebPage } = jest.requireActual<typeof import('../views/WebPage')>('../views/WebPage');

// The phone can end the process of a web page, for example while another app needs the memory. The page is then
// empty, and the system doesn't load it again.
test('a page that the phone has emptied can be loaded again', async () => {
  const onFailure = jest.fn();
  await render(<WebPage address="https://vellora.test/terms" title="T&C" onFailure={onFailure} />);
  const event = Platform.OS === 'ios' ? 'contentProcessDidTerminate' : 'renderProcessGone';
  await fireEvent(screen.getByLabelText('T&C'), event, { nativeEvent: {} });
  expect(onFailure).toHaveBeenCalledTimes(1);
});
