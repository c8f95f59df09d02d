import { fireEvent, render, screen } from '@testing-library/react-native';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { SaveSearchEditorModal } from './save-search-editor-modal';

it.each([
  ['takes the typed name', 'Andel med bror', [['Andel med bror']]],
  ['keeps the name that was only wiped out', ' ', []],
])('%s however the sheet is closed', (_, typed, updates) => {
  const onUpdate = jest.fn();
  const onClose = jest.fn();
  render(
    <SheetHost>
      <SaveSearchEditorModal
        isVisible
        isNew={false}
        isSaved
        consented
        searchName="Odense"
        pushNotification={false}
        emailNotification
        onClose={onClose}
        onUpdate={onUpdate}
        onDelete={jest.fn()}
      />
    </SheetHost>,
  );
  fireEvent.changeText(screen.getByLabelText('Navn på søgning'), typed);
  fireEvent.press(screen.getByRole('button', { name: 'Luk' }));
  expect(onUpdate.mock.calls).toEqual(updates);
  expect(onClose).toHaveBeenCalledTimes(1);
});
