import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ContactUs, ContactUsTypes, Icon, Loaded, Page, RoundBadge, Section, Text, TextField } from '@/core/components'
import { UserIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import type { About } from '@/core/navigation/answers'
import type { ApiFailure } from '@/core/state/requestState'
import { inkOf, readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { type BoxLook, type OnPoints, PointsEntry, PointsSkeleton, type PointsWords } from '../../shared/PointsEntry'
import { NotRedeemed } from '../../shared/results'
import { ConversionTile } from '../../shared/tiles'
import type { FullName } from '../../shared/types'
import { failureErrorCode } from '../conversions'
import { type Programme, useTerms } from './memberSteps'

type AmountProps = {
  programme: Programme
  /** The customer's own membership, which isn't shown for a gift. `words` is the section of its texts. */
  own?: { words: string; number: string; onChange: () => void }
  words: PointsWords
  look: BoxLook
  keeps?: About
  onContinue: OnPoints
  children?: ReactNode
}

/** Asks how many points to convert. */
export function AmountStep({ programme, own, children, ...entry }: AmountProps) {
  const { t } = useTranslation()
  const { title, field } = programme
  const rate = useTerms(programme)
  return (
    <Page title={title} progress={2 / 3} heading={t('productRewards.entry.heading')}>
      <Loaded state={rate} skeleton={<PointsSkeleton />}>
        {(terms) => <PointsEntry rate={terms} {...entry} />}
      </Loaded>
      {children}
      {own && (
        <Section
          title={t(`${own.words}.membershipNumberTitle`)}
          link={{ label: t(`${own.words}.changeBtn`), onPress: own.onChange }}
        >
          <TextField {...field} disabled value={own.number} />
        </Section>
      )}
    </Page>
  )
}

const initialOf = (name: string) => (name.length > 1 ? name.charAt(0).toUpperCase() : '')

/** The membership that receives the points. For a gift it shows the receiver's name. */
export function MemberTile({ receiver, line }: { receiver?: FullName; line: string }) {
  const { t } = useTranslation()
  const ground = useTheme().get('primary.400')
  if (!receiver)
    return (
      <ConversionTile
        left={
          <Icon chip>
            <UserIcon />
          </Icon>
        }
        title={t('productRewards.member.yours')}
        desc={line}
      />
    )
  const { firstName, lastName } = receiver
  return (
    <ConversionTile
      left={
        <RoundBadge color={ground}>
          <Text bold color={readableOn(ground)}>{`${initialOf(firstName)}\u200c${initialOf(lastName)}`}</Text>
        </RoundBadge>
      }
      title={`${firstName} ${lastName}`}
      desc={line}
    />
  )
}

type LoaderProps = { title: string; desc: string; footerNote: string; children: ReactNode }

/** Covers the code step while the partner handles the request. */
export function ConversionLoader({ title, desc, footerNote, children }: LoaderProps) {
  const ink = inkOf(useTheme())
  return (
    <View role="progressbar" aria-label={title} style={styles.loader}>
      <Text variant="heading4" align="center" color={ink}>
        {title}
      </Text>
      <Text heighted align="center">
        {desc}
      </Text>
      {children}
      <Text grey align="center">
        {footerNote}
      </Text>
    </View>
  )
}

type Refusal = Pick<ApiFailure, 'errorCode'>

/**
 * The journey ends with too few points, or if the partner hasn't confirmed a transfer that may have been carried out.
 * After any other failure the review stays open, and the customer can retry.
 */
export const keepsReview = ({ errorCode }: Refusal) =>
  errorCode !== failureErrorCode.cl1010 && errorCode !== failureErrorCode.cl1003

type FailProps = {
  /** The text section. */
  words: 'productRewards.merchantRedeem.fail' | 'productRewards.skywards.errorPage'
  data?: Refusal
  pageTitle: string
  belowMinimum: string
}

export function ConversionFail({ words, data = {}, pageTitle, belowMinimum }: FailProps) {
  const text = useTexts(words)
  const button = text('backToRewardsLabel')
  if (data.errorCode === failureErrorCode.cl1003)
    return (
      <NotRedeemed pageTitle={pageTitle} title={text('cl1003Title')} text={text('cl1003Desc')} button={button}>
        <ReviewList rows={[{ label: text('errorCodeLabel'), value: text('invalidUpstreamResponseLabel') }]} />
        <ContactUs type={ContactUsTypes.SEGMENTED} />
      </NotRedeemed>
    )
  if (!keepsReview(data)) return <NotRedeemed title={text('cl1004Title')} text={belowMinimum} button={button} />
  return <NotRedeemed canRetry title={text('errorTitle')} text={text('errorDesc')} button={button} />
}

const styles = StyleSheet.create({
  loader: { alignSelf: 'stretch', alignItems: 'center', gap: spacing.lg, padding: spacing.lg },
})
