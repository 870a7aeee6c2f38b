/*
 * Sizes a picture to the camera's view on the axes that matchType names. Each enabling waits for a
 * painted sprite and then calls Match, and each resize of the stage calls it again.
 */
using Engine;

namespace Vesk.UI;

/// <summary>Scales its object's picture to the interface camera's view.</summary>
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
        // A view 20 wide over an extent 8 wide gives 2.5 for X. An axis without its flag keeps its
        // present scale.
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

    /// <summary>A sprite's size is unknown until it is painted.</summary>
    private IEnumerable<Wait> MatchWhenPainted()
    {
        yield return Wait.Until(() => sprite.Sprite is { IsPainted: true });
        Match();
    }
}
