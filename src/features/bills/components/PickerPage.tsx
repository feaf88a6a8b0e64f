import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { finishJourney } from '@/core/navigation/navigationService'
import { getTitle } from '../billTexts'
import { handleNavigation } from '../handOver'
import type { ScreenType } from '../routes'
import { BillerPicker } from './BillerPicker'

export function PickerPage({ screenType }: { screenType: ScreenType }) {
  const { t } = useTranslation()
  const isAdd = screenType === 'Add'
  return (
    <Page
      title={getTitle(t, isAdd)}
      progress={0.2}
      onExit={() => finishJourney()}
      heading={t('rechargeBillPayments.chooseBiller')}
    >
      <BillerPicker beneficiaryFlow={isAdd} onSelectBiller={(code) => handleNavigation(code, screenType)} />
    </Page>
  )
}
