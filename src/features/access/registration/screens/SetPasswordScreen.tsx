import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import { ROUTE_SET_PASSWORD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ResetPassword } from '../../recovery/components/ResetPassword'
import { TempPassword } from '../../recovery/components/TempPassword'
import { CardAuthType } from '../../shared/types'
import { SignUpPassword } from '../components/SignUpPassword'

const reset = { Step: ResetPassword, headerText: 'resetPassword.headerText', progress: 1, hideLeft: true } as const
const signUp = { Step: SignUpPassword, headerText: 'signup.headerText', progress: 0.8, hideLeft: true } as const
const temporary = { Step: TempPassword, headerText: 'tmpUser.ATM.header', progress: 1, hideLeft: false } as const

type Step = { Step: ComponentType; headerText: TextKey; progress: number; hideLeft: boolean }
const steps: Partial<Record<CardAuthType, Step>> = {
  [CardAuthType.SIGN_UP]: { ...signUp, hideLeft: false },
  [CardAuthType.GENERATE_PASSWORD]: reset,
  [CardAuthType.GENERATE_PASSWORD_CIF_ACCOUNT]: reset,
  [CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD]: temporary,
  [CardAuthType.GENERATE_TEMP_USERNAME_PASSWORD_CIF_ACC]: temporary,
}

/** Asks an identified customer for a new password. */
export default function SetPasswordScreen({ route }: ScreenProps<typeof ROUTE_SET_PASSWORD>) {
  const { t } = useTranslation()
  const { Step, headerText, progress, hideLeft } = steps[route.params?.type ?? CardAuthType.SIGN_UP] ?? signUp
  return (
    <Page title={t(headerText)} progress={progress} onBack={hideLeft ? false : undefined}>
      <Step />
    </Page>
  )
}
