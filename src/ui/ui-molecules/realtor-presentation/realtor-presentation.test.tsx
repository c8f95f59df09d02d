import { render, screen } from '@testing-library/react-native';
import { RealtorFactory } from '@/domain/domain-realtors/realtor-factory';
import { RealtorPresentation } from './realtor-presentation';

const realtor = {
  ...RealtorFactory.build(),
  name: 'Hus & Have Blåbæk',
  contactInformation: {
    roadName: 'Torvet',
    houseNumber: '4',
    zipCode: 6999,
    cityName: 'Blåbæk',
    phone: '+45 12345678',
  },
};

it('tells how to reach the realtor, as far as it is known', () => {
  render(<RealtorPresentation realtor={realtor} scope="rent" />);
  expect(screen.getByText('Hus & Have Blåbæk, Torvet 4, 6999 Blåbæk')).toBeOnTheScreen();
  expect(screen.getByText('Telefon: 12 34 56 78')).toBeOnTheScreen();
  expect(screen.queryByText(/E-mail/)).toBeNull();
  expect(screen.queryByText(/sat til salg/)).toBeNull();
});

it('names the seller of a home even when the backend sent no way to reach them', () => {
  const broken = JSON.parse(JSON.stringify({ ...realtor, contactInformation: undefined }));
  render(<RealtorPresentation realtor={broken} scope="on_market" />);
  expect(screen.getByRole('heading')).toHaveTextContent(
    `Boligen er sat til salg hos ${realtor.realtorBranch.name}`,
  );
});
