import bpy

import materials
import props
from cast import MOP
from stage import camera, light
from studio import back, frame, plate, split
from wardrobe import actor, sweater


@plate
def peephole_girl():
    actor(
        'hibari',
        sweater((0.5, 0.12, 0.08)),
        (0, 0, 0),
        0,
        pose=(-8, 5, 0),
        form=dict(smile=0, openness=1.3),
    )
    camera((0, -46, 9), (0, 0, -3), 34)
    light((-20, -60, 50), 60000, 14, (1, 0.9, 0.7))
    light((40, 40, 20), 60000, 20, (0.5, 0.8, 0.7))


@plate
def caller():
    black = materials.plain('receiver', (0.012, 0.012, 0.014), 0.2)

    def receiver(points, build):
        handle = [
            (9.5, 0.5, 4.5),
            (12.5, -1.5, 2.5),
            (13.0, -5.0, -2.5),
            (10.5, -8.0, -7.0),
            (7.0, -9.0, -8.5),
        ]
        for a, b in zip(handle, handle[1:]):
            props.rod(a, b, 1.35, black)
            props.ball(b, 1.35, black)
        props.rod((9.0, 1.6, 4.8), (7.6, 1.8, 2.0), 2.7, black)
        props.rod((8.4, -9.2, -9.2), (5.4, -8.2, -7.0), 2.6, black)

    actor(
        'toru',
        sweater((0.03, 0.04, 0.06), -12),
        (-3, 0, 0),
        24,
        gaze=(-40, -80, -10),
        pose=(4, 0, 0),
        extra=receiver,
        style=MOP | dict(length=(10, 7)),
    )
    frame(120, -5)
    split((0.55, 0.75, 1), (0.25, 0.5, 1), 0.9)


@plate
def seventh_chair():
    dark, red = materials.plain('wood', (0.09, 0.05, 0.03), 0.35), materials.plain(
        'velvet', (0.4, 0.01, 0.015), 0.7, sheen=1.0
    )
    props.box((0, 0, -1), (900, 900, 2), materials.plain('floor', (0.05, 0.055, 0.06), 0.22))
    for k in range(7):
        x, y = (k - 3) * 46, abs(k - 3) ** 1.6 * -9 + (60 if k == 3 else 0)
        seat = red if k == 3 else dark
        props.box((x, y, 46), (32, 32, 5), seat, 1.5)
        props.box((x, y + 15, 82), (32, 4, 50), seat, 1.5)
        for a in (-13, 13):
            for b in (-13, 13):
                props.rod((x + a, y + b, 0), (x + a, y + b, 46), 1.5, dark)
            props.rod((x + a, y + 15, 46), (x + a, y + 15, 60), 1.5, dark)
    bpy.context.scene.render.film_transparent = False
    camera((0, -620, 250), (0, 20, 60), 62)
    light((0, 60, 420), 1500000, 26, (1, 0.9, 0.75), target=(0, 60, 40))
    light((-400, -200, 260), 700000, 120, (0.4, 0.55, 0.75))


@plate
def keeper():
    actor(
        'yamato',
        sweater((0.04, 0.05, 0.07), -10.5),
        (0, 0, 0),
        72,
        gaze=(90, -10, 5),
        pose=(-4, 0, 0),
    )
    frame(125, -5)
    back((0.85, 0.92, 1), 0.9, (0.6, 0.7, 0.9))
