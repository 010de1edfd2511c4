// What the gallery shows, by the name in the address (?gallery=buttons). Each file of sections adds its lines.
import type { ComponentType } from 'react';
import { BankTransferSection } from './sections/bankTransfer';
import { BannersSection } from './sections/banners';
import { ButtonsSection } from './sections/buttons';
import {
  ChartSection,
  ContentSection,
  HtmlSection,
  KeyboardSection,
  WaitingSection,
} from './sections/content';
import { FloatingSection } from './sections/floating';
import { InputsSection } from './sections/inputs';
import { LayoutSection, NavigationSection } from './sections/layout';
import { DialogsSection, SheetsSection, TooltipsSection } from './sections/overlays';
import { SavingsAmountSection, SavingsCardSection } from './sections/savings';
import { StockBasicsSection } from './sections/stockBasics';
import { StockChartSection } from './sections/stockChart';
import {
  StockAmountSection,
  StockFieldsSection,
  StockNoticesSection,
  StockPinSection,
} from './sections/stockEntry';
import { StockRowsSection } from './sections/stockRows';
import { StockFrameSection } from './sections/stockFrame';
import { StockListsSection, StockPricesSection } from './sections/stockLists';
import { TextSection } from './sections/text';
import { ToastsSection } from './sections/toasts';
import { WealthControlsSection } from './sections/wealthControls';
import {
  WealthAmountSection,
  WealthBlockedSection,
  WealthCodeSection,
  WealthPinSection,
} from './sections/wealthEntry';
import {
  WealthCustomerSection,
  WealthFloatingSection,
  WealthFundsSection,
  WealthOrdersSection,
  WealthSavingsSection,
} from './sections/wealthProducts';
import {
  WealthChoicesSection,
  WealthInfoSection,
  WealthReasonSection,
  WealthSuccessSection,
} from './sections/wealthResults';

export const sections: Record<string, ComponentType> = {
  text: TextSection,
  buttons: ButtonsSection,
  inputs: InputsSection,
  navigation: NavigationSection,
  layout: LayoutSection,
  toasts: ToastsSection,
  content: ContentSection,
  waiting: WaitingSection,
  keyboard: KeyboardSection,
  chart: ChartSection,
  tooltips: TooltipsSection,
  dialogs: DialogsSection,
  sheets: SheetsSection,
  'wealth-controls': WealthControlsSection,
  'wealth-pin': WealthPinSection,
  'wealth-blocked': WealthBlockedSection,
  'wealth-code': WealthCodeSection,
  'wealth-amount': WealthAmountSection,
  'wealth-success': WealthSuccessSection,
  'wealth-reason': WealthReasonSection,
  'wealth-info': WealthInfoSection,
  'wealth-choices': WealthChoicesSection,
  'wealth-funds': WealthFundsSection,
  'wealth-orders': WealthOrdersSection,
  'wealth-customer': WealthCustomerSection,
  'wealth-savings': WealthSavingsSection,
  'savings-amount': SavingsAmountSection,
  'savings-card': SavingsCardSection,
  'bank-transfer': BankTransferSection,
  'wealth-floating': WealthFloatingSection,
  banners: BannersSection,
  html: HtmlSection,
  floating: FloatingSection,
  stock: StockBasicsSection,
  'stock-chart': StockChartSection,
  'stock-rows': StockRowsSection,
  'stock-fields': StockFieldsSection,
  'stock-notices': StockNoticesSection,
  'stock-amount': StockAmountSection,
  'stock-pin': StockPinSection,
  'stock-frame': StockFrameSection,
  'stock-lists': StockListsSection,
  'stock-prices': StockPricesSection,
};
