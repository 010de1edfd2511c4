/** What a page may lead to: other pages, and the empty ones that pages use for frames. Apps open by nobody's link. */
export const isWebPage = (url: string) => /^(https?:\/\/|about:(blank|srcdoc)$)/i.test(url);
