// What a phone's screen reader calls things.
import type { View } from './screen.ts';
import type { System } from './signatures.ts';

/** The toolkit leaves out a view that draws nothing, and its name with it, unless one of these keeps it. */
const isThere = ({ name, props }: View) =>
  name !== 'RCTView' || !!props.accessible || !!props.testID || props.collapsable === false;

const isHidden = ({ props }: View) =>
  !!props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';

/** What has no name is called by all that it holds. Android leaves out what can be reached by itself. */
const nameOf = (view: View, system: System): string => {
  const { accessibilityLabel, text } = view.props;
  if (accessibilityLabel && isThere(view)) return String(accessibilityLabel);
  if (typeof text === 'string') return text;
  return view.children
    .filter((child) => !isHidden(child) && !(system === 'android' && child.props.accessible))
    .map((child) => nameOf(child, system))
    .join('');
};

/** The buttons that are called by nothing. */
export const findNameless = (views: readonly View[], system: System): View[] =>
  views
    .filter((view) => !isHidden(view))
    .flatMap((view) => {
      const isButton = !!view.props.accessible && !!view.props.onClick;
      const within = findNameless(view.children, system);
      return isButton && !nameOf(view, system) ? [view, ...within] : within;
    });
