import { createElement } from 'react';
import { useRouteScreen, type PARTS } from '@/core/navigation';

/** What another feature draws on a stock's page. */
export const Part = ({ name, ...props }: { name: (typeof PARTS)[number] } & Record<string, unknown>) =>
  createElement(useRouteScreen(name), props);
