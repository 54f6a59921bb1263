import { busy } from './busy'

/**
 * Up while the viewer pays for something. A second purchase is dropped meanwhile, and links wait: they
 * could close the page for which it is.
 */
export const purchasing = busy()
