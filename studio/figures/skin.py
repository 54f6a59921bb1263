"""Paints the texture of a face: tone, blush, lips, lids and the ground of the brows."""
import cv2
import numpy as np

from landmarks import (
    LEFT_BROW,
    LEFT_EYE,
    LEFT_FOLD,
    LEFT_LID,
    LIPS,
    LOWER_INNER,
    RIGHT_BROW,
    RIGHT_EYE,
    RIGHT_FOLD,
    RIGHT_LID,
    UPPER_INNER,
)

SIZE = 1024
UNIT = SIZE / 2048


def paint_skin(uv, look, path):
    at = lambda indices: (uv[list(indices)] * SIZE).astype(np.float32)
    rng = np.random.default_rng(3)
    image = np.ones((SIZE, SIZE, 3), np.float32) * np.array(look['skin'], np.float32)
    for scale, strength in ((24, 0.02), (160, 0.018), (700, 0.02)):
        noise = cv2.resize(rng.normal(0, 1, (scale, scale)).astype(np.float32), (SIZE, SIZE))
        image *= 1 + strength * noise[..., None]

    def tint(mask, colour, amount):
        nonlocal image
        mask = np.clip(mask, 0, 1)[..., None] * amount
        image = image * (1 - mask) + np.array(colour, np.float32) * mask

    def multiply(mask, colour, amount):
        nonlocal image
        mask = np.clip(mask, 0, 1)[..., None] * amount
        image = image * (1 - mask + mask * np.array(colour, np.float32))

    def spot(centre, radii, soft=0.5):
        mask = np.zeros((SIZE, SIZE), np.float32)
        axes = tuple(int(r * UNIT) for r in radii)
        cv2.ellipse(mask, tuple(int(c) for c in centre), axes, 0, 0, 360, 1, -1)
        return blur(mask, max(radii) * soft)

    def shape(points, soft):
        mask = np.zeros((SIZE, SIZE), np.float32)
        cv2.fillPoly(mask, [smooth(points, True).astype(np.int32)], 1)
        return blur(mask, soft)

    def line(points, width, soft):
        mask = np.zeros((SIZE, SIZE), np.float32)
        cv2.polylines(
            mask,
            [smooth(points, False).astype(np.int32)],
            False,
            1,
            max(1, round(width * UNIT)),
            cv2.LINE_AA,
        )
        return blur(mask, soft)

    red = (1.0, 0.62, 0.58)
    for cheek in (50, 280):
        multiply(spot(at([cheek])[0], (190, 130)), red, look['blush'])
    multiply(spot(at([4])[0], (90, 80)), red, look['blush'] * 0.6)
    multiply(spot(at([199])[0], (120, 70)), red, look['blush'] * 0.35)

    for eye, lid, fold in ((RIGHT_EYE, RIGHT_LID, RIGHT_FOLD), (LEFT_EYE, LEFT_LID, LEFT_FOLD)):
        socket = at(lid) * 0.35 + at(fold) * 0.65
        tint(shape(np.concatenate([at(lid), socket[::-1]]), 16), look['shadow'], look['eyeshadow'])
        multiply(shape(at(eye), 12), (0.72, 0.5, 0.46), 0.8)
        multiply(line(socket, 5, 3), (0.45, 0.28, 0.24), 0.75)
        multiply(line(at(lid), 9, 2.5), (0.12, 0.07, 0.07), look['liner'])

    multiply(shape(at(LIPS), 7), (0.97, 0.75, 0.75), 0.5)
    tint(shape(at(LIPS), 6), look['lips'], look['lipstick'])
    mouth = (at([78, *UPPER_INNER, 308]) + at([78, *LOWER_INNER, 308])) / 2
    multiply(line(mouth, 7, 3), (0.35, 0.12, 0.12), 0.9)

    for brow in (RIGHT_BROW, LEFT_BROW):
        upper, lower = at([pair[0] for pair in brow]), at([pair[1] for pair in brow])
        middle = (upper + lower) / 2
        outline = np.concatenate(
            [middle + (upper - middle) * 0.5, (middle + (lower - middle) * 0.5)[::-1]]
        )
        tint(shape(outline, 14), look['brow'], 0.55)

    cv2.imwrite(path, (np.clip(image[..., ::-1], 0, 1) * 255).astype(np.uint8))


def blur(mask, sigma):
    return cv2.GaussianBlur(mask, (0, 0), sigma * UNIT)


def smooth(points, closed):
    """A Catmull-Rom curve through the points."""
    count = len(points)
    result = []
    for i in range(count if closed else count - 1):
        ring = [
            points[(i + k) % count] if closed else points[min(max(i + k, 0), count - 1)]
            for k in (-1, 0, 1, 2)
        ]
        a, b, c, d = ring
        for t in np.linspace(0, 1, 12, endpoint=False):
            result.append(
                0.5
                * (
                    2 * b
                    + (c - a) * t
                    + (2 * a - 5 * b + 4 * c - d) * t**2
                    + (3 * b - a - 3 * c + d) * t**3
                )
            )
    if not closed:
        result.append(points[-1])
    return np.array(result)
