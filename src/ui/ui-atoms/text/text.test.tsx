import { render, screen } from '@testing-library/react-native';
import { Text } from './text';

it('is drawn in our typeface, in the weight, size and colour of the caller', () => {
  render(
    <>
      <Text style={[{ fontFamily: 'Comic Sans', fontSize: 20 }, { color: 'red' }]}>Til salg</Text>
      <Text style={{ fontWeight: 'bold' }}>Solgt</Text>
    </>,
  );
  expect(screen.getByText('Til salg')).toHaveStyle({
    fontFamily: 'DedoSans-Regular',
    fontSize: 20,
    color: 'red',
  });
  expect(screen.getByText('Solgt')).toHaveStyle({ fontFamily: 'DedoSans-Bold' });
});

it('leaves a part of a bold text bold unless the part says otherwise', () => {
  render(
    <Text style={{ fontWeight: 'bold' }}>
      Pris: <Text style={{ color: 'red' }}>2 mio.</Text> <Text style={{ fontWeight: 'normal' }}>kontant</Text>
    </Text>,
  );
  expect(screen.getByText('2 mio.')).not.toHaveStyle({ fontFamily: 'DedoSans-Regular' });
  expect(screen.getByText('kontant')).toHaveStyle({ fontFamily: 'DedoSans-Regular' });
});
