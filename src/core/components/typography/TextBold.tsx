import { Fragment } from 'react'
import type { PressableProps } from 'react-native'
import { Text, type TextProps } from './Text'

type Props = Omit<TextProps, 'children'> & {
  text?: string
  /** The sign before and after a bold part. */
  sign?: string
  boldVariant?: string
  boldTextprops?: TextProps
  /** Makes the bold parts pressable. */
  boldTouchableProps?: Pick<PressableProps, 'onPress' | 'testID'>
}

/** A paragraph with bold parts between two signs: "Send **AED 50** now". */
export function TextBold({
  text = '',
  sign = '**',
  variant = 'paragraph5',
  boldVariant = 'buttonLink3',
  boldTextprops,
  boldTouchableProps,
  ...rest
}: Props) {
  const press = boldTouchableProps?.onPress
  return (
    <Text variant={variant} {...rest}>
      {text.split(sign).map((run, at) =>
        at % 2 ? (
          <Text
            key={at}
            variant={boldVariant}
            {...rest}
            {...(boldTouchableProps && {
              role: 'link',
              testID: boldTouchableProps.testID,
              onPress: press ?? undefined,
            })}
            {...boldTextprops}
          >
            {run}
          </Text>
        ) : (
          <Fragment key={at}>{run}</Fragment>
        ),
      )}
    </Text>
  )
}
