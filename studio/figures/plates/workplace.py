from math import pi

import numpy as np

import body
import hair
import materials
import props
from body import MAN, WOMAN
from cast import BOB, SHORT, SWEPT
from stage import camera, light
from studio import flat, frame, plate, soft, split
from wardrobe import actor, cloth, kimono, suit


@plate
def call_handler():
    grey = materials.plain('headset', (0.03, 0.03, 0.035), 0.35)

    def headset(points, build):
        body.band(
            [(np.sin(a) * 9.6, 3, 3 + np.cos(a) * 12.2) for a in np.linspace(-1.62, 1.62, 20)],
            1.3,
            grey,
            0.5,
            lean=(0, 1, 0),
        )
        for side in (-1, 1):
            props.rod((side * 8.2, 2.4, 1.8), (side * 10.2, 2.6, 1.8), 2.9, grey)
        props.rod((9.3, 0.5, 0.5), (6.2, -6.6, -5.6), 0.28, grey)
        props.ball((6.0, -6.9, -5.8), 0.75, grey)

    actor(
        'tamaki',
        suit((0.04, 0.06, 0.12), None),
        (0, 0, 0),
        -20,
        gaze=(-50, -90, -20),
        pose=(6, -5, 0),
        extra=headset,
        build=WOMAN,
        form=dict(smile=0.25),
        style=BOB | dict(fringe=None, part=-2.5),
    )
    frame(128, -7)
    split((0.6, 0.75, 1), (1, 0.62, 0.3), 0.9)


@plate
def trainee():
    actor(
        'yu',
        suit((0.05, 0.09, 0.2), (0.55, 0.05, 0.04)),
        (0, 0, 0),
        10,
        pose=(-4, 6, 0),
        form=dict(smile=0.9, part=0.3, eyes=1.24),
    )
    frame(135, -9)
    flat(1.1)


@plate
def chairman():
    actor(
        'soichiro',
        suit((0.05, 0.045, 0.04), (0.25, 0.16, 0.04)),
        (0, 0, 0),
        -12,
        pose=(4, 0, 0),
        form=dict(frown=1.3, smile=-0.5),
    )
    frame(135, -9)
    flat()


@plate
def noodle_bowl():
    lacquer, inside = materials.plain('lacquer', (0.45, 0.015, 0.01), 0.16), materials.plain(
        'rim', (0.75, 0.72, 0.64), 0.2
    )
    props.dome((0, 0, 0), (15, 15, 12), lacquer, lambda x, y, z: z > 0.02, 0.7, 'bowl')
    soup = materials.plain('soup', (0.3, 0.1, 0.02), 0.08)
    props.rod((0, 0, -3.2), (0, 0, -2.8), 14.4, soup, 96)
    props.ring((0, 0, 0), 15.0, 0.5, inside)
    rng = np.random.default_rng(5)
    steps = np.linspace(0, 1, 40)
    lines = []
    for _ in range(260):
        angle, radius, turn = rng.uniform(0, 6.28), rng.uniform(1, 11), rng.uniform(2, 4.5)
        a = angle + steps * turn
        r = radius + np.sin(steps * 7 + angle) * 1.6
        lines.append(
            np.stack(
                [
                    np.cos(a) * r,
                    np.sin(a) * r,
                    -2.2 + np.sin(steps * 11 + angle) * 0.8 + (11 - radius) * 0.12,
                ],
                1,
            )
        )
    for k in range(46):
        x = (k % 23 - 11) * 0.34
        sway = rng.uniform(-0.5, 0.5)
        lines.append(
            np.stack(
                [
                    x * (1 + steps * 0.5) + sway * np.sin(steps * 5),
                    -2 + (k // 23) * 0.6 + sway * steps * 2,
                    24 - steps * 26,
                ],
                1,
            )
        )
    noodles = materials.plain('noodle', (0.85, 0.62, 0.26), 0.35)
    hair.curves(np.array(lines), 0.34, noodles, 'noodles')
    egg, yolk = materials.plain('egg', (0.85, 0.8, 0.72), 0.3), materials.plain(
        'yolk', (0.95, 0.35, 0.02), 0.15
    )
    for x, y in ((-7.5, -6), (-3.2, -9)):
        props.dome((x, y, -1.2), (2.7, 3.3, 2.4), egg, lambda a, b, c: c > 0.1, 0, 'egg')
        props.rod((x, y, -1.1), (x, y, -0.95), 2.6, egg, 48)
        props.ball((x, y, -1.5), 1.5, yolk)
    leek = materials.plain('leek', (0.15, 0.42, 0.06), 0.4)
    props.scatter(
        60,
        ((-9, 10), (-9, 9), (-0.8, 0.2)),
        lambda p, r: props.ring(p, 0.6, 0.18, leek, tuple(r.uniform(0, 1, 3))),
        3,
    )
    pork = materials.plain('pork', (0.5, 0.2, 0.1), 0.35, bump=0.3, bump_scale=8)
    for x in (4, 8.5):
        props.rod((x, -6.5 + x * 0.4, -0.9), (x + 0.3, -6.6 + x * 0.4, -0.1), 4.0, pork, 64)
    sticks = materials.plain('sticks', (0.04, 0.015, 0.01), 0.25)
    props.rod((-5, -2.6, 23.6), (34, -4, 33), 0.42, sticks)
    props.rod((-5, -0.6, 24.6), (34, -1, 36), 0.42, sticks)
    camera((0, -112, 62), (0, 0, 5), 85)
    light((-60, -30, 80), 120000, 24, (1, 0.88, 0.7))
    light((60, 50, 50), 110000, 30, (1, 0.75, 0.5))


@plate
def cook():
    towel = cloth(0.8, 0.8, 0.78)
    wrap = lambda points, build: body.band(
        [
            (np.sin(a) * 8.5, 3.4 - np.cos(a) * 9.6, 7.6 + np.cos(a) * -0.8)
            for a in np.linspace(pi, 3 * pi, 24)
        ],
        3.4,
        towel,
        0.5,
    )
    actor(
        'shun',
        kimono((0.02, 0.03, 0.07), (0.02, 0.03, 0.07)),
        (0, 0, 0),
        -8,
        pose=(4, 0, 0),
        extra=wrap,
        build=MAN,
        form=dict(frown=0.5, smile=0.2),
        style=SHORT | dict(crown=(0, -6, 14), length=(4, 2.5)),
    )
    frame(130, -7)
    soft((1, 0.85, 0.65), (1, 0.6, 0.35), 1.1)


@plate
def twin_sister():
    actor(
        'chikage',
        suit((0.78, 0.79, 0.8), None, (0.15, 0.35, 0.36)),
        (0, 0, 0),
        0,
        pose=(2, 0, 0),
        build=WOMAN,
        look=dict(lips=(0.7, 0.35, 0.34), lipstick=0.5, eyeshadow=0.2),
    )
    frame(105, -3)
    light((-70, -30, 20), 90000, 16, (0.85, 0.95, 1))
    light((30, -100, 10), 7000, 50, gleam=False)


@plate
def twin_brother():
    actor(
        'chikage',
        suit((0.78, 0.79, 0.8), (0.03, 0.1, 0.12)),
        (0, 0, 0),
        0,
        pose=(2, 0, 0),
        build=WOMAN,
        style=SWEPT,
        look=dict(lips=(0.68, 0.42, 0.38), lipstick=0.3, eyeshadow=0.05, liner=0.5),
        form=dict(brows=400, jaw=0.82),
    )
    frame(105, -3)
    light((-70, -30, 20), 90000, 16, (0.85, 0.95, 1))
    light((30, -100, 10), 7000, 50, gleam=False)
