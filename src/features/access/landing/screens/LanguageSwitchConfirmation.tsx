import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { AppTitledHeader, Button, Layout, Spacer, Text } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Language, selectLanguage } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useTheme } from '@/core/theme/theme'

/** Shows the language of the app and switches to the other one. */
export default function LanguageSwitchConfirmation({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const theme = useTheme()
  const isEnglish = useAppSelector((state) => state.app.setup.lang) === Language.English
  const goBack = () => navigation.goBack()
  return (
    <Layout.Scrollable
      header={<AppTitledHeader title={t('moreScreen.appLanguageText')} hideRight handleLeft={goBack} />}
    >
      <View style={styles.middle}>
        <View style={[styles.letter, { backgroundColor: theme.get('action.50') }]} aria-hidden>
          <Text
            color={theme.get('action')}
            maxFontSizeMultiplier={1.2}
            style={[styles.glyph, !isEnglish && styles.arabic]}
          >
            {isEnglish ? 'A' : 'ع'}
          </Text>
        </View>
        <Spacer size="lg" />
        <Text variant="heading5" align="center" role="heading">
          {t('appLanguage.title')}
        </Text>
        <Spacer size="sm" />
        <Text variant="paragraph4" align="center" heighted grey>
          {t('appLanguage.description')}
        </Text>
      </View>
      <Button transparent onPress={goBack}>
        {t(isEnglish ? 'prelaunch.language.continueEnglish' : 'prelaunch.language.continueArabic')}
      </Button>
      <Spacer size="sm" />
      <Button onPress={() => dispatch(selectLanguage(isEnglish ? Language.Arabic : Language.English))}>
        {t(isEnglish ? 'prelaunch.language.switchToArabic' : 'prelaunch.language.switchToEnglish')}
      </Button>
    </Layout.Scrollable>
  )
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  letter: { width: 120, height: 120, borderRadius: 60, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontSize: 56, lineHeight: 80 },
  // The Arabic letter sits lower on its line.
  arabic: { marginTop: -28 },
})
