import codes from 'i18n-iso-countries/codes.json'

/** Maps three-letter country codes to two-letter ones, including two more codes that travel documents use. */
export const countryCodeTwoDigitMapper: Readonly<Record<string, string | undefined>> = {
  ...Object.fromEntries(codes.map(([two, three]) => [three, two])),
  ZIM: 'ZW',
  XKX: 'XK',
}
