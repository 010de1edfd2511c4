import { isValidElement, type ReactNode } from 'react';

/** The first text of a node tree, depth first: what a customer reads on what was pressed. */
export const getTouchLabel = (node: ReactNode): string | undefined => {
  if (!node) return undefined;
  if (typeof node !== 'object') return String(node);
  if (!isValidElement<{ children?: ReactNode }>(node)) return undefined;
  const { children } = node.props;
  if (!Array.isArray(children)) return getTouchLabel(children);
  for (const child of children as ReactNode[]) {
    const label = getTouchLabel(child);
    if (label) return label;
  }
  return undefined;
};
