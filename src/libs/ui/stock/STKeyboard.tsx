import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard } from '../templates/Keyboard';

export interface STKeyboardProps {
  /** Called with "0" to "9", ".", "000" or "del". */
  onKeyPressed: (key: string) => void;
  /** Offers "000" in place of the decimal point. */
  onlyInteger?: boolean;
  /** Neither "000" nor the point. */
  hideSpecialKey?: boolean;
  /** When off, only "del" works. */
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The number pad of stock orders. Typing here doesn't put off the lock. */
export const STKeyboard = ({
  onKeyPressed,
  onlyInteger,
  hideSpecialKey,
  editable,
  style,
}: STKeyboardProps) => (
  <Keyboard
    onKeyPress={onKeyPressed}
    integerOnly={hideSpecialKey}
    supportThousand={onlyInteger && !hideSpecialKey}
    editable={editable}
    keepsUnlocked={false}
    style={style}
  />
);
