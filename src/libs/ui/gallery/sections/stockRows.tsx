import { useState } from 'react';
import { WalletIcon } from '@/assets/icons/WalletIcon';
import { Config } from '@/core/config';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { HStack } from '../../molecules/HStack';
import { STBottomMenuItem } from '../../stock/STBottomMenuItem';
import { STCollapsibleSection } from '../../stock/STCollapsibleSection';
import { STInfoItem } from '../../stock/STInfoItem';
import { STInfoTable } from '../../stock/STInfoTable';
import { STListTile } from '../../stock/STListTile';
import { STPriceExplain } from '../../stock/STPriceExplain';
import { STRowLabel } from '../../stock/STRowLabel';
import { STRowText } from '../../stock/STRowText';
import { STSignalLabel } from '../../stock/STSignalLabel';
import { STTabbar, STTabbarButton, STTabbarItem } from '../../stock/STTabbar';
import { STText } from '../../stock/STText';
import { Sample } from '../Sample';

const LOGO = `${Config.RN_CDN}static/stock/logo/VNM.png`;
const FEW = ['Tổng quan', 'Đánh giá', 'Định giá'].map((title) => ({ key: title, title }));
const MANY = ['Dành cho bạn', 'Thị trường', 'Doanh nghiệp', 'Vĩ mô', 'Thế giới'].map((title) => ({
  key: title,
  title,
}));

const Tabs = ({ routes, scrollable }: { routes: typeof FEW; scrollable?: boolean }) => {
  const [index, setIndex] = useState(0);
  return <STTabbar routes={routes} currentIndex={index} onPress={setIndex} scrollable={scrollable} />;
};

const icon = () => <WalletIcon width={20} height={20} />;

export const StockRowsSection = () => (
  <>
    <Sample name="STListTile: up, down, no logo, chosen, on a watch list">
      <STListTile
        logo={LOGO}
        leftTitle="VNM"
        leftSubtitle="Công ty Cổ phần Sữa Việt Nam"
        rightTitle="68.20"
        rightSubtitle="0.80 (1.2%)"
      />
      <STListTile
        isNegative
        leftTitle="HPG"
        leftSubtitle="Công ty Cổ phần Tập đoàn Hoà Phát"
        rightTitle="23.45"
        rightSubtitle="0.35 (1.5%)"
      />
      <STListTile isCheckbox checked logo={LOGO} leftTitle="VNM" rightTitle="68.20" rightSubtitle="0.80" />
      <STListTile
        isUpdateWatchList
        isExistedInWatchList
        logo={LOGO}
        leftTitle="VNM"
        rightTitle="68.20"
        rightSubtitle="0.80"
      />
      <STListTile
        isUpdateWatchList
        disabled
        logo={LOGO}
        leftTitle="VNM"
        rightTitle="68.20"
        rightSubtitle="0.80"
      />
      <STPriceExplain />
    </Sample>
    <Sample name="STTabbar: sharing the width, scrolling; STTabbarItem, STTabbarButton">
      <Tabs routes={FEW} />
      <Box marginHorizontal={-16}>
        <Tabs routes={MANY} scrollable />
      </Box>
      <HStack justifyContent="flex-start" gap={8}>
        <STTabbarItem label="1 tháng" isSelected onPress={() => undefined} />
        <STTabbarItem label="1 năm" onPress={() => undefined} />
        <STTabbarButton focused>{icon()}</STTabbarButton>
        <STTabbarButton>{icon()}</STTabbarButton>
      </HStack>
    </Sample>
    <Sample name="STRowLabel, STRowText">
      <STRowLabel label="Khối lượng khớp" value="1,204,300" isTooltip />
      <STRowText label="Tài khoản nhận" value="Tài khoản chứng khoán Mavelo" icon={icon()} />
    </Sample>
    <Sample name="STInfoTable, STInfoItem">
      <STInfoTable>
        <STInfoItem label="Số tài khoản" value="1900 2026 8899" copiable />
        <STInfoItem label="Chủ tài khoản" value="CONG TY CO PHAN MAVELO VIET NAM" />
      </STInfoTable>
    </Sample>
    <Sample name="STSignalLabel 12.34, 0">
      <HStack justifyContent="flex-start" gap={16}>
        <STSignalLabel changeValue={12.34} />
        <STSignalLabel changeValue={0} />
      </HStack>
    </Sample>
    <Sample name="STBottomMenuItem: usual, disabled, loading, chosen, not chosen">
      <STBottomMenuItem title="Từ tài khoản ngân hàng" description="Miễn phí, trong vài phút" icon={icon()} />
      <STBottomMenuItem title="Từ tích luỹ linh hoạt" description="Tạm dừng" icon={icon()} disabled />
      <STBottomMenuItem title="Từ tích luỹ linh hoạt" icon={icon()} loading />
      <STBottomMenuItem title="Mỗi ngày" isCheckbox checked />
      <STBottomMenuItem title="Một lần" isCheckbox />
    </Sample>
    <Sample name="STCollapsibleSection">
      <STCollapsibleSection title="Chỉ số P/E là gì?" defaultOpen>
        <STText color={themeColors.text80}>
          P/E cho biết nhà đầu tư trả bao nhiêu đồng cho một đồng lợi nhuận của công ty.
        </STText>
      </STCollapsibleSection>
      <STCollapsibleSection title="Chỉ số P/B là gì?" borderBottomWidth={0}>
        <STText>Giá trên giá trị sổ sách.</STText>
      </STCollapsibleSection>
    </Sample>
  </>
);
