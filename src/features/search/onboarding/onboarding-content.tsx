import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useDimensions } from '@/platform/device/use-dimensions';
import { useStored } from '@/state/use-stored';
import { Covered } from '@/ui/hosts/sheet-host/covered';
import { ContentSearchAddresstype } from './content-search-addresstype';
import { ContentSearchPrice } from './content-search-price';
import { ContentSearchScope } from './content-search-scope';
import { ContentSearchTerm } from './content-search-term';
import { onboardingQuery } from './onboarding-query';
import { ONBOARDING_STAGES, type OnboardingStage } from './onboarding-store';

const CONTENT: Record<OnboardingStage, React.ReactNode> = {
  scope: <ContentSearchScope />,
  search: <ContentSearchTerm />,
  addressType: <ContentSearchAddresstype />,
  price: <ContentSearchPrice />,
};
/** A page that was just opened has not got its size yet. */
const SCROLL_AFTER_MS = 50;

/** The questions side by side. Only answering moves on to the next. */
export function OnboardingContent() {
  const { width } = useDimensions('window');
  const currentIndex = useStored(onboardingQuery.flow.currentIndex$);
  const pager = useRef<ScrollViewInstance>(null);
  const animated = !useReducedMotion();

  useEffect(() => {
    const goOn = () => pager.current?.scrollTo({ x: width * currentIndex, animated });
    const timer = setTimeout(goOn, SCROLL_AFTER_MS);
    return () => clearTimeout(timer);
  }, [width, currentIndex, animated]);

  return (
    <ScrollView
      ref={pager}
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.pager}
    >
      {ONBOARDING_STAGES.map((stage, index) => (
        <Covered key={stage} isCovered={index !== currentIndex} style={{ width }}>
          {CONTENT[stage]}
        </Covered>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
