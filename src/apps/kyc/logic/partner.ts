/** Who asked for the check, as its events name it. */
export const partnerOf = (useAsTemplate?: boolean) => (useAsTemplate ? 'dc' : 'mavelo');
