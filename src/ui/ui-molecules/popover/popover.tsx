import { type ReactNode, useCallback, useRef, useState } from 'react';
import { type StyleProp, View, type ViewInstance, type ViewStyle } from 'react-native';
import { type Box, measureOnPage } from '@/platform/device/measure-on-page';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { PassTouches } from './pass-touches';
import { PopoverLayer } from './popover-layer';

type PopoverProps = {
  /** What screen readers call the content. */
  label: string;
  /** What a press on the children opens. */
  content: ReactNode;
  side?: 'above' | 'below';
  /** How far touches count beyond the children. */
  reach?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Explains what it stands beside. The next press anywhere closes it. */
export function Popover({ label, content, side = 'above', reach, style, children }: PopoverProps) {
  const anchor = useRef<ViewInstance>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [anchorBox, setAnchorBox] = useState<Box>();

  const open = () => {
    measureOnPage(anchor.current, setAnchorBox);
    setIsOpen(true);
  };
  const close = useCallback(() => setIsOpen(false), []);
  return (
    <View ref={anchor} collapsable={false} style={style}>
      <PressArea reach={reach} aria-expanded={isOpen} onPress={open}>
        {children}
      </PressArea>
      {isOpen && (
        <PopoverLayer label={label} anchorBox={anchorBox} side={side} onClose={close}>
          <PassTouches anchorBox={anchorBox} onClose={close}>
            {content}
          </PassTouches>
        </PopoverLayer>
      )}
    </View>
  );
}
