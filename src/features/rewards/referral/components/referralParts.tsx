import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AvatarText, CHIP_SIZE, Icon, ICON_SIZE, Link, Touchable } from '@/core/components'
import { CheckIcon, ClockIcon, InfoIcon, PiggyBankIcon, SendIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { textsIn } from '@/core/i18n/texts'
import { ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { makeStyles } from '@/core/theme/theme'
import { formatCurrency } from '@/core/utils/amounts'
import { sendWhatsAppReminder } from '@/core/utils/outsideApps'
import { Framed, TileLine } from '../../shared/tiles'
import { reminderOf, statusText } from '../referrals'
import { type Referral, ReferralStatusCodes } from '../state'

const referralText = textsIn('codes.oza.referral')

/** The total earnings. Pressing the card explains them. */
export function AmountEarnedCard({ amount = 0 }: { amount?: number }) {
  const styles = useStyles()
  const [isExplaining, setIsExplaining] = useState(false)
  return (
    <>
      <Touchable onPress={() => setIsExplaining(true)} style={styles.earned}>
        <TileLine
          left={
            <Icon size={ICON_SIZE.XXL} themeVariant="primary">
              <PiggyBankIcon />
            </Icon>
          }
          title={referralText('my_earnings.amount', { amount: formatCurrency(amount, 'AED') })}
          desc={referralText('my_earnings.earned')}
          right={
            <Icon themeVariant="primary">
              <InfoIcon />
            </Icon>
          }
        />
      </Touchable>
      <GotItInfoSheet
        showModel={isExplaining}
        title={referralText('my_earnings.alert.title')}
        content={referralText('my_earnings.alert.message')}
        buttonLabel={referralText('my_earnings.alert.action_label')}
        onDismiss={() => setIsExplaining(false)}
      />
    </>
  )
}

export function MyEarningReferralCardItem({ referred }: { referred: Referral }) {
  const styles = useStyles()
  const navigation = useNavigation()
  const { referralName = '', referralMobileNo = '', referralStatus } = referred
  const reminder = reminderOf(referred)
  const isFunded = referralStatus === ReferralStatusCodes.ACCOUNT_OPENED_AND_FUNDED
  const write = () => sendWhatsAppReminder(referralMobileNo, reminder ?? '')
  return (
    <Framed>
      <View style={styles.line}>
        <Touchable
          onPress={() => navigation.navigate(ROUTE_REFERRAL_AND_EARN_PROCESS_STATUS, { referred })}
          style={styles.words}
        >
          <TileLine left={<AvatarText label={referralName} />} title={referralName} desc={statusText(referralStatus)} />
        </Touchable>
        {(isFunded || !!reminder) && (
          <Icon
            touchable
            size={ICON_SIZE.L}
            themeVariant={isFunded ? 'semantic.success' : 'neutral.BlueishGray'}
            aria-label={referralText('my_earnings.write_to', { name: referralName })}
            onPress={write}
          >
            {isFunded ? <CheckIcon /> : referralStatus === ReferralStatusCodes.REFERRED ? <SendIcon /> : <ClockIcon />}
          </Icon>
        )}
      </View>
      {!!reminder && (
        <Link
          text={referralText('my_earnings.send_reminder')}
          about={referralName}
          onPress={write}
          style={styles.reminder}
        />
      )}
    </Framed>
  )
}

type TrackProps = { mark: ReactNode; isLast: boolean; children: ReactNode }

/** One step on a track, with the line to the next one. */
export function TrackStop({ mark, isLast, children }: TrackProps) {
  const styles = useStyles()
  return (
    <View accessible style={styles.stop}>
      <View style={styles.rail}>
        {mark}
        {!isLast && <View style={styles.connector} />}
      </View>
      <View style={[styles.words, !isLast && styles.beforeNext]}>{children}</View>
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    earned: { padding: spacing.md, borderRadius: radius.lg, backgroundColor: theme.get('primary.50') },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    words: { flex: 1 },
    reminder: { alignSelf: 'flex-start', marginStart: CHIP_SIZE.S + spacing.md },
    stop: { flexDirection: 'row', gap: spacing.md },
    rail: { alignItems: 'center' },
    connector: { flex: 1, width: 1, marginVertical: spacing.xs, backgroundColor: theme.get('neutral.BlueishGray') },
    beforeNext: { paddingBottom: spacing.xl },
  }),
)
