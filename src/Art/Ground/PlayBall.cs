/*
 * Draws a ball that rests on the middle of a single cell, then its seams as strokes in pixels
 * around the ball's centre.
 */
using static Art.Tone;

namespace Art;

/// <summary>The basketball on the path.</summary>
public static class PlayBall
{
    private const float Radius = .32f;

    public static readonly Item Item = new(1, 1, iso =>
    {
        iso.Ball(.5f, .5f, Radius, Radius, Hex("F59A4C"));
        iso.At((.5f, .5f, Radius), () =>
        {
            var reach = Radius * Grid.Radius;
            using var ball = Paths.Oval(0, 0, reach, reach);
            // The two upright seams at the sides start and end beyond the ball's outline, so they
            // need this clip.
            iso.Inside(ball, () =>
            {
                var seam = Choco.Opacity(.75f);
                iso.Stroke(seam, 1.8f, -reach, 3, 0, 6, reach, 1);
                iso.Stroke(seam, 1.8f, 2, -reach, 5, 0, 1, reach);
                iso.Stroke(seam, 1.8f, -reach * .75f, -reach, -reach * .35f, 0, -reach * .8f, reach);
                iso.Stroke(seam, 1.8f, reach * .85f, -reach, reach * .5f, 0, reach * .75f, reach);
            });
        });
    });
}
