/** Shades from 50 (lightest) to 900 (darkest); a palette may leave steps out. */
export type Palette = Partial<Record<50 | 100 | 200 | 300 | 400 | 500 | 600 | 700 | 800 | 900, string>>

export const businessPalette: Palette = {
  50: '#E2F1FC',
  100: '#BBDCF9',
  200: '#91C6F5',
  300: '#67B0F0',
  400: '#48A0EE',
  500: '#2F90EA',
  600: '#2B82DC',
  700: '#2670C9',
  800: '#2260B7',
  900: '#1A4298',
}
export const islamicPalette: Palette = {
  50: '#E0F2F3',
  100: '#B2DEDF',
  200: '#80CACB',
  300: '#4BB5B4',
  400: '#22A5A3',
  500: '#009591',
  600: '#008883',
  700: '#007873',
  800: '#006863',
  900: '#034c46',
}
export const goldPalette: Palette = {
  50: '#FDF9EA',
  100: '#F9EECB',
  200: '#F5E5AA',
  300: '#F0DA8D',
  400: '#EBD27A',
  500: '#E7CC69',
  600: '#D6BB63',
  700: '#C1A65C',
  800: '#AA9157',
  900: '#826F50',
}
export const primary: Palette = {
  50: '#FCE9E6',
  100: '#FFCDB8',
  200: '#FFAD8B',
  300: '#FF8D5B',
  400: '#FF7434',
  500: '#FF5E00',
  600: '#F45700',
  700: '#E65000',
  800: '#D94900',
  900: '#C13A00',
}
export const secondary: Palette = {
  50: '#FEF3E1',
  100: '#FCDFB4',
  200: '#FACB84',
  300: '#F9B654',
  400: '#F7A733',
  500: '#F6981D',
  600: '#F28D1B',
  700: '#EB7D18',
  800: '#E56E15',
  900: '#DB5613',
}
export const ozaSimplePrimaryPalette: Palette = {
  50: '#f2e5f1',
  100: '#e0bddc',
  200: '#cc91c6',
  300: '#b767b0',
  400: '#a7489f',
  500: '#972b90',
  600: '#8b278a',
  700: '#7a2182',
  800: '#6b1c79',
  900: '#501569',
}
export const ozaSimpleAccentPalette: Palette = {
  50: '#e6f2ee',
  100: '#c2dfd3',
  200: '#9eccb8',
  300: '#80b79e',
  400: '#6fa78d',
  500: '#61987c',
  600: '#5a8b71',
  700: '#517b63',
  800: '#486b56',
  900: '#384f3f',
}
export const ozaPimPrimaryPalette: Palette = {
  50: '#fefce6',
  100: '#fdf6c1',
  200: '#fbf099',
  300: '#f9ea70',
  400: '#f8e550',
  500: '#f5e02f',
  600: '#f5cf2c',
  700: '#f3b825',
  900: '#ed770f',
}
export const ozaPimActionPalette: Palette = {
  50: '#f4e5f0',
  100: '#e4bfda',
  200: '#d395c3',
  300: '#c06cab',
  400: '#b14e9a',
  600: '#962f85',
  700: '#86287c',
  800: '#772374',
  900: '#5c1c64',
}

export const conventionalPalette: Palette = { ...primary }

/** The Private tier: warm charcoal. */
export const privatePalette: Palette = {
  50: '#F4F3F2',
  100: '#E4E2E0',
  200: '#C9C6C2',
  300: '#A8A39E',
  400: '#857F79',
  500: '#65605A',
  600: '#524D48',
  700: '#433F3B',
  800: '#333333',
  900: '#1F1D1B',
}

/** Greys and white that stay the same in every segment. */
export const neutralColors = {
  copyGray: '#333333',
  darkGray: '#4C4C4C',
  blueishGray: '#7C7C7C',
  grayishGray: '#D7D7D7',
  Field: '#FBFBFB',
  white: '#ffffff',
}

/** The one neutral palette of every theme, with a few greys that screens call by name. */
export const neutralPalettes = {
  ...{
    50: '#FDFDFD',
    100: '#F8F8F8',
    200: '#F3F3F3',
    300: '#EEEEEE',
    400: '#D0D0D0',
    500: '#B3B3B3',
    600: '#898989',
    700: '#747474',
    800: '#545454',
    900: '#313131',
  },
  CopyGray: neutralColors.copyGray,
  DarkGray: neutralColors.darkGray,
  BlueishGray: neutralColors.blueishGray,
  GrayishGray: neutralColors.grayishGray,
  Field: neutralColors.Field,
}

/** Status colours; success, error and warning are dark enough to be read as text on white. */
export const semanticColors = { success: '#1B7F4B', error: '#B00020', warning: '#9A5B00', disabled: '#B3B3B3' }

export const category: Record<
  'gray' | 'lightGreen' | 'green' | 'red' | 'blue' | 'amber' | 'yellow' | 'lightBlue' | 'blueGray',
  Palette
> = {
  gray: {
    50: '#FAFAFA',
    100: '#F5F5F5',
    200: '#EEEEEE',
    300: '#E0E0E0',
    400: '#BDBDBD',
    500: '#9E9E9E',
    600: '#757575',
    700: '#616161',
    800: '#424242',
    900: '#212121',
  },
  lightGreen: {
    50: '#F3F9EC',
    100: '#E1F0CF',
    200: '#CDE6B0',
    300: '#B8DC90',
    400: '#A7D376',
    500: '#8FC255',
    600: '#74A63E',
    700: '#5A862D',
    800: '#446820',
    900: '#2E4913',
  },
  green: {
    50: '#E8F5EE',
    100: '#C6E6D4',
    200: '#9FD5B7',
    300: '#76C499',
    400: '#55B682',
    500: '#34A76B',
    600: '#279159',
    700: '#1B7F4B',
    800: '#12663B',
    900: '#0A4526',
  },
  red: {
    50: '#FDECEC',
    100: '#FACDCE',
    200: '#F3A5A7',
    300: '#EB7B7F',
    400: '#E3585D',
    500: '#D9363D',
    600: '#C52830',
    700: '#AC1D25',
    800: '#8F141B',
    900: '#660A10',
  },
  blue: {
    50: '#E9F2FC',
    100: '#C8DFF7',
    200: '#A2C9F1',
    300: '#7AB2EA',
    400: '#599FE4',
    500: '#368CDD',
    600: '#2875C2',
    700: '#1D5EA1',
    800: '#154880',
    900: '#0C305A',
  },
  amber: {
    50: '#FFF7E5',
    100: '#FEEABD',
    200: '#FDDC91',
    300: '#FCCD63',
    400: '#FBC140',
    500: '#F6B21C',
    600: '#D99710',
    700: '#B07708',
    800: '#875A04',
    900: '#5C3C02',
  },
  yellow: {
    50: '#FFFCE6',
    100: '#FFF7C0',
    200: '#FEF196',
    300: '#FDEA6A',
    400: '#FBE346',
    500: '#F5D921',
    600: '#D6BB12',
    700: '#AB9409',
    800: '#807005',
    900: '#574B02',
  },
  lightBlue: {
    50: '#E7F7FC',
    100: '#C3EBF8',
    200: '#9BDEF3',
    300: '#70D0ED',
    400: '#4EC4E8',
    500: '#2BB5E0',
    600: '#1C99C1',
    700: '#127A9C',
    800: '#0A5D78',
    900: '#053E52',
  },
  blueGray: {
    50: '#F1F4F6',
    100: '#DCE3E8',
    200: '#C2CED6',
    300: '#A6B7C2',
    400: '#8EA2B0',
    500: '#758C9C',
    600: '#607685',
    700: '#4C5F6C',
    800: '#3A4954',
    900: '#25313A',
  },
}

/** The solid background of a product type's cards and tiles. */
export const Mapper = {
  Accounts: { themeColor: '#fcb41d' },
  Cards: { themeColor: '#f48e26' },
  Loans: { themeColor: '#f26d2d' },
  Insurance: { themeColor: '#f2442c' },
  Deposits: { themeColor: '#c22d18' },
  VelmoraTavrinor: { themeColor: '#d4253b' },
  OrvanPoints: { themeColor: '#85271a' },
  Investment: { themeColor: '#d93636' },
  InsuranceOnboarding: { themeColor: '#f2442c' },
  WealthOnboarding: { themeColor: '#D93636' },
  OzaPimAccounts: { themeColor: '#A2348A' },
}
