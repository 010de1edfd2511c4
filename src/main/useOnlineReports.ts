/*
 * One effect compares the app's state with the last report and sends only a difference, so a
 * change of status alone repeats nothing.
 */
import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useOnlineStatus } from '@/core/session';
import { useAppSelector } from '@/core/state';

const UNREPORTED = ['invested', 'cheating'];

/** Tells the server when a customer who may still need help comes and goes. */
export const useOnlineReports = () => {
  const [appState, setAppState] = useState(AppState.currentState);
  const status = useAppSelector((state) => state.user?.status);
  const { updateOnlineStatus } = useOnlineStatus();
  const isReportedOnline = useRef(false);

  useEffect(() => {
    const listener = AppState.addEventListener('change', setAppState);
    return () => listener.remove();
  }, []);

  useEffect(() => {
    const isAway = appState === 'background' || appState === 'inactive';
    // Equal values mean that the report is out of date: not reported online (false) and not away
    // (false) sends ONLINE.
    if (!status || UNREPORTED.includes(status) || isReportedOnline.current !== isAway) return;
    // Noted before the answer comes, so a failed request is not repeated for the same state.
    isReportedOnline.current = !isAway;
    updateOnlineStatus({ variables: { status: isAway ? 'OFFLINE' : 'ONLINE' } }).catch(() => undefined);
  }, [status, appState, updateOnlineStatus]);
};
