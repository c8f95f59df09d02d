/*
 * Follows the loading sign through a picture that fails and on to the start of the next one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ImageWithLoad } from './image-with-load';

it('shows that it loads until the picture is there or has failed, also for the next picture', () => {
  const onError = jest.fn();
  render(
    <ImageWithLoad testID="picture" source={{ uri: 'https://billeder.test/1.jpg' }} onError={onError} />,
  );
  const picture = screen.getByTestId('picture');
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  // A failed load ends too: `error` reaches the caller's `onError`, and the `loadEnd` after it
  // hides the sign.
  fireEvent(picture, 'error');
  fireEvent(picture, 'loadEnd');
  expect(onError).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('progressbar')).toBeNull();

  // The same mounted component loads again, so the sign has to come back.
  fireEvent(picture, 'loadStart');
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
});
