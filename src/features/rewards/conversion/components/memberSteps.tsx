import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, StyleSheet } from 'react-native'
import { AvatarText, Page, rules, Section, Text, TextField, Touchable, useForm } from '@/core/components'
import type { CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { showIn, textFormats } from '@/core/components/forms/textFormats'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { translate } from '@/core/i18n/texts'
import { ROUTE_NOT_ENOUGH_REWARDS_PAGE } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { isRejected } from '@/core/state/requestState'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { makeStyles } from '@/core/theme/theme'
import { isRefusalCode } from '@/core/utils/errorTexts'
import type { ConversionRate, FullName, Membership, RecentReceiver } from '../../shared/types'
import { useShortfall } from '../../shared/useShortfall'
import { type MemberReads, rewardsExchangeRate } from '../../state'
import { withoutBlanks } from '../conversions'

/** The programme that receives the points. */
export type Programme = {
  /** Shown in the header. */
  title: string
  name: string
  conversionType: string
  reads: MemberReads
  /** The input field for a membership number. */
  field: CustomTextInputProps & { prefix: string }
  /** Numbers that don't match aren't sent to the bank. */
  pattern?: RegExp
  /** The rate and the minimum from the content system. */
  terms?: Partial<ConversionRate>
  /** The text for too few points, from the content system. */
  belowMinimum: string
}

/** The bank's terms for the programme. If the customer has too few points, another page replaces this step. */
export function useTerms({ title, conversionType, terms: known, belowMinimum }: Programme) {
  const navigation = useNavigation()
  const rate = useRead(rewardsExchangeRate, { conversionType, known })
  useShortfall(rate.response, (shortfall) =>
    navigation.replace(ROUTE_NOT_ENOUGH_REWARDS_PAGE, {
      title,
      minimumNotAvailableError: belowMinimum,
      ...shortfall,
    }),
  )
  return rate
}

/** The number with its prefix, without line breaks. */
export const showNumber = ({ prefix, format }: Programme['field'], number: string) =>
  `${prefix} ${format ? showIn(format, number) : number}`.trim().replaceAll(' ', '\u00a0')

/** Formats a number for the input field, because the bank may return it in groups. */
const takeIn = ({ format }: Programme['field'], number: string) => (format ? textFormats[format].clean(number) : number)

/** Validates a membership at the bank. A "no", or the bank's refusal without a text of its own, refuses the number. */
const useMemberCheck = (
  check: MemberReads['validate'],
  { onValid, onRefused }: { onValid: (member: Membership) => void; onRefused: () => void },
) =>
  useLazyRead(check, {
    onSuccess: ({ valid, errorCode, errorId }, member) =>
      valid === false || errorCode || errorId ? onRefused() : onValid(member),
    onError: (error, { tell }) =>
      isRejected(error) && !isRefusalCode(translate, error.errorCode ?? '') ? onRefused() : tell(),
  })

type StepProps = { programme: Programme; rejected: string }

const numberRules = ({ programme: { pattern = /\S/ }, rejected }: StepProps) => [
  rules.required(),
  rules.matches(pattern, rejected),
]

type OwnProps = StepProps & { initial?: string; onValid: (number: string) => void; children?: ReactNode }

/** Asks for the customer's own membership, and fills in the number that the bank has stored. */
export function OwnMemberStep({ initial = '', onValid, children, ...step }: OwnProps) {
  const { t } = useTranslation()
  useTerms(step.programme)
  const { title, name, conversionType, reads, field } = step.programme
  const form = useForm({ number: initial }, { number: numberRules(step) }, { keeps: conversionType })
  useRead(
    reads.existing,
    { conversionType },
    { onSuccess: (number) => form.values.number || form.set('number', takeIn(field, number)) },
  )
  const { send, waiting } = useMemberCheck(reads.validate, {
    onValid: ({ membershipNumber }) => onValid(membershipNumber),
    onRefused: () => form.refuse('number', step.rejected),
  })
  const check = form.submit(({ number }) => send({ conversionType, membershipNumber: withoutBlanks(number) }))
  return (
    <Page
      title={title}
      progress={1 / 3}
      heading={t('productRewards.member.ownHeading')}
      intro={t('productRewards.member.ownIntro', { name })}
      action={{ label: t('common.continue'), onPress: check, loading: waiting }}
    >
      <TextField returnKeyType="done" {...field} {...form.text('number')} />
      {children}
    </Page>
  )
}

type GiftProps = StepProps & { pickRecentLabel: string; onValid: (receiver: FullName, number: string) => void }

/** Asks who receives the points. */
export function ReceiverStep({ pickRecentLabel, onValid, ...step }: GiftProps) {
  const { t } = useTranslation()
  const styles = useStyles()
  useTerms(step.programme)
  const { title, name, conversionType, reads, field } = step.programme
  const form = useForm(
    { firstName: '', lastName: '', number: '' },
    { firstName: rules.required(), lastName: rules.required(), number: numberRules(step) },
    { keeps: conversionType },
  )
  const recent = useRead(reads.recent, { conversionType }).response ?? []
  const { send, waiting } = useMemberCheck(reads.validateReceiver, {
    onValid: ({ firstName = '', lastName = '', membershipNumber }) =>
      onValid({ firstName, lastName }, membershipNumber),
    onRefused: () => form.refuse('number', step.rejected),
  })
  const check = form.submit(({ firstName, lastName, number }) =>
    send({
      conversionType,
      firstName: firstName.trim(),
      lastName: lastName.trim(),
      membershipNumber: withoutBlanks(number),
    }),
  )

  const card = ({ firstName, lastName, skywardsNumber, merchantNumber }: RecentReceiver) => {
    const number = takeIn(field, skywardsNumber ?? merchantNumber ?? '')
    const isChosen = number === form.values.number
    const choose = () => {
      form.set('firstName', firstName)
      form.set('lastName', lastName)
      form.set('number', number)
    }
    return (
      <Touchable
        key={number}
        role="radio"
        aria-checked={isChosen}
        onPress={choose}
        style={[styles.card, isChosen && styles.chosen]}
      >
        <AvatarText label={`${firstName} ${lastName}`} />
        <Text variant="subtitle3">{`${firstName} ${lastName}`}</Text>
        <Text grey variant="paragraph5">
          {showNumber(field, number)}
        </Text>
      </Touchable>
    )
  }

  return (
    <Page
      title={title}
      progress={1 / 3}
      heading={t('productRewards.member.giftHeading')}
      intro={t('productRewards.member.giftIntro', { name })}
      action={{ label: t('common.continue'), onPress: check, loading: waiting }}
    >
      <TextField label={t('productRewards.member.firstName')} maxLength={50} {...form.text('firstName')} />
      <TextField label={t('productRewards.member.lastName')} maxLength={50} {...form.text('lastName')} />
      <TextField returnKeyType="done" {...field} {...form.text('number')} />
      {recent.length > 0 && (
        <Section title={pickRecentLabel}>
          <ScrollView
            horizontal
            role="radiogroup"
            aria-label={pickRecentLabel}
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={styles.strip}
            contentContainerStyle={styles.cards}
          >
            {recent.map(card)}
          </ScrollView>
        </Section>
      )}
    </Page>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    strip: { marginHorizontal: -GUTTER },
    cards: { gap: spacing.sm, paddingHorizontal: GUTTER },
    card: {
      alignItems: 'center',
      gap: spacing.xs,
      padding: spacing.md,
      borderWidth: 1,
      borderRadius: radius.lg,
      borderColor: theme.get('neutral.300'),
    },
    chosen: { borderColor: theme.get('primary'), backgroundColor: theme.get('primary.50') },
  }),
)
