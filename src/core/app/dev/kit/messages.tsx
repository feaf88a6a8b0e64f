/*
 * Shows banners, notices, error views, empty states and illustrations in one scroll-length column
 * within an OverlayHost. The pieces that need state or the Redux store sit in a component of their
 * own, which the exported one places among the pieces with fixed props. Some messages are sent by
 * handing dispatch to a helper, others are mounted and unmounted here by a flag.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Banner } from '@/core/components/banners/Banner'
import { Disclaimer } from '@/core/components/banners/Disclaimer'
import {
  ButtonList,
  ChipMessageRow,
  DetailAttribute,
  DismissableErrorBanner,
  FullWidthInfo,
  IllustrationView,
  NoPaymentModeWarning,
  WarningMessageBlock,
} from '@/core/components/older'
import { DismissibleNotice, FloatingErrorMessage } from '@/core/components/banners/FloatingErrorMessage'
import {
  errorFloatingMessage,
  successFloatingMessage,
  warningFloatingMessage,
} from '@/core/components/banners/floatingMessages'
import { InfoMessageRow } from '@/core/components/banners/InfoMessageRow'
import { InlineBanner } from '@/core/components/banners/InlineBanner'
import { BannerVariant } from '@/core/components/banners/looks'
import { OverlayHost } from '@/core/components/banners/Overlay'
import { StatusBannerCard } from '@/core/components/banners/StatusBannerCard'
import { Button } from '@/core/components/buttons/Button'
import { RetryError } from '@/core/components/errors/RetryError'
import { ScreenLoadError } from '@/core/components/errors/ScreenLoadError'
import { SomethingWentWrong } from '@/core/components/errors/SomethingWentWrong'
import { TapToRefresh } from '@/core/components/errors/TapToRefresh'
import {
  FaceIllustration,
  FingerprintIllustration,
  MaintenanceIllustration,
  NewNumberIllustration,
  UpdateIllustration,
} from '@/core/components/messages/illustrations'
import { NoRecord } from '@/core/components/messages/NoRecord'
import { StatusBadge } from '@/core/components/messages/StatusBadge'
import { UserMessage } from '@/core/components/messages/UserMessage'
import { Variants } from '@/core/components/messages/variants'
import { spacing } from '@/core/components/spacing/Spacer'

/**
 * Stands in wherever a piece wants a callback but the page has nothing to do. Being one constant,
 * it keeps the same identity between renders.
 */
const nothing = () => undefined

/**
 * Keeps the flags apart from the rest of the column, so that a press here renders this part again
 * and not the illustrations and error views around it. It calls useDispatch, so a Redux Provider
 * must be somewhere above it.
 */
function Banners() {
  // The three floating message helpers are plain functions that cannot call hooks themselves, so
  // each press passes them this dispatch along with the text.
  const dispatch = useDispatch()
  // The button sets it, which mounts the message, and onDismiss clears it, which unmounts it. A
  // press while the message is up changes nothing, because the flag is already true.
  const [floating, setFloating] = useState(false)
  // Works as the flag above does, but for the notice, so the two can be up together.
  const [notice, setNotice] = useState(false)
  // Starts as true, so the first error banner is there without a press. The banner receives the
  // setter itself and can hide itself through it. The second error banner has a fixed true and a
  // callback that does nothing, so its link leaves it in place.
  const [error, setError] = useState(true)
  // The inline banners come from the values of BannerVariant, so a variant added there gets a line
  // here. Each value is the React key, the variant and part of the text at once, so the values
  // must differ from one another.
  return (
    <>
      <Banner duration={5} />
      <Button onPress={() => successFloatingMessage(dispatch, 'Your new limit is active.')}>Success</Button>
      <Button onPress={() => warningFloatingMessage(dispatch, 'Your card expires this month.')}>Warning</Button>
      <Button onPress={() => errorFloatingMessage(dispatch, 'The transfer was not sent. Please try again.')}>
        Error
      </Button>
      <Button onPress={() => setFloating(true)}>Floating</Button>
      {floating && (
        <FloatingErrorMessage
          status="ok"
          error="Amount copied"
          rightMessage="AED 250"
          onDismiss={() => setFloating(false)}
        />
      )}
      <Button onPress={() => setNotice(true)}>Notice</Button>
      {notice && (
        <DismissibleNotice
          message="More than the daily limit"
          messageRight="AED 50,000"
          onClose={() => setNotice(false)}
        />
      )}
      <StatusBannerCard
        config={{ text: 'Your Emirates ID expires soon', subText: 'Update it now' }}
        onSelect={nothing}
      />
      <StatusBannerCard loading />
      {Object.values(BannerVariant).map((variant) => (
        <InlineBanner key={variant} variant={variant} message={`A line of the kind "${variant}" within a page.`} />
      ))}
      <DismissableErrorBanner
        showError={error}
        setShowError={setError}
        heading="Payment declined"
        message="There is not enough money on the account."
      />
      <DismissableErrorBanner showError message="With a link instead." dismissText="Dismiss" setShowError={nothing} />
      <Disclaimer heading="Good to know" content="A transfer abroad can't be called back once it has left." />
      <InfoMessageRow infoMessage="Transfers after 4 pm arrive on the next working day." />
      <FullWidthInfo title="Save on fees" text="Transfers between your own accounts are free." />
      <NoPaymentModeWarning />
    </>
  )
}

/**
 * Draws one badge for each value of Variants, so that row also grows with its source. The two
 * error views stand in boxes of fixed height, 560 and 360, because a child that fills its parent
 * has no height to fill in a column that grows with its content. The three illustrations are
 * passed as components, not as elements, and IllustrationView receives them that way.
 */
export default function Messages() {
  return (
    <OverlayHost>
      <View style={{ gap: spacing.md }}>
        <View style={{ flexDirection: 'row', gap: spacing.sm }}>
          {Object.values(Variants).map((variant) => (
            <StatusBadge key={variant} variant={variant} />
          ))}
        </View>
        <Banners />
        <TapToRefresh onTap={nothing} />
        <ChipMessageRow text="Your card is on its way" actionText="Track it" onPress={nothing} />
        <DetailAttribute label="Account number" value="1015 2034 5567" border />
        <UserMessage
          variant="success"
          heading="Your money is on its way"
          subHeading="AED 2,500.00 will reach Sara Haddad today."
        />
        <SomethingWentWrong />
        <WarningMessageBlock text="Nothing to pay with" subText="Open an account first." buttonText="Open an account" />
        <NoRecord title="No transactions yet" message="What you spend and receive will show here." />
        <View style={{ flexDirection: 'row' }}>
          <MaintenanceIllustration width={160} />
          <UpdateIllustration width={160} />
        </View>
        {[FaceIllustration, FingerprintIllustration, NewNumberIllustration].map((Illustration, at) => (
          <IllustrationView key={at} Illustration={Illustration} />
        ))}
        <View style={{ height: 560 }}>
          <ScreenLoadError onRetry={nothing} />
        </View>
        <View style={{ height: 360 }}>
          <RetryError title="No answer" description="The terms could not be loaded." handleRetry={nothing} />
        </View>
        <ButtonList buttons={[{ btnText: 'First' }, { btnText: 'Second', transparent: true }]} />
      </View>
    </OverlayHost>
  )
}
