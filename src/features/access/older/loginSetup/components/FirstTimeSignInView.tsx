import { useTranslation } from 'react-i18next'
import { AppHeader } from '@/core/components'
import { ROUTE_CARD_AUTH } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { ThemeProvider, useTheme } from '@/core/theme/theme'
import { CallOut } from './CallOut'
import UsernameLoginScreen from '../../../signIn/screens/UsernameLoginScreen'

/** The first sign-in on a phone, with a link to create a user name. */
export function FirstTimeSignInView({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <UsernameLoginScreen
      navigation={navigation}
      header={<AppHeader hideRight headerText={t('signin.headerText')} />}
      postForm={
        // A light card on the dark page.
        <ThemeProvider theme={theme}>
          <CallOut onCallout={() => navigation.navigate(ROUTE_CARD_AUTH)} />
        </ThemeProvider>
      }
    />
  )
}
