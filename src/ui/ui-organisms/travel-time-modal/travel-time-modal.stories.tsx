import { useState } from 'react';
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TravelTimeModal } from './travel-time-modal';

type Props = React.ComponentProps<typeof TravelTimeModal>;

export default { title: 'Organisms/TravelTimeModal', component: TravelTimeModal } satisfies StoryMeta<Props>;

export const Default: StoryVariant = { render: () => <Searching /> };

function Searching() {
  const [query, setQuery] = useState('');
  return (
    <Opener>
      {(isVisible, close) => (
        <TravelTimeModal
          key={String(isVisible)}
          isVisible={isVisible}
          currentAddressName="Current address"
          selectedAddressName="Selected address"
          query={query}
          suggestionGroups={[]}
          onQueryChange={setQuery}
          onSearchAgain={() => console.log('onSearchAgain')}
          onSelectSuggestion={() => console.log('onSelectSuggestion')}
          onSave={(name) => console.log('onSave', name)}
          onClose={close}
          onBackdropPress={close}
        />
      )}
    </Opener>
  );
}
