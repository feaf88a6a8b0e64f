import type { ReactNode } from 'react'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ContactUs } from '@/core/components/products/ContactUs'
import { SuspendedUserInfo } from '@/core/gates/SuspendedUserInfo'
import { ContactUsTypes } from '@/core/components/products/contactTypes'
import { isLetIn } from '@/core/navigation/navigationService'
import { ROUTE_CMN_MESSAGE } from '@/core/navigation/routeNames'
import type { CheckedRoute, RouteName, ScreenProps } from '@/core/navigation/screenProps'
import { ResultPage } from './ResultPage'

/** The route parameter `info` of `ROUTE_CMN_MESSAGE`; texts come translated. */
export type MessageScreenInfo = {
  variant?: 'success' | 'info' | 'warning' | 'error'
  heading?: ReactNode
  subHeading?: ReactNode
  /** Where the main button leads: a route, or something to do. Without this and `onBtnPress` it leads back. */
  navTo?: RouteName | (() => void)
  navData?: object
  btnText?: string
  /** Runs before `navTo`. */
  onBtnPress?: () => void
  /** Without a label there is no second button. */
  btnText1?: string
  onBtn1Press?: () => void
  /** Shows how to reach the bank, as it does unasked when somebody meets a failure before the sign-in. */
  customerCare?: boolean
  /** Whether a route in `navTo` is opened by this screen; otherwise `onBtnPress` does all. */
  internalNavigatorEnabled?: boolean
  /** Tells a suspended customer what is withheld and how to get it back. */
  notActive?: boolean
  /** It ends the journey, as a success does unasked; the back key then does what the main button does. */
  closing?: boolean
}

type Props = ScreenProps<typeof ROUTE_CMN_MESSAGE>

/** The page that journeys end on: how it went, and where to go from here. */
export default function CommonMessageScreen({ route, navigation }: Props) {
  const {
    variant = 'warning',
    heading,
    subHeading,
    navTo,
    navData,
    btnText = '',
    onBtnPress,
    btnText1,
    onBtn1Press,
    customerCare = variant !== 'success' && !isLetIn(),
    internalNavigatorEnabled = true,
    notActive = false,
    closing = false,
  } = route.params?.info ?? {}

  const goOn = () => {
    onBtnPress?.()
    if (typeof navTo === 'function') navTo()
    // In the message's place; a screen of that name that is still open is gone back to, and has its parameters.
    else if (internalNavigatorEnabled && navTo) navigation.replace(navTo as string as CheckedRoute, navData)
    else if (!onBtnPress) navigation.goBack()
  }
  useBackKey(closing ? goOn : undefined)

  return (
    <ResultPage
      variant={variant}
      title={heading}
      text={subHeading}
      secondary={!!btnText1 && { label: btnText1, onPress: onBtn1Press }}
      action={{ label: btnText, onPress: goOn }}
    >
      {customerCare && <ContactUs type={ContactUsTypes.SEGMENTED} />}
      {notActive && <SuspendedUserInfo showIcon header />}
    </ResultPage>
  )
}
