import { EyeIcon } from 'phosphor-react-native/src/icons/Eye';
import { PhoneIcon } from 'phosphor-react-native/src/icons/Phone';
import { useState } from 'react';
import { themeColors } from '@/core/theme';
import { Checkbox } from '../../atoms/Checkbox';
import { Select } from '../../atoms/Select';
import { Switch } from '../../atoms/Switch';
import { Text } from '../../atoms/Text';
import { TextInput } from '../../atoms/TextInput';
import { HStack } from '../../molecules/HStack';
import { Sample } from '../Sample';

export const InputsSection = () => {
  const [text, setText] = useState('Nguyễn Thị Mỹ Duyên');
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Sample name="TextInput">
        <TextInput label="Họ và tên" value={text} onChangeText={setText} />
      </Sample>
      <Sample name="placeholder, labelRight, left, right">
        <TextInput
          label="Số điện thoại người nhận"
          labelRight={<Text color={themeColors.primary100}>Danh bạ</Text>}
          placeholder="Nhập số điện thoại"
          left={<PhoneIcon size={18} color={themeColors.text60} />}
          right={<EyeIcon size={18} color={themeColors.text60} />}
        />
      </Sample>
      <Sample name="borderColor marks an error; not editable">
        <TextInput value="0901 234" borderColor={themeColors.destructive} />
        <Text size={12} lineHeight={18} color={themeColors.destructive} marginTop={4}>
          Số điện thoại chưa đúng
        </Text>
        <TextInput value="Không sửa được" editable={false} containerStyle={{ marginTop: 8 }} />
      </Sample>
      <Sample name="Select">
        <Select placeholder="Chọn ngân hàng" />
        <Select value="Vietcombank" marginTop={8} />
      </Sample>
      <Sample name="Switch: on, off, both disabled">
        <HStack justifyContent="flex-start" gap={16}>
          <Switch spokenLabel="Nhắc tích luỹ" value={isOn} onChange={setIsOn} />
          <Switch spokenLabel="Nhắc tích luỹ" value={!isOn} onChange={(value) => setIsOn(!value)} />
          <Switch spokenLabel="Nhắc tích luỹ" value disabled />
          <Switch spokenLabel="Nhắc tích luỹ" disabled />
        </HStack>
      </Sample>
      <Sample name="Checkbox">
        <HStack justifyContent="flex-start" gap={16}>
          <Checkbox spokenLabel="Nhắc tích luỹ" checked={isOn} onChange={setIsOn} />
          <Checkbox spokenLabel="Nhắc tích luỹ" checked={!isOn} onChange={(checked) => setIsOn(!checked)} />
        </HStack>
      </Sample>
    </>
  );
};
