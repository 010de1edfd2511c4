import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { popTo, RouteScreens, type RouteName } from '../navigation';
import { t } from '../texts';
import { showToast } from '../toast';
import { inFront } from '../utils';

/** Takes the next step from this screen: at once, or when the customer is back on it; never once it is closed. */
const useNextStep = () => {
  const navigation = use(NavigationContext);
  return (take: () => void) => {
    if (!navigation || navigation.isFocused()) return take();
    const stop = navigation.addListener('focus', () => {
      stop();
      take();
    });
  };
};

/**
 * Sends one thing at a time: a press while one is under way does nothing. `send` may return what comes next, such as
 * `() => navigate(…)`: the customer can have gone elsewhere by then, and is not called away from there.
 */
export const useSending = <Given extends unknown[]>(send: (...given: Given) => Promise<unknown>) => {
  const goOn = useNextStep();
  const [isSending, setIsSending] = useState(false);
  const isUnderWay = useRef(false);

  const start = async (...given: Given) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    let next: unknown;
    try {
      next = await send(...given);
    } finally {
      isUnderWay.current = false;
      setIsSending(false);
    }
    if (typeof next === 'function') goOn(() => void next());
  };
  return [start, isSending] as const;
};

const WAYS_BACK = ['GO_BACK', 'POP'];
/** A link to a screen that is open below closes what lies above it. A sign-out isn't held up. */
const LINKS = ['NAVIGATE', 'POP_TO_TOP'];

/**
 * Sends an order. Until the customer has seen what became of it they can't leave its screen for one below: whoever did, and
 * tried again, would order twice. Other screens may open above it; a link that would close it leads back to it.
 */
export const usePlacing = <Given extends unknown[]>(place: (...given: Given) => Promise<unknown>) => {
  const navigation = use(NavigationContext);
  const name = use(NavigationRouteContext)?.name as RouteName | undefined;
  const isBusy = useRef(false);
  /** The answer came while the customer was elsewhere. */
  const isUnseen = useRef(false);
  const [start, isPlacing] = useSending(async (...given: Given) => {
    isBusy.current = true;
    const next = await place(...given).finally(() => {
      isBusy.current = false;
    });
    isUnseen.current = true;
    await inFront();
    isUnseen.current = !!navigation && !navigation.isFocused();
    return next;
  });

  useEffect(() => {
    const stops = [
      navigation?.addListener('beforeRemove', (event) => {
        const { type } = event.data.action;
        const isLink = LINKS.includes(type);
        if (!(isBusy.current || isUnseen.current) || !(isLink || WAYS_BACK.includes(type))) return;
        event.preventDefault();
        if (isLink && isBusy.current) showToast(t('common.wait_for_result'));
        // Once the link has come to nothing.
        if (!navigation.isFocused()) setTimeout(() => name && popTo(name));
      }),
      navigation?.addListener('focus', () => {
        isUnseen.current = false;
      }),
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation, name]);
  const ownOptions = use(RouteScreens)[name as RouteName]?.options;
  const gestureEnabled = !isPlacing && ownOptions?.gestureEnabled !== false;
  useEffect(() => navigation?.setOptions({ gestureEnabled }), [navigation, gestureEnabled]);

  return [start, isPlacing] as const;
};
