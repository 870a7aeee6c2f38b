/*
 * Builds and plays one firework: painted trails and a ring of star-shaped embers, moved by a
 * single animator. Build assembles the elements and two clips, one that hides everything and one
 * that bursts. Play picks a new position, starts the burst and its sound, and Stop switches to the
 * hiding clip. The clips find their targets by element name, so names and track paths must stay in
 * step.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Util;

namespace Brambleway;

/// <summary>A firework that bursts at a random point of its circle.</summary>
public sealed class Firework(Animator animator, float radius) : RandomPositionInCircle(radius)
{
    private const float Seconds = 1.2f;
    private const int Embers = 14;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    public static Element Build(SKColor color, float x, float y, float size)
    {
        var animator = new Animator(("anim_empty", Dark), ("anim_firework", Bursting(size))) { IsInRealTime = true };
        return new("Firework")
        {
            AnchoredPosition = new(x, y),
            Components = [new Firework(animator, radius: .9f)],
            Children =
            [
                new Element("Sky")
                {
                    // The animator sits on this inner element, so Play can move the burst while
                    // the Firework object keeps its place.
                    Components = [animator],
                    Children =
                    [
                        new Drawing($"Trails {color}", size, size, (pen, box) => PaintTrails(pen, box, color)),
                        .. Enumerable.Range(0, Embers).Select(i => Ember(i, i % 3 == 0 ? Tone.Sun : color)),
                    ],
                },
            ],
        };
    }

    public void Play()
    {
        animator.Object.WorldPosition = GetPosition();
        animator.Play("anim_firework");
        soundPlayer.PlayOneShotEffect(SoundId.Firework);
    }

    /// <summary>
    /// Switching to the dark clip cuts a running burst short, because its only key sets the opacity
    /// to 0.
    /// </summary>
    public void Stop() => animator.Play("anim_empty");

    private static Animation Dark => new(0) { Tracks = [Track.Alpha("", new(new Key(0, 0)))] };

    /// <summary>Opens fast and goes out, while its embers fly on and fall.</summary>
    private static Animation Bursting(float size) => new(Seconds)
    {
        Tracks =
        [
            Track.Alpha("", new(new(0, 0, 30), new(.06f, 1), new(1.08f, 1), new(Seconds, 0))),
            Track.Scale("Trails", new(new(0, .05f, 7), new(.36f, 1, .2f), new(Seconds, 1.1f))),
            Track.Y("Trails", new(new(.3f, 0), new(Seconds, -40, -70))),
            Track.Alpha("Trails", new(new(.68f, 1), new(.86f, 0))),
            .. Enumerable.Range(0, Embers).SelectMany(i => Fall(i, size * (i % 2 == 0 ? .56f : .34f))),
        ],
    };

    /// <summary>
    /// Sends an ember outwards until .4 seconds, then lets it drift on to 1.2 times its sideways
    /// reach while it sinks by drop. For size 400, ember 0 has a reach of 224 and an angle of .2,
    /// so x runs from 0 over about 220 to 263, and y from 0 over about 45 to -45.
    /// </summary>
    private static IEnumerable<Track> Fall(int ember, float reach)
    {
        var (sin, cos) = MathF.SinCos(ember * MathF.Tau / Embers + .2f);
        // Must equal the Name that Ember gives its drawing.
        var path = $"Ember{ember}";
        // The remainder varies the fall without randomness: ember 3 gives 111 % 80 = 31, so it
        // drops 121.
        var drop = 90 + ember * 37 % 80;
        return
        [
            Track.X(path, new(new(0, 0, 6 * cos * reach), new(.4f, cos * reach, .4f * cos * reach), new(Seconds, 1.2f * cos * reach))),
            Track.Y(path, new(new(0, 0, 6 * sin * reach), new(.4f, sin * reach), new(Seconds, sin * reach - drop, -2.4f * drop))),
            Track.Scale(path, new(new(0, .3f), new(.4f, 1), new(.55f + ember % 3 * .08f, .6f), new(.85f, 1), new(Seconds, .3f))),
        ];
    }

    private static Drawing Ember(int index, SKColor color) => new($"Ember {color}", 56, 56, (pen, box) =>
    {
        using var star = Paths.Star(20, .48f);
        pen.At(box.MidX, box.MidY, 10, 1, () =>
        {
            // The white outline goes first, so that the fill covers its inner half and leaves a
            // rim.
            pen.Line(star, SKColors.White, 7);
            pen.Fill(star, color.Light(.2f), color);
        });
    })
    { Name = $"Ember{index}" };

    /// <summary>Trails of unequal length that thicken outwards and droop. A white rim keeps them clear on a light veil.</summary>
    private static void PaintTrails(Pen pen, SKRect box, SKColor color) => pen.At(box.MidX, box.MidY, 0, box.Width / 200, () =>
    {
        // The scale of box.Width / 200 lets the numbers here assume a box 200 wide; at size 400
        // they are doubled.
        pen.Glow(0, 0, 100, SKColors.White, .7f);
        for (var i = 0; i < 26; i++)
        {
            // A step of 2.4 radians, about 137.5 degrees, puts successive trails far apart, so the
            // reach, which grows from 40 to 90, looks scattered rather than spiral.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var reach = 40 + i * 2;
            var (x, y) = (cos * reach, sin * reach * .9f + reach * .12f);
            using var trail = Brush.Tapered(.5f, 8, x * .25f, y * .25f - 5, x * .65f, y * .65f - 7, x, y);
            pen.Line(trail, SKColors.White, 2.4f);
            pen.Oval(x, y, 5.4f, 5.4f, SKColors.White);
            pen.Fill(trail, color.Light(i % 3 * .15f));
            pen.Oval(x, y, 4.2f, 4.2f, color.Light(i % 3 * .15f));
        }
        pen.Glow(0, -3, 26, SKColors.White, .9f);
    });
}
