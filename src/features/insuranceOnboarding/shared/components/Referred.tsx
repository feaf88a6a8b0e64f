import { useTranslation } from 'react-i18next'
import { InfoMessageRow, ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'

export type Referral = { heading: string; subHeading: string }

/** The end of a journey that can't be completed in the app, and what happens next. */
export function Referred({ heading, subHeading, contact }: Referral & { contact?: string }) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding')
  useBackKey(backToDashboard)
  return (
    <ResultPage
      variant="info"
      title={heading}
      text={subHeading}
      action={{ label: t('lable.done'), onPress: backToDashboard }}
    >
      <InfoMessageRow infoMessage={contact ?? w('writeToUs', { address: w('assuranceMail') })} />
    </ResultPage>
  )
}
