import codes from 'i18n-iso-countries/codes.json'

/** From a three-letter country code to the two-letter one, with the two further codes that travel documents use. */
export const countryCodeTwoDigitMapper: Readonly<Record<string, string | undefined>> = {
  ...Object.fromEntries(codes.map(([two, three]) => [three, two])),
  ZIM: 'ZW',
  XKX: 'XK',
}
