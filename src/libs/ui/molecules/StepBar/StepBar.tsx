import { Fragment } from 'react';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { SIZE, StepPoint } from './StepPoint';

export interface StepEntry {
  /** A text's key, another one for each step. */
  label: string;
  /** "DONE", "IN_PROGRESS", or anything else for a step that is yet to come. */
  status: string;
}

export interface StepProps {
  data: StepEntry;
  isFirst: boolean;
  isLast: boolean;
}

const Segment = ({ isHidden }: { isHidden: boolean }) => (
  <Box flex={1} height={isHidden ? 0 : 1} backgroundColor={themeColors.text10} />
);

export const Step = ({ data, isFirst, isLast }: StepProps) => {
  const { tx } = useTranslation();
  return (
    <Box alignItems="center">
      <Box alignSelf="stretch" flexDirection="row" alignItems="center">
        <Segment isHidden={isFirst} />
        <StepPoint status={data.status} />
        <Segment isHidden={isLast} />
      </Box>
      <Text
        semiBold
        marginTop={4}
        color={data.status === 'IN_PROGRESS' ? themeColors.text100 : themeColors.text40}
      >
        {tx(data.label)}
      </Text>
    </Box>
  );
};

/** The named steps of an account opening, joined by a line. */
export const StepBar = ({ data }: { data: readonly StepEntry[] }) => (
  <Box flexDirection="row" justifyContent="space-between">
    {data.map((entry, index) => {
      const isLast = index === data.length - 1;
      return (
        <Fragment key={entry.label}>
          <Step data={entry} isFirst={index === 0} isLast={isLast} />
          {!isLast && (
            <Box flex={1} height={1} marginTop={(SIZE - 1) / 2} backgroundColor={themeColors.text10} />
          )}
        </Fragment>
      );
    })}
  </Box>
);
