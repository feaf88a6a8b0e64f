import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, ListRow, LottieUrlView, Sheet, Text } from '@/core/components'
import { CloseIcon, InfoIcon, MailIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { useSlab } from '@/core/journey/AccountSlab'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_LOANS_INFO_DETAIL } from '@/core/navigation/routeNames'
import { sendEmail } from '@/core/utils/outsideApps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { isOzaApp } from '@/core/utils/segments'
import { type LoanKeyIn, useIsIslamicSegment, useLoanTranslation } from './useLoanTranslation'

/** A row styled as a card. */
export function ActionCard(row: ComponentProps<typeof ListRow>) {
  const { slab } = useSlab()
  return (
    <View style={[slab, styles.card]}>
      <ListRow {...row} />
    </View>
  )
}

export function LoanSupportCard() {
  const lt = useLoanTranslation()
  const email = lt('support.email')
  return (
    <ActionCard
      testID="emailUs"
      icon={<MailIcon />}
      title={lt('support.title')}
      text={lt('support.subtitle', { email })}
      onPress={() => sendEmail(email, 'Loan Support')}
    />
  )
}

export function InfoDetailCard() {
  const lt = useLoanTranslation()
  return (
    <ActionCard icon={<InfoIcon />} title={lt('infoDetail.title')} onPress={() => navigate(ROUTE_LOANS_INFO_DETAIL)} />
  )
}

export function LoanInfoBanner({ message }: { message: string }) {
  const lt = useLoanTranslation()
  const { slab } = useSlab()
  const [isShown, setIsShown] = useState(true)
  if (!isShown) return null
  return (
    <View style={[slab, styles.banner]}>
      <Icon>
        <InfoIcon />
      </Icon>
      <View style={styles.message}>
        <Text variant="paragraph5">{message}</Text>
      </View>
      <Icon touchable accessibilityLabel={lt('actions.close')} onPress={() => setIsShown(false)}>
        <CloseIcon />
      </Icon>
    </View>
  )
}

type LinkTextProps = { part1: string; part2?: string; part3?: string; onPressLink?: () => void }

export function ThreePartLinkText({ part1, part2, part3, onPressLink }: LinkTextProps) {
  return (
    <Text>
      {part2 ? `${part1} ` : part1}
      {!!part2 && (
        <Text bold role={onPressLink && 'link'} onPress={onPressLink} style={onPressLink && styles.link}>
          {part2}
        </Text>
      )}
      {!!part3 && ` ${part3}`}
    </Text>
  )
}

/** The consent to look up salary payments, with a link that explains it. */
export function UaeftsConsent() {
  const lt = useLoanTranslation()
  const [isExplained, setIsExplained] = useState(false)
  const explain = () => setIsExplained(true)
  const hide = () => setIsExplained(false)
  const title = lt('welcome.UEFTSInformationModal.title')
  return (
    <View style={styles.banner}>
      <View style={styles.message}>
        <ThreePartLinkText
          part1={lt('welcome.requiredDetails.consent3.p1')}
          part2={lt('welcome.requiredDetails.consent3.p2')}
          part3={lt('welcome.requiredDetails.consent3.p3')}
          onPressLink={explain}
        />
      </View>
      <Icon touchable testID="uaeftsBtn" accessibilityLabel={title} onPress={explain}>
        <InfoIcon />
      </Icon>
      <Sheet
        visible={isExplained}
        onDismiss={hide}
        icon={<InfoIcon />}
        title={title}
        text={lt('welcome.UEFTSInformationModal.description')}
        action={{ label: lt('actions.close'), onPress: hide }}
      />
    </View>
  )
}

/** The consents that an applicant gives by starting. */
export function Consents() {
  const lt = useLoanTranslation()
  const { slab } = useSlab()
  const of = (key: LoanKeyIn<'welcome.requiredDetails'>) => lt(`welcome.requiredDetails.${key}`)
  const blocks = {
    consent2: <ThreePartLinkText part1={`${of('consent2.p1')} ${of('consent2.p2')}`} part3={of('consent2.p3')} />,
    consent3: <UaeftsConsent />,
    consent5: <ThreePartLinkText part1={of('consent5.p1')} />,
  }
  return Object.entries(blocks).map(([name, words]) => (
    <View key={name} style={slab}>
      <Text variant="subtitle3">{lt(`welcome.requiredDetails.${name}.title`)}</Text>
      {words}
    </View>
  ))
}

export const LoanAnimation = ({ name }: { name: string }) => (
  <View style={styles.animation}>
    <LottieUrlView url={pictureUrl(`loans/lottie/${name}.json`)} autoPlay loop style={styles.frames} />
  </View>
)

export function WaitingAnimation() {
  const segment = useIsIslamicSegment()
  const brand = segment.isIslamic ? 'Islamic' : ''
  return <LoanAnimation name={`calculator${isOzaApp() ? 'Oza' : brand}`} />
}

const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  message: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  animation: { height: 200, alignItems: 'center' },
  frames: { width: 240, height: 200 },
})
