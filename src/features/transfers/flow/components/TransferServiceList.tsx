import { useTranslation } from 'react-i18next'
import { ListRow, Section } from '@/core/components'
import { useSegmentBasedTranslation } from '@/core/i18n/useSegmentBasedTranslation'
import { getSectionedList } from '@/core/utils/sections'
import { IconForTransferType } from '@/features/beneficiaries/shared/IconForTransferType'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import type { TransferServiceRecord } from '../services'

type Props = { services: TransferServiceRecord[]; onSelect: (service: TransferServiceRecord) => void }

export function TransferServiceList({ services, onSelect }: Props) {
  const { t } = useTranslation()
  const segmentText = useSegmentBasedTranslation()

  const row = (service: TransferServiceRecord) => {
    const code = service.serviceTypeCode as TransferType
    const hasSubtext = code === TransferType.INTERNATIONAL || code === TransferType.QUICK_REMIT
    return (
      <ListRow
        key={code}
        testID={code}
        left={IconForTransferType[code]}
        title={code in IconForTransferType ? segmentText(`moneyTransfers.${code}`) : (service.name ?? '')}
        text={hasSubtext ? t(`moneyTransfers.${code}-subtext`) : undefined}
        onPress={() => onSelect(service)}
      />
    )
  }
  return getSectionedList(services, 'group').map(({ section, data }) => (
    <Section key={section} title={t(`moneyTransfers.serviceListing.${section}`, { defaultValue: '' })} gap="none">
      {data.map(row)}
    </Section>
  ))
}
