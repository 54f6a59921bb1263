import type { Design } from './design'
import { family } from './family'
import { fantasy } from './fantasy'
import { horror } from './horror'
import { period } from './period'
import { revenge } from './revenge'
import { romance } from './romance'
import { scifi } from './scifi'
import { suspense } from './suspense'
import { workplace } from './workplace'
import { youth } from './youth'

/** By season id. */
export const designs: Record<string, Design> = {
  ...romance,
  ...revenge,
  ...suspense,
  ...fantasy,
  ...period,
  ...workplace,
  ...family,
  ...youth,
  ...horror,
  ...scifi,
}
