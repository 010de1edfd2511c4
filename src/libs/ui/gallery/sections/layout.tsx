import { GearSixIcon } from 'phosphor-react-native/src/icons/GearSix';
import { LeafIcon } from 'phosphor-react-native/src/icons/Leaf';
import { LockIcon } from 'phosphor-react-native/src/icons/Lock';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { BankIcon } from '../../icons/BankIcon';
import { MaveloCircleIcon } from '../../icons/MaveloCircleIcon';
import { PiggyBankIcon } from '../../icons/PiggyBankIcon';
import { Card } from '../../molecules/Card';
import { Carousel } from '../../molecules/Carousel';
import { ComparisonTable } from '../../molecules/ComparisonTable';
import { FABMenuItem } from '../../molecules/FABMenuItem';
import { HStack } from '../../molecules/HStack';
import { NavigationBar } from '../../molecules/NavigationBar';
import { Section } from '../../molecules/Section';
import { Sample } from '../Sample';

const Gear = () => <GearSixIcon size={22} color={themeColors.text100} />;
const MenuIcon = () => <GearSixIcon size={22} color={themeColors.primary100} />;
const Leaf = () => <LeafIcon color={themeColors.primary100} />;
const Lock = () => <LockIcon color={themeColors.primary100} />;
const PICTURE = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><circle cx="50" cy="50" r="45" fill="#99BBFF"/></svg>',
  )}`,
};

export const NavigationSection = () => (
  <Box marginHorizontal={-16} gap={12}>
    <NavigationBar title="Tích luỹ linh hoạt" />
    <NavigationBar title="Tiêu đề rất dài của một màn hình không đủ chỗ" right={<Gear />} border />
    <NavigationBar title="Không có nút quay lại" left={null} shadow />
    <NavigationBar title="Lịch sử giao dịch" centerTitle={false} right={<Gear />} border />
    <NavigationBar
      title="Tiêu đề rất dài của một màn hình không đủ chỗ để hiện"
      centerTitle={false}
      right={<Gear />}
    />
  </Box>
);

export const LayoutSection = () => (
  <>
    <Sample name="Card: elevated, flat">
      <Card>
        <Text bold>Quỹ mở</Text>
        <Text color={themeColors.text60}>Bắt đầu từ 50,000 đ</Text>
      </Card>
      <Box height={16} />
      <Card variant="flat">
        <Text bold>Tích luỹ kỳ hạn</Text>
        <Text>Lãi suất đến 6,5%/năm</Text>
      </Card>
    </Sample>
    <Sample name="FABMenuItem: usual, badge, disabled">
      <Box backgroundColor={themeColors.popupBackdrop} padding={16} alignItems="flex-end">
        <FABMenuItem text="fab.open_chat_label">
          <MenuIcon />
        </FABMenuItem>
        <FABMenuItem text="fab.open_facebook_label" isBadge>
          <MenuIcon />
        </FABMenuItem>
        <FABMenuItem text="fab.open_st_buy_label" disabled>
          <MenuIcon />
        </FABMenuItem>
      </Box>
    </Sample>
    <Sample name="Section">
      <Section title="Lịch sử giao dịch" right={<Text color={themeColors.primary100}>Xem tất cả</Text>}>
        <Text>Chưa có giao dịch nào</Text>
      </Section>
    </Sample>
    <Sample name="BankIcon, PiggyBankIcon, MaveloCircleIcon">
      <HStack justifyContent="flex-start" gap={16}>
        <BankIcon />
        <PiggyBankIcon />
        <MaveloCircleIcon width={44} height={44} />
      </HStack>
    </Sample>
    <Sample name="ComparisonTable">
      <ComparisonTable
        productNames={['Linh hoạt', 'Kỳ hạn']}
        productIcons={[Leaf, Lock]}
        columnBackgroundColors={[undefined, themeColors.positive5]}
        sections={[
          { title: 'Lãi suất', left: '4,5%/năm', right: 'Đến 6,5%/năm', isBigTitle: true },
          { title: 'Rút trước hạn', left: 'Bất cứ lúc nào', right: 'Được, hưởng lãi suất không kỳ hạn' },
          { separateLine: true },
          { title: 'Số tiền tối thiểu', left: '50,000 đ', right: '1,000,000 đ' },
        ]}
      />
    </Sample>
    <Sample name="Carousel">
      <Carousel>
        {[1, 2, 3].map((page) => ({
          image: PICTURE,
          title: `Bước ${page}`,
          content: 'Mở ứng dụng ngân hàng và quét mã QR.',
        }))}
      </Carousel>
    </Sample>
  </>
);
