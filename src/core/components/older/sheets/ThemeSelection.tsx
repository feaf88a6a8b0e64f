/*
 * Shows a sheet with a switch for the easy-read mode and a list of themes. It holds no choice
 * itself: the switch shows what the caller passes in, while `Checked` keeps its own tick. Both
 * report a change at once through their callbacks, so the caller has to apply it.
 */
import { StyleSheet, View } from 'react-native'
import { useTranslation } from 'react-i18next'
import { Switch } from '@/core/components/forms/Switch'
import { Checked } from '@/core/components/older/lists/Checked'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Underlined } from '@/core/components/titles/Underlined'
import { Text } from '@/core/components/typography/Text'
import { SlideUp, type SlideUpProps } from '@/core/components/sheets/SlideUp'

/** These codes are passed to `onThemeSelection`. */
const themes = [
  { code: 'CONV', label: 'Conventional' },
  { code: 'CONV_GOLD', label: 'Conventional Gold' },
  { code: 'CONV_PVT', label: 'Conventional Private' },
  { code: 'ISLAMIC', label: 'Islamic' },
  { code: 'ISL_GOLD', label: 'Islamic Gold' },
  { code: 'ISL_PVT', label: 'Islamic Private' },
  { code: 'OZA', label: 'Oza' },
  { code: 'OZA_SIMPLE', label: 'Oza Simple' },
]

/**
 * Further properties go to `SlideUp` after the defaults set here, so a caller can replace
 * `backdrop`, `topbar` or `scrolls`. `onSave` is taken out first and so doesn't reach the sheet.
 */
type Props = SlideUpProps & {
  /** The code of the selected theme. */
  activeLang?: string
  /**
   * Drives the easy-read switch. The new value is the opposite of this property, so the switch
   * keeps its old position until the caller passes the changed one.
   */
  isDarkMode?: boolean
  /**
   * `activeLang` only sets the first tick in `Checked`. While that list stays mounted, the tick
   * follows presses and not this property.
   */
  onThemeSelection?: (theme: { code: string; label: string }, index: number) => void
  onDarkModeChange?: (isDarkMode: boolean) => void
  /** Ignored: a choice takes effect immediately. */
  onSave?: () => void
}

/** Offers the app's themes and an easy-read mode. */
export function ThemeSelection({
  visible = false,
  activeLang,
  isDarkMode = false,
  onThemeSelection,
  onDarkModeChange,
  onSave: _onSave,
  ...sheet
}: Props) {
  const { t } = useTranslation()
  return (
    <SlideUp backdrop topbar scrolls={false} visible={visible} {...sheet}>
      <Underlined text={t('settings.theme.choose')} />
      <View style={styles.row}>
        <Text>{t('settings.theme.easyRead')}</Text>
        <Switch
          value={isDarkMode}
          color="#000"
          aria-label={t('settings.theme.easyRead')}
          onValueChange={() => onDarkModeChange?.(!isDarkMode)}
        />
      </View>
      <Checked data={themes} active={activeLang} onSelection={onThemeSelection} />
      <Spacer size="lg" />
    </SlideUp>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.md },
})
