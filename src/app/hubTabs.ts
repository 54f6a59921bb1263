/*
 * Describes the tabs of the hub as data: where each leads, how it looks and what is special about
 * it. The page and its bar draw from the list that `tabsOf` returns and treat every tab alike, so
 * a difference between tabs belongs here as a field.
 */
import type { App } from '../core/app'
import { reselectHome } from '../features/home/tabs'
import { imagePath } from '../i18n/images'
import type { Texts } from '../i18n/texts'
import { hubIsInJapan } from '../navigation/hubCountry'
import type { Route } from '../navigation/route'
import {
  favoriteLocation,
  myPageLocation,
  recommendFeedLocation,
  workListLocation,
} from '../navigation/routes'

export interface HubTab {
  /**
   * Matched by identity against the route of the hub's location, while its path serves as the
   * React key, so no two tabs may share one.
   */
  readonly route: Route
  readonly icon: string
  readonly selectedIcon: string
  readonly label: (texts: Texts) => string
  readonly japanOnly?: boolean
  /** The tab bar turns black with the tab. */
  readonly dark?: boolean
  /** Carries the mark of unread news. */
  readonly badge?: boolean
  /** The viewer tapped the tab that is shown. */
  readonly onTappedAgain?: (app: App) => void
}

/**
 * The bar shows them in this order.
 */
const hubTabs: readonly HubTab[] = [
  {
    route: workListLocation,
    icon: imagePath('dorv_ic'),
    selectedIcon: imagePath('dorv_ic_gradient'),
    // A function of the texts, so the label follows a change of language although the list is
    // built only once.
    label: (texts) => texts.home,
    onTappedAgain: reselectHome,
  },
  {
    route: recommendFeedLocation,
    icon: imagePath('recommendation'),
    selectedIcon: imagePath('recommendation_gradient'),
    label: (texts) => texts.recommend_feed.recommendation_tab,
    japanOnly: true,
    dark: true,
  },
  {
    route: favoriteLocation,
    icon: imagePath('tab_library'),
    selectedIcon: imagePath('tab_library_gradient'),
    label: (texts) => texts.bottom_bar.library,
  },
  {
    route: myPageLocation,
    icon: imagePath('my_page'),
    selectedIcon: imagePath('my_page_gradient'),
    label: (texts) => texts.bottom_bar.my_page,
    badge: true,
  },
]

export function tabsOf(app: App): readonly HubTab[] {
  // Four tabs in Japan, three elsewhere. The country is asked for only at a tab marked
  // `japanOnly`, and the objects are passed on uncopied.
  return hubTabs.filter(({ japanOnly }) => !japanOnly || hubIsInJapan(app))
}
