// The kit's one surface. Only named re-exports stand here, so that a screen brings along what it draws and no more.
export { AnimatedNumber, type AnimatedNumberProps } from './atoms/AnimatedNumber';
export { AnimatedText, type AnimatedTextProps } from './atoms/AnimatedText';
export { AnimatedTextCursor } from './atoms/AnimatedTextCursor';
export { MessageText, type MessageTextProps } from './atoms/MessageText';
export { MoveText, type MoveTextProps } from './atoms/MoveText';
export { BetterText } from './atoms/BetterText';
export { ReplacedText } from './atoms/ReplacedText';
export { SpokenText } from './atoms/SpokenText';
export { asLink, TextLink } from './atoms/TextLink';
export { Unseen, UnseenTitle, UnseenTrend } from './atoms/Unseen';
export { underWhite } from './atoms/legible';
export { useAnnounced, useAnnouncedMatches } from './atoms/useAnnounced';
export { Text, type TextProps } from './atoms/Text';
export { useKeptClear } from './atoms/keptClear';
export { getFontFamily, SupportedFontFamily, supportedFontFamily } from './atoms/fontFamily';
export { Box, type BoxProps } from './atoms/Box';
export { Image, type ImageProps } from './atoms/Image';
export { Select, type SelectProps } from './atoms/Select';
export { BackButton } from './atoms/BackButton';
export { Button, type ButtonProps } from './atoms/Button';
export { CircleButton } from './atoms/CircleButton';
export { CloseButton } from './atoms/CloseButton';
export { LinearGradientBorder } from './atoms/LinearGradientBorder';
export { UnreadDot } from './atoms/UnreadDot';
export { TouchArea, type TouchAreaProps } from './atoms/TouchArea';
export { Checkbox, type CheckboxProps } from './atoms/Checkbox';
export { Switch } from './atoms/Switch';
export { TextInput, type TextInputProps } from './atoms/TextInput';
export { FlashList } from './atoms/FlashList';
export { FlatList } from './atoms/FlatList';
export { RefreshControl } from './atoms/RefreshControl';
export { UnderButton } from './atoms/roomForButton';
export { ScrollView, type ScrollViewProps } from './atoms/ScrollView';
export { SectionList } from './atoms/SectionList';

export {
  CLEAR,
  LINEAR_GRADIENT_HORIZONTAL,
  NAVBAR_HEIGHT,
  PROGRESSBAR_ANIMATION_TIMEOUT,
  reachAround,
  SCREEN_PADDING_HORIZONTAL,
  shadowSmall,
} from './constants/layout';
export {
  BANKS,
  DEEP_LINK_BANKS,
  STORE_URL_BY_PLATFORM,
  type Bank,
  type DeepLinkBank,
} from './constants/banks';
export { LANGUAGE_FLAG_MAP } from './constants/languages';
export {
  DefaultPaymentBankInfoConfig,
  REAL_ESTATE_PAYMENT_BANK_INFO,
  type PaymentBankInfo,
} from './constants/receivingAccounts';
export {
  DEFAULT_REMAINING_ATTEMPTS,
  PAYMENT_METHODS,
  SAVING_HISTORY_MAP,
  savingStatusOf,
  SAVING_TRANSACTION_DESCRIPTION_MAP,
} from './constants/savings';
export { getHeight, getWidth, scale, SCREEN_HEIGHT, SCREEN_WIDTH, useIsLow, verticalScale } from './sizing';

export { Alert, type AlertProps } from './molecules/Alert';
export { AreaChartAxisX } from './molecules/area-chart/AreaChartAxisX';
export { AreaChartCursor, type AreaChartCursorProps } from './molecules/area-chart/AreaChartCursor';
export { AreaPath, type AreaPathProps, type ChartPoint } from './molecules/area-chart/AreaPath';
export { Badge, type BadgeProps } from './molecules/Badge';
export { BottomSheet, type BottomSheetProps, type BottomSheetRef } from './molecules/BottomSheet';
export { useChoiceSheet } from './molecules/useChoiceSheet';
export {
  BottomSheetFlatList,
  BottomSheetScrollView,
  BottomSheetTextInput,
  useBottomSheet,
} from './molecules/sheetParts';
export { SheetLayer } from './molecules/SheetLayer';
export { Card, type CardProps } from './molecules/Card';
export { Carousel, type CarouselProps, type CarouselSlide } from './molecules/Carousel';
export { Dialog, type DialogProps } from './molecules/Dialog';
export { DialogFrame } from './molecules/DialogFrame';
export { Center } from './molecules/Center';
export { ComparisonTable, type ComparisonTableProps } from './molecules/ComparisonTable';
export { DownloadButton, type DownloadButtonProps } from './molecules/DownloadButton';
export { FABMenuItem, type FABMenuItemProps } from './molecules/FABMenuItem';
export { GradientText, type GradientTextProps } from './molecules/GradientText';
export { HStack } from './molecules/HStack';
export { InView, type InViewProps } from './molecules/InView';
export { Later } from './molecules/Later';
export { LoadingDots } from './molecules/LoadingDots';
export { Modal, type ModalProps } from './molecules/Modal';
export { ModalPanel } from './molecules/ModalPanel';
export { NavigationBar, type NavigationBarProps } from './molecules/NavigationBar';
export { PdfDocument } from './molecules/PdfDocument';
export { PromotionBanners, type PromotionBannersProps } from './molecules/PromotionBanners';
export { RenderHTML, type HtmlElement, type RenderHTMLProps } from './molecules/RenderHTML';
export { RichText, type RichTextProps } from './molecules/RichText';
export { Section, type SectionProps } from './molecules/Section';
export { SystemModal } from './molecules/SystemModal';
export { UnderLock } from './molecules/underLock';
export { SwipePages, type SwipePagesProps } from './molecules/SwipePages';
export { CloseCircle } from './molecules/CloseCircle';
export { Swiper, type SwiperHandle } from './molecules/Swiper';
export { StepBar } from './molecules/StepBar';
export { SubmitButton, type SubmitButtonProps } from './molecules/SubmitButton';
export { ToTopButton } from './molecules/ToTopButton';
export { TabPage } from './molecules/TabPage';
export {
  TooltipButton,
  TooltipContext,
  TooltipProvider,
  type TooltipButtonProps,
  type TooltipControls,
} from './molecules/tooltip';

export { AdsBannerList } from './templates/AdsBannerList';
export { AreaChart, type AreaChartProps } from './templates/AreaChart';
export { Collapsible, type CollapsibleProps } from './templates/Collapsible';
export { Expanding, type ExpandingProps } from './templates/Expanding';
export {
  FloatingButton,
  type FloatingButtonProps,
  type StockOrderMenuProps,
} from './templates/FloatingButton';
export { FormPage, type FormPageProps } from './templates/FormPage';
export { FormScreen, type FormScreenProps } from './templates/FormScreen';
export { ForceUpdateTemplate } from './templates/ForceUpdateTemplate';
export { InfinityLoading, type InfinityLoadingProps } from './templates/InfinityLoading';
export { Keyboard, type KeyboardProps } from './templates/Keyboard';
export { Loading, type LoadingProps } from './templates/Loading';
export { NoteSection, type Note, type NoteSectionProps } from './templates/NoteSection';
export { NotifyTemplate, type NotifyTemplateProps } from './templates/NotifyTemplate';
export { RequirePincodeAlert, type RequirePincodeAlertProps } from './templates/RequirePincodeAlert';
export { STErrorNetworkTemplate } from './templates/STErrorNetworkTemplate';
export { TypingPage } from './templates/TypingPage';
export { TooltipPopup, type TooltipPopupProps } from './templates/TooltipPopup';

export { toastConfig } from './templates/toastConfig';

export { defaultTheme, premiumTheme } from '@/core/theme';
export { BankIcon } from './icons/BankIcon';
export { MaveloCircleIcon } from './icons/MaveloCircleIcon';
export { PiggyBankIcon } from './icons/PiggyBankIcon';
export { REGULAR_ICON_MAP } from './icons/regularIcons';

export { NEW_PIN_CODE_LENGTH, PIN_CODE_LENGTH, WPinCodeLayout } from './wealth/pin/WPinCodeLayout';
export { afterKey } from './wealth/pin/afterKey';
export { usePinCheck, type PinCheck } from './wealth/pin/usePinCheck';
export { WPinCheck } from './wealth/pin/WPinCheck';
export { WLockedTemporarilyLayout } from './wealth/pin/WLockedTemporarilyLayout';
export { WOTPLayout, type WOTPLayoutProps } from './wealth/code/WOTPLayout';
export { WPasswordInput } from './wealth/code/WPasswordInput';
export { AmountForm, type AmountFormProps } from './wealth/amount/AmountForm';
export { amountAfterKey } from './wealth/amount/amountKeys';
export { TSKeyboard, type TSKeyboardProps } from './wealth/amount/TSKeyboard';
export {
  WAmountInputScreenTemplate,
  type WAmountInputScreenTemplateProps,
} from './wealth/amount/WAmountInputScreenTemplate';
export { WKeypadScreen, type WKeypadScreenProps } from './wealth/amount/WKeypadScreen';
export { WButton, type WButtonProps } from './wealth/controls/WButton';
export { WHideSwitch, type WHideSwitchProps } from './wealth/controls/WHideSwitch';
export { WLinearBackground } from './wealth/controls/WLinearBackground';
export { WLink } from './wealth/controls/WLink';
export { WProgressBar } from './wealth/controls/WProgressBar';
export { WPhoneInput } from './wealth/controls/WPhoneInput';
export { ZLPLoginButton } from './wealth/controls/ZLPLoginButton';
export { WFooter } from './wealth/controls/WFooter';
export { WSubmitButton } from './wealth/controls/WSubmitButton';
export { WTag } from './wealth/controls/WTag';
export { WTextInput, type WTextInputProps } from './wealth/controls/WTextInput';
export { WUpDownInput } from './wealth/controls/WUpDownInput';

export { RemoteDrawing, type RemoteDrawingProps } from './wealth/info/RemoteDrawing';
export { RemotePicture } from './wealth/info/RemotePicture';
export { shareText } from './wealth/info/shareText';
export { TSTextColumn, type TSTextColumnProps } from './wealth/info/TSTextColumn';
export { usePagedList, type ListPages } from './wealth/info/usePagedList';
export { WCursorList, type WCursorListProps } from './wealth/info/WCursorList';
export { WTitledList, type TitledSection, type WTitledListProps } from './wealth/info/WTitledList';
export { WListState, type WListStateProps } from './wealth/info/WListState';
export { WNextPage } from './wealth/info/WNextPage';
export { WUnread, type WUnreadProps } from './wealth/info/WUnread';
export {
  WPlaceholder,
  WPlaceholderCards,
  WPlaceholderFacts,
  WPlaceholderRows,
} from './wealth/info/WPlaceholder';
export { WPlaceholderDetail, WPlaceholderEntries } from './wealth/info/WPlaceholderDetail';
export { WInstructionPages, type WInstructionPagesProps } from './wealth/info/WInstructionPages';
export { WFacts, type Fact, type WFactsProps } from './wealth/info/WFacts';
export { WInfoBox, type WInfoBoxProps } from './wealth/info/WInfoBox';
export { WWarningBox, type WWarningBoxProps } from './wealth/info/WWarningBox';
export { WTotalLine, type WTotalLineProps } from './wealth/info/WTotalLine';
export { WInfoBoxItem, type WInfoBoxItemProps } from './wealth/info/WInfoBoxItem';
export { WOTPGuideModal } from './wealth/code/WOTPGuideModal';
export { WNoticeWithdraw } from './wealth/results/WNoticeWithdraw';
export { WResultScreen, type WResultScreenProps } from './wealth/results/WResultScreen';
export {
  WTransactionSuccessTemplate,
  type WTransactionSuccessTemplateProps,
} from './wealth/results/WTransactionSuccessTemplate';
export { WUnclearResult, type WUnclearResultProps } from './wealth/results/WUnclearResult';
export { WWithdrawReasonTemplate } from './wealth/results/WWithdrawReasonTemplate';
export { WConfirmModal, type WConfirmModalProps } from './wealth/dialogs/WConfirmModal';
export { BankAlertModal, KYCAlertModal } from './wealth/dialogs/ProfileAlerts';
export { WEmpty } from './wealth/dialogs/WEmpty';
export { WLogoutModal } from './wealth/dialogs/WLogoutModal';
export { WFootTabs } from './wealth/selectors/WFootTabs';
export { WPolicyPopup, type WPolicyPopupProps } from './wealth/dialogs/WPolicyPopup';
export { TSPopupMessage, type TSPopupMessageProps } from './wealth/dialogs/TSPopupMessage';
export { WMenuItem, type WMenuItemProps } from './wealth/dialogs/WMenuItem';
export { WBottomSheetSelector } from './wealth/selectors/WBottomSheetSelector';
export { DateWheels } from './wealth/selectors/DateWheels';
export { GET_CITIES, WCityPicker } from './wealth/selectors/WCityPicker';
export { WPlacePicker, type WPlacePickerProps } from './wealth/selectors/WPlacePicker';
export { WTabBar, type WTabBarProps } from './wealth/selectors/WTabBar';
export { WTabScenes, type WTabScenesProps } from './wealth/selectors/WTabScenes';
export { WModalRewardWarning } from './wealth/payment/WModalRewardWarning';
export {
  WPaymentMethodSelection,
  type WPaymentMethodSelectionProps,
} from './wealth/payment/WPaymentMethodSelection';
export { WPaymentConfirmation, type WPaymentConfirmationProps } from './wealth/payment/WPaymentConfirmation';
export { WPaymentMethods, type WPaymentMethodsProps } from './wealth/payment/WPaymentMethods';
export { WRewardSwitch, type WRewardSwitchProps } from './wealth/payment/WRewardSwitch';
export { usePaymentMethod, type PaymentMethod } from './wealth/payment/usePaymentMethod';

export {
  BankTransferQRTemplateStepOne,
  type BankTransferQRTemplateStepOneProps,
} from './wealth/bank-transfer/BankTransferQRTemplateStepOne';
export {
  BankTransferQRTemplateStepTwo,
  type BankTransferQRTemplateStepTwoProps,
} from './wealth/bank-transfer/BankTransferQRTemplateStepTwo';
export {
  BankTransferQRTemplateStepThree,
  type BankTransferQRTemplateStepThreeProps,
} from './wealth/bank-transfer/BankTransferQRTemplateStepThree';
export { openBankApp } from './wealth/bank-transfer/openBankApp';
export { ReceivingAccount } from './wealth/bank-transfer/ReceivingAccount';
export { qrTransferContent, transferCode } from './wealth/bank-transfer/receivingAccounts';
export { SaveQrDialog } from './wealth/bank-transfer/SaveQrDialog';
export { StepTitle } from './wealth/bank-transfer/StepTitle';
export { SupportLinks } from './wealth/bank-transfer/SupportLinks';
export { TransferFacts } from './wealth/bank-transfer/TransferFacts';
export { TransferNotice } from './wealth/bank-transfer/TransferNotice';
export { TransferQrCard } from './wealth/bank-transfer/TransferQrCard';
export { useReceivingAccounts } from './wealth/bank-transfer/useReceivingAccounts';
export { useSaveQrCode } from './wealth/bank-transfer/useSaveQrCode';
export { WBankInfo, type WBankInfoProps } from './wealth/bank-transfer/WBankInfo';
export { WBankInfoCopyLine, type WBankInfoCopyLineProps } from './wealth/bank-transfer/WBankInfoCopyLine';
export { WBankInfoNoticeLine } from './wealth/bank-transfer/WBankInfoNoticeLine';
export { BankName, BankSheet, userBankLogo, type ListedBank } from './wealth/bank-transfer/BankSheet';
export { WBankPicker, type WBankPickerProps } from './wealth/bank-transfer/WBankPicker';
export { WBankTransferLayout } from './wealth/bank-transfer/WBankTransferLayout';
export type { WBankTransferLayoutProps } from './wealth/bank-transfer/layoutProps';
export { WBankTransferQRTab } from './wealth/bank-transfer/WBankTransferQRTab';
export { WBankTransferNotes } from './wealth/bank-transfer/WBankTransferNotes';
export { WVirtualAccountNotify } from './wealth/bank-transfer/WVirtualAccountNotify';

export { WFloatingButton } from './wealth/floating/WFloatingButton';
export { WBalanceCard, type WBalanceCardProps } from './wealth/home/WBalanceCard';
export { WPlaceholderAmounts } from './wealth/home/WPlaceholderAmounts';
export { WRaisedCard } from './wealth/home/WRaisedCard';
export { WFAQList, type WFAQListProps } from './wealth/home/WFAQList';
export { WGuideTiles, type WGuideTilesProps } from './wealth/home/WGuideTiles';
export { WPendingCard, type WPendingCardProps } from './wealth/home/WPendingCard';
export { WUnpaidBanner, type WUnpaidBannerProps } from './wealth/home/WUnpaidBanner';
export { Banner, BANNER_HEIGHT } from './wealth/insurance/Banner';
export { InsuranceProducts } from './wealth/insurance/InsuranceProducts';
export { ProductCard, type ProductCardProps } from './wealth/insurance/ProductCard';
export { VehicleIcon } from './wealth/insurance/VehicleIcon';
export { GSCampaignItem } from './wealth/group-saving/GSCampaignItem';
export { WGrowthRate } from './wealth/funds/WGrowthRate';
export { WMFClass } from './wealth/funds/WMFClass';
export { WMFDCAssetBrief } from './wealth/funds/WMFDCAssetBrief';
export { WMFFeeTable, type SellFee } from './wealth/funds/WMFFeeTable';
export { WMFTradeSchedule, type TradeSchedule } from './wealth/funds/WMFTradeSchedule';
export { WMFFeeTableSheet } from './wealth/funds/WMFFeeTableSheet';
export { WMFTradeScheduleSheet } from './wealth/funds/WMFTradeScheduleSheet';
export { asPartnerStep, type OpeningStep } from './wealth/opening/OpeningSteps';
export { WPartnerOpening } from './wealth/opening/WPartnerOpening';
export { WCountdownClock } from './wealth/orders/WCountdownClock';
export { WDCPendingOrder } from './wealth/orders/WDCPendingOrder';
export { WHistoryItem, type TSTransaction } from './wealth/orders/WHistoryItem';
export { WPendingOrder } from './wealth/orders/WPendingOrder';
export { WPendingOrderUI, type PendingOrderItem } from './wealth/orders/WPendingOrderUI';
export {
  WPendingTransactionListItem,
  type PendingTransaction,
} from './wealth/orders/WPendingTransactionListItem';

export { getTierTag, getUserRankElements } from './wealth/customer/rank';
export { WAvatar } from './wealth/customer/WAvatar';
export { WFriendAvatar } from './wealth/customer/WFriendAvatar';
export { WReferralReminder } from './wealth/customer/WReferralReminder';
export { usePriorityTag, WSupportBottomSheet } from './wealth/customer/WSupportBottomSheet';
export { WTransactionSupport } from './wealth/customer/WTransactionSupport';
export { TierPointAccountCard } from './wealth/customer/TierPointAccountCard';
export { WTierCard } from './wealth/customer/WTierCard';
export { WUserCard } from './wealth/customer/WUserCard';
export { MF_LIST_ITEM_HEIGHT, WMFListItem, type MFListItem } from './wealth/funds/WMFListItem';
export { CollapsibleSection, type CollapsibleSectionProps } from './funds/CollapsibleSection';
export { MFAccountExistedPopup } from './funds/MFAccountExistedPopup';
export { MFCheckBox } from './funds/MFCheckBox';
export { MFCollapsibleKeyboard, type MFCollapsibleKeyboardProps } from './funds/MFCollapsibleKeyboard';
export { MFDCOrderListItem, type MFDCOrder } from './funds/MFDCOrderListItem';
export { MFOrderListItem, type MFOrder } from './funds/MFOrderListItem';
export { MFHoldingHeader, MFHoldingPlaceholder, type MFHoldingHeaderProps } from './funds/MFHoldingHeader';
export { MFOrderDetail, type MFOrderDetailProps } from './funds/MFOrderDetail';
export { MFOrderSection, type MFOrderSectionProps } from './funds/MFOrderSection';
export { MFOrderStatusSection, type OrderStep } from './funds/MFOrderStatusSection';
export { MFPaymentMethodItem, type MFPaymentMethodItemProps } from './funds/MFPaymentMethodItem';
export { MFPercentSuggestionBar } from './funds/MFPercentSuggestionBar';
export { MFPlaceOrderInput, type MFPlaceOrderInputProps } from './funds/MFPlaceOrderInput';
export { MFSellFooter } from './funds/MFSellFooter';
export { MFWarningCollapsible } from './funds/MFWarningCollapsible';
export { OpenDCAccountCard } from './funds/OpenDCAccountCard';
export { UnreadFund } from './funds/UnreadFund';
export { OpenDCAccountSection } from './funds/OpenDCAccountSection';
export { STPopupMessage as MFPopupMessage } from './stock/dialogs/STPopupMessage';
export { WKYCStatus } from './wealth/kyc/WKYCStatus';
export { WRemindContractCard } from './wealth/kyc/WRemindContractCard';
export { WSignContractIntro } from './wealth/kyc/WSignContractIntro';
export { WUpdateKycModal } from './wealth/kyc/WUpdateKycModal';
export { FundsToStart } from './wealth/onboarding/FundsToStart';
export { ProductSuggestion } from './wealth/onboarding/ProductSuggestion';
export { StockInterests } from './wealth/onboarding/StockInterests';
export { WChoiceTile, type WChoiceTileProps } from './wealth/onboarding/WChoiceTile';
export { WStepPage, WStepTitle, type WStepPageProps } from './wealth/onboarding/WStepPage';
export { WTotalCard } from './wealth/savings/WTotalCard';
export { PromotionBanner, type PromotionBannerProps } from './wealth/savings/PromotionBanner';
export { CardContainer, CardDescription, CardHeader } from './wealth/savings/SavingsCard';
export {
  SavingsPredictInterest,
  type SavingsPredictInterestProps,
} from './wealth/savings/SavingsPredictInterest';
export { SavingPremiumCard } from './wealth/savings/SavingPremiumCard';
export { WPartnerGroup } from './wealth/savings/WPartnerGroup';
export { WProductSwipeList } from './wealth/savings/WProductSwipeList';
export { WPromotionProductItem } from './wealth/savings/WPromotionProductItem';
export { WSavingGiftItem } from './wealth/savings/WSavingGiftItem';
export { WSavingProductItem, type SavingVariant } from './wealth/savings/WSavingProductItem';
export { openProduct } from './wealth/savings/startProducts';
export { WStartInvestBottomSheet } from './wealth/savings/WStartInvestBottomSheet';
export { useIsInMaintenance, useMaintenanceNotice } from './wealth/partner-savings/maintenance';
export { SavingsCreateContractWarning } from './wealth/partner-savings/SavingsCreateContractWarning';
export { SavingsKafiMaintenanceModal } from './wealth/partner-savings/SavingsKafiMaintenanceModal';
export { SavingsProductCardInterest } from './wealth/partner-savings/SavingsProductCardInterest';
export { SavingsProductItem } from './wealth/partner-savings/SavingsProductItem';
export { SavingsWrapGift } from './wealth/partner-savings/SavingsWrapGift';
export { Caption } from './wealth/info/Caption';
export { GroupTitle } from './wealth/info/GroupTitle';

// The stock section's own look. What the kit has already goes by the section's name, too.
export { CircleButton as STCircleButton } from './atoms/CircleButton';
export { TooltipPopup as STTooltipLayout } from './templates/TooltipPopup';
export { STCelebrationGift, STCheckSuccess, STFloatingGift } from './stock/celebrations';
export { convertText2Number, createText, onKeyPressed, textAfterKey } from './stock/numberText';
export { CheckMark } from './stock/CheckMark';
export { STAllowNotificationPermissionCard } from './stock/STAllowNotificationPermissionCard';
export { STAnimationSearchHeader } from './stock/STAnimationSearchHeader';
export { STBanner, type STBannerProps } from './stock/STBanner';
export { STBottomMenuItem, type STBottomMenuItemProps } from './stock/STBottomMenuItem';
export { STButton, type STButtonProps } from './stock/STButton';
export { STCollapsibleSection, type STCollapsibleSectionProps } from './stock/STCollapsibleSection';
export { STInfoItem, type STInfoItemProps } from './stock/STInfoItem';
export { STInfoTable } from './stock/STInfoTable';
export {
  STInputNumberWithKeyboard,
  type STInputNumberWithKeyboardProps,
} from './stock/STInputNumberWithKeyboard';
export { STInputPinCode, type STInputPinCodeProps } from './stock/STInputPinCode';
export { STKeyboard, type STKeyboardProps } from './stock/STKeyboard';
export { STListTile, STStockLogo, type STListTileProps } from './stock/STListTile';
export { STLoading } from './stock/STLoading';
export { STNumberInput, type STNumberInputProps } from './stock/STNumberInput';
export { STOutlinedInput, type STOutlinedInputProps } from './stock/STOutlinedInput';
export { STPriceExplain } from './stock/STPriceExplain';
export { STRowLabel, type STRowLabelProps } from './stock/STRowLabel';
export { STRowText, type STRowTextProps } from './stock/STRowText';
export { STSearchHeader, type STSearchHeaderProps } from './stock/STSearchHeader';
export { STSearchInput, type STSearchInputProps } from './stock/STSearchInput';
export { STSelect, type STSelectProps } from './stock/STSelect';
export { STSignalLabel } from './stock/STSignalLabel';
export { STTabbar, STTabbarButton, STTabbarItem, type STTabbarProps } from './stock/STTabbar';
export { STText } from './stock/STText';
export { STTextWithReadMore, type STTextWithReadMoreProps } from './stock/STTextWithReadMore';
export { STVideo, type STVideoProps, type STVideoRef } from './stock/STVideo';
export { STChartHeader, type STChartHeaderProps } from './stock/chart/STChartHeader';
export { STCursor, type STCursorProps } from './stock/chart/STCursor';
export { useReadPoint, type ReadPoint } from './stock/chart/useReadPoint';
export { STLineChart, type STLineChartProps } from './stock/chart/STLineChart';
export { useHeldTouch } from './stock/chart/heldTouch';
export { useCursorPosition } from './stock/chart/useCursorPosition';
export { TIME_LABELS, type ChartPeriod } from './stock/chart/periods';
export {
  MovementRow,
  outcomeLooks,
  type MovementRowProps,
  type MovementStatus,
} from './stock/money/MovementRow';
export { STBuyingPowerButton, type STBuyingPowerButtonProps } from './stock/money/STBuyingPowerButton';
export { STDepositSheet, type STDepositSheetProps } from './stock/money/STDepositSheet';
export { STStockChoice } from './stock/lists/STStockChoice';
export { STDepositTemplate, type STDepositTemplateProps } from './stock/templates/STDepositTemplate';
export { STOTPTemplate, type STOTPError, type STOTPTemplateProps } from './stock/templates/STOTPTemplate';
export {
  STPinInputTemplate,
  STPinInputTemplateForOrderMS,
  type STPinInputTemplateProps,
  type STSubmitResult,
} from './stock/templates/STPinInputTemplate';
export { textOfOrderError, type STPinError } from './stock/templates/pinErrors';
export { STTermsPage, type STTermsPageProps } from './stock/templates/STTermsPage';
export { STWarningBox, type STWarningBoxProps } from './stock/STWarningBox';
export { Alert as STAlert } from './molecules/Alert';
export { RequirePincodeAlert as STRequirePincodeAlert } from './templates/RequirePincodeAlert';
export { STErrorAlert, type STErrorAlertProps } from './stock/dialogs/STErrorAlert';
export { STGoToSettingsAlert, type STGoToSettingsAlertProps } from './stock/dialogs/STGoToSettingsAlert';
export { STMaintenanceAlert, type STMaintenanceAlertProps } from './stock/dialogs/STMaintenanceAlert';
export { STPopupMessage, type STPopupMessageProps } from './stock/dialogs/STPopupMessage';
export { STSupportContacts } from './stock/dialogs/STSupportContacts';
export { STUnsuportedBottomSheet } from './stock/dialogs/STUnsuportedBottomSheet';
export { STHeader, type STHeaderProps } from './stock/frame/STHeader';
export { STHeaderSection, type STHeaderSectionProps } from './stock/frame/STHeaderSection';
export { STNoNetworkAnimation } from './stock/frame/STNoNetworkAnimation';
export { STSafeAreaView, type STSafeAreaViewProps } from './stock/frame/STSafeAreaView';
export { STBottomSheet, type STBottomSheetProps } from './stock/sheets/STBottomSheet';
export {
  STBottomSheetAccountPlaceOrder,
  type STBottomSheetAccountPlaceOrderProps,
} from './stock/sheets/STBottomSheetAccountPlaceOrder';
export {
  STStockAccountDepositCard,
  type STAccountOption,
  type STStockAccountDepositCardProps,
} from './stock/sheets/STStockAccountDepositCard';
export { toSubAccountOption } from './stock/sheets/subAccountOption';
export { STBottomSheetAccountDepositSelector } from './stock/sheets/STBottomSheetAccountDepositSelector';
export { STStopSupportAlert, type STStopSupportAlertProps } from './stock/dialogs/STStopSupportAlert';
export { STUnSupportFRSBuy, type STUnSupportFRSBuyProps } from './stock/dialogs/STUnSupportFRSBuy';
export { STGuideVideo, type STGuideVideoProps } from './stock/STGuideVideo';
export {
  priceTexts,
  STStockListing,
  type PricedStock,
  type STStockListingProps,
} from './stock/lists/STStockListing';
export { STStockListTable, STStockTableRow, type TableStock } from './stock/lists/STStockListTable';
export { STStockTable, type STStockTableProps } from './stock/lists/STStockTable';
export {
  STFRSOrderItem,
  STFRSOrderMSItem,
  STFRSThemeOrderItem,
  STWSOrderItem,
} from './stock/orders/orderItems';
export {
  openBrokerOrder,
  openOrder,
  openTransaction,
  STFRSOrderList,
  STFRSOrderMSList,
  STFRSThemeOrderList,
  STWSOrderList,
} from './stock/orders/orderLists';
export { IndexItem, STPriceIndex, type DayPrices } from './stock/prices/STPriceIndex';
export { STMarketDept } from './stock/prices/STMarketDept';
export { depthFrom, type MarketDepth } from './stock/prices/depth';
export {
  RecommendationBar,
  STRcmdCard,
  type AdviceCounts,
  type STRcmdCardProps,
} from './stock/prices/STRcmdCard';
export { STUnclearOrder } from './stock/orders/STUnclearOrder';
export { STConfirmOrderTemplate } from './stock/templates/STConfirmOrderTemplate';
export { STMeansPill } from './stock/money/STMeansPill';
export { useOrderPages } from './stock/orders/useOrderPages';
export { useExplanation } from './stock/useExplanation';
