import type { ReactNode } from 'react'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ContactUs } from '@/core/components/products/ContactUs'
import { SuspendedUserInfo } from '@/core/gates/SuspendedUserInfo'
import { ContactUsTypes } from '@/core/components/products/contactTypes'
import { isSignInComplete } from '@/core/navigation/navigationService'
import { ROUTE_CMN_MESSAGE } from '@/core/navigation/routeNames'
import type { CheckedRoute, RouteName, ScreenProps } from '@/core/navigation/screenProps'
import { ResultPage } from './ResultPage'

/** The route parameter `info` of `ROUTE_CMN_MESSAGE`. The texts are translated already. */
export type MessageScreenInfo = {
  variant?: 'success' | 'info' | 'warning' | 'error'
  heading?: ReactNode
  subHeading?: ReactNode
  /** Where the main button leads: a route, or a function to call. Without this and `onBtnPress` it goes back. */
  navTo?: RouteName | (() => void)
  navData?: object
  btnText?: string
  /** Called before `navTo`. */
  onBtnPress?: () => void
  /** Without a label there is no second button. */
  btnText1?: string
  onBtn1Press?: () => void
  /** Shows how to contact the bank. Defaults to true before the sign-in, except for a success. */
  customerCare?: boolean
  /** Whether this screen opens a route in `navTo`. Otherwise `onBtnPress` has to. */
  internalNavigatorEnabled?: boolean
  /** Shows a suspended customer what is blocked, and how to unblock it. */
  notActive?: boolean
  /** Ends the journey, which is the default for a success. The back key then works like the main button. */
  closing?: boolean
}

type Props = ScreenProps<typeof ROUTE_CMN_MESSAGE>

/** The last page of a journey: the result, and where to go from here. */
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
    customerCare = variant !== 'success' && !isSignInComplete(),
    internalNavigatorEnabled = true,
    notActive = false,
    closing = false,
  } = route.params?.info ?? {}

  const goOn = () => {
    onBtnPress?.()
    if (typeof navTo === 'function') navTo()
    // Removes the message. If a screen with that name is still open, the app goes back to it, with these parameters.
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
