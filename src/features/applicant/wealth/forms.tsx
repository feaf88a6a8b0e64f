// The page bodies for declaring wealth. Each passes its values to `onSave` and stores nothing.
import type { ComponentType } from 'react'
import { useTranslation } from 'react-i18next'
import { type Option, PageFooter, rules, SelectField, TextField, useForm } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { digitsOf } from '@/core/components/forms/textFormats'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BriefcaseIcon,
  BuildingIcon,
  ChartIcon,
  GiftIcon,
  HomeIcon,
  LandIcon,
  MoreIcon,
  StoreIcon,
  UsersIcon,
} from '@/core/components/icons/drawings'
import { translate } from '@/core/i18n/texts'
import { ChoiceIcon } from '../ChoiceIcon'
import { countryEntry } from '../countries'
import { CountryCodeField, DirhamField } from '../fields'
import {
  type Choice,
  getOtherPropertyData,
  getPropertyData,
  getPropertyDataTitle,
  getSourceOfIncomeTitle,
  getSourceOfIncomeTypes,
  type NetWealth,
  type Property,
  periodError,
  titleIn,
} from './wealth'

const AMOUNT_LENGTH = 10
const aboveZero = (amount: string) => !(Number(amount) > 0) && translate('applicant.wealth.enterAmount')
const optionsOf = (choices: Choice[], drawings: ComponentType<DrawingProps>[]) =>
  choices.map(({ key, title }, at) => ({ value: key, label: title, icon: <ChoiceIcon drawing={drawings[at]!} /> }))
const textOf = (amount?: number) => (amount ? String(amount) : '')

type Picker<More = object> = ComponentType<
  FieldBoxProps & More & { label: string; value: string; onChange: (value: string) => void }
>
/** The fields for choosing from a list and for choosing a country. */
export type Pickers = { List: Picker<{ options: Option<string>[] }>; Country: Picker }

const inSheets: Pickers = { List: SelectField<string>, Country: CountryCodeField }

type PickingProps<Saved> = { pickers?: Pickers; onSave: (saved: Saved) => void }

function Save({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  return <PageFooter action={{ label: t('lable.save'), onPress }} />
}

type DeclaredValueProps = { initial?: number; maxLength?: number; onSave: (value: number) => void }

/** The total of one kind of wealth. 0 removes a declared value. */
export function DeclaredValueForm({ initial, maxLength = AMOUNT_LENGTH, onSave }: DeclaredValueProps) {
  const { t } = useTranslation()
  const form = useForm({ value: textOf(initial) }, { value: rules.required() }, { keeps: false })
  return (
    <>
      <DirhamField
        autoFocus
        label={t('codes.casa.onboarding.sourceOfWealth.inputFieldLabel')}
        maxLength={maxLength}
        {...form.text('value')}
      />
      <Save onPress={form.submit(({ value }) => onSave(Number(value) || 0))} />
    </>
  )
}

export function PropertyForm({ pickers = inSheets, onSave }: PickingProps<Property>) {
  const { t } = useTranslation()
  const form = useForm(
    { type: '', value: '', code: '' },
    { type: rules.required(), value: aboveZero, code: rules.required() },
    { keeps: false },
  )
  const save = form.submit(({ type, value, code }) =>
    onSave({
      type,
      typeTitle: getPropertyDataTitle(t, type),
      value: Number(value),
      location: countryEntry(code).title,
      locationCode: code,
    }),
  )
  return (
    <>
      <pickers.List
        label={t('codes.casa.onboarding.realEstatePropertyBreakup.propertyType')}
        options={optionsOf(getPropertyData(t), [BuildingIcon, HomeIcon, LandIcon, StoreIcon])}
        {...form.choice('type')}
      />
      <DirhamField
        label={t('codes.casa.onboarding.realEstatePropertyBreakup.valueOfProperty')}
        maxLength={AMOUNT_LENGTH}
        {...form.text('value')}
      />
      <pickers.Country
        label={t('codes.casa.onboarding.realEstatePropertyBreakup.selectCountry')}
        {...form.choice('code')}
      />
      <Save onPress={save} />
    </>
  )
}

/** An inheritance, a gift or the like. */
export function OtherSourceForm({ pickers = inSheets, onSave }: PickingProps<{ selectedType: Choice; value: number }>) {
  const { t } = useTranslation()
  const types = getOtherPropertyData(t)
  const form = useForm({ key: '', value: '' }, { key: rules.required(), value: aboveZero }, { keeps: false })
  const save = form.submit(({ key, value }) =>
    onSave({ selectedType: { key, title: titleIn(types, key) }, value: Number(value) }),
  )
  return (
    <>
      <pickers.List
        label={t('codes.casa.onboarding.sourceOfWealth.others.assetType')}
        options={optionsOf(types, [UsersIcon, GiftIcon, MoreIcon])}
        {...form.choice('key')}
      />
      <DirhamField
        label={t('codes.casa.onboarding.sourceOfWealth.others.assetValue')}
        maxLength={AMOUNT_LENGTH}
        {...form.text('value')}
      />
      <Save onPress={save} />
    </>
  )
}

type Asset = { assetType: string; assetValue: number }
type AssetProps = { initial?: Partial<Asset>; typeLabel?: string; onSave: (asset: Asset) => void }

/** An asset in the applicant's own words, and its value. */
export function AssetForm({ initial = {}, typeLabel, onSave }: AssetProps) {
  const { t } = useTranslation()
  const form = useForm(
    { type: initial.assetType ?? '', value: textOf(initial.assetValue) },
    { type: rules.required(), value: aboveZero },
    { keeps: false },
  )
  return (
    <>
      <TextField
        label={typeLabel ?? t('codes.casa.onboarding.assetDetailsInfo.assetDetailsBreakup.inputLabel1')}
        maxLength={60}
        {...form.text('type')}
      />
      <DirhamField
        label={t('codes.casa.onboarding.assetDetailsInfo.assetDetailsBreakup.inputLabel2')}
        {...form.text('value')}
      />
      <Save onPress={form.submit(({ type, value }) => onSave({ assetType: type.trim(), assetValue: Number(value) }))} />
    </>
  )
}

/** Wealth from one source of income over a period of years. */
export function NetWealthForm({ pickers = inSheets, onSave }: PickingProps<NetWealth>) {
  const { t } = useTranslation()
  const year = [
    rules.required(),
    (text: string, period: Pick<NetWealth, 'from' | 'to'>) => periodError(t, text, period),
  ]
  const form = useForm(
    { sourceOfIncome: '', description: '', value: '', from: '', to: '', comments: '' },
    { sourceOfIncome: rules.required(), description: rules.required(), value: aboveZero, from: year, to: year },
    { keeps: false },
  )
  const save = form.submit((entry) =>
    onSave({
      ...entry,
      value: Number(entry.value),
      sourceOfIncomeTitle: getSourceOfIncomeTitle(t, entry.sourceOfIncome),
    }),
  )
  return (
    <>
      <pickers.List
        label={t('applicant.wealth.sourceOfIncome')}
        options={optionsOf(getSourceOfIncomeTypes(t), [BriefcaseIcon, StoreIcon, HomeIcon, ChartIcon])}
        {...form.choice('sourceOfIncome')}
      />
      <TextField label={t('applicant.wealth.description')} maxLength={100} {...form.text('description')} />
      <DirhamField label={t('applicant.wealth.value')} maxLength={AMOUNT_LENGTH} {...form.text('value')} />
      {(['from', 'to'] as const).map((end) => (
        <TextField
          key={end}
          label={t(`applicant.wealth.${end}`)}
          keyboardType="number-pad"
          maxLength={4}
          {...form.text(end)}
          onChangeText={(text) => form.set(end, digitsOf(text))}
        />
      ))}
      <TextField label={t('applicant.wealth.comments')} maxLength={200} {...form.text('comments')} />
      <Save onPress={save} />
    </>
  )
}
