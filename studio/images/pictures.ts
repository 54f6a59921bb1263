/*
 * Gathers the pictures of the separate modules into one record from file name to drawing.
 */
import { animationPictures } from './animations'
import { balloonPictures } from './balloons'
import { bonusPictures } from './bonus'
import { brandPictures } from './brand'
import { coinPictures } from './coins'
import { iconPictures } from './icons'
import { labelPictures } from './labels'
import type { Pictures } from './picture'
import { promoPictures } from './promo'
import { rankPictures } from './ranks'
import { scenePictures } from './scenes'
import { sparePictures } from './spare'

/**
 * When two records share a name, the later one wins without an error, so the order of these lines
 * matters.
 */
export const pictures: Pictures = {
  ...brandPictures,
  ...iconPictures,
  ...rankPictures,
  ...coinPictures,
  ...labelPictures,
  ...balloonPictures,
  ...bonusPictures,
  ...animationPictures,
  ...scenePictures,
  ...promoPictures,
  ...sparePictures,
}
