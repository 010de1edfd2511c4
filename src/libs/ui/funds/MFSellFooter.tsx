import { inDong } from '@/core/utils';
import type { SubmitButtonProps } from '../molecules/SubmitButton';
import { WSubmitButton } from '../wealth/controls/WSubmitButton';
import { WTotalLine } from '../wealth/info/WTotalLine';

interface MFSellFooterProps extends Pick<SubmitButtonProps, 'label' | 'loading' | 'disabled' | 'onPress'> {
  receivedLabel: string;
  /** In dong; not there until it is known. */
  received?: number;
  testIDScreen: string;
}

/** What the customer gets for the units, and the button that sells them. */
export const MFSellFooter = ({ receivedLabel, received, ...button }: MFSellFooterProps) => (
  <WSubmitButton
    {...button}
    separateLine
    header={
      <WTotalLine
        label={receivedLabel}
        amount={inDong(received)}
        testID={`${button.testIDScreen}.received.text`}
      />
    }
    accessibilityLabel="sell"
  />
);
