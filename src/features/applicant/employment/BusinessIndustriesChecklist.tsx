import { useTranslation } from 'react-i18next'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { Checklist } from '../Checklist'
import '../texts'

type Key = KeyIn<'codes.casa.onboarding.employmentInfo.highRiskIndustriesList'>
type Industry = { id: Key; subTitle?: Key }

export const HighRiskIndustriesList: Industry[] = [
  { id: 'gambling', subTitle: 'gambling_desc' },
  { id: 'alcohol' },
  { id: 'pornographicMaterials' },
  { id: 'military', subTitle: 'defense_desc' },
  { id: 'moneyExchange', subTitle: 'moneyExchange_desc' },
  { id: 'realEstate', subTitle: 'realEstate_desc' },
  { id: 'charityOrganizations', subTitle: 'charityOrganizations_desc' },
  { id: 'realAuctionHouses' },
  { id: 'luxury', subTitle: 'luxuryGoods_desc' },
  { id: 'trustProviders', subTitle: 'trustServiceProviders_desc' },
  { id: 'socialMedia' },
]

type Props = FieldBoxProps & {
  /** An empty list means "none of these", `undefined` means not answered yet. */
  value: readonly string[] | undefined
  onChange: (ids: string[] | undefined) => void
  /** The ids to offer, for a journey with its own list. */
  industries?: readonly string[]
}

export function BusinessIndustriesChecklist({ industries, ...field }: Props) {
  const { t } = useTranslation()
  const text = useTexts('codes.casa.onboarding.employmentInfo.highRiskIndustriesList')
  const options = (industries ?? HighRiskIndustriesList.map(({ id }) => id)).map((id) => {
    const { subTitle } = HighRiskIndustriesList.find((known) => known.id === id) ?? {}
    return { value: id, label: text(id, { defaultValue: id }), text: subTitle && text(subTitle) }
  })
  return <Checklist options={options} noneLabel={t('codes.casa.onboarding.employmentInfo.noneOfTheAbove')} {...field} />
}
