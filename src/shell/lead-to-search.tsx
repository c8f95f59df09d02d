import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Stands in for the screens that will introduce the app: there is nothing to see yet on the way to the search. */
export function LeadToSearch() {
  const navigation = useNavigation();
  useEffect(() => navigation.navigate('SearchIndex'), [navigation]);
  return null;
}
