import { useState } from 'react';
import { STCelebrationGift, STCheckSuccess, STFloatingGift } from '../../stock/celebrations';
import { formatDong } from '@/core/stock/numbers';
import { Box } from '../../atoms/Box';
import { HStack } from '../../molecules/HStack';
import { convertText2Number } from '../../stock/numberText';
import { STAllowNotificationPermissionCard } from '../../stock/STAllowNotificationPermissionCard';
import { STAnimationSearchHeader } from '../../stock/STAnimationSearchHeader';
import { STBanner } from '../../stock/STBanner';
import { STInputNumberWithKeyboard } from '../../stock/STInputNumberWithKeyboard';
import { STInputPinCode } from '../../stock/STInputPinCode';
import { STNumberInput } from '../../stock/STNumberInput';
import { STSearchHeader } from '../../stock/STSearchHeader';
import { STSearchInput } from '../../stock/STSearchInput';
import { STSelect } from '../../stock/STSelect';
import { STText } from '../../stock/STText';
import { STWarningBox } from '../../stock/STWarningBox';
import { Phone } from '../Phone';
import { Sample } from '../Sample';

const none = () => undefined;

const Headers = () => {
  const [text, setText] = useState('');
  const search = { onCloseSearch: () => setText('') };
  return (
    <>
      <Sample name="STAnimationSearchHeader">
        <Box marginHorizontal={-16}>
          <STAnimationSearchHeader
            title="Danh mục theo dõi"
            onBack={none}
            value={text}
            onChangeText={setText}
            {...search}
          />
        </Box>
      </Sample>
      <Sample name="STSearchHeader">
        <STSearchHeader
          title="Chọn cổ phiếu"
          onBackPress={none}
          searchText={text}
          onChangeSearchText={setText}
          {...search}
        />
      </Sample>
      <Sample name="STSearchInput">
        <STSearchInput value={text} onChangeText={setText} isSearching={!!text} {...search} />
      </Sample>
    </>
  );
};

const BANKS = ['Mỗi ngày', 'Một lần'];
const Select = () => {
  const [choice, setChoice] = useState<string>();
  return (
    <STSelect
      data={BANKS}
      label={choice}
      placeholder="Chọn tần suất"
      selectionPopUpTitle="Tần suất"
      onSelect={setChoice}
      renderItem={({ item }) => (
        <Box paddingVertical={12}>
          <STText>{item}</STText>
        </Box>
      )}
    />
  );
};

export const StockFieldsSection = () => (
  <>
    <Headers />
    <Sample name="STNumberInput: usual, error, warning">
      <STNumberInput onChangeNumber={none} placeholder="0" unit="%" />
      <STNumberInput onChangeNumber={none} initialValue="12.5" errorMessage="Giá cần cao hơn giá hiện tại" />
      <STNumberInput
        onChangeNumber={none}
        initialValue="90"
        errorType="warning"
        errorMessage="Giá này khá xa giá hiện tại"
      />
    </Sample>
    <Sample name="STSelect">
      <Select />
    </Sample>
  </>
);

export const StockNoticesSection = () => (
  <>
    <Sample name="STWarningBox: short, destructive, with a link, with a button">
      <Box gap={8}>
        <Box>
          <STWarningBox content="Thị trường đang nghỉ trưa. Lệnh của bạn chờ phiên chiều." />
        </Box>
        <Box>
          <STWarningBox theme="destructive" content="Cổ phiếu này đang bị hạn chế giao dịch." />
        </Box>
        <Box>
          <STWarningBox
            title="Tài khoản ACBS sắp ngừng"
            content="Bạn bán hoặc chuyển cổ phiếu trước ngày 30/06."
            findOutLabel="Tìm hiểu thêm"
            onClose={none}
          />
        </Box>
        <Box>
          <STWarningBox
            title="Cân bằng lại danh mục"
            content="Danh mục mẫu vừa thay đổi."
            findOutLabel="Xem"
            variant="button"
          />
        </Box>
      </Box>
    </Sample>
    <Sample name="STBanner, STAllowNotificationPermissionCard">
      <STBanner marginHorizontal={0} />
      <STAllowNotificationPermissionCard fromScreen="Gallery" />
    </Sample>
    <Sample name="STCheckSuccess, STCelebrationGift, STFloatingGift">
      <HStack>
        <STCheckSuccess />
        <STCelebrationGift size={140} />
      </HStack>
      <Box height={60} />
      <STFloatingGift size={240} />
    </Sample>
  </>
);

export const StockAmountSection = () => {
  const [error, setError] = useState('');
  return (
    <Phone>
      <STInputNumberWithKeyboard
        onlyInteger
        error={error}
        minValue={10_000}
        maxValue={5_000_000}
        suggestionData={[50_000, 100_000, 500_000]}
        formatSuggestionData={formatDong}
        onChangeText={(text) => {
          const isTooMuch = convertText2Number(text) > 5_000_000;
          setError(isTooMuch ? 'Sức mua của bạn còn 5,000,000 đ' : '');
          return !isTooMuch;
        }}
      />
    </Phone>
  );
};

export const StockPinSection = () => (
  <Phone>
    <STInputPinCode errorMessage="Mã PIN chưa đúng" onChangeCode={none} />
  </Phone>
);
