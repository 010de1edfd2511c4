import { createElement } from 'react';
import { isComing, useRouteScreen, type PARTS } from '@/core/navigation';

/** What another feature draws on a stock's page; nothing until it is built. */
export const Part = ({ name, ...props }: { name: (typeof PARTS)[number] } & Record<string, unknown>) => {
  const Drawn = useRouteScreen(name);
  return isComing(name) ? null : createElement(Drawn, props);
};
