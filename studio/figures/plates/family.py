import bpy
import numpy as np

import materials
import props
from body import WOMAN
from cast import MOP, SHORT, UPDO
from stage import camera, light
from studio import flat, frame, plate
from wardrobe import actor, kimono, suit


@plate
def hired_grandmother():
    def spectacles(points, build):
        props.glasses(points, materials.plain('frame', (0.35, 0.05, 0.08), 0.3))
        props.rod(
            (2.5, 10, 16.5), (9.5, 4, 11.5), 0.3, materials.plain('pin', (0.5, 0.02, 0.04), 0.3)
        )

    actor(
        'tamao',
        kimono((0.78, 0.77, 0.74), (0.2, 0.25, 0.35)),
        (0, 0, 0),
        14,
        pose=(-2, 7, 0),
        style=UPDO,
        extra=spectacles,
        form=dict(smile=1.1, frown=0, openness=0.8, width=0.99, jaw=0.92),
        look=dict(blush=0.6),
    )
    frame(130, -7)
    flat(1.1)


@plate
def little_president():
    bowl = MOP | dict(
        crown=(0, -13, 2), length=(9.5, 7.5), lift=(1.2, 1.2), clump=0.25, wave=0.05, stray=0.04
    )
    actor(
        'yu',
        suit((0.12, 0.12, 0.13), (0.5, 0.36, 0.05)),
        (0, 0, 0),
        -14,
        pose=(-4, 0, 0),
        style=bowl,
        build=WOMAN,
        form=dict(
            eyes=1.5,
            openness=1.1,
            jaw=0.98,
            chin=-3.0,
            nose=0.66,
            nose_up=0.5,
            mouth=0.78,
            smile=-0.3,
            frown=1.3,
            width=0.99,
            brows=200,
        ),
        look=dict(skin=(0.95, 0.78, 0.68), blush=0.7, lips=(0.82, 0.45, 0.42)),
    )
    frame(125, -6)
    flat(1.15)


@plate
def applicant():
    actor(
        'riku',
        suit((0.02, 0.025, 0.04), (0.02, 0.06, 0.2)),
        (0, 0, 0),
        0,
        form=dict(frown=0.9, smile=-0.3),
        style=SHORT | dict(length=(4.5, 1.8)),
    )
    frame(125, -8)
    flat(1.1)


@plate
def lunchbox():
    wood = materials.plain('wood', (0.42, 0.22, 0.09), 0.5, bump=0.15, bump_scale=14)
    props.box((0, 0, -3), (300, 400, 1), materials.plain('table', (0.78, 0.74, 0.67), 0.7))
    props.box((0, 0, -2), (34, 24, 1.2), wood, 0.5)
    for x, y, w, d in (
        (0, 12, 35, 1.1),
        (0, -12, 35, 1.1),
        (17, 0, 1.1, 24),
        (-17, 0, 1.1, 24),
        (-1.5, 0, 0.8, 23),
    ):
        props.box((x, y, 0.4), (w, d, 5), wood, 0.3)
    rice = materials.plain('rice', (0.86, 0.84, 0.8), 0.4)

    def grain(place, rng):
        bpy.ops.mesh.primitive_uv_sphere_add(
            radius=0.5,
            location=place,
            rotation=tuple(rng.uniform(0, 3, 3)),
            segments=10,
            ring_count=6,
        )
        bpy.context.object.scale = (0.5, 0.5, 1.15)
        bpy.context.object.data.materials.append(rice)
        bpy.ops.object.shade_smooth()

    props.box((-9.2, 0, 0), (14, 22, 2.4), rice, 1.0)
    props.scatter(1300, ((-15.8, -2.8), (-10.8, 10.8), (0.9, 2.2)), grain, 1)
    props.ball(
        (-9.2, 0, 2.4),
        1.75,
        materials.plain('plum', (0.5, 0.02, 0.03), 0.35, bump=0.6, bump_scale=3),
    )
    egg = materials.plain('omelette', (0.95, 0.6, 0.08), 0.45, bump=0.2, bump_scale=2)
    for k in range(3):
        props.box((2.2 + k * 3.2, 7.4, 1.2), (2.6, 6.2, 4), egg, 0.9, (0, 0.12, 0.06 * k))
    octopus = materials.plain('sausage', (0.6, 0.06, 0.02), 0.25)
    for x, y in ((12.8, 8.6), (13.4, 4.2)):
        props.ball((x, y, 2.6), 1.5, octopus)
        for k in range(5):
            a = k * 1.257
            props.rod((x, y, 2), (x + np.cos(a) * 2.3, y + np.sin(a) * 2.3, 0.9), 0.5, octopus)
    green = materials.plain('broccoli', (0.06, 0.22, 0.02), 0.7, bump=1.0, bump_scale=6)
    props.scatter(
        70,
        ((1, 7), (-10, -4), (0.8, 2.8)),
        lambda p, r: props.ball(p, r.uniform(0.6, 1.1), green, 10),
        2,
    )
    carrot = materials.plain('carrot', (0.9, 0.22, 0.02), 0.35)
    for k in range(4):
        props.rod(
            (9 + k * 2.0, -8.6 + k * 0.9, 1.3),
            (9 + k * 2.0, -8.6 + k * 0.9, 1.9 + k * 0.2),
            1.7,
            carrot,
            5,
        )
    chicken = materials.plain('chicken', (0.4, 0.14, 0.03), 0.45, bump=1.0, bump_scale=1.6)
    for x, y, size in ((4.4, 0.6, 2.6), (9.2, -1.2, 2.8), (13.2, -2.6, 2.2)):
        props.ball((x, y, 1.5), size, chicken)
    props.rod((-20, -21, -2), (18, -19, -2), 0.45, materials.plain('stick', (0.3, 0.03, 0.02), 0.3))
    props.rod(
        (-20, -23, -2), (18, -21.4, -2), 0.45, materials.plain('stick', (0.3, 0.03, 0.02), 0.3)
    )
    bpy.context.scene.render.film_transparent = False
    camera((0, -8, 165), (0, -6, 0), 78)
    light((-90, 70, 90), 260000, 34, (1, 0.93, 0.82))
    light((80, -60, 140), 60000, 80, (0.85, 0.92, 1))
