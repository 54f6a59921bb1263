import bpy
import cv2
import numpy as np

import materials
import props
from body import MAN
from cast import LONG, TOPKNOT, UPDO
from landmarks import LEFT_EYE, LEFT_FOLD, RIGHT_EYE, RIGHT_FOLD
from stage import camera, light
from studio import flat, frame, plate, soft
from wardrobe import WHITE, actor, cloth, kimono


@plate
def snow_gate():
    gate()
    traveller()
    gate_view()


@plate
def empty_gate():
    gate()
    gate_view()


@plate
def lone_traveller():
    traveller()
    gate_view()


def gate():
    wood, snow = materials.plain('wood', (0.07, 0.05, 0.04), 0.8), materials.plain(
        'snow', (0.82, 0.86, 0.92), 0.85, bump=0.5, bump_scale=0.02
    )
    lamp = materials.plain('lamp', (1.0, 0.36, 0.06), 0.7, emission=3.5)
    props.box((0, 900, -5), (6000, 4000, 10), snow)
    for x in (-150, 150):
        props.box((x, 400, 150), (26, 26, 300), wood, 2)
        props.box((x * 1.9, 402, 70), (230, 10, 150), wood, 1)
        props.box((x * 1.9, 402, 149), (236, 26, 10), snow, 3)
        props.ball((x * 0.78, 380, 190), 11, lamp, 24)
    for z in (230, 292):
        props.box((0, 400, z), (420, 22, 20), wood, 2)
    props.box((0, 400, 308), (450, 60, 12), snow, 5)


def traveller():
    straw, cape = materials.plain('straw', (0.5, 0.38, 0.2), 0.9), cloth(0.05, 0.07, 0.13)
    wood = materials.plain('wood', (0.07, 0.05, 0.04), 0.8)
    bpy.ops.mesh.primitive_cone_add(
        radius1=25, radius2=1, depth=15, location=(-8, 60, 155), vertices=64
    )
    bpy.context.object.data.materials.append(straw)
    bpy.ops.object.shade_smooth()
    props.dome((-8, 60, 60), (27, 21, 92), cape, lambda x, y, z: z < -0.12, 0.8, 'cape')
    for x in (-16, 0):
        props.rod((x, 60, 0), (x, 60, 52), 6, cape)
    props.rod((20, 48, 0), (26, 52, 150), 1.7, wood)


def gate_view():
    camera((0, -420, 150), (0, 300, 140), 44)
    light((-700, 900, 700), 26000000, 300, (0.62, 0.74, 1), target=(0, 300, 0))
    light((600, -500, 900), 6000000, 500, (0.7, 0.8, 1), target=(0, 200, 0))


def hairpin(points, build):
    gold, red = materials.plain('gold', (0.9, 0.55, 0.15), 0.25, 1.0), cloth(0.55, 0.01, 0.02)
    props.rod((3.0, 9, 14.5), (11.5, 3, 9.0), 0.28, gold)
    for k in range(7):
        props.flower(
            (6.3 + np.cos(k * 0.9) * 1.7, -0.8 + k * 0.15, 9.4 + np.sin(k * 0.9) * 1.8),
            2.3,
            red,
            (0.75, -1, 0.3),
            30,
            k,
        )
    for k in range(3):
        for j in range(6):
            props.ball(
                (7.4 + k * 0.75, -1.4 + k * 0.3, 6.9 - j * 0.85), 0.3, gold if j % 2 else red, 12
            )


@plate
def taster():
    actor(
        'miori',
        kimono((0.04, 0.09, 0.13), (0.6, 0.05, 0.05)),
        (0, 0, 0),
        28,
        pose=(3, 0, -4),
        style=UPDO,
        colour=(1.0, 0.2),
        extra=hairpin,
        look=dict(lips=(0.66, 0.02, 0.04), lipstick=0.95),
    )
    frame(122, -5)
    soft((1, 0.9, 0.78), (1, 0.8, 0.6))


@plate
def rival_tasters():
    actor(
        'miori',
        kimono((0.04, 0.09, 0.13), (0.6, 0.05, 0.05)),
        (-14, 0, 0),
        78,
        gaze=(60, -10, 0),
        style=UPDO,
        colour=(1.0, 0.2),
        extra=hairpin,
        look=dict(lips=(0.66, 0.02, 0.04), lipstick=0.95),
    )
    actor(
        'sayo',
        kimono((0.3, 0.02, 0.03), (0.7, 0.6, 0.3)),
        (14, 0, 0),
        -78,
        gaze=(-60, -10, 0),
        style=UPDO,
        look=dict(lips=(0.6, 0.02, 0.04)),
    )
    frame(150, -6)
    soft((1, 0.9, 0.78), (1, 0.8, 0.6))


@plate
def blind_artist():
    actor(
        'toru',
        kimono((0.12, 0.12, 0.13), WHITE),
        (0, 0, 0),
        20,
        pose=(6, 0, 0),
        form=dict(openness=0.1),
        build=MAN,
        style=LONG | dict(hem=-20, part=0, window=7.0),
    )
    frame(115, -4)
    soft((1, 0.95, 0.9), (0.9, 0.9, 1))


@plate
def nursemaid():
    red, skin = cloth(0.6, 0.03, 0.02), cloth(0.8, 0.72, 0.55)

    def drum(points, build):
        props.rod((15, -17, -12), (15, -21, -12), 5.2, red, 64)
        props.rod((15, -21.05, -12), (15, -21.3, -12), 4.7, skin, 64)
        props.rod((15, -19, -17), (15, -19, -34), 0.7, skin)
        for side in (-1, 1):
            props.rod((15 + side * 5, -19, -12), (15 + side * 9, -21, -8.5), 0.12, skin)
            props.ball((15 + side * 9, -21, -8.5), 0.9, red, 20)

    actor(
        'gaku',
        kimono((0.06, 0.07, 0.09), (0.35, 0.33, 0.3)),
        (-3, 0, 0),
        6,
        pose=(3, 6, 0),
        style=TOPKNOT,
        extra=drum,
        form=dict(frown=1.2),
        build=MAN,
    )
    frame(135, -7)
    flat()


@plate
def fox_bride():
    def paint(uv):
        image = np.full((1024, 1024, 3), (0.93, 0.94, 0.95), np.float32)
        place = lambda ids: (uv[ids] * 1024).astype(np.int32)
        for eye, fold in ((RIGHT_EYE, RIGHT_FOLD), (LEFT_EYE, LEFT_FOLD)):
            cv2.fillPoly(image, [place(fold + eye[:9])], (0.1, 0.05, 0.62))
            cv2.fillPoly(image, [place(eye)], (0.02, 0.02, 0.03))
        for cheek, way in ((50, -1), (280, 1)):
            x, y = place([cheek])[0]
            for k in range(3):
                cv2.line(
                    image,
                    (x, y + k * 34 - 20),
                    (x + way * 120, y + k * 44 - 50),
                    (0.1, 0.05, 0.62),
                    12,
                    cv2.LINE_AA,
                )
        cv2.circle(
            image, tuple(int(c) for c in place([9])[0]), 34, (0.1, 0.05, 0.62), -1, cv2.LINE_AA
        )
        cv2.circle(
            image, tuple(int(c) for c in place([4])[0]), 26, (0.02, 0.02, 0.03), -1, cv2.LINE_AA
        )
        return materials.painted(
            lambda path: cv2.imwrite(path, (image * 255).astype(np.uint8)), 0.3
        )

    mask = lambda points, build: props.fox_mask((-10.5, -3.5, 9.5), paint, (0.1, 0.25, -0.75), 0.62)
    actor(
        'kotono',
        kimono((0.5, 0.015, 0.02), (0.85, 0.8, 0.7)),
        (3, 0, 0),
        -14,
        pose=(0, -7, 0),
        style=LONG | dict(fringe=5.0, fringe_width=0.75, hem=-34, clump=0.35),
        extra=mask,
        iris=(0.55, 0.25, 0.02),
        look=dict(lips=(0.7, 0.03, 0.04), lipstick=0.95),
        form=dict(smile=0.35, tilt=0.45),
    )
    frame(132, -6)
    soft((1, 0.9, 0.78), (1, 0.6, 0.3))
