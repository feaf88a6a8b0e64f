import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Card, Icon, Text } from '@/core/components'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Awaited } from '@/core/components/loaders/InTurn'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_OZA_BIRTHDAY_PROGRAM_STACK } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useSession } from '@/core/session/useSession'
import { useIsLoading } from '@/core/state/useIsLoading'
import { campaignUrl, Drawing } from '../../shared/pictures'
import '../../texts'
import { isBdayDateToday, showBdayProgram } from '../birthdayDateHelpers'
import { useBirthdayProgram } from '../useBirthdayProgram'

/** The invitation on the home, shown around the birthday while the bank still has a surprise for the customer. */
export function BirthdayEntry({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { dateOfBirth = '' } = useSession().sessionInfo
  const { birthday, record, birthdayProgramRequest } = useBirthdayProgram()
  const isDue = showBdayProgram(dateOfBirth) && !birthday.response.dontShowInSession
  const isAwaited = useIsLoading({ ...birthday, response: record })
  useOnFocus(() => {
    if (isDue && !record && !birthday.loading) birthdayProgramRequest()
  }, isDue)
  if (!isDue) return null
  if (!record) return isAwaited && <Awaited />
  return (
    <Card.Base
      flat
      bgColor="#2b1a5e"
      style={styles.card}
      onPress={() => navigation.navigate(ROUTE_OZA_BIRTHDAY_PROGRAM_STACK)}
    >
      <Drawing uri={campaignUrl('birthdayProgram/Icons/cake.svg')} width={64} height={64} />
      <View style={styles.words}>
        <Text variant="subtitle2" color="#fff">
          {t(
            isBdayDateToday(dateOfBirth)
              ? 'codes.oza.birthdayProgram.entry.today'
              : 'codes.oza.birthdayProgram.entry.around',
          )}
        </Text>
        <Text variant="paragraph5" color="#fff">
          {t('codes.oza.birthdayProgram.entry.text')}
        </Text>
      </View>
      <Icon size={20} colour="#fff">
        <ChevronForwardIcon />
      </Icon>
    </Card.Base>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    marginHorizontal: GUTTER,
    marginBottom: spacing.lg,
  },
  words: { flex: 1, gap: spacing.xxs },
})
