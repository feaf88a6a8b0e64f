import { useDispatch } from 'react-redux'
import { ListRow, Page, ResultPage, Section, Text } from '@/core/components'
import { BankIcon, BriefcaseIcon, DocumentIcon, GlobeIcon, IdCardIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_DOC_VAULT,
  ROUTE_LOANS_GENERIC_REJECTION,
  ROUTE_LOANS_LOCATION_PERMISSION_REJECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useExit } from '../../journey'
import { clearPersonalLoanJourney } from '../../shared/state'
import { type LoanKeyIn, useLoanTranslation } from '../../useLoanTranslation'
import { LoanResult } from '../LoanResult'
import { openSettings } from '@/core/permissions/askDevice'

export function GenericRejection({ route }: ScreenProps<typeof ROUTE_LOANS_GENERIC_REJECTION>) {
  const lt = useLoanTranslation()
  const exit = useExit()
  const { btnText = lt('actions.close'), variant = 'error', ...texts } = route.params
  return <LoanResult {...texts} variant={variant} action={{ label: btnText, onPress: exit }} />
}

export function LocationPermissionRejection({ route }: ScreenProps<typeof ROUTE_LOANS_LOCATION_PERMISSION_REJECTION>) {
  const lt = useLoanTranslation()
  const exit = useExit()
  const home = { label: lt('actions.backToDashBoard'), onPress: exit }
  // A browser has no settings that a page could open.
  const buttons = openSettings
    ? { secondary: home, action: { label: lt('actions.locationServiceBtn'), onPress: () => openSettings?.() } }
    : { action: home }
  return <LoanResult variant="error" {...route.params} {...buttons} />
}

export function KYCRequiredScreen() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const exit = useExit()
  const update = () => {
    finishJourney(NAVIGATOR_DOC_VAULT)
    dispatch(clearPersonalLoanJourney())
  }
  return (
    <ResultPage
      variant="warning"
      title={lt('kycRequired.title')}
      text={lt('kycRequired.description')}
      secondary={{ label: lt('actions.close'), onPress: exit }}
      action={{ label: lt('actions.updateNow'), onPress: update }}
    >
      <Section gap="none">
        <ListRow icon={<IdCardIcon />} title={lt('kycRequired.list.item1')} />
        <ListRow icon={<GlobeIcon />} title={lt('kycRequired.list.item2')} />
      </Section>
    </ResultPage>
  )
}

export function DebtConsolidation() {
  const lt = useLoanTranslation()
  const exit = useExit()
  const of = (key: LoanKeyIn<'debtConsolidation'>) => lt(`debtConsolidation.${key}`)
  return (
    <Page
      header={null}
      heading={of('title')}
      intro={of('description1')}
      action={{ label: lt('actions.close'), onPress: exit }}
    >
      <Text>{of('description2')}</Text>
      <Section title={of('listDescription')} gap="none">
        {[BriefcaseIcon, BankIcon, DocumentIcon, IdCardIcon].map((Drawing, at) => (
          <ListRow key={at} icon={<Drawing />} title={lt(`debtConsolidation.list.item${at + 1}`)} />
        ))}
      </Section>
      <Text>{of('footer')}</Text>
      <Text grey>{`${of('salutation')}\n${of('velmoraPlTeam')}`}</Text>
    </Page>
  )
}
