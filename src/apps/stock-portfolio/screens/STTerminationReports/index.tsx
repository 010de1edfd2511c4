import { InfoIcon } from 'phosphor-react-native/src/icons/Info';
import { useFocusedRead } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { store } from '@/core/state';
import { useTerminationReports } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fromSeparatedCDN } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STText,
  TouchArea,
  WListState,
} from '@/libs/ui';

const SCREEN = 'STTerminationReports';

const viewReport = (filename: string) => {
  const path = ['documents', 'stock', 'termination', 'reports', store.getState().user?.id, filename];
  navigate('PDFViewerScreen', {
    uri: fromSeparatedCDN(path.join('/')),
    filename: filename.replace(/\.pdf$/i, ''),
  });
};

const Report = ({ name, isLast }: { name: string; isLast: boolean }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel="view-pdf"
      label={t('termination_reports.view')}
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingVertical={16}
      borderBottomWidth={isLast ? 0 : 1}
      borderBottomColor={themeColors.breakLine}
      onPress={() => viewReport(name)}
    >
      <STText bold flex={1}>
        {name}
      </STText>
      <STText bold color={themeColors.primary100}>
        {t('termination_reports.view')}
      </STText>
    </TouchArea>
  );
};

/** What is kept of the customer's own account after its end. */
export const STTerminationReports = () => {
  const { t } = useTranslation();
  const { getTerminationReports } = useTerminationReports();
  const {
    data: reports,
    state,
    retry,
  } = useFocusedRead(async () => (await getTerminationReports()).data?.termination_reports);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('termination_reports.title')} centerTitle={false} testIDScreen={SCREEN} />
      <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 8 }}>
        <Box
          flexDirection="row"
          gap={12}
          padding={16}
          borderRadius={16}
          backgroundColor={themeColors.surfacePrimary}
        >
          <InfoIcon size={20} color={themeColors.primary100} />
          <STText flex={1}>{t('termination_reports.warning.description')}</STText>
        </Box>
        {reports?.length ? (
          <Box>
            {reports.map((name, index) => (
              <Report key={name} name={name} isLast={index === reports.length - 1} />
            ))}
          </Box>
        ) : (
          <WListState
            state={state}
            what={t('termination_reports.reports')}
            onRetry={retry}
            testIDScreen={SCREEN}
          />
        )}
      </ScrollView>
    </Box>
  );
};
