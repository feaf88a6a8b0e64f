import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DeclaredValueForm } from '@/features/applicant/wealth/forms'
import { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { useStep } from '../../useStep'
import { getDeclareNetNavigation, MAX_DETAILS_LIMIT } from '../sowRules'
import { useSowItems } from '../useSowItems'

const sowGAObj = {
  REAL_ESTATE: { screenName: 'RealEstate', eventName: 'CASA_Wealth_RealEstate_Save' },
  BUSINESS_VALUE: { screenName: 'BusinessValue', eventName: 'CASA_Wealth_BusinessValue_Save' },
  LIQUID_INVESTMENT: { screenName: 'LiquidInvestment', eventName: 'CASA_Wealth_LiquidInvestment_Save' },
  OTHERS: { screenName: 'Others', eventName: 'CASA_Wealth_Others_Save' },
}

export default function DeclareValueScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO>) {
  const { t } = useTranslation()
  const kind = route.params.wealthItem?.key ?? WealthInfoType.REAL_ESTATE
  const { details, change } = useSowItems()
  const { logAnalyticEvents } = useStep('WealthDetails', sowGAObj[kind].screenName)
  const save = (assetValue: number) => {
    change(kind, { assetValue })
    logAnalyticEvents({ gaEventName: sowGAObj[kind].eventName })
    const next = getDeclareNetNavigation(kind, assetValue, MAX_DETAILS_LIMIT, details)
    if (next) navigation.replace(next)
    else navigation.goBack()
  }
  return (
    <Page title={t(kindText(kind, 'declarationTitle'))} heading={t(kindText(kind, 'declarationHeading'))}>
      <DeclaredValueForm initial={details[kind]?.assetValue} onSave={save} />
    </Page>
  )
}
