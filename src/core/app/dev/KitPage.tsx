import { type ComponentType, lazy, Suspense, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { Loader } from '@/core/components/loaders/Loader'
import { radius } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { changeLanguage, currentLanguage, isRightToLeft } from '@/core/i18n/texts'
import { setPageLanguage } from '@/core/platform/layoutDirection'
import { ThemeProvider, useTheme } from '@/core/theme/theme'
import { type Segment, THEMES, USERTYPES } from '@/themes/segments'
import { getSelectedTheme, segmentThemes } from '@/themes/selectTheme'

type Context = { keys(): string[]; (file: string): Promise<{ default: ComponentType }> }

// Each file of the folder is a section and shows one family of components in its states.
const files = (require as unknown as { context(...values: unknown[]): Context }).context(
  './kit',
  false,
  /\.tsx$/,
  'lazy',
)
const sections = Object.fromEntries(
  Array.from(files.keys(), (file) => [file.replace(/^\.\/|\.tsx$/g, ''), lazy(() => files(file))]),
)

type ChoiceProps = { label: string; chosen: boolean; onPress: () => void }

function Choice({ label, chosen, onPress }: ChoiceProps) {
  const theme = useTheme()
  return (
    <Touchable
      onPress={onPress}
      role="radio"
      aria-checked={chosen}
      style={[styles.choice, { backgroundColor: theme.get(chosen ? 'neutral.900' : 'neutral.300') }]}
    >
      <Text variant="caption2" color={theme.get(chosen ? 'onPrimary' : 'text')}>
        {label}
      </Text>
    </Touchable>
  )
}

/** Every component of the kit, a section at a time, in any segment and language. */
export default function KitPage({ route }: { route: { params?: { section?: string } } }) {
  const [section, setSection] = useState(route.params?.section ?? 'defaults')
  const theme = useTheme()
  const [segment, setSegment] = useState(
    Object.entries(segmentThemes).find(([, { colors }]) => colors === theme.colors)?.[0] ?? THEMES.CONVENTIONAL,
  )
  const [language, setLanguage] = useState(currentLanguage())
  const Section = sections[section]

  const switchLanguage = () => {
    const other = language === 'ar' ? 'en' : 'ar'
    setPageLanguage(other)
    changeLanguage(other).then(() => setLanguage(other))
  }

  return (
    <ThemeProvider theme={getSelectedTheme({ userSegments: segment, userType: USERTYPES.RETAIL, countryCode: 'AE' })}>
      <View key={language} style={styles.page} {...{ dir: isRightToLeft(language) ? 'rtl' : 'ltr' }}>
        <ScrollView horizontal style={styles.bar} contentContainerStyle={styles.choices}>
          {Object.keys(sections).map((name) => (
            <Choice key={name} label={name} chosen={name === section} onPress={() => setSection(name)} />
          ))}
        </ScrollView>
        <ScrollView horizontal style={styles.bar} contentContainerStyle={styles.choices}>
          <Choice label={language === 'ar' ? 'English' : 'العربية'} chosen={false} onPress={switchLanguage} />
          {Object.values(THEMES).map((name: Segment) => (
            <Choice key={name} label={name} chosen={name === segment} onPress={() => setSegment(name)} />
          ))}
        </ScrollView>
        <ScrollView contentContainerStyle={styles.section} keyboardShouldPersistTaps="handled">
          <Suspense fallback={<Loader />}>{Section && <Section />}</Suspense>
        </ScrollView>
      </View>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  bar: { flexGrow: 0, flexShrink: 0 },
  choices: { gap: 8, padding: 8 },
  choice: { borderRadius: radius.round, paddingHorizontal: 12, paddingVertical: 4 },
  section: { flexGrow: 1, padding: 24 },
})
