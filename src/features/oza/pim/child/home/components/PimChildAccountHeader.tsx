import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AvatarImage, Balance, Icon, LineSeparator, Permission, Text, Touchable } from '@/core/components'
import { SettingsIcon } from '@/core/components/icons/drawings'
import { shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import { useTexts } from '@/core/i18n/useTexts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_PIMCHILD_AVATARS } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { aed, sumAmounts } from '@/core/utils/amounts'
import { savedAvatarOf } from '../../../shared/constants'
import { useGreeting } from '../../avatars/useAvatarChange'
import { Fact } from '../../../shared/Fact'
import { Tile } from '../../components/cards'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'

const changeAvatar = () => navigate(ROUTE_PIMCHILD_AVATARS)

/** The child's avatar and name, on the brand's picture. */
export function PimChildAccountHeader({ openProfile }: { openProfile: () => void }) {
  const { t } = useTranslation()
  const { avatarLink } = usePimChildAccountDetails()
  const greeting = useGreeting()
  return (
    <View style={styles.row}>
      <Permission restrictKeys={[ActionKeys.ACCOUNTS_VIEW]}>
        <AvatarImage
          url={savedAvatarOf(avatarLink)}
          chipSize={62}
          isEdit
          onEdit={changeAvatar}
          onSelect={changeAvatar}
        />
        <Heading variant="heading4Bold" color="#ffffff" style={styles.name}>
          {greeting}
        </Heading>
      </Permission>
      <Touchable aria-label={t('kit.profile')} onPress={openProfile}>
        <Icon chip chipSize={44} bgcolour="#ffffff">
          <SettingsIcon />
        </Icon>
      </Touchable>
    </View>
  )
}

/** The child's spendable money, savings and total. */
export function Balances() {
  const text = useTexts('codes.oza.pim.child.dashboard.acountDetails')
  const { primaryAccountBalance, currentSavings } = usePimChildAccountDetails()
  return (
    <Tile style={styles.raised}>
      {primaryAccountBalance !== undefined && (
        <>
          <View>
            <Text grey>{text('myAccount')}</Text>
            <Balance size="page" currency="AED" amount={primaryAccountBalance} />
          </View>
          <LineSeparator />
        </>
      )}
      <Fact label={text('savingsBalance')} value={aed(currentSavings)} />
      {primaryAccountBalance !== undefined && (
        <Fact label={text('totalAmount')} value={aed(sumAmounts([primaryAccountBalance, currentSavings]))} />
      )}
    </Tile>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spacing.md },
  name: { flex: 1 },
  raised: { boxShadow: shadow.mid },
})
