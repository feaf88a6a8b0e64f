import type { ReactNode } from 'react'
import { ContactUs } from '@/core/components/products/ContactUs'
import { SuspendedUserInfo } from '@/core/gates/SuspendedUserInfo'
import { ContactUsTypes } from '@/core/components/products/contactTypes'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ResultPage } from './ResultPage'

/** The route parameter `info` of `ROUTE_CMN_MESSAGE`; texts come translated. */
export type MessageScreenInfo = {
  variant?: 'success' | 'warning' | 'error'
  heading?: ReactNode
  subHeading?: ReactNode
  /** Where the main button leads: a route, or something to do. */
  navTo?: string | (() => void)
  navData?: Record<string, unknown>
  btnText?: string
  /** Runs before `navTo`. */
  onBtnPress?: () => void
  /** Without a label there is no second button. */
  btnText1?: string
  onBtn1Press?: () => void
  /** Shows how to reach the bank. */
  customerCare?: boolean
  /** Whether a route in `navTo` is opened by this screen; otherwise `onBtnPress` does all. */
  internalNavigatorEnabled?: boolean
  /** Tells a suspended customer what is withheld and how to get it back. */
  notActive?: boolean
}

type Props = ScreenProps<{ info?: MessageScreenInfo }>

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
    customerCare = false,
    internalNavigatorEnabled = true,
    notActive = false,
  } = route.params?.info ?? {}

  const goOn = () => {
    onBtnPress?.()
    if (typeof navTo === 'function') navTo()
    // A screen of that name that is still open is gone back to.
    else if (internalNavigatorEnabled && navTo) navigation.navigate(navTo, navData, { pop: true })
  }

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
