import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { replaceScreen } from '@/core/navigation';
import { openOwnGroup, type GroupState } from './links';

/** A group's term may have begun or ended since its screen was opened: the screen of its new state takes over. */
export const useMovedOn = (groupPid: string, group: GroupState | undefined, shown: 'new' | 'active') => {
  const navigation = useNavigation();
  useEffect(() => {
    if (group && group.status !== shown && navigation.isFocused())
      openOwnGroup(group, groupPid, replaceScreen);
  }, [group, groupPid, shown, navigation]);
};
