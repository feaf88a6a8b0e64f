/** Names of the launcher icons. The empty one is the app's default. */
export const AE_RETAIL_CONV = ''
export const AE_RETAIL_CONV_GOLD = 'AeRetailConvGold'
export const AE_RETAIL_CONV_PRIVATE = 'AeRetailConvPrivate'
export const AE_RETAIL_ISLAMIC = 'AeRetailIslamic'
export const AE_RETAIL_OZA = ''
export const AE_RETAIL_OZA_BDAY = 'AeRetailOzaBday_Base'
