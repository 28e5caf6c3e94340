import { backButton } from './backButton';

test('the browser’s back button goes back a screen, and does nothing while it is held', async () => {
  const goBack = jest.fn();
  const press = async () => {
    window.history.back();
    // Both the browser's way back and the entry that takes its place come later.
    await new Promise((resolve) => setTimeout(resolve, 50));
  };
  backButton.connect({ canGoBack: () => true, goBack });

  const release = backButton.hold();
  await press();
  await press();
  expect(goBack).not.toHaveBeenCalled();

  release();
  await press();
  expect(goBack).toHaveBeenCalledTimes(1);
});
