import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

interface Wait {
  /** The code loads when this is first true. */
  isWanted?: boolean;
  /** Stands in the place until the code is there. */
  waiting?: ReactNode;
  /** Tells the frame around it that the code could not be loaded. Else the place stays as it is. */
  throwsFailure?: boolean;
}

/**
 * A component that the app's start does without: its code loads when it is first wanted, and after a failure when it
 * is next wanted. React's `lazy` would keep a failure for ever, and shows the waiting for 300 ms at least. `preload`
 * has it there before it is wanted.
 */
export const loadedLater = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let Loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    Loaded ??= await load();
  };
  const Later = ({ isWanted = true, waiting = null, throwsFailure, ...props }: Props & Wait) => {
    const [end, setEnd] = useState<{ failure?: unknown }>();
    useEffect(() => {
      if (!isWanted || Loaded) return;
      preload().then(
        () => setEnd({}),
        (failure) => setEnd({ failure }),
      );
    }, [isWanted]);
    if (Loaded) return <Loaded {...(props as unknown as Props)} />;
    if (throwsFailure && end) throw end.failure;
    return waiting;
  };
  return Object.assign(Later, { preload });
};
