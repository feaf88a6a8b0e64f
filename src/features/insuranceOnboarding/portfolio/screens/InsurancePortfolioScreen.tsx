import { View } from 'react-native'
import { Button, ListRow, Loaded, Page } from '@/core/components'
import { CarIcon, HeartIcon, HomeIcon, PawIcon, PlusIcon } from '@/core/components/icons/drawings'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import {
  ROUTE_INSURANCE_MOTOR_RENEW,
  ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  ROUTE_INSURANCE_POLICY_SUMMARY,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { canBeClaimedOn, carNameOf, ClaimPolicyRows } from '../../claim/components/ClaimPolicyRows'
import { usePolicyAnalytics } from '../../claim/usePolicyAnalytics'
import { INSURANCE_JOURNEY } from '../../common/constants'
import { isDateExpired } from '../../common/formats'
import { customerPortfolio, type PortfolioPolicy } from '../../common/state'
import { termOf, useWords } from '../../common/useWords'
import { useInsuranceRenewal } from '../../renewal/useInsuranceRenewal'
import '../texts'

const icons = {
  MOTOR_INSURANCE: <CarIcon />,
  LIFE_INSURANCE: <HeartIcon />,
  HOME_INSURANCE: <HomeIcon />,
  PET_INSURANCE: <PawIcon />,
}

type ListProps = { data: PortfolioPolicy[]; onPressCard: (policy: PortfolioPolicy) => (() => void) | undefined }

function PortfolioPolicyList({ data, onPressCard }: ListProps) {
  const w = useWords('portfolio')
  const tellOf = usePolicyAnalytics()
  return (
    <View>
      {data.map((policy) => {
        const { policyNumber, policyExpiryDate, product, petName } = policy
        const ends = w(isDateExpired(policyExpiryDate) ? 'expired' : 'expires', {
          date: getFormattedDate(policyExpiryDate),
        })
        const open = onPressCard(policy)
        const press = () => {
          tellOf(policy)
          open?.()
        }
        return (
          <ListRow
            key={policyNumber}
            icon={icons[policy.insuranceType]}
            title={[termOf(product), carNameOf(policy) || petName].filter(Boolean).join(' · ')}
            text={`${policyNumber}\n${ends}`}
            onPress={open && press}
          />
        )
      })}
    </View>
  )
}

export function InsurancePortfolioScreen({ navigation }: ScreenProps) {
  const w = useWords()
  const portfolio = useRead(customerPortfolio)
  const { vehicles, state: renewals } = useInsuranceRenewal()
  const policies = portfolio.response ?? []
  const claimable = policies.filter(canBeClaimedOn)
  const renewable = policies.filter(({ policyNumber }) => vehicles.some((due) => due.policyNumber === policyNumber))
  const explore = {
    label: w('portfolio.explore'),
    onPress: () => navigation.navigate(ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW),
  }

  const showSummary = ({ policyNumber, insuranceType }: PortfolioPolicy) =>
    insuranceType === INSURANCE_JOURNEY.MOTOR_INSURANCE || insuranceType === INSURANCE_JOURNEY.LIFE_INSURANCE
      ? () => navigation.navigate(ROUTE_INSURANCE_POLICY_SUMMARY, { policyNumber, insuranceType })
      : undefined
  const renew =
    ({ policyNumber }: PortfolioPolicy) =>
    () =>
      navigation.navigate(ROUTE_INSURANCE_MOTOR_RENEW, { policyNumber, fromInsPortfolio: true })

  const all = <PortfolioPolicyList data={policies} onPressCard={showSummary} />
  const isWaiting = renewals.loading && !renewals.response
  if (isWaiting || (!claimable.length && !renewable.length))
    return (
      <Page title={w('myPolicies')} action={explore}>
        <Loaded state={isWaiting ? { loading: true } : portfolio} empty={w('noPolicies')}>
          {() => all}
        </Loaded>
      </Page>
    )

  const tabs = [
    {
      name: 'allPolicy',
      data: policies,
      list: (
        <>
          {all}
          <Button link icon={<PlusIcon />} onPress={explore.onPress}>
            {explore.label}
          </Button>
        </>
      ),
    },
    { name: 'reportClaim', data: claimable, list: <ClaimPolicyRows policies={claimable} /> },
    { name: 'renew', data: renewable, list: <PortfolioPolicyList data={renewable} onPressCard={renew} /> },
  ]
  return (
    <TabbedPage
      title={w('myPolicies')}
      tabs={tabs
        .filter(({ data }) => data.length)
        .map(({ name, list }) => ({ label: w(`motorClaim.tabValue.${name}`), content: list }))}
    />
  )
}
