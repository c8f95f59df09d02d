import { fireEvent, render, screen } from '@testing-library/react-native';
import { installBackButton } from '@/platform/back-button/back-button';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { InfoModal } from './info-modal';

it('takes no answer but its own two', () => {
  let pressBack: (() => boolean) | undefined;
  installBackButton({
    onPress: (listener) => {
      pressBack = listener;
      return () => {};
    },
  });
  const answers: string[] = [];
  render(
    <SheetHost>
      <InfoModal
        visible
        header="Er du sikker?"
        body="Du mister din historik."
        btnText="Slet"
        bottomLinkText="Fortryd"
        onButtonPress={() => answers.push('yes')}
        onBottomLinkPress={() => answers.push('no')}
      />
    </SheetHost>,
  );
  expect(pressBack?.()).toBe(true);
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  expect(answers).toEqual([]);

  fireEvent.press(screen.getByRole('button', { name: 'Fortryd' }));
  fireEvent.press(screen.getByRole('button', { name: 'Slet' }));
  expect(answers).toEqual(['no', 'yes']);
});
