import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { SheetActions } from '@/ui/hosts/sheet/sheet-actions';
import { Button } from '@/ui/ui-atoms/button/button';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { ConsentBox } from './consent-box';
import { Toggle } from './toggle';

export type SaveSearchEditorModalProps = {
  isVisible: boolean;
  /** The search was saved just now. */
  isNew: boolean;
  /** It was saved before. One that is neither could not be saved, and waits for the next try. */
  isSaved: boolean;
  /** The user agrees to messages about saved searches. */
  consented: boolean;
  isConsentUnderWay?: boolean;
  searchName?: string;
  /** Another one that was typed before, and is not confirmed yet or could not be saved. */
  typedName?: string;
  pushNotification: boolean;
  emailNotification: boolean;
  onClose: () => void;
  onNameTyped?: (name: string) => void;
  onUpdate: (name: string) => void;
  onDelete: () => void;
  /** Tries again to save it, by the name that is given. */
  onSave?: (name: string) => void;
  onPushNotificationChange?: (isOn: boolean) => void;
  onEmailNotificationChange?: (isOn: boolean) => void;
  onConsentChange?: (isGiven: boolean) => void;
  onGoToSearches?: () => void;
};

/** Names a saved search and chooses how to hear of new homes. The switches count at once, the name when it is left. */
export function SaveSearchEditorModal({
  isVisible,
  isNew,
  isSaved,
  consented,
  isConsentUnderWay,
  searchName = '',
  typedName: earlierName,
  pushNotification,
  emailNotification,
  onClose,
  onNameTyped,
  onUpdate,
  onDelete,
  onSave,
  onPushNotificationChange,
  onEmailNotificationChange,
  onConsentChange,
  onGoToSearches,
}: SaveSearchEditorModalProps) {
  const [typedName, setTypedName] = useState<string>();
  const name = typedName ?? earlierName ?? searchName;
  // It stays when the consent is given, or what lies below would move from under the finger.
  const [asksConsent] = useState(!consented);
  const isUnsaved = !isNew && !isSaved;
  const takeName = () => {
    if (name !== searchName) onUpdate(name);
  };
  const finish = () => {
    takeName();
    onClose();
  };
  const save = () => onSave?.(name);
  // The switches tell that the search is brought up to date, so nobody looks for another button. Without a name, it keeps its own.
  const close = name.trim() ? finish : onClose;
  return (
    <Sheet
      isVisible={isVisible}
      title={titleOf(isNew, isSaved)}
      badge={isNew && <SavedBadge />}
      onClose={close}
      onBackdropPress={close}
      actions={
        isUnsaved ? (
          <SheetActions>
            <Button variant="secondary" onPress={save}>
              Gem søgning
            </Button>
          </SheetActions>
        ) : (
          <SheetActions text="Slet søgning" onPressText={onDelete}>
            <Button variant="secondary" onPress={finish}>
              Opdater
            </Button>
          </SheetActions>
        )
      }
    >
      <Text style={[styles.label, styles.first]}>Navn på søgning</Text>
      <TextInput
        aria-label="Navn på søgning"
        value={name}
        returnKeyType="done"
        style={styles.name}
        onChangeText={(text) => {
          setTypedName(text);
          onNameTyped?.(text);
        }}
        onSubmitEditing={isUnsaved ? save : finish}
      />
      {isNew || asksConsent ? (
        <ConsentBox
          consented={consented}
          isUnderWay={isConsentUnderWay}
          onConsentChange={onConsentChange}
          onGoToSearches={() => {
            // People look for it there by the name that they have just typed.
            takeName();
            onGoToSearches?.();
          }}
        />
      ) : (
        <View style={styles.space} />
      )}
      <View style={styles.news}>
        <Icon name="Notifications" size="md" style={styles.icon} />
        <Heading level={3} style={styles.label}>
          Få besked, når der er nyt i din søgning
        </Heading>
      </View>
      <Toggle
        label="Push i app (med det samme)"
        value={pushNotification}
        isLocked={!consented}
        onChange={onPushNotificationChange}
      />
      <Toggle
        label="Email (en gang dagligt)"
        value={emailNotification}
        isLocked={!consented}
        onChange={onEmailNotificationChange}
      />
      <View style={styles.end} />
    </Sheet>
  );
}

export default SaveSearchEditorModal;

function titleOf(isNew: boolean, isSaved: boolean) {
  if (isNew) return 'Din søgning er gemt';
  return isSaved ? 'Rediger din søgning' : 'Gem din søgning';
}

function SavedBadge() {
  return (
    <View style={styles.badge}>
      <Icon name="Check" size="sm" style={styles.check} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.bg.realEstate,
  },
  check: { color: COLORS.white },
  label: { ...TYPE.lead, flexShrink: 1, fontWeight: 'bold', color: COLORS.content.primary },
  first: { marginTop: SPACING.lg, marginBottom: SPACING.xs },
  name: {
    minHeight: 48,
    paddingHorizontal: SPACING.sm,
    borderWidth: 1,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.small,
    fontSize: 14,
  },
  space: { height: 40 },
  news: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, marginBottom: SPACING.xs },
  icon: { color: COLORS.content.primary },
  end: { height: SPACING.md },
});
