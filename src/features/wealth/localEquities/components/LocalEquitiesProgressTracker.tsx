import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, ICON_SIZE, LineSeparator, Text, Touchable } from '@/core/components'
import { ArrowForwardIcon, CheckIcon, ClockIcon, InfoIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { useTheme } from '@/core/theme/theme'
import { ScreenVariant } from '../localEquitiesConstants'

type Props = {
  variant?: (typeof ScreenVariant)[keyof typeof ScreenVariant]
  /** The number issued in each step. In the confirmation, a step without one is still pending. */
  dfmObboardingValues?: (string | undefined)[]
}

const steps = ['step1', 'step2', 'step3']

/** The three numbers that an application results in. A press explains each. */
export function LocalEquitiesProgressTracker({
  variant = ScreenVariant.START_SCREEN,
  dfmObboardingValues = [],
}: Props) {
  const text = useTexts('codes.wealthOnboarding.localEquities.progressTracker')
  const theme = useTheme()
  const [sheetOpen, setSheetOpen] = useState(false)
  const [sheetStep, setSheetStep] = useState(0)
  const explain = (at: number) => {
    setSheetStep(at)
    setSheetOpen(true)
  }

  return (
    <View>
      {steps.map((step, at) => {
        const value = dfmObboardingValues[at]
        const isWaiting = variant === ScreenVariant.CONFIRMATION_SCREEN && !value
        const Glyph = variant === ScreenVariant.START_SCREEN ? ArrowForwardIcon : CheckIcon
        return (
          <Fragment key={step}>
            {at > 0 && <LineSeparator />}
            <Touchable onPress={() => explain(at)} style={styles.row}>
              {isWaiting ? (
                <Icon chip>
                  <ClockIcon />
                </Icon>
              ) : (
                <Icon chip colour={theme.get('onPrimary')} bgcolour={theme.get('primary')}>
                  <Glyph />
                </Icon>
              )}
              <View style={styles.words}>
                <Text variant="subtitle3">{text(`${step}.title`)}</Text>
                {(isWaiting || !!value) && <Text grey>{value || text('waiting')}</Text>}
              </View>
              <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
                <InfoIcon />
              </Icon>
            </Touchable>
          </Fragment>
        )
      })}
      <GotItInfoSheet
        showModel={sheetOpen}
        onDismiss={() => setSheetOpen(false)}
        icon={<InfoIcon />}
        title={text(`${steps[sheetStep]}.question`)}
        content={text(`${steps[sheetStep]}.desc`)}
        buttonLabel={text('cta.gotIt')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.md },
  words: { flex: 1, gap: spacing.xxs },
})
