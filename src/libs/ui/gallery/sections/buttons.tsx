import { BellIcon } from 'phosphor-react-native/src/icons/Bell';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { CircleButton } from '../../atoms/CircleButton';
import { LinearGradientBorder } from '../../atoms/LinearGradientBorder';
import { Text } from '../../atoms/Text';
import { HStack } from '../../molecules/HStack';
import { SubmitButton } from '../../molecules/SubmitButton';
import { Guide } from '../Guide';
import { Sample } from '../Sample';

const VARIATIONS = [
  'primary',
  'secondary',
  'secondary-white',
  'secondary-danger',
  'primary-danger',
  'tertiary',
  'tertiary-danger',
] as const;

const GUIDE = {
  Button: 'what a screen or a dialog does',
  'WSubmitButton, SubmitButton': 'the one button at the bottom of a screen, without and with a line above it',
  WFooter: 'several buttons at the bottom of a screen',
  WButton: 'a Button as high as its label, in cards and rows',
  STButton: "a Button by the stock section's names",
  WLink: 'a quiet way on, in the place of a text',
  CircleButton: 'a picture in a circle',
  ToTopButton: 'the way back to the top of a long picture',
  BackButton: 'the way back, where no NavigationBar or STHeader has it',
  CloseButton: 'the cross',
  TouchArea: 'whatever else is pressed',
};

export const ButtonsSection = () => (
  <>
    <Guide lines={GUIDE} />
    {VARIATIONS.map((variation) => (
      <Sample key={variation} name={`${variation}: usual, disabled, loading`}>
        <HStack gap={8}>
          <Button flex={1} variation={variation} label="Nạp tiền" />
          <Button flex={1} variation={variation} label="Nạp tiền" disabled />
          <Button flex={1} variation={variation} label="Nạp tiền" loading />
        </HStack>
      </Sample>
    ))}
    <Sample name="leftLabel, long label">
      <Button
        label="Tiếp tục"
        variation="secondary"
        leftLabel={<PlusIcon size={16} color={themeColors.primary100} />}
      />
      <Box height={8} />
      <Button label="Đồng ý với điều khoản sử dụng dịch vụ và tiếp tục mở tài khoản tích luỹ" />
    </Sample>
    <Sample name="CircleButton, LinearGradientBorder">
      <HStack justifyContent="flex-start" gap={16}>
        <CircleButton spokenLabel="Thông báo">
          <BellIcon size={20} color={themeColors.generalIconColor} />
        </CircleButton>
        <CircleButton spokenLabel="Thông báo" size={40} backgroundColor={themeColors.bellBackgroundColor}>
          <BellIcon size={18} color={themeColors.bellColor} />
        </CircleButton>
        <LinearGradientBorder borderWidth={2} borderRadius={12}>
          <Box backgroundColor={themeColors.background700} borderRadius={10} padding={8}>
            <Text>Khung chuyển sắc</Text>
          </Box>
        </LinearGradientBorder>
      </HStack>
    </Sample>
    <Sample name="SubmitButton">
      <Box marginHorizontal={-16}>
        <SubmitButton label="Xác nhận" />
      </Box>
    </Sample>
  </>
);
