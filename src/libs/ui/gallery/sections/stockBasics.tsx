import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { themeColors } from '@/core/theme';
import { showToastWithIcon } from '@/core/toast';
import { Box } from '../../atoms/Box';
import { CircleButton } from '../../atoms/CircleButton';
import { HStack } from '../../molecules/HStack';
import { STButton } from '../../stock/STButton';
import { STLoading } from '../../stock/STLoading';
import { STText } from '../../stock/STText';
import { STTextWithReadMore } from '../../stock/STTextWithReadMore';
import { Sample } from '../Sample';

const STORY =
  'Công ty Cổ phần Sữa Việt Nam được thành lập năm 1976, hiện có 13 nhà máy và 14 trang trại trên cả nước. Sản phẩm của công ty có mặt tại hơn 240.000 điểm bán lẻ và được xuất khẩu sang 60 quốc gia, trong đó Trung Đông, Đông Nam Á và Châu Phi là những thị trường lớn nhất.';

export const StockBasicsSection = () => (
  <>
    <Sample name="STText">
      <STText bold size={18} lineHeight={26}>
        Cổ phiếu hôm nay
      </STText>
      <STText>
        VNM tăng{' '}
        <STText semiBold color={themeColors.positive100}>
          1.2%
        </STText>{' '}
        trong phiên sáng
      </STText>
    </Sample>
    <Sample name="STTextWithReadMore: long, short">
      <STTextWithReadMore>{STORY}</STTextWithReadMore>
      <Box height={8} />
      <STTextWithReadMore>Một câu ngắn không cần mở rộng.</STTextWithReadMore>
    </Sample>
    <Sample name="STButton: usual, disabled, loading, own colours">
      <Box gap={8}>
        <STButton title="Đặt lệnh mua" />
        <STButton title="Đặt lệnh mua" disabled />
        <STButton title="Đặt lệnh mua" loading />
        <STButton
          title="Để sau"
          backgroundColor={themeColors.primary10}
          titleColor={themeColors.primary100}
          borderRadius={8}
        />
      </Box>
    </Sample>
    <Sample name="STCircleButton, showToastWithIcon">
      <HStack justifyContent="flex-start" gap={16}>
        <CircleButton
          spokenLabel="Thông báo"
          onPress={() =>
            showToastWithIcon('Đã bật cảnh báo giá', <BellIcon size={20} color={themeColors.primary100} />)
          }
        >
          <BellIcon size={20} color={themeColors.text100} />
        </CircleButton>
        <CircleButton spokenLabel="Thông báo" size={32}>
          <BellIcon size={16} color={themeColors.text100} />
        </CircleButton>
      </HStack>
    </Sample>
    <Sample name="STLoading">
      <Box height={120} justifyContent="center" padding={16}>
        <STText>Danh mục của bạn</STText>
        <STLoading />
      </Box>
    </Sample>
  </>
);
