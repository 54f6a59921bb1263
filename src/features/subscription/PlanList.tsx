import { useEffect } from 'react'

import { useApp } from '../../core/useApp'
import { classes } from '../../ui/classes'
import { LoadedView } from '../../ui/states/LoadedView'
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import { choosePlan, type PlanWishes } from './choosePlan'
import { PlanCard } from './PlanCard'
import styles from './PlanList.module.css'
import { subscriptionPlans } from './plans'
import type { PlanChoice } from './subscribe'

interface Props extends Omit<PlanChoice, 'plan'>, PlanWishes {
  size: 'large' | 'small'
}

/** As high as the cards that a newcomer sees, so that nothing moves when they come. */
const heights = { large: [205, 187], small: [121, 103] }

/** The plans on sale, each with its button. */
export function PlanList({ size, source, appeal, ...wishes }: Props) {
  const app = useApp()
  // What is offered depends on what was bought meanwhile, here or on another phone.
  useEffect(() => {
    if (app.store.get(subscriptionPlans.atom).state === 'data') void subscriptionPlans.refresh(app)
  }, [app])
  const list = classes(styles.list, size === 'small' && styles.small)
  const skeleton = (
    <SkeletonShimmer>
      <div className={list}>
        {heights[size].map((height) => (
          <SkeletonBlock key={height} height={height} radius={size === 'large' ? 16 : 8} />
        ))}
      </div>
    </SkeletonShimmer>
  )
  return (
    <LoadedView source={subscriptionPlans} skeleton={skeleton}>
      {(plans) => (
        <div className={list}>
          {plans.map((plan) => (
            <PlanCard
              key={plan.product.id}
              plan={plan}
              size={size}
              onTap={() => choosePlan(app, { plan, source, appeal }, wishes)}
            />
          ))}
        </div>
      )}
    </LoadedView>
  )
}
