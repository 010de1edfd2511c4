/*
 * Draws wealth components with fixed Vietnamese sample data, so they can be viewed without an
 * account or a real transaction. The success and withdrawal reason screens each stand inside a
 * Phone, while the smaller parts are grouped under named Sample blocks. Only the choices section
 * holds state: presses and picks set its index, dialog or city, and the next render passes the new
 * value back down. The other sections draw the same props every time.
 */
import { useState } from 'react';
import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Text } from '../../atoms/Text';
import { useChoiceSheet } from '../../molecules/useChoiceSheet';
import { WConfirmModal } from '../../wealth/dialogs/WConfirmModal';
import { WEmpty } from '../../wealth/dialogs/WEmpty';
import { WLogoutModal } from '../../wealth/dialogs/WLogoutModal';
import { WMenuItem } from '../../wealth/dialogs/WMenuItem';
import { WInfoBox } from '../../wealth/info/WInfoBox';
import { WInfoBoxItem } from '../../wealth/info/WInfoBoxItem';
import { WModalRewardWarning } from '../../wealth/payment/WModalRewardWarning';
import { WPaymentMethodSelection } from '../../wealth/payment/WPaymentMethodSelection';
import { WNoticeWithdraw } from '../../wealth/results/WNoticeWithdraw';
import { WTransactionSuccessTemplate } from '../../wealth/results/WTransactionSuccessTemplate';
import { WWithdrawReasonTemplate } from '../../wealth/results/WWithdrawReasonTemplate';
import { WBottomSheetSelector } from '../../wealth/selectors/WBottomSheetSelector';
import { WCityPicker } from '../../wealth/selectors/WCityPicker';
import { WTabBar } from '../../wealth/selectors/WTabBar';
import { GearIcon } from 'phosphor-react-native/src/icons/Gear';
import { themeColors } from '@/core/theme';
import { Phone } from '../Phone';
import { Sample } from '../Sample';

/**
 * The amount arrives as finished text, unlike the plain number 500_000 given to the payment sample
 * further down. The creation time is a fixed UTC instant, so 09:30 there is 16:30 in Vietnam.
 */
export const WealthSuccessSection = () => (
  <Phone>
    <WTransactionSuccessTemplate
      headline="Yêu cầu rút tiền thành công"
      amountText="12,500,000 đ"
      descriptionI18nKey="Tiền sẽ về tài khoản của bạn <bold>trong vòng 24 giờ</bold>."
      isShowNote
      productName="Tích luỹ linh hoạt"
      transactionId="FS240815001"
      createdAt="2026-08-15T09:30:00Z"
      source="Tài khoản ngân hàng"
    />
  </Phone>
);

/**
 * The reason handler does nothing, so a press leads nowhere from here.
 */
export const WealthReasonSection = () => (
  <Phone>
    <WWithdrawReasonTemplate onPressReason={() => undefined} />
  </Phone>
);

/**
 * The three rows cover different cases: a tooltip with a second line on the right, a value that
 * can be copied, and a row with no rightComponent at all. Keep that last one without a value,
 * since it is the missing value the sample's name promises.
 */
export const WealthInfoSection = () => (
  <>
    <Sample name="WInfoBox: tooltip, copy, missing value">
      <WInfoBox>
        <WInfoBoxItem
          separator
          leftComponent={{
            top: {
              text: 'Lãi suất',
              toolTip: { title: 'Lãi suất', description: 'Lãi suất được tính theo ngày.' },
            },
          }}
          rightComponent={{ top: { text: '6.5%/năm' }, bottom: { text: 'đã gồm ưu đãi' } }}
        />
        <WInfoBoxItem
          separator
          canCopy
          leftComponent={{ top: { text: 'Mã giao dịch' } }}
          rightComponent={{ top: { text: 'FS240815001' } }}
        />
        <WInfoBoxItem leftComponent={{ top: { text: 'Ngày đáo hạn' } }} />
      </WInfoBox>
    </Sample>
    <Sample name="WPaymentMethodSelection">
      <WPaymentMethodSelection paymentAmount={500_000} flexibleSavingBadge="Mới" />
    </Sample>
    <Sample name="WNoticeWithdraw">
      <WNoticeWithdraw />
    </Sample>
  </>
);

/**
 * Order matters here, because the selected tab is held as a position in this array: index 2 is the
 * fund tab.
 */
const TABS = [
  { key: 'saving', title: 'Tích luỹ' },
  { key: 'term', title: 'Kỳ hạn' },
  { key: 'fund', title: 'Chứng chỉ quỹ' },
];

export const WealthChoicesSection = () => {
  // All three tab bars share this index and its setter, so a tab chosen in one is selected in the
  // others too.
  const [index, setIndex] = useState(0);
  // One string decides which dialog shows, so two can't be visible together: 'logout' makes only
  // the WLogoutModal comparison true. The type is a plain string, so a misspelt value compiles and
  // opens nothing.
  const [dialog, setDialog] = useState('');
  // Null until a city is picked, and selectedItem is then null as well.
  const [city, setCity] = useState<string | null>(null);
  // A choice without a name is stored as null, which clears the earlier city. The selector's open
  // and the picker's props must come from this same call.
  const cities = useChoiceSheet<{ name?: string | null }>(({ name }) => setCity(name ?? null));
  const close = () => setDialog('');
  return (
    <>
      <Sample name="WTabBar: fixed, sliding, without pills">
        <Box marginHorizontal={-16} gap={12}>
          <WTabBar navigationState={{ index, routes: TABS }} setIndex={setIndex} />
          <WTabBar
            navigationState={{ index, routes: TABS }}
            setIndex={setIndex}
            slideTab
            fixedItemWidth={150}
          />
          <WTabBar navigationState={{ index, routes: TABS }} setIndex={setIndex} roundedWrapper={false} />
        </Box>
      </Sample>
      <Sample name="WBottomSheetSelector">
        <WBottomSheetSelector
          label="Tỉnh, thành phố"
          placeholder="Chọn tỉnh, thành phố"
          selectedItem={city && <Text bold>{city}</Text>}
          onPress={cities.open}
        />
        <WCityPicker {...cities.picker} />
      </Sample>
      <Sample name="WMenuItem">
        <WMenuItem icon={<GearIcon size={16} color={themeColors.generalIconColor} />} label="Cài đặt" />
        <WMenuItem
          icon={<GearIcon size={16} color={themeColors.generalIconColor} />}
          label="Giới thiệu bạn bè"
          tag="Mới"
          tagColors={['#0055FF', '#3377FF']}
        />
      </Sample>
      <Sample name="WEmpty">
        <WEmpty />
      </Sample>
      <Sample name="Dialogs">
        <Box gap={8}>
          <Button variation="secondary" label="WConfirmModal" onPress={() => setDialog('confirm')} />
          <Button variation="secondary" label="WLogoutModal" onPress={() => setDialog('logout')} />
          <Button variation="secondary" label="WModalRewardWarning" onPress={() => setDialog('reward')} />
        </Box>
      </Sample>
      <WConfirmModal
        visible={dialog === 'confirm'}
        title="Rút khỏi nhóm?"
        content="Bạn sẽ không nhận được phần thưởng của nhóm."
        onDismiss={close}
        onAgree={close}
      />
      <WLogoutModal isVisible={dialog === 'logout'} closeModal={close} onLogoutButtonPress={close} />
      <WModalRewardWarning isVisible={dialog === 'reward'} reward_amount={50_000} onClose={close} />
    </>
  );
};
