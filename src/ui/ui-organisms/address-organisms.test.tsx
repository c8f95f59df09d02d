import { fireEvent, render, screen } from '@testing-library/react-native';
import { AddressType } from '@/api-client/enums';
import { settings } from '@/settings';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { AddressCaseImages } from './address-case-images/address-case-images';
import { AddressObliquePhotos } from './address-oblique-photos/address-oblique-photos';
import { AddressPresentationCard } from './address-presentation-card/address-presentation-card';

// The lists of pictures would draw more of them after a while.
jest.useFakeTimers();

const PLACEHOLDER = `${settings.webOrigin}/images/placeholders/case.jpeg`;

const image = (url: string, width = 1440, height = 960) => ({
  imageSources: [{ url, size: { width, height }, mimeType: 'image/webp' }],
});
const shownPicture = () => screen.getByLabelText(/^Billede 1 /);

it('shows all pictures of a home, or a placeholder when one has no large size', () => {
  const pictures = ['https://b.test/1', 'https://b.test/2'].map((url) => image(url));
  const { rerender } = render(<AddressCaseImages images={pictures} hasFloorPlan={false} />);
  expect(screen.getByText('1/2')).toBeOnTheScreen();

  rerender(<AddressCaseImages images={[...pictures, image('https://b.test/3', 600, 400)]} hasFloorPlan />);
  expect(screen.getByText('1/1')).toBeOnTheScreen();
  expect(JSON.stringify(screen.toJSON())).toContain(PLACEHOLDER);
});

it('puts the placeholder in the place of a single picture that fails', () => {
  const pictures = ['https://b.test/1', 'https://b.test/2'].map((url) => image(url));
  render(<AddressCaseImages images={pictures} hasFloorPlan={false} />);
  fireEvent(shownPicture().findByProps({ alt: '' }), 'error');
  expect(screen.getByText('1/2')).toBeOnTheScreen();
  expect(JSON.stringify(screen.toJSON())).toContain(PLACEHOLDER);
});

it('leads nowhere once a photo from the air has failed, until people come back to the page', () => {
  const onPress = jest.fn();
  const page = (isOnScreen: boolean) => (
    <IsOnScreen value={isOnScreen}>
      <AddressObliquePhotos imageUrls={['https://b.test/1', 'https://b.test/2']} onPress={onPress} />
    </IsOnScreen>
  );
  const { rerender } = render(page(true));
  fireEvent.press(shownPicture());
  expect(onPress).toHaveBeenCalledTimes(1);

  fireEvent(shownPicture().findByProps({ alt: '' }), 'error');
  expect(JSON.stringify(screen.toJSON())).toContain(PLACEHOLDER);
  expect(screen.queryByRole('button')).toBeNull();

  rerender(page(false));
  rerender(page(true));
  fireEvent.press(shownPicture());
  expect(onPress).toHaveBeenCalledTimes(2);
});

it.each([
  ['a flat to let', { type: AddressType.Condo, isRental: true }, 'Lejlighed'],
  ['a home of two kinds', { type: AddressType.Villa, secondaryType: AddressType.Farm }, 'Villa/Landejendom'],
])('names the kind of %s', (_, props, name) => {
  render(<AddressPresentationCard address={{ roadName: 'Skolevej', houseNumber: '12' }} {...props} />);
  expect(screen.getByText(name)).toBeOnTheScreen();
  expect(screen.getByText('Skolevej 12')).toBeOnTheScreen();
});
