// The web page of the property behind a sell request.
import { dayOf } from '../frame/dates.ts';
import type { Route } from '../frame/domain.ts';
import { answerPage } from '../frame/html.ts';
import { drawPage, MISSING } from '../site/draw.ts';
import { same, type Page, type Text } from '../site/pages.ts';
import { pagePictureOf, propertyOf } from './properties.ts';
import { packageOf, stateOf, type Package, type SellRequest } from './records.ts';

/**
 * Rounds to whole dong and groups by commas: 1234567.6 becomes 1,234,568. The no-break space keeps
 * the sign on the same line as the number.
 */
const inDong = (amount: number) => `${Math.round(amount).toLocaleString('en-US')}\u00A0đ`;
/**
 * toFixed takes off the noise of floating point, and the plus drops zeros at the end: 0.07 gives
 * 7% and 0.085 gives 8.5%. Vietnamese comes first and English second, as in all pairs of texts
 * here.
 */
const rate = (part: number): Text => [
  `${+(part * 100).toFixed(2)}%/năm`,
  `${+(part * 100).toFixed(2)}%/year`,
];

/**
 * Draws on three sources: the price is the seller's, the open instalments and the end of the
 * promise are the package's, and the rates for profit and fee are the property's. Mixing them up
 * would promise a buyer profit on the wrong price.
 */
const describe = (offer: SellRequest, one: Package): Page => {
  const property = propertyOf(one);
  // Overdue instalments count too, since passShares hands every unpaid one on to the buyer.
  const toCome = one.installments.filter(({ paidAt }) => !paidAt);
  // The sum is for one share: open instalments of 10 and 15 million give 25 million. It is 0 once
  // all are paid; then the rows by day are gone, and two of the answers below change.
  const open = toCome.reduce((total, { perShare }) => total + perShare, 0);
  return {
    title: [property.name.vi, property.name.en],
    picture: pagePictureOf(property),
    paragraphs: [property.about],
    facts: [
      [['Vị trí', 'Where'], same(property.locality)],
      [['Giá bán mỗi cổ phần', 'Price of a share'], same(inDong(offer.price))],
      [['Còn phải trả góp mỗi cổ phần', 'Instalments to come for a share'], same(inDong(open))],
      ...toCome.map(({ at, perShare }): [Text, Text] => [
        [`Góp đến hạn ngày ${dayOf(at)}`, `Instalment due on ${dayOf(at)}`],
        same(inDong(perShare)),
      ]),
      // Sellers ask any price: what follows goes by the company's own.
      [['Giá gốc mỗi cổ phần', 'Original price of a share'], same(inDong(property.price))],
      [['Lợi nhuận cam kết trên giá gốc', 'Profit on the original price'], rate(property.profit)],
      [['Cam kết đến ngày', 'Promised until'], same(dayOf(one.endsAt))],
      [['Phí quản lý trên giá gốc', 'Management fee on the original price'], rate(property.fee)],
    ],
    questions: [
      [
        ['Sau khi mua, tôi còn phải trả gì?', 'What do I pay after buying?'],
        open > 0
          ? [
              'Các đợt góp còn lại và phí quản lý hằng năm, đúng ngày ghi trong gói đầu tư của bạn.',
              'The instalments that are still open and the yearly fee, on the days that your package names.',
            ]
          : [
              'Chỉ còn phí quản lý hằng năm: cổ phần này đã được trả đủ.',
              'Only the yearly fee: these shares are paid in full.',
            ],
      ],
      [
        ['Lợi nhuận cam kết được tính trên giá nào?', 'By which price does the promised profit go?'],
        open > 0
          ? [
              'Trên giá gốc, không phải giá bạn trả cho người bán. Phần còn phải góp sinh lợi nhuận từ ngày bạn trả.',
              'By the original price, not by what you pay the seller. An instalment earns from the day on which you pay it.',
            ]
          : [
              'Trên giá gốc, không phải giá bạn trả cho người bán.',
              'By the original price, not by what you pay the seller.',
            ],
      ],
      [
        ['Khi nào tôi nhận lợi nhuận cam kết?', 'When do I get the promised profit?'],
        [
          'Khi hết thời hạn cam kết, hoặc ngay khi bạn bán cổ phần trước đó.',
          'When the time of the promise is over, or as soon as you sell your shares before.',
        ],
      ],
      [
        ['Tôi có thể bán lại không?', 'Can I sell them again?'],
        [
          'Có. Bạn rao bán một phần hoặc tất cả cổ phần ngay trong ứng dụng.',
          'Yes. You offer some or all of your shares in the app.',
        ],
      ],
    ],
  };
};

/**
 * Serves the page for a request whose id is the last part of the path, so /trading/buy/abc looks
 * for abc. The status is not looked at: a request keeps its page for as long as it is in the list.
 */
export const propertyPage: Route = (request, store) => {
  const { pathname, searchParams } = new URL(request.url);
  const offer = stateOf(store).sellRequests.find(({ id }) => id === pathname.split('/').at(-1));
  // An unknown request and one without a package both leave this undefined, and end in the same
  // MISSING page with status 404.
  const one = offer && packageOf(store, offer);
  return answerPage(drawPage(one ? describe(offer, one) : MISSING, searchParams), one ? 200 : 404);
};
