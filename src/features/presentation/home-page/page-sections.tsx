import { type ComponentType, useDeferredValue, useRef } from 'react';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { InViewPort } from '@/ui/ui-organisms/in-view-port/in-view-port';
import { NearViewPort } from '@/ui/ui-organisms/in-view-port/near-view-port';

export type PageSectionEntry<Props> = {
  name: string;
  /** One that has nothing to show draws nothing at all, not even its `PageSection`. */
  Section: ComponentType<Props>;
  /** Given, the section begins only near the window, and this is about how high it will be. */
  room?: number;
  /** Counted under this name the first time that people see all of the section. */
  seenAs?: string;
};

type PageSectionsProps<Props> = {
  /** From top to bottom. */
  sections: readonly PageSectionEntry<Props>[];
  /** What each of them is given. */
  sectionProps: Props;
  onSeeSection?: (name: string) => void;
};

/** What people look at first: the pictures, and what stands below them. */
const FIRST_SECTIONS = 2;

/** The page of a home below its header. What fails in one section leaves the others alone. */
export function PageSections<Props extends object>({
  sections,
  sectionProps,
  onSeeSection,
}: PageSectionsProps<Props>) {
  // The page opens without waiting for those further down.
  const count = useDeferredValue(sections.length, FIRST_SECTIONS);
  // One that failed begins anew, and is still the same one.
  const seen = useRef(new Set<string>());
  const see = (name: string) => {
    if (seen.current.has(name)) return;
    seen.current.add(name);
    onSeeSection?.(name);
  };
  return sections.slice(0, count).map(({ name, Section, room, seenAs }) => (
    <NearViewPort key={name} room={room}>
      <FailAlone>
        {seenAs ? (
          <InViewPort onChange={() => see(seenAs)}>
            <Section {...sectionProps} />
          </InViewPort>
        ) : (
          <Section {...sectionProps} />
        )}
      </FailAlone>
    </NearViewPort>
  ));
}
