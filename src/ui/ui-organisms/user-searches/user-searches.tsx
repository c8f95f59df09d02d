import { StyleSheet, View } from 'react-native';
import { ButtonGroup } from '@/ui/ui-atoms/button-group/button-group';
import type { TabOption } from '@/ui/ui-atoms/tab-option';
import { SPACING } from '@/ui-assets/spacing';
import { UserSearchList, type UserSearchListProps } from './user-search-list';

type UserSearchesProps<Group extends string> = UserSearchListProps & {
  groups: readonly TabOption<Group>[];
  activeGroup?: Group;
  onGroupChange: (group: Group) => void;
};

/** The user's searches, recent or saved. Each runs when pressed, and is saved or deleted by a swipe. */
export function UserSearches<Group extends string>({
  groups,
  activeGroup,
  onGroupChange,
  ...list
}: UserSearchesProps<Group>) {
  return (
    <View style={styles.column}>
      <ButtonGroup groups={groups} activeKey={activeGroup} onChange={onGroupChange} />
      <UserSearchList {...list} />
    </View>
  );
}

export default UserSearches;

const styles = StyleSheet.create({
  column: { gap: SPACING.md },
});
