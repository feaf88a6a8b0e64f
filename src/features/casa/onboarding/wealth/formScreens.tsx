import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { navigate } from '@/core/navigation/navigationService'
import {
  ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM,
  ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO,
  ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE,
  ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { countriesWithout } from '@/features/applicant/countries'
import { kindText } from '@/features/applicant/wealth/WealthItemsList'
import { AssetForm, DeclaredValueForm, OtherSourceForm, PropertyForm } from '@/features/applicant/wealth/forms'
import { pickersOnPages } from '@/features/applicant/wealth/pickersOnPages'
import { type Property, WealthInfoType, getItemName } from '@/features/applicant/wealth/wealth'
import { useStep } from '../useStep'
import { MAX_DETAILS_LIMIT, getDeclareNetNavigation } from './sowRules'
import type { WealthItem, WealthKind } from './state'
import { useSowItems } from './useSowItems'

const { REAL_ESTATE, BUSINESS_VALUE, OTHERS } = WealthInfoType

const onPages = pickersOnPages({
  openList: (list, onItemTypeSelected) =>
    navigate(ROUTE_CASA_ONBOARDING_SOW_SELECTION_TYPE, { ...list, onItemTypeSelected }),
  openCountries: (title, onCountrySelected) =>
    navigate(ROUTE_CASA_ONBOARDING_SOW_SELECT_COUNTRY, {
      title,
      data: countriesWithout(),
      searchRequired: true,
      onCountrySelected,
    }),
})

const sowGAObj = {
  REAL_ESTATE: { screenName: 'RealEstate', eventName: 'CASA_Wealth_RealEstate_Save' },
  BUSINESS_VALUE: { screenName: 'BusinessValue', eventName: 'CASA_Wealth_BusinessValue_Save' },
  LIQUID_INVESTMENT: { screenName: 'LiquidInvestment', eventName: 'CASA_Wealth_LiquidInvestment_Save' },
  OTHERS: { screenName: 'Others', eventName: 'CASA_Wealth_Others_Save' },
}

export function DeclareValueScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_DECLARE_NET_INFO>) {
  const { t } = useTranslation()
  const kind = route.params.wealthItem?.key ?? REAL_ESTATE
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

export function PropertyFormScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { itemsOf, add } = useSowItems()
  const { logAnalyticEvents } = useStep('WealthDetails', 'RealEstateBreakup')
  const save = (property: Property) => {
    logAnalyticEvents({ gaEventName: 'CASA_Wealth_RealEstateBreakup_Save' })
    add(REAL_ESTATE, {
      name: getItemName(itemsOf(REAL_ESTATE), t('codes.casa.onboarding.realEstatePropertyBreakup.property')),
      ...property,
    })
    navigation.goBack()
  }
  return (
    <Page
      title={t('codes.casa.onboarding.sourceOfWealth.realEstate.heading')}
      intro={t('codes.casa.onboarding.realEstatePropertyBreakup.heading')}
    >
      <PropertyForm pickers={onPages} onSave={save} />
    </Page>
  )
}

/** Adds a business, or savings. */
export function HoldingFormScreen({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ONBOARDING_SOW_BS_INFO_FORM>) {
  const { t } = useTranslation()
  const { wealthItem: kind = BUSINESS_VALUE } = route.params
  const { add } = useSowItems()
  return (
    <Page title={t(kindText(kind, 'addMore'))}>
      <AssetForm
        typeLabel={
          kind === BUSINESS_VALUE
            ? t('codes.casa.onboarding.sourceOfWealth.businessName')
            : t('codes.casa.onboarding.sourceOfWealth.investmentName')
        }
        onSave={({ assetType: name, assetValue: value }) => {
          add(kind, { name, value })
          navigation.goBack()
        }}
      />
    </Page>
  )
}

export function OtherSourceFormScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { add } = useSowItems()
  const save = (source: WealthItem) => {
    add(OTHERS, source)
    navigation.goBack()
  }
  return (
    <Page
      title={t('codes.casa.onboarding.sourceOfWealth.others.heading')}
      intro={t('codes.casa.onboarding.sourceOfWealth.others.addSourceDetails')}
    >
      <OtherSourceForm pickers={onPages} onSave={save} />
    </Page>
  )
}

export function AssetDetailsScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { details, change } = useSowItems()
  const save = (asset: WealthKind) => {
    change(OTHERS, asset)
    navigation.goBack()
  }
  return (
    <Page title={t('codes.casa.onboarding.assetDetailsInfo.title')}>
      <AssetForm initial={details.OTHERS} onSave={save} />
    </Page>
  )
}
