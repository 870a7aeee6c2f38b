using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Coloured paper that flies up from a yard that has just been bought, sails down again, and is gone.</summary>
public sealed class YardConfetti(SpriteCache spriteCache, Action onEnd) : Renderer
{
    /// <summary>Over the signs of the neighbouring yards.</summary>
    private const int ConfettiOrder = 9600;

    private const int Count = 170;
    private const float Seconds = 2.8f;
    private const float Gravity = 6.5f;
    private const float Reach = Yard.Size / 2f;

    /// <summary>The same as in dialogs, in the size of the park's drawings.</summary>
    private static readonly Action<Pen>[] Papers =
        [.. Confetti.Papers.Select(static paper => (Action<Pen>)(pen => pen.At(0, 0, 0, 2.6f, () => paper(pen))))];

    private readonly Sprite[] papers = [.. Papers.Select(paper => SignSprites.InPark(spriteCache, paper, cells: .95f))];
    private float time;

    public override Area Extent => Area.Around(Vector2.Zero, new Vector2(2 * Reach, 4 * Reach));

    /// <summary>To be added to a yard, whose position is its back corner.</summary>
    public static SceneObject Build(SpriteCache spriteCache, Action onEnd) => new("Confetti")
    {
        Position = Land.InWorld(Reach, Reach),
        Components = [new YardConfetti(spriteCache, onEnd) { Order = ConfettiOrder }],
    };

    protected override void Updated(float seconds)
    {
        time += seconds;
        if (time <= Seconds)
            return;
        Object.Destroy();
        onEnd();
    }

    protected override void Draw(Painter painter)
    {
        const float goldenRatio = .618034f;
        var space = painter.Space;
        for (var i = 0; i < Count; i++)
        {
            var age = time - i % 9 * .05f;
            if (age < 0)
                continue;
            var from = Land.InWorld((i * goldenRatio % 1 - .5f) * 1.7f * Reach, ((i + .5f) / Count - .5f) * 1.7f * Reach);
            var rise = (6 + i * 7 % 10 * .35f) * age - Gravity / 2 * age * age;
            var left = Math.Clamp((Seconds - .2f - age) * 3, 0, 1);
            if (rise < 0 || left == 0)
                continue;
            painter.Space = Matrix3x2.CreateScale(1, MathF.Cos(age * 6 + i))
                * Matrix3x2.CreateRotation(i + age * 1.5f)
                * Matrix3x2.CreateTranslation(from + new Vector2(.5f * MathF.Sin(age * 2.4f + i), rise))
                * space;
            painter.Draw(papers[i % papers.Length], SKColors.White.WithAlpha((byte)(255 * left)));
        }
        painter.Space = space;
    }
}
