import type { ReactElement } from 'react'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  CalendarIcon,
  GlobeIcon,
  HomeIcon,
  LocationIcon,
  MailIcon,
  PhoneIcon,
  PrinterIcon,
  SmartphoneIcon,
} from '@/core/components/icons/drawings'
import type { TextKey } from '@/core/i18n/textKeys'
import { CHANGE_NUMBER_OTP } from '@/core/navigation/routeNames'
import { getCountryName } from '@/core/utils/countries'
import { getFormattedDate } from '@/core/utils/dates'
import { formatMobile } from '@/core/utils/masks'
import { ADDRESS_TYPES, type CustomerProfile } from './state'

type Detail = {
  label: TextKey
  valueKey: keyof CustomerProfile
  icon: ReactElement<DrawingProps>
  value?: (stored?: string) => string | undefined
  editable?: boolean
  /** What the bank uses this for. */
  note?: TextKey
  /** The page that explains how to change this. */
  opens?: typeof CHANGE_NUMBER_OTP
}

/** An unreadable date is shown as the bank returns it. */
const day = (valueKey: keyof CustomerProfile, label: TextKey): Detail => ({
  label,
  valueKey,
  icon: <CalendarIcon />,
  value: (stored) => getFormattedDate(stored) || stored,
})

export const customerPrimaryDetails: { title: TextKey; info: Detail[] }[] = [
  {
    title: 'profile.tabs.details.categoryTitleNationality',
    info: [
      {
        label: 'profile.tabs.details.labels.nationality',
        valueKey: 'nationality',
        icon: <GlobeIcon />,
        value: getCountryName,
      },
      day('visaExpiryDate', 'profile.tabs.details.labels.visaExpiryDate'),
      day('passportIssueDate', 'profile.tabs.details.labels.passportIssueDate'),
      day('passportExpiryDate', 'profile.tabs.details.labels.passportExpiryDate'),
    ],
  },
  {
    title: 'profile.tabs.details.categoryTitleContactDetails',
    info: [
      {
        label: 'profile.tabs.details.labels.phoneNumber',
        valueKey: 'phoneNumber',
        icon: <PhoneIcon />,
        value: formatMobile,
        editable: true,
      },
      {
        label: 'profile.tabs.details.labels.mobileNumber',
        valueKey: 'mobileNumber',
        icon: <SmartphoneIcon />,
        value: formatMobile,
        note: 'updateProfile.codesGoHere',
        opens: CHANGE_NUMBER_OTP,
      },
      { label: 'profile.tabs.details.labels.email', valueKey: 'email', icon: <MailIcon />, editable: true },
      {
        label: 'profile.tabs.details.labels.secondaryEmail',
        valueKey: 'secondaryEmail',
        icon: <MailIcon />,
        editable: true,
      },
      { label: 'profile.tabs.details.labels.faxNumber', valueKey: 'fax', icon: <PrinterIcon /> },
    ],
  },
]

/** The last line of an address is its country. Courier addresses are always in the UAE, so there it is the emirate. */
export const addressDetails = {
  [ADDRESS_TYPES.PERMANANT]: {
    label: 'profile.tabs.details.labels.permanentAddress',
    icon: <HomeIcon />,
    isCountryDropdown: true,
  },
  [ADDRESS_TYPES.MAILING]: {
    label: 'profile.tabs.details.labels.residenceAddress',
    icon: <HomeIcon />,
    isCountryDropdown: true,
  },
  [ADDRESS_TYPES.COURIER]: {
    label: 'profile.tabs.details.labels.courierAddress',
    icon: <LocationIcon />,
    isCountryDropdown: false,
  },
} as const
