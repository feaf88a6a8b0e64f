import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { AnalyticEventType, AnalyticsClickAction, AnalyticsProvider } from '@/core/analytics/types'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { reach, Touchable } from '@/core/components/buttons/Touchable'
import { SegmentLogo } from '@/core/components/logos/SegmentLogo'
import { GUTTER } from '@/core/components/scales'
import { LanguageSelection } from '@/core/components/sheets/LanguageSelection'
import { Spacer } from '@/core/components/spacing/Spacer'
import { FONT_FAMILY_BOLD } from '@/core/components/typography/fonts'
import { Text } from '@/core/components/typography/Text'
import { InputUnlocked } from '@/core/navigation/inputLock'
import { goBackToPreviousRoute } from '@/core/navigation/navigationService'
import { selectLanguage } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { AppHeaderProps } from './AppHeader'
import { useBackKey } from './useBackKey'

type Props = AppHeaderProps & { leftTappable?: boolean }

/** The header before sign-in: the segment's logo, and a link to the other language. */
export function AppHeaderWithLanguage({ disableBack = false, hideRight = false }: Props) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { fireEvents } = useAnalytics()
  const english = useAppSelector((state) => state.app.setup.lang) === 'en'
  const [open, setOpen] = useState(false)

  useBackKey(() => {
    const providers = [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA]
    fireEvents([{ eventName: AnalyticsClickAction.BACK, providers }], AnalyticEventType.CLICK_ACTION)
    if (!disableBack) goBackToPreviousRoute()
  })

  return (
    <InputUnlocked>
      <View>
        <LanguageSelection
          visible={open}
          onDismiss={() => setOpen(false)}
          onSave={({ code }) => dispatch(selectLanguage(code))}
        />
        <Spacer size="xs" />
        <View
          style={{
            height: 90,
            paddingHorizontal: GUTTER,
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: 'space-between',
          }}
        >
          <SegmentLogo />
          {!hideRight && (
            <Touchable onPress={() => setOpen(!open)} style={reach(24)}>
              <Text style={{ fontFamily: FONT_FAMILY_BOLD, fontSize: 16, lineHeight: 24 }}>
                {t(english ? 'prelaunch.language.arabic' : 'prelaunch.language.english')}
              </Text>
            </Touchable>
          )}
        </View>
      </View>
    </InputUnlocked>
  )
}
