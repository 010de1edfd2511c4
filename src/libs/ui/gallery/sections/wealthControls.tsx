import { useState } from 'react';
import { Box } from '../../atoms/Box';
import { HStack } from '../../molecules/HStack';
import { WPasswordInput } from '../../wealth/code/WPasswordInput';
import { WButton } from '../../wealth/controls/WButton';
import { WLinearBackground } from '../../wealth/controls/WLinearBackground';
import { WLink } from '../../wealth/controls/WLink';
import { WProgressBar } from '../../wealth/controls/WProgressBar';
import { WFooter } from '../../wealth/controls/WFooter';
import { WSubmitButton } from '../../wealth/controls/WSubmitButton';
import { WHideSwitch } from '../../wealth/controls/WHideSwitch';
import { WTag } from '../../wealth/controls/WTag';
import { WTextInput } from '../../wealth/controls/WTextInput';
import { WUpDownInput } from '../../wealth/controls/WUpDownInput';
import { Sample } from '../Sample';

const VARIATIONS = [
  'primary',
  'secondary',
  'secondary-danger',
  'primary-danger',
  'tertiary',
  'tertiary-danger',
] as const;

const Stepper = () => {
  const [value, setValue] = useState(1);
  return <WUpDownInput value={value} onChangeValue={setValue} disableDecrease={value <= 1} />;
};

const Phone = () => {
  const [phone, setPhone] = useState('912345678');
  return <WTextInput variation="phone" label="Số điện thoại" value={phone} onChangeText={setPhone} isValid />;
};

export const WealthControlsSection = () => (
  <>
    {VARIATIONS.map((variation) => (
      <Sample key={variation} name={`WButton ${variation}: usual, disabled, loading`}>
        <HStack gap={8} justifyContent="flex-start">
          <WButton variation={variation} label="Thanh toán" />
          <WButton variation={variation} label="Thanh toán" disabled />
          <WButton variation={variation} label="Thanh toán" loading />
        </HStack>
      </Sample>
    ))}
    <Sample name="WLink, disabled">
      <HStack gap={16} justifyContent="flex-start">
        <WLink label="Quên mã PIN?" />
        <WLink label="Quên mã PIN?" disabled />
      </HStack>
    </Sample>
    <Sample name="WHideSwitch">
      <WHideSwitch showLabel="Hiện" hideLabel="Ẩn" testID="gallery.hide_switch" />
    </Sample>
    <Sample name="WTag">
      <HStack gap={8} justifyContent="flex-start">
        <WTag label="Mới" />
        <WTag label="Ưu đãi" horizontal linearColors={['#EA2067', '#FF5A5F']} />
        <WTag label="Sắp ra mắt" uppercase={false} semiBold />
      </HStack>
    </Sample>
    <Sample name="WTextInput: phone and valid, error, warning">
      <Phone />
      <Box height={16} />
      <WTextInput label="Email" value="an@" error="Email chưa đúng định dạng" />
      <Box height={16} />
      <WTextInput label="Họ và tên" value="nguyen an" warning="Nên viết hoa chữ cái đầu" />
    </Sample>
    <Sample name="WPasswordInput">
      <WPasswordInput label="Mật khẩu" value="mat-khau" error="Mật khẩu cần ít nhất 8 ký tự" />
    </Sample>
    <Sample name="WUpDownInput">
      <Stepper />
    </Sample>
    <Sample name="WProgressBar 0, 40, 100 of 98.5">
      <WProgressBar percentage={0} />
      <Box height={8} />
      <WProgressBar percentage={40} />
      <Box height={8} />
      <WProgressBar percentage={100} maxPercentage={98.5} />
    </Sample>
    <Sample name="WSubmitButton">
      <Box marginHorizontal={-16}>
        <WSubmitButton label="Tiếp tục" separateLine />
      </Box>
    </Sample>
    <Sample name="WFooter">
      <Box marginHorizontal={-16}>
        <WFooter flexDirection="row" gap={12} separateLine>
          <WButton flex={1} variation="secondary" label="Rút tiền" />
          <WButton flex={1} label="Nạp tiền" />
        </WFooter>
      </Box>
    </Sample>
    <Sample name="WLinearBackground">
      <Box height={160} zIndex={0}>
        <WLinearBackground />
      </Box>
    </Sample>
  </>
);
