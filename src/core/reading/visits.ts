import { NavigationContext, useFocusEffect } from '@react-navigation/native';
import { use, useCallback, useEffect } from 'react';
import { useLatest } from '../utils/useLatest';

const visitors = new Set<() => void>();

/** Has `visit` run when the customer comes again to what shows. Answers how to stop. */
const follow = (visit: () => void) => {
  const own = () => visit();
  visitors.add(own);
  return () => void visitors.delete(own);
};

/**
 * What stands on the screen that shows may be old: the customer has come back to the app, or a link leads there. New
 * parameters are drawn first: what begins anew with them reads by itself.
 */
export const visitAgain = () => {
  const there = [...visitors];
  setTimeout(() => there.forEach((visit) => visitors.has(visit) && visit()));
};

/** Runs on each visit of the screen, the first one included, and when `visit` is another function. */
export const useVisits = (visit: () => void) =>
  useFocusEffect(
    useCallback(() => {
      visit();
      return follow(visit);
    }, [visit]),
  );

/**
 * Runs whenever the customer comes to a screen that is there already: back from another one, by a link to the one that
 * shows, or for the first time when it was opened under others. Not when it opens.
 */
export const useReturning = (run: () => void) => {
  const navigation = use(NavigationContext);
  const latest = useLatest(run);
  useEffect(() => {
    if (!navigation) return undefined;
    let isHere = navigation.isFocused();
    const come = () => {
      if (!isHere) latest.current();
      isHere = true;
    };
    const leave = () => {
      isHere = false;
    };
    const visit = () => {
      if (isHere) latest.current();
    };
    const stops = [
      navigation.addListener('focus', come),
      navigation.addListener('blur', leave),
      follow(visit),
    ];
    return () => stops.forEach((stop) => stop());
  }, [navigation, latest]);
};
