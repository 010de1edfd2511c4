import { AccessibilityInfo } from 'react-native';

let isReadAloud = false;
const follow = (isOn: boolean) => {
  isReadAloud = isOn;
};
AccessibilityInfo.addEventListener('screenReaderChanged', follow);
void AccessibilityInfo.isScreenReaderEnabled().then(follow);

/**
 * Test tools find an element by its id, or by its label where they see no ids. A screen reader would read that label
 * out: while one runs, the element is called `spoken`, or by the texts inside it.
 */
export const generateTestProps = (testID = '', spoken?: string) => ({
  testID,
  accessibilityLabel: isReadAloud ? spoken : testID,
});
