import { useEffect, useState, type ComponentType } from 'react';

/**
 * A part that the app's start does without: it loads when it is first wanted, and is drawn from then on. A load that
 * failed is tried again when the part is next wanted.
 */
export const loadedWhenWanted = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let Part: ComponentType<Props> | undefined;
  return ({ isWanted, ...props }: Props & { isWanted: boolean }) => {
    const [, setIsThere] = useState(false);
    useEffect(() => {
      if (!isWanted || Part) return;
      load().then(
        (loaded) => {
          Part = loaded;
          setIsThere(true);
        },
        () => undefined,
      );
    }, [isWanted]);
    return Part ? <Part {...(props as unknown as Props)} /> : null;
  };
};
