import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { Page, Text, Touchable } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN,
  ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE,
  ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useIsInFront } from '@/core/navigation/useIsInFront'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { isBlow } from '../breath'
import { Candle } from '../components/Candle'
import { birthdayIssueCoupon, type BirthdayProgramErrorCodes, type Coupon } from '../state'
import { useBirthdayProgram } from '../useBirthdayProgram'
import { useMicrophone } from '../useMicrophone'

/** The voucher was already issued, or none is left. A retry wouldn't help, but the draw is still available. */
const withoutVoucher: ReadonlySet<string> = new Set<BirthdayProgramErrorCodes>([
  'E_BDAY_COUPON_ISSUED',
  'E_BDAY_NO_AVAILABLE_COUPON',
])

/** Listens to the microphone while mounted. */
function Listening({ onBlow }: { onBlow: () => void }) {
  useMicrophone((samples) => isBlow(samples) && onBlow())
  return null
}

export default function BlowCandleScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.birthdayProgram.blowCandle')
  const { isElite, dontShowBirthdayProgramInSession } = useBirthdayProgram()
  const isInFront = useIsInFront()
  const [isBlown, setIsBlown] = useState(false)
  const held = useAppSelector((state) => state.birthday.issueCoupon.response)
  const blow = () => setIsBlown(true)

  const goOn = (coupon?: Coupon | null) => {
    dontShowBirthdayProgramInSession()
    if (coupon) navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_GET_CODE, { coupon })
    else navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_ONE_SURPRISE_LEFT)
  }
  useOnMount(() => held && goOn(held))
  const { send, waiting } = useOrder(birthdayIssueCoupon, {
    lost: { subHeading: t('codes.oza.birthdayProgram.lostCoupon') },
    onSuccess: goOn,
    onError: ({ errorCode }): void =>
      withoutVoucher.has(errorCode ?? '')
        ? goOn()
        : navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_ERROR_SCREEN, { errorCode, onPress: () => send() }),
  })

  return (
    <Page
      title={text('header')}
      onBack={false}
      onExit={false}
      action={
        isBlown && {
          label: text('button'),
          loading: waiting,
          onPress: () => (isElite && !held ? send() : goOn(held)),
        }
      }
    >
      {!isBlown && isInFront && <Listening onBlow={blow} />}
      <Touchable pressedOpacity={1} onPress={isBlown ? undefined : blow} style={styles.night}>
        <Candle isBlown={isBlown} />
        <Text aria-live="polite" variant="subtitle1" align="center" color="#fff">
          {text(isBlown ? 'done' : 'blow')}
        </Text>
      </Touchable>
    </Page>
  )
}

const styles = StyleSheet.create({
  night: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xl,
    padding: spacing.lg,
    overflow: 'hidden',
    borderRadius: radius.xl,
    backgroundColor: '#2b1a5e',
  },
})
