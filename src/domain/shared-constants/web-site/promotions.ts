export const PROMOTIONS_MAX_COUNT_LG = 4;
export const PROMOTIONS_MAX_COUNT_SM = 2;
export const PROMOTIONS_RESULT_PAGE_MAX_COUNT = 1;
export const PROMOTIONS_FRONT_PAGE_MAX_COUNT = 1;

export const PROMOTIONS_URL_PLACEHOLDERS = { ADDRESS_ID: '[address_id]' } as const;
export const PROMOTIONS_CONTENT_PLACEHOLDERS = { STREET_ADDRESS: '[street_address]' } as const;
