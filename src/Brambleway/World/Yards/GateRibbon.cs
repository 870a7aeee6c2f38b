using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Cuts the ribbon at the gate of a new yard when it is clicked: its bow jumps off, its halves fall, and confetti flies. Until then it is a
/// part of <see cref="YardOrnaments"/>.
/// </summary>
public sealed class GateRibbon(MyArea.Id yard, IReadOnlyList<(SceneObject Object, RibbonPart Part)> parts, Action onCut) : Component
{
    /// <summary>Behind the player's things.</summary>
    private const float TouchDepth = 25;

    /// <summary>A ribbon that is no longer tight is shorter.</summary>
    private const float Shrunk = .8f;

    private const float FallSeconds = .45f;
    private const float JumpSeconds = .8f;
    private const float LieSeconds = .9f;
    private const float FadeSeconds = .5f;

    [Inject] private readonly CutRibbons cutRibbons = null!;

    /// <summary>To be added to the yard's back corner.</summary>
    /// <param name="onCut">Called when the parts are there, to hide the whole ribbon.</param>
    public static SceneObject Build(MyArea.Id yard, Turf.Gate gate, SpriteCache spriteCache, int order, Action onCut)
    {
        (SceneObject Object, RibbonPart Part)[] parts = [.. Turf.RibbonAt(gate).Select((part, i) => (PartOf(part, order + i), part))];
        var ribbon = new GateRibbon(yard, parts, onCut);
        var bow = parts.Single(static part => part.Part.IsBow);
        return new("Ribbon")
        {
            Active = false,
            Depth = TouchDepth,
            Components =
            [
                ribbon,
                new Picture(bow.Object.Get<Picture>().Sprite) { On = false },
                new ReactsToClick(Reaction.None, SoundId.RemoveTape1) { Shape = ShapeOf(parts), Reacted = ribbon.Cut },
            ],
            Children = [.. parts.Select(static part => part.Object)],
        };

        SceneObject PartOf(RibbonPart part, int partOrder) => new("Part")
        {
            Active = false,
            Position = InWorld(part.At.X, part.At.Y),
            Components = [new Picture(spriteCache.Get($"Ribbon/{part.Name}", part.Render, Land.Unit, Layer.World)) { Order = partOrder }],
        };
    }

    private static Vector2 InWorld(float x, float y) => new Vector2(x, -y) * Land.Unit;

    /// <summary>Between the posts, from the ground to their tops.</summary>
    private static Vector2[] ShapeOf(IEnumerable<(SceneObject Object, RibbonPart Part)> parts)
    {
        var below = InWorld(0, 62);
        var above = InWorld(0, -40);
        Vector2[] ends = [.. parts.Where(static part => part.Part.Drop > 0).Select(static part => part.Object.Position)];
        return [ends[0] + above, ends[1] + above, ends[1] + below, ends[0] + below];
    }

    private void Cut()
    {
        if (cutRibbons.IsCut(yard))
            return;
        cutRibbons.Cut(yard);
        StartRoutine(Fall());
    }

    private IEnumerable<Wait> Fall()
    {
        foreach (var (shown, _) in parts)
            shown.Active = true;
        yield return Wait.Until(() => parts.All(static part => part.Object.Get<Picture>().Sprite is { IsPainted: true } or { HasFailed: true }));
        onCut();
        Object.Parent!.Add(YardConfetti.Build(Stage.SpriteCache, onEnd: static () => { }));
        foreach (var (shown, part) in parts)
        {
            if (part.IsBow)
            {
                shown.JumpTo(shown.Position + InWorld(46, 40), height: 1.1f, hops: 1, JumpSeconds);
                shown.RotateTo(-200, JumpSeconds);
            }
            else if (part.Drop > 0)
            {
                shown.MoveTo(shown.Position + InWorld(0, part.Drop), FallSeconds).By(Easing.InQuad);
                shown.RotateTo(-part.Turn, FallSeconds).By(Easing.InQuad);
                shown.ScaleTo(Shrunk, FallSeconds);
            }
        }
        yield return Wait.Seconds(LieSeconds);
        foreach (var (shown, _) in parts)
            shown.Get<Picture>().FadeTo(0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        Object.Destroy();
    }
}
