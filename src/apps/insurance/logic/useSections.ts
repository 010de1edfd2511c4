import { useRef, useState, type ComponentRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** Where the sections of a long page begin, to bring one of them into sight. */
export const useSections = <Name extends string>() => {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const [tops] = useState(() => new Map<Name, number>());
  return {
    scroll,
    place:
      (name: Name) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        void tops.set(name, nativeEvent.layout.y),
    reveal: (name: Name) => scroll.current?.scrollTo({ y: tops.get(name) ?? 0, animated: true }),
  };
};
