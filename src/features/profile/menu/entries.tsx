import type { ReactElement } from 'react'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  AlarmIcon,
  BellIcon,
  EditIcon,
  FaceIdIcon,
  FlagIcon,
  HeadsetIcon,
  IdCardIcon,
  LanguageIcon,
  LockIcon,
  MailIcon,
  ScaleIcon,
  SmartphoneIcon,
  TasksIcon,
  UserIcon,
} from '@/core/components/icons/drawings'
import type { TextKey } from '@/core/i18n/textKeys'
import {
  NAVIGATOR_APP_NOTIFICATION,
  NAVIGATOR_DECLARATIONS,
  NAVIGATOR_DOC_VAULT,
  NAVIGATOR_EFRCheck,
  NAVIGATOR_KYC,
  NAVIGATOR_PROFILE_DETAILS,
  ROUTE_APP_LANGUAGE_SWITCH,
  ROUTE_COMMUNICATION_PREFERENCES,
  ROUTE_MANAGE_DEVICES,
  ROUTE_PROFILE_COMPLAIN,
  ROUTE_RM_INFO_SCREEN,
  ROUTE_SIGNATURE_CPATURE_STACK,
  ROUTE_TRANSACTION_ALERTS_SCREEN,
  ROUTE_UPDATE_PASSWORD,
  ROUTE_USERNAME_RESET,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import type { KycStatus } from '@/features/customerStatus/state'

export type Entry = {
  title: TextKey
  icon: ReactElement<DrawingProps>
  route: FreeRoute
  event: string
  /** The entry is hidden if the customer has no access to this. */
  needs?: string
  /** The entry is only shown while this returns true. */
  isDue?: (status: KycStatus) => boolean | undefined
}

const events = ClickEventCodes

export const profileEntries = {
  details: [
    {
      title: 'profileSection.entries.details',
      icon: <UserIcon />,
      route: NAVIGATOR_PROFILE_DETAILS,
      event: events.PROFILE_DETAILS,
    },
    {
      title: 'profileSection.entries.documents',
      icon: <IdCardIcon />,
      route: NAVIGATOR_DOC_VAULT,
      event: events.PROFILE_IDDOCS,
    },
    {
      title: 'profileSection.entries.declarations',
      icon: <ScaleIcon />,
      route: NAVIGATOR_DECLARATIONS,
      event: events.PROFILE_DECLARATIONS,
    },
    {
      title: 'profileSection.entries.signature',
      icon: <EditIcon />,
      route: ROUTE_SIGNATURE_CPATURE_STACK,
      event: events.UPDATE_SIGNATURE,
    },
    {
      title: 'profileSection.entries.kyc',
      icon: <TasksIcon />,
      route: NAVIGATOR_KYC,
      event: events.PROFILE_UPDATEKYC,
      isDue: ({ expiryType }) => expiryType === 'KYC',
    },
    {
      title: 'profileSection.entries.faceCheck',
      icon: <FaceIdIcon />,
      route: NAVIGATOR_EFRCheck,
      event: events.PROFILE_EFRCHECK,
      isDue: ({ enableLiveness }) => enableLiveness,
    },
  ],
  preferences: [
    {
      title: 'profileSection.entries.communication',
      icon: <MailIcon />,
      route: ROUTE_COMMUNICATION_PREFERENCES,
      event: events.PROFILE_COMM_PREFERENCES,
    },
    {
      title: 'profileSection.entries.alerts',
      icon: <AlarmIcon />,
      route: ROUTE_TRANSACTION_ALERTS_SCREEN,
      event: events.TRANSACTION_ALERTS_ENTRY_CLICKED,
    },
    {
      title: 'profileSection.entries.notifications',
      icon: <BellIcon />,
      route: NAVIGATOR_APP_NOTIFICATION,
      event: events.PROFILE_NOTIFICATIONSETTINGS,
      needs: ActionKeys.NOTIFICATIONS_VIEW,
    },
    {
      title: 'profileSection.entries.language',
      icon: <LanguageIcon />,
      route: ROUTE_APP_LANGUAGE_SWITCH,
      event: events.PROFILE_LANGUAGE,
    },
  ],
  security: [
    {
      title: 'profileSection.entries.password',
      icon: <LockIcon />,
      route: ROUTE_UPDATE_PASSWORD,
      event: events.PROFILE_UPDATEPASSWORD,
    },
    {
      title: 'profileSection.entries.userName',
      icon: <EditIcon />,
      route: ROUTE_USERNAME_RESET,
      event: events.PROFILE_UPDATEUSERNAME,
    },
    {
      title: 'profileSection.entries.devices',
      icon: <SmartphoneIcon />,
      route: ROUTE_MANAGE_DEVICES,
      event: events.PROFILE_MANAGEDEVICES,
    },
  ],
  support: [
    {
      title: 'profileSection.entries.manager',
      icon: <HeadsetIcon />,
      route: ROUTE_RM_INFO_SCREEN,
      event: events.PROFILE_RM_DETAILS,
      needs: ActionKeys.RM_DETAILS_VIEW,
    },
    {
      title: 'profileSection.entries.complain',
      icon: <FlagIcon />,
      route: ROUTE_PROFILE_COMPLAIN,
      event: events.PROFILE_COMPLAIIN,
    },
  ],
} satisfies Record<string, Entry[]>
