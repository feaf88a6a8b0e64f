import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, Page, Sheet } from '@/core/components'
import { ScaleIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN,
  ROUTE_CASA_ONBOARDING_DEBIT_CARD,
  ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { WealthItemsList } from '@/features/applicant/wealth/WealthItemsList'
import { refusalWith } from '../../errors/getCommonError'
import { useCasaCommonSave, useStep } from '../../useStep'
import { getSowDataToSave, kindTotal, sowTotalValue, totalsOf, verdictOn } from '../sowRules'
import { useSowItems } from '../useSowItems'

export default function SourceOfWealthScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { details } = useSowItems()
  const step = useStep('WealthDetails', 'SourceOfWealth', {
    adjustVelmoraEventName: 'Step_35_Gold_Wealth_Source',
    gaEventName: 'CASA_Wealth_SourceOfWealth_PageLoaded',
  })
  const { saveInfo, waiting } = useCasaCommonSave(step, () => navigation.navigate(ROUTE_CASA_ONBOARDING_DEBIT_CARD))
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const total = sowTotalValue(details)
  const isBlank = total === 0 && !details.netWealthList?.length

  const save = () => {
    setIsSheetOpen(false)
    saveInfo(getSowDataToSave(details, totalsOf(details)))
  }
  const next = () => {
    step.logAnalyticEvents({
      adjustVelmoraEventName: 'Step_36_Gold_Confirm_Source_of_Wealth',
      gaEventName: 'CASA_Wealth_SourceOfWealth_Next',
    })
    const verdict = verdictOn(total)
    if (verdict === 'tooMuch') step.fail(refusalWith('E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED'))
    else if (verdict === 'toConfirm') setIsSheetOpen(true)
    else save()
  }

  return (
    <Page
      title={t('codes.casa.onboarding.sourceOfWealth.heading')}
      progress={0.4}
      heading={t('codes.casa.onboarding.sourceOfWealth.title')}
      intro={t('codes.casa.onboarding.sourceOfWealth.subtitle')}
      action={{
        label: t('codes.casa.onboarding.nextButtonLabel'),
        onPress: next,
        disabled: total === 0,
        loading: waiting,
      }}
    >
      <WealthItemsList
        totalOf={(kind) => kindTotal(details[kind])}
        onSelect={(wealthItem) => navigation.navigate(ROUTE_CASA_ONBOARDING_ADD_MULTIPLE_SOW_SCREEN, { wealthItem })}
      />
      <Link
        center
        text={t(`codes.casa.onboarding.sourceOfWealth.${isBlank ? 'nothing' : 'byPeriod'}`)}
        onPress={() => navigation.navigate(ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST)}
      />
      <Sheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        icon={<ScaleIcon />}
        title={t('codes.casa.onboarding.sourceOfWealth.lessWealth.heading')}
        text={t('codes.casa.onboarding.sourceOfWealth.lessWealth.message', { amount: aed(total) })}
        secondary={{ label: t('codes.casa.common.no'), onPress: () => setIsSheetOpen(false) }}
        action={{ label: t('codes.casa.common.yes'), onPress: save }}
      />
    </Page>
  )
}
