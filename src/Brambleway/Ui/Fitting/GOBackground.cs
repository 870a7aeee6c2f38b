/*
 * Fits a picture to the view of the interface camera, along the axes that the match type names.
 * Each enabling starts a routine that waits for the painted sprite and then calls Match; a resized
 * window calls it again.
 */
using Engine;

namespace Vesk.UI;

/// <summary>Scales the picture beside it to what the interface camera shows.</summary>
public sealed class GOBackground(GOBackground.MatchType matchType) : Component
{
    [Inject("UICamera")] private readonly Camera cam = null!;

    private Picture sprite = null!;

    [Flags]
    public enum MatchType
    {
        None = 0,
        Horizontal = 1,
        Vertical = 2,
        Screen = Horizontal | Vertical,
    }

    public void Match()
    {
        // A view 12 wide over a picture 8 wide gives 1.5. The axes are scaled apart, so Screen can
        // change the picture's proportions.
        var scale = cam.Sight.Size / sprite.Extent.Size;
        Object.Scale = new(
            matchType.HasFlag(MatchType.Horizontal) ? scale.X : Object.Scale.X,
            matchType.HasFlag(MatchType.Vertical) ? scale.Y : Object.Scale.Y);
    }

    protected override void Created()
    {
        sprite = Object.Get<Picture>();
        Own(Stage.View.Resized.Subscribe(_ => Match()));
    }

    protected override void Enabled() => StartRoutine(MatchWhenPainted());

    /// <summary>The size of a picture is not known before.</summary>
    private IEnumerable<Wait> MatchWhenPainted()
    {
        yield return Wait.Until(() => sprite.Sprite is { IsPainted: true });
        Match();
    }
}
