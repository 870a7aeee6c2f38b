using Art;
using Engine;
using SkiaSharp;
using Vesk.Effect;

namespace Brambleway;

/// <summary>The words that jump up when something in the kitchen went very well, well, or wrong.</summary>
public static class PraiseScene
{
    private const float Seconds = 1.3f;

    private static readonly Curve Fade = new(new(0, 0, 20), new(.08f, 1), new(1.2f, 1), new(Seconds, 0));
    private static readonly Curve Rise = new(new(0, -60, 900), new(.3f, 40), new(Seconds, 76, 30));
    private static readonly Curve Swell = new(new(0, .4f, 9), new(.14f, 1.16f), new(.26f, .96f), new(.36f, 1), new(1.1f, 1), new(Seconds, .3f, -6));

    public static Element Build()
    {
        var great = new TextAndIconEffect(soundId: SoundId.ReactionGood);
        var good = new TextAndIconEffect(soundId: SoundId.ReactionGood);
        var oops = new TextAndBrokenHeartEffect(soundId: SoundId.ReactionBad);
        return new Layers("FeedbackEffect")
        {
            Components =
            [
                new FeedbackEffect(
                    new(FeedbackEffect.FeedbackType.Great, great),
                    new(FeedbackEffect.FeedbackType.Good, good),
                    new(FeedbackEffect.FeedbackType.Oops, oops)),
            ],
            Children =
            [
                Word(great, Praise.Great, Theme.Free, Sign(Icons.Star), Bounce),
                Word(good, Praise.Good, Theme.Love, Sign(Icons.Heart), Bounce),
                Word(oops, Praise.Oops, Theme.Go, BrokenHeart(), Break),
            ],
        };
    }

    /// <summary>Squashes, stretches, and returns to normal size.</summary>
    private static Track[] Bounce =>
    [
        Track.Scale(
            "Icon",
            new(new(0, 0), new(.08f, 0, 12), new(.2f, 1.25f), new(.32f, .88f), new(.46f, 1)),
            new(new(0, 0), new(.08f, 0, 8), new(.2f, .8f), new(.32f, 1.2f), new(.46f, 1))),
        Track.Rotation("Icon", new(new(0, -30, 200), new(.3f, 10), new(.5f, 0))),
    ];

    private static Track[] Break =>
    [
        Track.X("BrokenHeart/LeftHeart", new(new(.22f, 0, -400), new(.5f, -16), new(Seconds, -22))),
        Track.X("BrokenHeart/RightHeart", new(new(.22f, 0, 400), new(.5f, 16), new(Seconds, 22))),
        Track.Rotation("BrokenHeart/LeftHeart", new(new(.22f, 0, 200), new(.5f, 10), new(Seconds, 16))),
        Track.Rotation("BrokenHeart/RightHeart", new(new(.22f, 0, -200), new(.5f, -10), new(Seconds, -16))),
    ];

    private static Element Word(TextAndIconEffect effect, Praise praise, SKColor color, Element sign, Track[] tracks) =>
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
                            Tracks = [Track.Y("", Rise), Track.Alpha("", Fade), Track.Scale("Text", Swell), .. tracks],
                            Calls = [(Seconds, static container => container.Active = false)],
                        })),
                    ],
                    Children =
                    [
                        sign,
                        new Label("Text", size: 136)
                        {
                            Pin = Pin.Bottom,
                            Wraps = false,
                            Color = Theme.Paper,
                            Rim = color.Line(),
                            Components = [new PraiseWord(praise)],
                        },
                    ],
                },
            ],
        };

    private static Icon Sign(Action<Pen> sign) => new(sign, 170) { Name = "Icon", Pin = Pin.Top };

    private static Element BrokenHeart() => new("BrokenHeart")
    {
        Width = 170,
        Height = 170,
        Pin = Pin.Top,
        Children =
        [
            new Icon(LeftHalf, 170) { Name = "LeftHeart" },
            new Icon(RightHalf, 170) { Name = "RightHeart" },
        ],
    };

    private static void LeftHalf(Pen pen) => Icons.HalfHeart(pen, -1);

    private static void RightHalf(Pen pen) => Icons.HalfHeart(pen, 1);
}
