/*
 * Renders a page with one button per account. A click posts that account to the page's own path,
 * and the JSON answer goes to the opener, addressed to the referrer's origin or, without a
 * referrer, to the page's own. The message must be sent before the window closes. Account is
 * imported as a type only, so the mutual import with the issuer does not exist at run time.
 */
import type { Account } from './index.ts';

/**
 * Keyed by provider name; a further provider needs an entry here.
 */
const TITLES = { google: 'Đăng nhập bằng Google', apple: 'Đăng nhập bằng Apple' };

/**
 * The page's script reads data-email and data-name through dataset, so these names must match the
 * ones it destructures.
 */
const accountButton = ({ email, name }: Account) =>
  `<button data-email="${email}" data-name="${name}"><b>${name}</b><span>${email}</span></button>`;

/** The page on which one chooses an account. It hands the answer to the window that opened it. */
export const choicePage = (provider: 'google' | 'apple', accounts: Account[]) => `<!doctype html>
<html lang="vi">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${TITLES[provider]}</title>
    <style>
      body { font: 16px system-ui, sans-serif; margin: 0 auto; max-width: 360px; padding: 32px 20px; color: #1f2937; }
      h1 { font-size: 20px; margin: 0 0 4px; }
      p { color: #6b7280; margin: 0 0 20px; }
      button { display: block; width: 100%; text-align: left; background: #fff; border: 1px solid #e5e7eb;
        border-radius: 12px; padding: 14px 16px; margin-bottom: 10px; font: inherit; cursor: pointer; }
      button:hover { border-color: #6b7280; }
      span { display: block; color: #6b7280; font-size: 14px; }
    </style>
  </head>
  <body>
    <h1>${TITLES[provider]}</h1>
    <p>Chọn một tài khoản để tiếp tục</p>
    ${accounts.map(accountButton).join('\n    ')}
    <script>
      const app = document.referrer ? new URL(document.referrer).origin : location.origin;
      const choose = async ({ currentTarget }) => {
        const { email, name } = currentTarget.dataset;
        const response = await fetch(location.pathname, { method: 'POST', body: JSON.stringify({ email, name }) });
        window.opener?.postMessage(await response.json(), app);
        window.close();
      };
      for (const button of document.querySelectorAll('button')) button.addEventListener('click', choose);
    </script>
  </body>
</html>
`;
