import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import { Button } from '@/core/components/buttons/Button'
import { Touchable } from '@/core/components/buttons/Touchable'
import { fitLine } from '@/core/components/cards/fitLine'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { CheckIcon, CopyIcon, ShareIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ResultPage, type ResultPageProps } from '@/core/components/messages/ResultPage'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { copyText } from '@/core/platform/clipboard'
import { shareMessage } from '@/core/platform/share'
import { makeStyles } from '@/core/theme/theme'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { maskNumber } from '@/core/utils/masks'
import { ReviewList, SummaryAmount } from './ReviewList'
import { type Party, rowsAsText, type Summary, shownRows } from './summary'
import './texts'

type Props = Omit<ResultPageProps, 'title' | 'action'> & {
  title: string
  reference?: string | null
  referenceLabel?: string
  summary?: Summary
  /** Ends the journey. Called by the main button and the back key. */
  onDone: () => void
  doneLabel?: string
  /** Handles the back key instead of `onDone`. */
  onBack?: () => void
  /** Adds a button that shares the result as text. */
  shareable?: boolean
}

/** The recipient of a shared receipt doesn't need full account numbers. Words stay, e.g. the tranche of a share offer. */
const identifierToShare = (identifier = '') =>
  /\d{4}/.test(identifier.replace(/\W/g, '')) ? maskNumber(identifier) : identifier

/** The result of an order that the bank has accepted, with its summary and reference number. */
export function ReceiptPage({
  reference,
  referenceLabel,
  summary = {},
  onDone,
  onBack = onDone,
  doneLabel,
  shareable,
  children,
  ...result
}: Props) {
  const { t } = useTranslation()
  useBackKey(onBack)
  const { from, to, amount, currency } = summary
  const rows = shownRows(summary.rows).map((row) => ({ ...row, note: row.receiptNote ?? row.note, onEdit: undefined }))
  const parties: [string, Party | undefined][] = [
    [from?.label ?? t('lable.from'), from],
    [to?.label ?? t('lable.to'), to],
  ]

  const share = () =>
    shareMessage(
      `${result.title}\n${getCurrencyFormattedString(amount, currency)}\n${rowsAsText([
        ...parties.map(([label, party]) => ({
          label,
          value: `${party?.name ?? ''} ${identifierToShare(party?.identifier)}`.trim(),
        })),
        ...rows,
        { label: t('journey.result.reference'), value: reference },
      ])}`,
    )

  return (
    <ResultPage {...result} action={{ label: doneLabel ?? t('lable.done'), onPress: onDone }}>
      <View style={styles.details}>
        <SummaryAmount amount={amount} currency={currency} />
        {!!reference && <Reference reference={reference} label={referenceLabel} />}
        {!!summary.notice && <InfoMessageRow infoMessage={summary.notice} />}
        <ReviewList
          rows={[
            ...parties.map(([label, party]) => ({
              label,
              value: party?.name || party?.identifier,
              note: party?.name && party.identifier,
            })),
            ...rows,
          ]}
        />
        {children}
        {shareable && (
          <Button link icon={<ShareIcon />} onPress={share}>
            {t('journey.result.share')}
          </Button>
        )}
      </View>
    </ResultPage>
  )
}

const COPIED_FOR = 2000

/** A reference number; a press copies it. */
export function Reference({ reference, label }: { reference: string; label?: string }) {
  const { t } = useTranslation()
  const { box } = useStyles()
  const [isCopied, setIsCopied] = useState(false)
  useEffect(() => {
    if (!isCopied) return
    const timer = setTimeout(() => setIsCopied(false), COPIED_FOR)
    return () => clearTimeout(timer)
  }, [isCopied])
  const name = label ?? t('journey.result.reference')
  return (
    <Touchable
      aria-label={t('journey.result.copy', { name, reference })}
      onPress={() => copyText(reference).then(setIsCopied)}
      style={box}
    >
      <View style={styles.words}>
        <Text grey variant="paragraph5" aria-live="polite">
          {isCopied ? t('global.copied') : name}
        </Text>
        <Text {...fitLine} variant="subtitle2">
          {reference}
        </Text>
      </View>
      <Icon>{isCopied ? <CheckIcon /> : <CopyIcon />}</Icon>
    </Touchable>
  )
}

const styles = StyleSheet.create({ details: { gap: spacing.sm }, words: { flex: 1 } })

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      paddingVertical: 12,
      paddingHorizontal: spacing.md,
      borderRadius: radius.md,
      backgroundColor: theme.get('neutral.100'),
    },
  }),
)
