import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { Button, ListRow, Loaded, Page } from '@/core/components'
import { CarIcon, HeartIcon, HomeIcon, PawIcon, PlusIcon } from '@/core/components/icons/drawings'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_INSURANCE_MOTOR_RENEW,
  ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  ROUTE_INSURANCE_POLICY_SUMMARY,
  ROUTE_INSURANCE_PORTFOLIO,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { canBeClaimedOn, carNameOf, ClaimPolicyRows } from '../../claim/components/ClaimPolicyRows'
import { usePolicyAnalytics } from '../../claim/usePolicyAnalytics'
import '../../renewal/texts'
import { useInsuranceRenewal } from '../../renewal/useInsuranceRenewal'
import { INSURANCE_JOURNEY } from '../../shared/constants'
import { isDateExpired } from '../../shared/formats'
import { customerPortfolio, type PortfolioPolicy } from '../../shared/state'
import { termOf } from '../../shared/terms'
import '../../shared/texts'

const icons = {
  MOTOR_INSURANCE: <CarIcon />,
  LIFE_INSURANCE: <HeartIcon />,
  HOME_INSURANCE: <HomeIcon />,
  PET_INSURANCE: <PawIcon />,
}

type ListProps = {
  data: PortfolioPolicy[]
  /** Policies whose renewal is paid, but not issued yet. */
  beingIssued?: { policyNumber: string }[]
  onPressCard: (policy: PortfolioPolicy) => (() => void) | undefined
}

function PortfolioPolicyList({ data, beingIssued = [], onPressCard }: ListProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.portfolio')
  const reportPolicy = usePolicyAnalytics()
  return (
    <View>
      {data.map((policy) => {
        const { policyNumber, policyExpiryDate, insuranceType, petName } = policy
        const date = getFormattedDate(policyExpiryDate)
        const ends = date && w(isDateExpired(policyExpiryDate) ? 'expired' : 'expires', { date })
        const product = termOf(policy.product) || w(`types.${insuranceType}`)
        const insured = carNameOf(policy) || petName
        const isRenewed = beingIssued.some((one) => one.policyNumber === policyNumber)
        const renewal = isRenewed && t('codes.insuranceOnboarding.renewalPaid.title')
        const open = onPressCard(policy)
        const press = () => {
          reportPolicy(policy)
          open?.()
        }
        return (
          <ListRow
            key={policyNumber}
            icon={icons[insuranceType]}
            title={insured || product}
            text={[insured && product, policyNumber, ends, renewal].filter(Boolean).join('\n')}
            onPress={open && press}
          />
        )
      })}
    </View>
  )
}

const TAB_KEY = { ALL: 'allPolicy', REPORT: 'reportClaim', RENEW: 'renew' } as const

/** Leaves out empty tabs. */
const getInsuranceDashBoardData = (
  all: PortfolioPolicy[],
  claimable: PortfolioPolicy[],
  renewable: PortfolioPolicy[],
) =>
  [
    { key: TAB_KEY.ALL, data: all },
    { key: TAB_KEY.REPORT, data: claimable },
    { key: TAB_KEY.RENEW, data: renewable },
  ].filter(({ data }) => data.length)

function PortfolioRenewPolicyList({ data }: Pick<ListProps, 'data'>) {
  const navigation = useNavigation()
  const renew =
    ({ policyNumber }: PortfolioPolicy) =>
    () =>
      navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW, { policyNumber, fromInsPortfolio: true })
  return <PortfolioPolicyList data={data} onPressCard={renew} />
}

export default function InsurancePortfolioScreen({
  navigation,
  route: { params },
}: ScreenProps<typeof ROUTE_INSURANCE_PORTFOLIO>) {
  const w = useTexts('codes.insuranceOnboarding')
  // A journey that ends here passes a tab, which then replaces the one that the customer had left open.
  const [arrival, setArrival] = useState({ params, count: 0 })
  if (params.claimPolicyTab !== undefined && params !== arrival.params) setArrival({ params, count: arrival.count + 1 })
  const portfolio = useRead(customerPortfolio)
  const { vehicles, beingIssued, state: renewals } = useInsuranceRenewal()
  const policies = portfolio.response ?? []
  const claimable = policies.filter(canBeClaimedOn)
  const renewable = policies.filter(({ policyNumber }) => vehicles.some((due) => due.policyNumber === policyNumber))
  const explore = {
    label: w('portfolio.explore'),
    onPress: () => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW),
  }

  const showSummary = (policy: PortfolioPolicy) =>
    policy.insuranceType === INSURANCE_JOURNEY.MOTOR_INSURANCE ||
    policy.insuranceType === INSURANCE_JOURNEY.LIFE_INSURANCE
      ? () => navigation.navigate(ROUTE_INSURANCE_POLICY_SUMMARY, { policy })
      : undefined

  const all = <PortfolioPolicyList data={policies} beingIssued={beingIssued} onPressCard={showSummary} />
  const isWaiting = renewals.loading && !renewals.response
  if (isWaiting || (!claimable.length && !renewable.length))
    return (
      <Page title={w('myPolicies')} action={explore}>
        <Loaded state={isWaiting ? { loading: true } : portfolio} empty={w('noPolicies')}>
          {() => all}
        </Loaded>
      </Page>
    )

  const lists = {
    [TAB_KEY.ALL]: (
      <>
        {all}
        <Button link icon={<PlusIcon />} onPress={explore.onPress}>
          {explore.label}
        </Button>
      </>
    ),
    [TAB_KEY.REPORT]: <ClaimPolicyRows policies={claimable} />,
    [TAB_KEY.RENEW]: <PortfolioRenewPolicyList data={renewable} />,
  }
  const tabs = getInsuranceDashBoardData(policies, claimable, renewable).map(({ key }) => ({
    label: w(`motorClaim.tabValue.${key}`),
    content: lists[key],
  }))
  return <TabbedPage key={arrival.count} title={w('myPolicies')} openTab={params.claimPolicyTab} tabs={tabs} />
}
