import { Text } from '@/core/components/typography/Text'

/** The title of a part of a form. */
export const FormTitle = ({ title }: { title?: string }) => (
  <Text role="heading" variant="subtitle2">
    {title}
  </Text>
)
