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

it.each([
  ['2200 København N', '2200 København_N'],
  ['Solvej 4, 5240 Odense SØ, Fyn', 'Solvej 4, 5240 Odense_SØ, Fyn'],
  ['Til salg. I dag', 'Til salg. I dag'],
])('ends no line within the name of a town: %s', (text, expected) => {
  render(<Text>{text}</Text>);
  expect(screen.getByText(text).props.children).toBe(expected.replace('_', '\u00a0'));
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
