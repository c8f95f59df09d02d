import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressAttributesList } from './address-attributes-list';

type Props = React.ComponentProps<typeof AddressAttributesList>;

export default {
  title: 'Molecules/AddressAttributesList',
  component: AddressAttributesList,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: {
    attributes: [
      {
        name: 'housingArea',
        value: 143,
        labelPrefix: 'Boligareal',
        tooltipTitle: 'Boligareal',
        tooltipBody: 'Boligareal er boligens samlede areal godkendt til beboelse, fx stue, køkken og værelse',
      },
      {
        name: 'weightedArea',
        value: 150,
        labelPrefix: 'Vægtet areal',
        tooltipTitle: 'Vægtet areal',
        tooltipBody:
          'Vægtet areal er det beregnede samlede areal, hvor boligens rum, fx kælder og udhuse, indgår i forskellige grad alt efter deres brugsværdi. Det vægtede areal er ofte større end boligareal.',
      },
      { name: 'numberOfRooms', value: 4, compact: true },
      { name: 'lotArea', value: 1323 },
      { name: 'yearBuilt', value: 1933 },
      { name: 'numberOfToilets', value: 2 },
    ],
  },
};
