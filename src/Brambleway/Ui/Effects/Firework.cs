using Art;
using Engine;
using SkiaSharp;
using Vesk.Util;

namespace Brambleway;

/// <summary>A firework that bursts at a random point of its circle.</summary>
public sealed class Firework(float radius) : RandomPositionInCircle(radius)
{
    private const float Seconds = 1.2f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private Animator animator = null!;

    public static Element Build(SKColor color, float x, float y, float size) => new("Firework")
    {
        AnchoredPosition = new(x, y),
        Components = [new Firework(radius: .9f)],
        Children =
        [
            new Element("Sky")
            {
                Components =
                [
                    new Animator(("anim_empty", Dark), ("anim_firework", Bursting)) { IsInRealTime = true },
                ],
                Children =
                [
                    new Burst(color, size) { Name = "Outer" },
                    new Burst(color.Light(.4f), size * .55f) { Name = "Inner", Rotation = 13 },
                    new Sparkles(8, seed: (int)x) { Name = "Sparks", Inset = -size / 2 },
                ],
            },
        ],
    };

    public void Play()
    {
        animator.Object.WorldPosition = GetPosition();
        animator.Play("anim_firework");
        soundPlayer.PlayOneShotEffect(SoundId.Firework);
    }

    public void Stop() => animator.Play("anim_empty");

    protected override void Created() => animator = Object.Find("Sky").Get<Animator>();

    private static Animation Dark => new(0) { Tracks = [Track.Alpha("", new(new Key(0, 0)))] };

    /// <summary>Opens fast, hangs, and sinks while it goes out.</summary>
    private static Animation Bursting => new(Seconds)
    {
        Tracks =
        [
            Track.Alpha("", new(new(0, 0, 30), new(.06f, 1), new(.62f, 1), new(Seconds, 0))),
            Track.Scale("Outer", new(new(0, .05f, 7), new(.42f, 1, .2f), new(Seconds, 1.08f))),
            Track.Y("Outer", new(new(.4f, 0), new(Seconds, -34, -70))),
            Track.Scale("Inner", new(new(.08f, 0, 6), new(.5f, 1, .3f), new(Seconds, 1.2f))),
            Track.Y("Inner", new(new(.4f, 0), new(Seconds, -22, -50))),
            Track.Scale("Sparks", new(new(.2f, 0, 3), new(.7f, 1.1f), new(Seconds, 1.3f))),
        ],
    };
}
