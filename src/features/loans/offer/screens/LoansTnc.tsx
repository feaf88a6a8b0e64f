import { Page } from '@/core/components'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { ROUTE_LOANS_TNC } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { useLoanJourney } from '../../shared/journey'
import { isShortTerm } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { agreementOf, generalTermsOf } from '../documents'

export default function LoansTnc({ route }: ScreenProps<typeof ROUTE_LOANS_TNC>) {
  const lt = useLoanTranslation()
  const { journeyType } = useLoanJourney()
  const { types = {} } = route.params
  const header = { title: lt('tnc.screenTitle'), progress: 0.8 }
  const documents = [agreementOf(journeyType, types), generalTermsOf(types)] as const
  if (isShortTerm(journeyType))
    return (
      <Page {...header} isTextOnly>
        <TNCViewer tncType={documents[0]} isLoaderRequired />
      </Page>
    )
  const labels = lt<string[]>('tnc.tabs', { returnObjects: true })
  const tabs = documents.map((tncType, at) => ({
    label: labels[at] ?? '',
    content: <TNCViewer tncType={tncType} isLoaderRequired />,
  }))
  return <TabbedPage {...header} tabs={tabs} />
}
