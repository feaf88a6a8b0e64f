import { useTranslation } from 'react-i18next'
import { Balance, Icon, OutlinedCard, ThemedTag } from '@/core/components'
import { ShareIcon } from '@/core/components/icons/drawings'
import { ReviewList } from '@/core/journey/ReviewList'
import { shareMessage } from '@/core/platform/share'
import { useTheme } from '@/core/theme/theme'
import { DateFormat, getFormattedDate } from '@/core/utils/dates'
import { formatMobile } from '@/core/utils/masks'
import { getM2mRequestShareMsg, sentAt } from '../share'
import type { M2MOrder } from '../state'
import '@/core/journey/texts'

export function TransactionCard({ item }: { item: M2MOrder }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const { amount, currency, validity, createdOn, benName, benMobileNo, transactionId } = item
  return (
    <OutlinedCard
      head={
        <>
          <Balance size="card" amount={amount} currency={currency} />
          {!!validity && (
            <ThemedTag bgColour="semantic.success" textColor={theme.get('semantic.success')}>
              {t('moneyTransfer.m2m.generating.validity', { count: Number(validity) })}
            </ThemedTag>
          )}
        </>
      }
      control={
        <Icon
          chip
          touchable
          aria-label={t('journey.result.share')}
          onPress={() => shareMessage(getM2mRequestShareMsg(item))}
        >
          <ShareIcon />
        </Icon>
      }
    >
      <ReviewList
        rows={[
          {
            label: t('moneyTransfer.m2m.generating.sentTo'),
            value: benMobileNo && (benName || t('moneyTransfer.m2m.generating.noName')),
            note: formatMobile(benMobileNo),
          },
          {
            label: t('moneyTransfer.m2m.generating.sentOn'),
            value: getFormattedDate(sentAt(item), DateFormat.DD_MM_YYYY_HH_MM_A) || createdOn,
          },
          { label: t('moneyTransfer.m2m.generating.referenceNumber'), value: transactionId },
        ]}
      />
    </OutlinedCard>
  )
}
