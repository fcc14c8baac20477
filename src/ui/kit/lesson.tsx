import type { Layout } from '@/engine/layout'
import { GuideItem, SHOWN } from '@/ui/guide/guideItem'

interface LessonProps {
  tag?: string
  /** What has to be seen: w × h around the node's middle, or all there is. */
  show: [w: number, h: number] | 'all'
  /** Seconds until it gets dark around it. */
  delay?: number
  /** The hand comes from below, whatever the height. */
  isClearBelow?: boolean
  bind?: string
}

/** Lets the tutorial point at a control. The light shows only a part of what it is given, so that is more. */
export const Lesson = ({ show, ...props }: LessonProps): Layout => {
  const [w, h] = show === 'all' ? [2000, 4000] : show
  return <GuideItem size={{ width: w / SHOWN, height: h / SHOWN }} {...props} />
}
