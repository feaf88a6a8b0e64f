import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Permission, SkeletonBlock, Spacer, Text } from '@/core/components'
import { fitLine } from '@/core/components/cards/fitLine'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { formatCurrency, formatNumber } from '@/core/utils/amounts'
import { type DateInput, dayInWords } from '@/core/utils/dates'
import {
  CashbackStatus,
  type CashbackKey,
  type EarlyBirdCashbacks,
  getCashbackActionKeys,
  isFullyEarned,
  type ProductCashback,
} from '../campaign'
import { setTotalCashbackCheckStatus } from '../state'
import { EarlyBirdCashbackTile } from './EarlyBirdCashbackTile'
import { ProgressArc } from './ProgressArc'

type Props = {
  product: EarlyBirdCashbacks
  reportKey: CashbackKey
  statusNo: number
  texts: `codes.oza.earlyBirdCashback.${'debitCard' | 'qr' | 'vtc' | 'insurance'}`
  /** The text above the amount, e.g. "spent". */
  caption: 'spent' | 'transferred' | 'saved'
  /** The text below the amount. */
  note?: string | false
  /** The product isn't available to this customer, so no further cashback can be earned with it. */
  isClosed?: boolean
  offerEndDate: DateInput
  action: () => void
}

/**
 * Shows the customer's progress with one product of the campaign. Also reports the earned cashback to the total, even
 * if nothing is rendered.
 */
export function ProductCashbackTile({ product, reportKey, statusNo, texts, caption, offerEndDate, ...tile }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const dispatch = useDispatch()
  const isFocused = useIsFocused()
  const details = useAppSelector((state) => state.offersDashboard.earlyBirdCashback.cashbackDetails)
  const entry = useLast(details.response)?.find(({ cashbackType }) => cashbackType === product)
  const { totalSpent = 0, eligibilityAmount = 0, cashbackAmount = 0 } = entry ?? {}
  const restrictKeys = getCashbackActionKeys(product)
  const isWithheld = useEntitlement().isRestrictedKeys(restrictKeys)
  const isAwaited = useIsLoading(details)
  const isEarned = isFullyEarned({ totalSpent, eligibilityAmount })

  const report = useEffectEvent(() => {
    const isDecided = details.response || (isFocused && (details.error || isWithheld))
    if (isDecided)
      dispatch(
        setTotalCashbackCheckStatus({ status: true, value: isEarned && !isWithheld ? cashbackAmount : 0 }, reportKey),
      )
  })
  useEffect(() => report(), [isFocused, details.response, details.error])

  if (!entry && !isWithheld && isAwaited)
    return (
      <>
        <Spacer size="lg" />
        <SkeletonBlock />
      </>
    )
  if (eligibilityAmount <= 0 || (tile.isClosed && !isEarned)) return null
  return (
    <Permission restrictKeys={restrictKeys}>
      <EarlyBirdCashbackTile
        status={isEarned ? CashbackStatus.FULLY_EARNED : CashbackStatus.NOT_FULLY_EARNED}
        statusNo={statusNo}
        header={
          isEarned ? (
            <EarnedTitle title={`${texts}.title.fullyEarned`} {...{ cashbackAmount, offerEndDate }} />
          ) : (
            <OpenTitle title={`${texts}.title.notFullyEarned`} {...{ cashbackAmount, eligibilityAmount }} />
          )
        }
        cashbackStatus={
          <>
            <ProgressArc progress={(totalSpent / eligibilityAmount) * 100}>
              <Text {...fitLine} variant="paragraph5" color={theme.get('neutral.DarkGray')}>
                {t(`codes.oza.earlyBirdCashback.circularBar.${caption}`)}
              </Text>
              <Text {...fitLine} variant="subtitle2" color={inkOf(theme)}>
                {t('codes.oza.earlyBirdCashback.circularBar.AED')}{' '}
                {formatCurrency(isEarned ? eligibilityAmount : totalSpent, 'AED')}
              </Text>
            </ProgressArc>
            {!!tile.note && (
              <Text variant="paragraph5" grey>
                {tile.note}
              </Text>
            )}
          </>
        }
        ctaText={t(`${texts}.ctaText`)}
        ctaAction={tile.action}
        analyticsId={product}
      />
      <Spacer size="lg" />
    </Permission>
  )
}

type TitleProps = { title: string } & Pick<ProductCashback, 'cashbackAmount'>

function OpenTitle({
  title,
  cashbackAmount,
  eligibilityAmount,
}: TitleProps & Pick<ProductCashback, 'eligibilityAmount'>) {
  const { t } = useTranslation()
  return (
    <Text variant="paragraph3">
      {t(`${title}.part1`)}&nbsp;{formatNumber(eligibilityAmount)} {t(`${title}.part2`)}
      <Text variant="subtitle2Bold">
        {' '}
        {t(`${title}.part3`)}&nbsp;{cashbackAmount} {t(`${title}.part4`)}
      </Text>
    </Text>
  )
}

function EarnedTitle({ title, cashbackAmount, offerEndDate }: TitleProps & Pick<Props, 'offerEndDate'>) {
  const { t } = useTranslation()
  return (
    <Text variant="paragraph3">
      {t(`${title}.part1`)}
      <Text variant="subtitle2Bold">
        {' '}
        {t(`${title}.part2`)}&nbsp;{cashbackAmount} {t(`${title}.part3`)}
      </Text>
      {!!offerEndDate && (
        <Text variant="paragraph5">
          {'\n'}
          {t(`${title}.part4`)} {dayInWords(offerEndDate)}
        </Text>
      )}
    </Text>
  )
}
