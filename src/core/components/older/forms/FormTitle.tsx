import { Text } from '@/core/components/typography/Text'

/** The title of a form section. */
export const FormTitle = ({ title }: { title?: string }) => (
  <Text role="heading" variant="subtitle2">
    {title}
  </Text>
)
