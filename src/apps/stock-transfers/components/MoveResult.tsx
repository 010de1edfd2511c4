import type { ReactNode } from 'react';
import { useBackHandler } from '@/core/hooks';
import { useWayOut } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import {
  Box,
  ScrollView,
  STButton,
  STInfoItem,
  STInfoTable,
  STSafeAreaView,
  STText,
  MessageText,
} from '@/libs/ui';
import { CloseCircle } from './AmountScreen';

interface MoveResultProps {
  /** The tick, or what else tells how it went. */
  mark: ReactNode;
  title: string;
  amount?: string;
  description?: string;
  rows?: readonly { label: string; value: string; copiable?: boolean }[];
  /** Above the button. */
  note?: ReactNode;
  button: { label: string; id: string };
  onLeave: () => void;
  tableId?: string;
}

/** What has become of money that was to move. Every way back leads out of it. */
export const MoveResult = (props: MoveResultProps) => {
  const { mark, title, amount, description, rows = [], note, button, onLeave, tableId } = props;
  const wayOut = useWayOut();
  const leave = () => void wayOut(onLeave);
  useBackHandler(leave);
  return (
    <STSafeAreaView>
      <CloseCircle onPress={leave} />
      <ScrollView contentContainerStyle={{ padding: 24, alignItems: 'center', gap: 12 }}>
        {mark}
        <MessageText bold size={18} lineHeight={26} textAlign="center" color={themeColors.text100}>
          {title}
        </MessageText>
        {amount && (
          <STText
            bold
            size={40}
            lineHeight={62}
            numberOfLines={1}
            adjustsFontSizeToFit
            color={themeColors.primary100}
          >
            {amount}
          </STText>
        )}
        {description && (
          <STText textAlign="center" color={themeColors.text80}>
            {description}
          </STText>
        )}
        {rows.length > 0 && (
          <STInfoTable testID={tableId} alignSelf="stretch" marginTop={12}>
            {rows.map((row) => (
              <STInfoItem key={row.label} {...row} />
            ))}
          </STInfoTable>
        )}
      </ScrollView>
      <Box padding={24} paddingTop={12} gap={12}>
        {note}
        <STButton title={button.label} accessibilityLabel={button.id} onPress={leave} />
      </Box>
    </STSafeAreaView>
  );
};
