import { Checkbox, OutlinedCard } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../../shared/components/Step'
import { KeyFactsSheet } from '../components/KeyFactsSheet'
import { COVER_DATA, coverData, nextValueStep, OWNERSHIP_DATA } from '../covers'
import { type HomeCover, selectCoverDetail } from '../state'
import { useHomeStep } from '../useHomeStep'

export default function HomeCoverOptionScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  const { answers, frame, dispatch } = useHomeStep(0.3)
  const { covers = [], ownerShipId, propertyId, quoteId } = answers
  const offered = (Object.keys(coverData) as HomeCover[]).filter(
    (cover) => cover !== COVER_DATA.STRUCTURE || ownerShipId !== OWNERSHIP_DATA.TENANT,
  )
  // For a resumed quotation, the bank already has the property.
  const next = quoteId && !propertyId ? nextValueStep(covers) : undefined
  const onChangeBox = (cover: HomeCover) =>
    dispatch(selectCoverDetail({ covers: offered.filter((one) => covers.includes(one) !== (one === cover)) }))
  return (
    <Step
      frame={frame}
      heading={w('covers.heading')}
      disabled={!covers.length}
      onNext={() => navigation.navigate(next ?? ROUTE_INSURANCE_HOME_PROPERTY_ADDRESS)}
    >
      <HomeCoverCheckList options={offered} checkedValue={covers} onChangeBox={onChangeBox} />
    </Step>
  )
}

type CheckListProps = { options: HomeCover[]; checkedValue: HomeCover[]; onChangeBox: (cover: HomeCover) => void }

function HomeCoverCheckList({ options, checkedValue, onChangeBox }: CheckListProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  return options.map((cover) => {
    const { descriptionHead, description } = coverData[cover]
    return (
      <OutlinedCard key={cover}>
        <Checkbox
          boldText
          spacerSize="md"
          text={w(descriptionHead)}
          subText={w(description)}
          checked={checkedValue.includes(cover)}
          onChange={() => onChangeBox(cover)}
        />
        <KeyFactsSheet cover={cover} title={w(descriptionHead)} />
      </OutlinedCard>
    )
  })
}
