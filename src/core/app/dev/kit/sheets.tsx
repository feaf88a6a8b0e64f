/*
 * Offers a button for each kind of sheet and draws the sheets below the buttons. One table maps a
 * name to a function that draws the sheet, and one string of state says which name is open. Every
 * function gets its own visibility and a shared way to close, so a new entry in the table is
 * enough to add both button and sheet.
 */
import { type ReactNode, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { CustomTextInput } from '@/core/components/forms/CustomTextInput'
import { CardIcon } from '@/core/components/icons/drawings'
import { BottomButtonBar, DetailAttribute, FooterButton, Modal } from '@/core/components/older'
import { AlertSheet } from '@/core/components/sheets/AlertSheet'
import { AnimatedSlideUp } from '@/core/components/sheets/AnimatedSlideUp'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { LanguageSelection } from '@/core/components/sheets/LanguageSelection'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { SlideUpSheet } from '@/core/components/sheets/SlideUpSheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { JourneyExitConfirmSheet } from '@/core/gates/JourneyExitConfirmSheet'

/**
 * Draws one sheet. It is called on every render, also while the sheet is closed, so it has to pass
 * visible on or return nothing when it is false.
 */
type Sheet = (visible: boolean, close: () => void) => ReactNode

/**
 * Runs from "Account 1" with AED 1,250.00 to "Account 24" with AED 24,250.00. The elements are
 * made once and reused by several sheets, which React allows because elements are never changed.
 */
const rows = Array.from({ length: 24 }, (_, at) => (
  <DetailAttribute key={at} label={`Account ${at + 1}`} value={`AED ${at + 1},250.00`} border />
))

/**
 * The keys are button captions, React keys and the values of the open state at the same time, so
 * they must stay unique and not be empty.
 */
const sheets: Record<string, Sheet> = {
  // Both buttons and the dismissal do the same here: they close the sheet.
  AlertSheet: (visible, close) => (
    <AlertSheet
      visible={visible}
      leftIcon={<CardIcon />}
      title="Block this card?"
      message="Payments with it will be declined until you unblock it. Your standing orders go on."
      actionLabel="Block the card"
      secondaryBtn="Keep it active"
      onSelect={close}
      onSecondaryBtnPress={close}
      onDismiss={close}
    />
  ),
  JourneyExitConfirmSheet: (visible, close) => <JourneyExitConfirmSheet visible={visible} onClose={close} />,
  // The sentence has 34 characters with its trailing space, so 90 repetitions make 3,060, enough
  // to need scrolling.
  SlideUp: (visible, close) => (
    <SlideUp visible={visible} backdrop topbar onDismiss={close}>
      <Text variant="heading5" role="heading">
        A longer text
      </Text>
      <Text variant="paragraph3">{'It scrolls where it does not fit. '.repeat(90)}</Text>
    </SlideUp>
  ),
  'SlideUp with a field': (visible, close) => (
    <SlideUp visible={visible} backdrop topbar useViewInContent onDismiss={close}>
      <View style={{ gap: spacing.md }}>
        <Text variant="heading5" role="heading">
          Name your goal
        </Text>
        <CustomTextInput label="Goal" placeholder="Holiday" />
        <Button onPress={close}>Save</Button>
      </View>
    </SlideUp>
  ),
  // Takes only the first three rows, to show the sheet with short content.
  SlideUpSheet: (visible, close) => (
    <SlideUpSheet show={visible} title="Choose an account" onDismiss={close}>
      {rows.slice(0, 3)}
    </SlideUpSheet>
  ),
  AnimatedSlideUp: (visible, close) => (
    <AnimatedSlideUp aria-label="What I have" visible={visible} backdrop topbar onDismiss={close}>
      <Modal.ModalInfoHeader label="What I have" value="AED 128,400.50" />
      <ScrollView>{rows}</ScrollView>
    </AnimatedSlideUp>
  ),
  'AnimatedSlideUp in full view': (visible, close) => (
    <AnimatedSlideUp aria-label="Accounts" visible={visible} fullView backdrop topbar onDismiss={close}>
      <ScrollView>{rows}</ScrollView>
    </AnimatedSlideUp>
  ),
  LanguageSelection: (visible, close) => <LanguageSelection visible={visible} onDismiss={close} onSave={close} />,
  ThemeSelection: (visible, close) => <Modal.ThemeSelection visible={visible} activeLang="ISLAMIC" onDismiss={close} />,
  FullScreen: (visible, close) => (
    <FullScreen aria-label="A page" visible={visible} onDismiss={close}>
      <View style={{ flex: 1, padding: spacing.lg, backgroundColor: '#fff' }}>
        <Button onPress={close}>Close</Button>
      </View>
    </FullScreen>
  ),
  // This one gets no visible prop, so it is mounted only while its name is open. It is drawn in a
  // box of 400 within the page and leaves when another name is opened.
  BottomSheet: (visible) =>
    visible && (
      <View style={{ height: 400 }}>
        <Modal.BottomSheet renderContent={<Text>It rests at two heights.</Text>} />
      </View>
    ),
}

export default function Sheets() {
  // Empty means that no sheet is open. Since it is a single name, opening one sheet closes the one
  // before. The closed sheets stay mounted and see visible change, rather than disappearing from
  // the tree.
  const [open, setOpen] = useState('')
  return (
    <>
      <View style={{ gap: spacing.sm }}>
        {Object.keys(sheets).map((name) => (
          <Button key={name} transparent onPress={() => setOpen(name)}>
            {name}
          </Button>
        ))}
      </View>
      <BottomButtonBar buttonLabel="Continue" showSecondaryTopButton secondaryTopButtonLabel="Save for later" />
      <FooterButton primary label="Accept" secondary labelSecondary="Decline" />
      {Object.entries(sheets).map(([name, draw]) => (
        <View key={name}>{draw(open === name, () => setOpen(''))}</View>
      ))}
    </>
  )
}
