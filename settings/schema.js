const pages = require('./pages.json')
const rates = require('./rates.json')

/**
 * The settings of a build. Each key is read from the environment, else from the chosen file (`SETTINGS`, by default the
 * sandbox's), else from the defaults below. A missing or invalid value stops the build.
 */
const text = (value) => value.length > 0 || 'must not be empty'
const url = (value) => /^https?:\/\/[^\s/]+(\/\S*)?$/.test(value) || 'must be a web address'
const oneOrTwoUrls = (value) =>
  (value.split(' ').length < 3 && value.split(' ').every((part) => url(part) === true)) ||
  'must be a web address, or the English and the Arabic one parted by a blank'
const number = (value) => /^\d+$/.test(value) || 'must be a whole number'
const oneOf =
  (...choices) =>
  (value) =>
    choices.includes(value) || `must be one of ${choices.join(', ')}`
const any = () => true
const price = (value) => /^\d+\.\d\d$/.test(value) || 'must be an amount such as 52.50'
const roundAmount = (value) => /^\d{1,3}(,\d{3})*$/.test(value) || 'must be an amount such as 35,000'
/** One balance for each row of the account's page, with the interest rate from that balance on. */
const ratesOf = (count) => (value) => {
  const bands = value.split('; ')
  const isWhole = bands.length === count && bands.every((band) => /^[\d,]+ \d+\.\d\d%$/.test(band))
  return isWhole || `must hold ${count} balances with their rates, such as "0 1.00%; 10,000 1.50%"`
}
const cardLimits = (value) =>
  /^[\d,]+ \d+; [\d,]+ \d+$/.test(value) || 'must hold two amounts with two numbers, such as "40,000 30; 15,000 20"'
const contentId = (value) => /^\{[\dA-F]{8}(-[\dA-F]{4}){3}-[\dA-F]{12}\}$/.test(value) || 'must be an id in braces'
const phone = (value) => /^\+?\d[\d ]+$/.test(value) || 'must be a telephone number'
const email = (value) => /^[^\s@,]+@[^\s@,]+$/.test(value) || 'must be an email address'
const helpLines = (value) => {
  const [within, abroad, address, ...others] = value.split(', ')
  const isWhole =
    phone(within) === true && /^\+/.test(abroad) && phone(abroad) === true && email(address ?? '') === true
  return (isWhole && !others.length) || 'must hold two telephone numbers and an email address, parted by commas'
}

/** The bank uses this scheme for links to the digital brand's app, and this name to identify it. */
const OZA_SCHEME = 'velmoraoza://'
const OZA_CHANNEL = 'ROZIRIZER'

module.exports = {
  APP_ID: oneOf('VELMORA_UAE', 'OZA'),
  ENV_NAME: oneOf('dev', 'uat', 'prod'),
  COUNTRY_CODE: oneOf('AE'),
  DEFAULT_USER_SEGMENT: oneOf(
    ...['CONV', 'CONV_GOLD', 'CONV_PRIVATE', 'ISLAMIC', 'ISLAMIC_GOLD', 'ISLAMIC_PRIVATE'],
    ...['OZA', 'OZA_BUDGET', 'OZA_SIMPLE', 'OZA_PIM'],
  ),
  // The stores refuse an upload unless its number is higher than the previous one's.
  BUILD_NUMBER: (value) => /^[1-9]\d{0,8}$/.test(value) || 'must be a whole number from 1',
  DEEPLINK_PREFIX(value, { APP_ID }) {
    if (APP_ID === 'OZA' && !value.startsWith(OZA_SCHEME)) return `must begin with ${OZA_SCHEME}`
    return /^[a-z][a-z0-9+.-]*:\/\/[^\s/]+\/[^\s/]+\/$/.test(value) || 'must look like scheme://host/path/'
  },

  API_URL: url,
  CASA_API_URL: url,
  CASA_API_TIMEOUT: number,
  EFR_API_URL: url,
  API_ONBOARDING_URL: url,
  CMS_API: url,
  CMS_BASE_IMAGE_URL: (value) =>
    (url(value) === true && value.endsWith('/')) || 'must be a web address that ends with "/"',
  PUBLIC_SITE_URL: (value) =>
    (url(value) === true && value.endsWith('/')) || 'must be a web address that ends with "/"',
  VIDEO_EMBED_URL: (value) =>
    (url(value) === true && value.endsWith('/embed/')) || 'must be a web address that ends with "/embed/"',
  REFER_EARN_URL: url,
  VELMORA_OFFERS_URL: url,
  SMILES_URL: url,
  // The broker's address for the customer's sign-on, and the other origins of its platform, separated by commas.
  SAML_REDIRECTION_URL: url,
  BROKER_ORIGINS: any,
  TRADE_APP_ANDROID_URL: url,
  TRADE_APP_IOS_URL: url,
  COMPLAIN_URL: url,
  CENTRAL_BANK_GUIDE_URL: url,
  ...Object.fromEntries(Object.keys(pages).map((key) => [key, oneOrTwoUrls])),
  PLACES_API_URL: url,
  OZA_SITE_URL: (value) => (url(value) === true && value.endsWith('/')) || 'must be a web address that ends with "/"',
  ISLAMIC_SITE_URL: (value) =>
    (url(value) === true && value.endsWith('/')) || 'must be a web address that ends with "/"',
  // The branches that an account can belong to: "id | English name | Arabic name", separated by semicolons.
  BRANCHES: (value) =>
    value.split('; ').every((branch) => /^[^|]+ \| [^|]+ \| [^|]+$/.test(branch)) ||
    'must look like "id | English name | Arabic name; …"',
  SWIFT_CODE: (value) => /^[A-Z]{6}[A-Z\d]{2}([A-Z\d]{3})?$/.test(value) || 'must have 8 or 11 letters and digits',
  // The content system's ids of the item that lists the rewards' partners, and of the template for vouchers.
  REWARDS_PARTNERS_ITEM: contentId,
  REWARDS_VOUCHER_TEMPLATE: contentId,
  // In dirhams: the price of a letter on paper, the price of cover for a domestic helper in home insurance, and its
  // benefits.
  PAPER_LETTER_CHARGE: price,
  DOMESTIC_HELPER_CHARGE: price,
  HELPER_DEATH_COVER: roundAmount,
  HELPER_MEDICAL_COVER: roundAmount,
  HELPER_REPATRIATION_COVER: roundAmount,
  // The price of a packet for flood relief, in whole dirhams. If it is empty, customers can only donate amounts.
  RELIEF_PACKET_PRICE: (value) => !value || number(value),
  // The current and the previous interest rates of savings accounts, one setting for each table
  // (`settings/rates.json`).
  ...Object.fromEntries(Object.entries(rates).map(([key, count]) => [key, ratesOf(count)])),
  // The daily limits of Kavo Savings debit cards, as amount and number of payments: first in shops, then at cash
  // machines.
  KAVO_CARD_LIMITS: cardLimits,
  KAVO_GOLD_CARD_LIMITS: cardLimits,
  VELMORA_UAEFTS_CODE: (value) => /^\d{3}$/.test(value) || 'must have three digits',
  VELMORA_PROVIDER_NO: (value) => /^[A-Z]\d{2}$/.test(value) || 'must be a letter and two digits',
  // How customers reach the bank, by segment: the number within the country, the one from abroad, the email address.
  HELP_CONV: helpLines,
  HELP_CONV_GOLD: helpLines,
  HELP_CONV_PRIVATE: helpLines,
  HELP_ISLAMIC: helpLines,
  HELP_ISLAMIC_GOLD: helpLines,
  HELP_ISLAMIC_PRIVATE: helpLines,
  HELP_OZA: helpLines,
  HELP_OZA_BUDGET: helpLines,
  HELP_OZA_SIMPLE: helpLines,
  HELP_OZA_PIM: helpLines,
  INSURER_PHONE: phone,
  INSURANCE_EMAIL: email,
  LENDING_EMAIL: email,
  SECURITIES_PHONE: phone,
  SECURITIES_EMAIL: email,
  COURIER_PHONE_JMBR: phone,
  COURIER_PHONE_FETCHER: phone,
  NRI_VKYC_ALLOWED_ORIGIN: url,
  NRI_DUBAI_PHONE: phone,
  NRI_ABU_DHABI_PHONE: phone,
  NRI_DUBAI_EMAIL: email,
  NRI_ABU_DHABI_EMAIL: email,
  MOB_CHANNEL_NAME: (value, { APP_ID }) =>
    APP_ID === 'OZA' ? value === OZA_CHANNEL || `must be ${OZA_CHANNEL}` : text(value),
  CHANNEL_ID: text,
  MOBILE_PREFIX: any,

  // Secrets: a release takes them from its environment, never from a stored file.
  DEFAULT_PASS_PHRASE: (value) => value.length === 34 || 'must have 34 characters',
  DEVICE_PHRASE: (value) => /^[A-Z0-9]{16}$/.test(value) || 'must have 16 upper-case letters and digits',
  DEFAULT_CASA_AUTH_TOKEN: (value) => /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/.test(value) || 'must be a UUID',

  // Services that the sandbox doesn't use. An empty value turns the service off.
  MOENGAGE_API_ID: any,
  MOENGAGE_DATA_CENTER: number,
  ADJUST_APP_TOKEN: any,
  HUAWEI_LIBRARIES_URL: any,
  APPSFLYER_API_ID: any,
  IOS_APP_ID: any,
  APPD_ANDROID_APP_KEY: any,
  APPD_IOS_APP_KEY: any,
  APPD_COLLECTOR_URL: any,
  BOT_ID: any,
  BOT_NAME: any,
  BOT_SERVER_URL: any,
  BOT_JWT_SERVER_URL: any,
  BOT_BRANDING_SERVER_URL: any,
  BOT_ACCOUNT_ID: any,
  VEVO_TENANT_ID: any,
  VEVO_HOST_URL: any,
  VEVO_CERTIFICATE_FILE_NAME: any,
  VEVO_CONNECTION_TIME_OUT: any,
  VEVO_READ_TIME_OUT: any,
  PLACES_API_KEY: any,
  // Streets on maps: the key of Android's map service, and for browsers a URL with {z}, {x} and {y}.
  MAPS_ANDROID_KEY: any,
  MAP_TILES_URL: any,
  RECAPTCHA_KEY: any,
  RECAPTCHA_DOMAIN: any,
}
/** Each brand has its own scheme. Otherwise one app could open the other's links on a phone with both. */
module.exports.defaults = {
  DEEPLINK_PREFIX: ({ APP_ID }) => `${APP_ID === 'OZA' ? OZA_SCHEME : 'velmora://'}app/link/`,
  MOB_CHANNEL_NAME: ({ APP_ID, ENV_NAME }) =>
    APP_ID === 'OZA' ? OZA_CHANNEL : ENV_NAME === 'dev' ? 'SANDBOX_APP' : '',
}
module.exports.secrets = ['DEFAULT_PASS_PHRASE', 'DEVICE_PHRASE', 'DEFAULT_CASA_AUTH_TOKEN']
/** The settings that a release may share with the sandbox. All others in the sandbox's file are made up. */
module.exports.shared = [
  ...['APP_ID', 'ENV_NAME', 'COUNTRY_CODE', 'DEFAULT_USER_SEGMENT', 'BUILD_NUMBER', 'DEEPLINK_PREFIX', 'MOBILE_PREFIX'],
  ...['PAPER_LETTER_CHARGE', 'DOMESTIC_HELPER_CHARGE', 'RELIEF_PACKET_PRICE'],
  ...['HELPER_DEATH_COVER', 'HELPER_MEDICAL_COVER', 'HELPER_REPATRIATION_COVER'],
  ...['CASA_API_TIMEOUT', 'VEVO_CONNECTION_TIME_OUT', 'VEVO_READ_TIME_OUT', 'MOENGAGE_DATA_CENTER'],
]
