import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Button, RadioField, Section, TextField, YesNoField } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { Step } from '../../shared/components/Step'
import { filled } from '../../shared/fieldRules'
import { numberFormat } from '../../shared/formats'
import { itemProblem, type Movable, movables, OWNERSHIP_DATA } from '../covers'
import { type HomeItem, selectStructureBuildDetail } from '../state'
import { useGenerateHomeQuote } from '../useHomeStep'

const MOST_ITEMS = 8

export function MovablesValue({ cover }: { cover: Movable }) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  const navigation = useNavigation()
  const { addEventParam } = useJourneyAnalytics()
  const { answers, frame, dispatch, goOn, waiting } = useGenerateHomeQuote(cover, 0.45)
  const { total, list, bands, listedAbove, items, select } = movables[cover]
  const home = useAppSelector((state) => state.combinedInsurance.homeCount)
  const [hasItems, setHasItems] = useKept(home, 'hasItems', Boolean(answers[list]?.length))
  const value = answers[total]
  const next = () => {
    addEventParam(cover === 'HomeContent' ? 'AssetAmount' : 'PersonalBelongingsValue', value ?? 0)
    return hasItems ? navigation.navigate(items) : goOn(select({ [list]: [] }))
  }
  const options = bands(w).map(({ id, description }) => ({ value: id, label: description }))
  return (
    <Step frame={frame} heading={w(`covers.${cover}.heading`)} onNext={next} loading={waiting} disabled={!value}>
      <RadioField<number>
        label={w('contentValue')}
        options={options}
        value={value}
        onChange={(band) => dispatch(select({ [total]: band }))}
      />
      <YesNoField
        label={w('hasItems', { amount: numberFormat(listedAbove) })}
        value={hasItems}
        onChange={setHasItems}
      />
      {cover === 'HomeContent' && answers.ownerShipId === OWNERSHIP_DATA.TENANT && (
        <YesNoField
          label={w('tenantLiability')}
          value={Boolean(answers.tenantLiability)}
          onChange={(tenantLiability) => dispatch(selectStructureBuildDetail({ tenantLiability }))}
        />
      )}
    </Step>
  )
}

export function MovablesItems({ cover }: { cover: Movable }) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  const { answers, frame, dispatch, goOn, waiting } = useGenerateHomeQuote(cover, 0.5)
  const { total, list, listedAbove, select } = movables[cover]
  const blank = { description: '', value: '' }
  const items = answers[list]?.length ? answers[list] : [blank]
  const setItems = (changed: HomeItem[]) => dispatch(select({ [list]: changed }))
  const [left, setLeft] = useState<number>()
  const [isTried, setIsTried] = useState(false)
  const problems = items.map((_, at) => itemProblem(cover, answers[total] ?? 0, items, at))
  const change = (at: number, changed: Partial<HomeItem>) =>
    setItems(items.map((item, place) => (place === at ? { ...item, ...changed } : item)))
  const next = () => {
    setIsTried(true)
    if (!problems.some(Boolean) && items.every(({ description }) => description.trim())) goOn(select({ [list]: items }))
  }
  return (
    <Step
      frame={frame}
      heading={w('itemsHeading')}
      intro={w('itemsIntro', { amount: numberFormat(listedAbove) })}
      onNext={next}
      loading={waiting}
    >
      {items.map((item, index) => (
        <HomeItemBlock
          key={index}
          index={index}
          item={item}
          errors={{
            description: isTried && (filled(item.description.trim(), undefined) || false),
            value: (isTried || left === index) && problems[index] ? t(problems[index]) : false,
          }}
          onValueBlur={() => setLeft(index)}
          onChange={(changed) => change(index, changed)}
          handleRemove={() => setItems(items.filter((_, place) => place !== index))}
        />
      ))}
      {items.length < MOST_ITEMS && (
        <Button link icon={<PlusIcon />} onPress={() => setItems([...items, blank])}>
          {w('addItem')}
        </Button>
      )}
    </Step>
  )
}

type BlockProps = {
  index: number
  item: HomeItem
  errors: Record<keyof HomeItem, string | false>
  onValueBlur: () => void
  onChange: (changed: Partial<HomeItem>) => void
  handleRemove: () => void
}

function HomeItemBlock({ index, item, errors, onChange, onValueBlur, handleRemove }: BlockProps) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance')
  return (
    <Section
      title={`${w('item')} ${index + 1}`}
      link={index > 0 ? { label: w('remove'), onPress: handleRemove } : undefined}
    >
      <TextField
        label={w('description')}
        maxLength={50}
        value={item.description}
        error={errors.description}
        onChangeText={(description) => onChange({ description })}
      />
      <TextField
        label={w('contentValue')}
        format="whole"
        maxLength={7}
        value={item.value}
        error={errors.value}
        onBlur={onValueBlur}
        onChangeText={(value) => onChange({ value })}
      />
    </Section>
  )
}
