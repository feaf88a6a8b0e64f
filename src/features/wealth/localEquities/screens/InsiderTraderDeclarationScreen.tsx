import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { CheckField, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { usePostInsiderAnswers } from '../components/QuestionnaireStep'
import { Step } from '../components/Step'
import { useLocalEquities } from '../hooks'

export default function InsiderTraderDeclarationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.insideTrader.declaration')
  const prepared = useLocalEquities().quesionsInDeclaration.selectedItem
  const [isDeclared, setIsDeclared] = useState(false)
  const { send, waiting } = usePostInsiderAnswers({ navigation })
  return (
    <Step
      title={text('header')}
      heading={text('title')}
      progress={0.125}
      action={{
        label: t('codes.wealthOnboarding.acceptAndProceed'),
        onPress: () => prepared && send(prepared),
        disabled: !isDeclared || !prepared,
        loading: waiting,
      }}
    >
      {(['point1', 'point2', 'point3'] as const).map((point) => (
        <View key={point} style={styles.point}>
          <Text heighted>•</Text>
          <Text heighted wrap>
            {text(point)}
          </Text>
        </View>
      ))}
      <CheckField label={text('declareText')} value={isDeclared} onChange={setIsDeclared} />
      <Text grey variant="paragraph5">
        {text('declareDesc')}
      </Text>
    </Step>
  )
}

const styles = StyleSheet.create({ point: { flexDirection: 'row', gap: spacing.sm } })
