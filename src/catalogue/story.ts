import type { ComponentType, ReactElement } from 'react';

type Wrapper = (Story: ComponentType) => ReactElement;

/**
 * What a `.stories.tsx` file beside a component exports by default. The title is "Atoms/ArrowButton": the layer and
 * the component's name. "Older" is what no screen shows any more.
 */
export type StoryMeta<Props> = {
  title: `${'Assets' | 'Atoms' | 'Molecules' | 'Organisms' | 'Older'}/${string}`;
  component: ComponentType<Props>;
  /** Calls of these are listed in the panel "Actions". */
  argTypes?: { [Name in keyof Props]?: { action: string } };
  /** The first one is closest to the story. */
  decorators?: Wrapper[];
  parameters?: { backgrounds?: { default: 'Theme' | 'White' } };
};

/** Every other export is a story, shown under the name of the export. */
export type StoryVariant<Props = object> =
  { args: Partial<Props> } | { render: () => ReactElement; decorators?: Wrapper[] } | Record<string, never>;
