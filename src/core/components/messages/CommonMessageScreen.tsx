import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Base } from '@/core/components/layouts/Base'
import { ContactUs } from '@/core/components/products/ContactUs'
import { Spacer } from '@/core/components/spacing/Spacer'
import { SuspendedUserInfo } from '@/core/gates/SuspendedUserInfo'
import { ContactUsTypes } from '@/core/components/products/contactTypes'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { UserMessage } from './UserMessage'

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
    <Base>
      <ScrollView style={styles.words} alwaysBounceVertical={false}>
        <UserMessage flexGrow={0} variant={variant} heading={heading} subHeading={subHeading} />
        {customerCare && <ContactUs type={ContactUsTypes.SEGMENTED} />}
        {customerCare && notActive && <Spacer size="lg" />}
        {notActive && <SuspendedUserInfo showIcon header />}
      </ScrollView>
      <Spacer size="md" />
      {!!btnText1 && (
        <>
          <Button transparent onPress={onBtn1Press}>
            {btnText1}
          </Button>
          <Spacer size="sm" />
        </>
      )}
      <Button primary onPress={goOn}>
        {btnText}
      </Button>
    </Base>
  )
}

const styles = StyleSheet.create({ words: { flex: 1 } })
