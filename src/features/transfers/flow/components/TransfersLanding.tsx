import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { reportClick } from '@/core/analytics/reportClick'
import { Loaded, LogoLoader, Page } from '@/core/components'
import {
  NAVIGATOR_SWIFT_TRACKER,
  ROUTE_COUNTRY_LIST,
  ROUTE_MT_ACCOUNT,
  ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES,
  ROUTE_QR_DASHBOARD,
} from '@/core/navigation/routeNames'
import { type RouteName, useNavigation } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { usePermissionFilter } from '@/core/session/useEntitlement'
import { useFreshRead } from '@/core/state/useFreshRead'
import { mapCountryToCurrency } from '@/core/utils/countries'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { useFetchM2MRegistrations } from '../../mobile/useFetchM2MRegistrations'
import type { LandingParams } from '../routes'
import type { TransferServiceRecord } from '../services'
import { fetchMoneyTransferServices, selectAccountInfo } from '../state'
import type { AccountSelection } from '../types'
import { useTransferStepReset } from '../useTransferSelections'
import { TransferServiceList } from './TransferServiceList'

type Props = LandingParams & {
  landing: RouteName
  /** The service code from a link. It is opened once. */
  wanted?: string
}

export function TransfersLanding(props: Props) {
  const {
    landing,
    wanted,
    enableBack = true,
    handleLeft,
    isRedirectedFromBene,
    beneficiary,
    emptying,
    productDetails,
  } = props
  const from = emptying?.accountNumber ?? productDetails?.accountNumber
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const list = useFreshRead(fetchMoneyTransferServices)
  const { filter } = usePermissionFilter()
  const { clearAll } = useTransferStepReset()
  const mobile = useFetchM2MRegistrations(from)
  const services = filter(list.response ?? [])

  const start = (service: AccountSelection) => {
    clearAll()
    dispatch(selectAccountInfo({ ...service, landing, bene: beneficiary, emptying, from }))
    navigation.navigate(ROUTE_MT_ACCOUNT)
  }
  const chooseCountry = (service: TransferServiceRecord) =>
    (isRedirectedFromBene ? navigation.push : navigation.navigate)(ROUTE_COUNTRY_LIST, {
      type: TransferType.QUICK_REMIT,
      isGoBack: false,
      hideRight: true,
      countryContainerHeaderProps: { title: t('moneyTransfer.countries.header'), progress: 0.1 },
      onSelect: (country) =>
        start({ ...service, country: { ...country, nativeCurrency: mapCountryToCurrency[country.code] ?? '' } }),
    })

  const onSelect = (service: TransferServiceRecord) => {
    if (service.serviceTypeCode) reportClick(service.serviceTypeCode)
    switch (service.serviceTypeCode) {
      case TransferType.M2M:
        return mobile.open()
      case TransferType.QRDASHBOARD:
        return navigation.navigate(ROUTE_QR_DASHBOARD)
      case TransferType.SWIFTGPI:
        return navigation.navigate(NAVIGATOR_SWIFT_TRACKER)
      case TransferType.VIEWBENEFICIARY:
        return navigation.navigate(ROUTE_MY_MONEY_TRANSFER_BENEFICIARIES)
      case TransferType.QUICK_REMIT:
        return chooseCountry(service)
      default:
        return start(service)
    }
  }

  useOnFocus(() => {
    if (!wanted || !list.response?.length) return
    navigation.setParams({ queryParams: undefined })
    const service = services.find(({ serviceTypeCode }) => serviceTypeCode === wanted)
    if (service) onSelect(service)
  }, list.response?.length && wanted)

  return (
    <>
      <Page title={t('moneyTransfer.label')} onBack={enableBack && handleLeft}>
        <Loaded
          state={list}
          failed={{
            title: t('moneyTransfer.serviceListing.apiError.title'),
            text: t('moneyTransfer.serviceListing.apiError.subtitle'),
          }}
        >
          {() => <TransferServiceList services={services} onSelect={onSelect} />}
        </Loaded>
      </Page>
      {mobile.waiting && <LogoLoader />}
    </>
  )
}
