import { useTranslation } from 'react-i18next'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { CallOutCard } from '@/core/components'
import { UserPlusIcon, UsersIcon } from '@/core/components/icons/drawings'

export const SignUpType = {
  FIRST_TIME_SIGNUP: 'FIRST_TIME_SIGNUP',
  ANOTHER_ACCOUNT_SIGNUP: 'ANOTHER_ACCOUNT_SIGNUP',
} as const
export type SignUpType = keyof typeof SignUpType

const looks = {
  FIRST_TIME_SIGNUP: {
    title: 'loginSetup.createCreds.dontHaveCred',
    desc: undefined,
    component: UserPlusIcon,
    analyticsId: ClickEventCodes.USER_SIGN_UP,
    testID: 'SignUpCallout',
  },
  ANOTHER_ACCOUNT_SIGNUP: {
    title: 'loginSetup.anotherAccountSignup.haveAnotherAccount',
    desc: 'loginSetup.anotherAccountSignup.createNewCredentails',
    component: UsersIcon,
    analyticsId: ClickEventCodes.USER_SIGN_UP_ANOTHER_ACCOUNT,
    testID: 'AnotherAccountSignUpCallout',
  },
} as const

type Props = { onCallout?: () => void; signUpType?: SignUpType }

/** Invites customers without a user name to create one. */
export function CallOut({ onCallout = () => {}, signUpType = SignUpType.FIRST_TIME_SIGNUP }: Props) {
  const { t } = useTranslation()
  const { title, desc, component, ...press } = looks[signUpType]
  return (
    <CallOutCard
      {...press}
      title={t(title)}
      desc={desc && t(desc)}
      leftIconProps={{ component }}
      themeVariant="accent"
      onPress={onCallout}
    />
  )
}
