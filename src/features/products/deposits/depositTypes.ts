/** The type of the deposit that a member holds in a group. */
export const OZA_BOOST_PRODUCT_CODE = 'OZABSV'
