import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Icon, Page, Section, Text, TextField, Touchable } from '@/core/components'
import {
  BriefcaseIcon,
  CarIcon,
  GraduationIcon,
  HeartIcon,
  HomeIcon,
  PlaneIcon,
  StarIcon,
  UmbrellaIcon,
} from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_OPEN_WISP_SAVER_SET_DREAM_AMOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { makeStyles } from '@/core/theme/theme'
import { saveWispSaverData } from '../state'

const DREAM_CATEGORIES = [
  ['HOUSE', 'dreamList.house', HomeIcon],
  ['CAR', 'dreamList.car', CarIcon],
  ['BUSINESS', 'dreamList.business', BriefcaseIcon],
  ['RETIREMENT', 'dreamList.retirement', UmbrellaIcon],
  ['MARRIAGE', 'dreamList.married', HeartIcon],
  ['EDUCATION', 'dreamList.education', GraduationIcon],
  ['OTHERS', 'dreamList.others', StarIcon],
  ['TRAVEL', 'dreamList.travel', PlaneIcon],
] as const

export default function DreamName({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen2')
  const styles = useStyles()
  const flexBasis = useLargeText() ? '100%' : '40%'
  const dispatch = useDispatch()
  const [dream, setDream] = useKept<{ dreamValue: string; dreamTitle: string }>(CUSTOMER, 'dream')
  const [dreamName, setDreamName] = useKept(CUSTOMER, 'dreamName', '')
  const isWrong = /[^A-Za-z0-9 ]/.test(dreamName)
  const goOn = () => {
    if (!dream) return
    dispatch(saveWispSaverData({ ...dream, dreamName }))
    navigation.navigate(ROUTE_CASA_OPEN_WISP_SAVER_SET_DREAM_AMOUNT)
  }
  return (
    <Page
      title={text('heading')}
      progress={1 / 4}
      heading={text('subHeading')}
      intro={text('selectDream')}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !dream || !dreamName.trim() || isWrong }}
    >
      <View role="radiogroup" aria-label={text('selectDream')} style={styles.tiles}>
        {DREAM_CATEGORIES.map(([dreamValue, key, Drawing]) => {
          const isChosen = dreamValue === dream?.dreamValue
          const dreamTitle = text(key)
          return (
            <Touchable
              key={dreamValue}
              role="radio"
              aria-checked={isChosen}
              onPress={() => setDream({ dreamValue, dreamTitle })}
              style={[styles.tile, { flexBasis }, isChosen && styles.chosen]}
            >
              <Icon themeVariant={isChosen ? undefined : 'neutral.BlueishGray'}>
                <Drawing />
              </Icon>
              <Text wrap variant={isChosen ? 'subtitle3' : undefined} grey={!isChosen}>
                {dreamTitle}
              </Text>
            </Touchable>
          )
        })}
      </View>
      <Section title={text('nameYourDream')}>
        <TextField
          label={text('textLabel')}
          value={dreamName}
          onChangeText={setDreamName}
          maxLength={20}
          error={isWrong && text('dreamNameErrorMessage')}
        />
      </Section>
    </Page>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
    tile: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      // On a short line, the longest word would be broken.
      paddingHorizontal: 12,
      paddingVertical: spacing.md,
      borderWidth: 1,
      borderRadius: radius.md,
      borderColor: theme.get('neutral.300'),
    },
    chosen: { borderColor: theme.get('neutral.900'), backgroundColor: theme.get('neutral.100') },
  }),
)
