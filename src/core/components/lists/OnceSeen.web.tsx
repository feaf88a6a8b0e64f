import { type ComponentProps, useEffect, useRef, useState } from 'react'
import { View, type ViewInstance } from 'react-native'
import type { OnceSeen as OnPhones } from './OnceSeen'

/** A browser's list doesn't hear where a filter has moved its rows, so here each row looks by itself. */
export const useSight = () => ({ follow: undefined })

export function OnceSeen({ meanwhile, children }: ComponentProps<typeof OnPhones>) {
  const [isSeen, setIsSeen] = useState(false)
  const place = useRef<ViewInstance>(null)
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => {
      if (!entries.some(({ isIntersecting }) => isIntersecting)) return
      observer.disconnect()
      setIsSeen(true)
    })
    observer.observe(place.current as unknown as HTMLElement)
    return () => observer.disconnect()
  }, [])
  return isSeen ? children : <View ref={place}>{meanwhile}</View>
}
