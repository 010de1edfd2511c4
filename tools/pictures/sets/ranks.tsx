import { Medal } from '../../../src/assets/drawings/Medal';
import { look, palette } from '../../../src/assets/drawings/palette';
import { say } from '../form';
import { Line, loose, Rules, type Rule } from '../parts';
import type { PictureFile } from '../picture';

/** The ranks as the local back end has them. */
const RANKS = [
  ['normal', say('Thành viên', 'Member'), say('Lãi suất niêm yết', 'Listed rates')],
  ['silver', say('Bạc', 'Silver'), say('Từ 20 triệu đồng', 'From 20 million đ')],
  ['gold', say('Vàng', 'Gold'), say('Từ 100 triệu đồng', 'From 100 million đ')],
  ['diamond', say('Kim cương', 'Diamond'), say('Từ 1 tỷ đồng', 'From 1 billion đ')],
] as const;

function Rank({
  metal,
  name,
  rule,
  y,
}: {
  metal: (typeof RANKS)[number][0];
  name: string;
  rule: string;
  y: number;
}) {
  return (
    <>
      <Medal metal={metal} x={16} y={y + 12} size={68} />
      <Line x={104} y={y + 42} size={19} bold color={palette.black}>
        {name}
      </Line>
      <Line x={104} y={y + 64} size={14} color={look.isGold ? palette.sky : '#5D7795'}>
        {rule}
      </Line>
    </>
  );
}

const tierRules: Rule[] = [
  {
    title: say('Cách xếp hạng', 'How ranks are earned'),
    lines: [
      say(
        'Hạng dựa trên tài sản bình quân tháng: số tiền bạn có trên Mavelo, tính trung bình theo từng ngày.',
        'Your rank follows your monthly average: what you have with Mavelo, averaged over all days.',
      ),
      say(
        'Hạng mới bắt đầu ngay khi tháng kết thúc, và có thể tăng hoặc giảm.',
        'A new rank begins when the month ends. It can go up or down.',
      ),
    ],
  },
  {
    title: say('Cách tính điểm', 'How points are earned'),
    lines: [
      say(
        'Bạn nhận điểm khi tài sản bình quân cao hơn mọi tháng trước.',
        'You earn points when your average is higher than in every month before.',
      ),
      say('Mỗi 10,000 đ tăng thêm là 1 điểm.', 'Each further 10,000 đ is one point.'),
      say('Rút tiền không làm mất điểm đã có.', 'Points stay yours when you withdraw money.'),
    ],
  },
];

/** How ranks and points are earned. */
const policy = loose(
  'tier/policy.png',
  [342, 700],
  <>
    {RANKS.map(([metal, name, rule], index) => (
      <Rank key={metal} metal={metal} name={name} rule={rule} y={index * 95} />
    ))}
    <foreignObject y={400} width={342} height={300}>
      <div style={{ padding: '0 16px', font: '14px/21px Nunito-Regular', color: palette.text }}>
        <Rules rules={tierRules} />
      </div>
    </foreignObject>
  </>,
);

export const pictures: PictureFile[] = [policy];
