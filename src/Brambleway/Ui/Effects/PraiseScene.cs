/*
 * Builds the element tree for three animated exclamations and hands their effects to one
 * FeedbackEffect, each under its type. Word makes one exclamation: an outer element with the
 * effect, and in it a "Container" with the artwork and an animator. Playing an effect switches
 * that container off and on again; the animation "anim_play" then drives the children by name and
 * deactivates the container at its end. The tracks find their targets by path, so the names of
 * elements and the paths in the tracks must change together.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Effect;
using Vesk.Util;

namespace Brambleway;

/// <summary>The words that jump up when something in the kitchen went very well, well, or wrong.</summary>
public static class PraiseScene
{
    /// <summary>
    /// The animation, its closing call and the last keys of several curves share this length. It
    /// must stay above 1.2, the time of the last fixed key in Fade, or the keys fall out of order.
    /// </summary>
    private const float Seconds = 1.3f;

    /// <summary>
    /// Fully visible from .08 s to 1.2 s, so the way out takes the last .1 s.
    /// </summary>
    private static readonly Curve Fade = new(new(0, 0, 20), new(.08f, 1), new(1.2f, 1), new(Seconds, 0));
    private static readonly Curve Rise = new(new(0, -60, 900), new(.3f, 40), new(Seconds, 76, 30));
    /// <summary>
    /// Overshoots to 1.16, dips to .96 and settles at 1 by .36 s, then shrinks to .3 while Fade
    /// hides it.
    /// </summary>
    private static readonly Curve Swell = new(new(0, .4f, 9), new(.14f, 1.16f), new(.26f, .96f), new(.36f, 1), new(1.1f, 1), new(Seconds, .3f, -6));

    public static Element Build()
    {
        // Each effect is used twice, as the component of its word and as the entry that
        // FeedbackEffect plays, so both must get the same instance.
        var great = new TextAndIconEffect(soundId: SoundId.ReactionGood);
        var good = new TextAndIconEffect(soundId: SoundId.ReactionGood);
        var oops = new TextAndBrokenHeartEffect(soundId: SoundId.ReactionBad);
        // FeedbackEffect gets this label, but it stands in the container of the Oops word and so
        // moves, fades and disappears with it.
        var fault = new Label("Fault", size: 96)
        {
            Height = 130,
            Pin = new(.5f, 0, 0, -118),
            Wraps = false,
            Color = Theme.Paper,
            Rim = Theme.Go.Line(),
        };
        return new Layers("FeedbackEffect")
        {
            Components =
            [
                new Follower(),
                new FeedbackEffect(
                    fault,
                    new(FeedbackEffect.FeedbackType.Great, great),
                    new(FeedbackEffect.FeedbackType.Good, good),
                    new(FeedbackEffect.FeedbackType.Oops, oops)),
            ],
            Children =
            [
                Word(great, Praise.Great, Theme.Free, Sign(Icons.Star), Bounce),
                Word(good, Praise.Good, Theme.Love, Sign(Icons.Heart), Bounce),
                Word(oops, Praise.Oops, Theme.Go, BrokenHeart(170), Break, fault),
            ],
        };
    }

    /// <summary>Two halves, which can be moved apart.</summary>
    public static Element BrokenHeart(float size) => new("BrokenHeart")
    {
        Width = size,
        Height = size,
        Pin = Pin.Top,
        Children =
        [
            new Icon(static pen => Icons.HalfHeart(pen, -1), size) { Name = "LeftHeart" },
            new Icon(static pen => Icons.HalfHeart(pen, 1), size) { Name = "RightHeart" },
        ],
    };

    /// <summary>Squashes, stretches, and returns to normal size.</summary>
    private static Track[] Bounce =>
    [
        Track.Scale(
            "Icon",
            new(new(0, 0), new(.08f, 0, 0, 12), new(.2f, 1.25f), new(.32f, .88f), new(.46f, 1)),
            new(new(0, 0), new(.08f, 0, 0, 8), new(.2f, .8f), new(.32f, 1.2f), new(.46f, 1))),
        Track.Rotation("Icon", new(new(0, -30, 200), new(.3f, 10), new(.5f, 0))),
    ];

    /// <summary>The splash swells with the word; the flecks shoot past it and go out.</summary>
    private static Track[] Splashing =>
    [
        Track.Scale("Splash", Swell),
        Track.Scale("Flecks", new(new(0, .3f, 5), new(.3f, 1, .4f), new(.7f, 1.1f))),
        Track.Alpha("Flecks", new(new(.4f, 1), new(.7f, 0))),
    ];

    /// <summary>
    /// The halves start to part at .22 s, when the heart has had time to appear. They mirror each
    /// other: 16 units and 10 degrees to each side at .5 s, 22 and 16 at the end.
    /// </summary>
    private static Track[] Break =>
    [
        Track.X("BrokenHeart/LeftHeart", new(new(.22f, 0, -400), new(.5f, -16), new(Seconds, -22))),
        Track.X("BrokenHeart/RightHeart", new(new(.22f, 0, 400), new(.5f, 16), new(Seconds, 22))),
        Track.Rotation("BrokenHeart/LeftHeart", new(new(.22f, 0, 200), new(.5f, 10), new(Seconds, 16))),
        Track.Rotation("BrokenHeart/RightHeart", new(new(.22f, 0, -200), new(.5f, -10), new(Seconds, -16))),
    ];

    /// <summary>
    /// The sign must bear the name that the tracks use: "Icon" for Bounce, "BrokenHeart" for Break.
    /// The empty path in the tracks is the container itself. What is passed as below comes last
    /// among the children.
    /// </summary>
    private static Element Word(TextAndIconEffect effect, Praise praise, SKColor color, Element sign, Track[] tracks, params Element[] below) =>
        new(praise.English)
        {
            Components = [effect],
            Children =
            [
                new Element("Container")
                {
                    Width = 900,
                    Height = 330,
                    Components =
                    [
                        new Animator(("anim_play", new Animation(Seconds)
                        {
                            Tracks = [Track.Y("", Rise), Track.Alpha("", Fade), Track.Scale("Text", Swell), .. Splashing, .. tracks],
                            Calls = [(Seconds, static container => container.Active = false)],
                        })),
                    ],
                    Children =
                    [
                        new Drawing($"Flecks {color}", 760, 420, (pen, box) => PaintFlecks(pen, box, color)) { Pin = new(.5f, 0, 0, -110) },
                        new Drawing($"Splash {color}", 640, 250, (pen, box) => PaintSplash(pen, box, color)) { Pin = new(.5f, 0, 0, -34) },
                        sign,
                        new Label("Text", size: 124)
                        {
                            Rotation = 4,
                            Height = 180,
                            Pin = Pin.Bottom,
                            Wraps = false,
                            Color = Theme.Paper,
                            Rim = color.Line(),
                            Components = [new PraiseWord(praise)],
                        },
                        .. below,
                    ],
                },
            ],
        };

    /// <summary>
    /// The strokes go from wide to narrow and the fill comes last, since each covers part of the
    /// one before. In reverse order the 22 wide line would hide the paper edge.
    /// </summary>
    private static void PaintSplash(Pen pen, SKRect box, SKColor color) => pen.At(box.MidX, box.MidY, -4, 1, () =>
    {
        using var splash = Paths.Fluffy(Paths.Oval(0, 0, 268, 84), 92, .42f, .4f);
        pen.Line(splash, color.Line(), 22);
        pen.Line(splash, Theme.Paper, 15);
        pen.Fill(splash, color.Light(.6f), color);
    });

    private static void PaintFlecks(Pen pen, SKRect box, SKColor color)
    {
        // None flies straight down, where the animal is.
        for (var i = 0; i < 12; i++)
        {
            // Twelve flecks have eleven gaps, so dividing by 11 puts the first at -30 degrees and
            // the last at 210, about 21.8 apart. The 120 degrees around the bottom stay empty.
            var (sin, cos) = MathF.SinCos((-30 + i * 240 / 11f) * MathF.PI / 180);
            // The flecks lie on a flat ellipse. The sine is negated because y grows downwards: at
            // -30 degrees the fleck is at about (299, 90), right and below the middle.
            var (x, y) = (cos * 345, -sin * 180);
            pen.At(box.MidX + x, box.MidY + y, MathF.Atan2(y, x) * 180 / MathF.PI, 1, () =>
            {
                // Stars and dashes alternate, but a word in Theme.Go gets dashes only. The turn by
                // Atan2 above makes each dash point away from the middle.
                if (i % 2 == 0 && color != Theme.Go)
                    pen.Shape(Paths.Star(24, .45f, 4), Tone.Sun, 3);
                else
                    pen.Panel(-20, -7, 40, 14, 7, color.Light(.4f), 3);
            });
        }
    }

    /// <summary>
    /// Bounce looks for the name "Icon"; under another name the sign would not be animated.
    /// </summary>
    private static Icon Sign(Action<Pen> sign) => new(sign, 170) { Name = "Icon", Pin = Pin.Top };

}
