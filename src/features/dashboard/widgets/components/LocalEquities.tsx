import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button, Permission, TitledText } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { NAVIGATOR_LOCAL_EQUITIES } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { makeStyles } from '@/core/theme/theme'
import { Trading } from '@/features/wealth/localEquities/components/illustrations'
import { velmoraSecurityOnboardingEligibilityClear } from '@/features/wealth/localEquities/state'
import type { HomeWidgetProps } from '../types'

/** Invites the customer to trade on the local stock markets. */
export function LocalEquities({ navigation }: HomeWidgetProps) {
  const text = useTexts('products.localEquities')
  const dispatch = useDispatch()
  const styles = useStyles()
  const open = () => {
    dispatch(velmoraSecurityOnboardingEligibilityClear())
    navigation.navigate(NAVIGATOR_LOCAL_EQUITIES)
  }
  return (
    <Permission restrictKeys={[ActionKeys.LOCAL_EQUITIES]}>
      <View testID="LocalEquitiesStaticTile" style={styles.tile}>
        <View style={styles.words}>
          <TitledText title={text('nfHeading')} text={text('nfSubheading')} />
          <Button small size="xs" style={styles.button} onPress={open}>
            {text('ctaTitle')}
          </Button>
        </View>
        <Trading width={104} />
      </View>
    </Permission>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    tile: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      padding: spacing.md,
      marginBottom: spacing.md,
      borderWidth: 1,
      borderColor: theme.get('neutral.300'),
      borderRadius: radius.lg,
      backgroundColor: theme.get('surface'),
    },
    words: { flex: 1, gap: spacing.xs },
    button: { alignSelf: 'flex-start', marginTop: spacing.sm },
  }),
)
