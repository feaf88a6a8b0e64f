import { useDispatch } from 'react-redux'
import { ListRow, ResultPage, Section } from '@/core/components'
import { GlobeIcon, IdCardIcon } from '@/core/components/icons/drawings'
import { finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_DOC_VAULT } from '@/core/navigation/routeNames'
import { useLoanExit } from '../../shared/journey'
import { clearPersonalLoanJourney } from '../../shared/state'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

export default function KYCRequiredScreen() {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const exit = useLoanExit()
  const update = () => {
    finishJourney(NAVIGATOR_DOC_VAULT)
    dispatch(clearPersonalLoanJourney())
  }
  return (
    <ResultPage
      variant="info"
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
