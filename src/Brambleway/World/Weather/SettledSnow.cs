using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Snow that settles on a thing while it snows. Once it covers another picture, that is no longer drawn.</summary>
public sealed class SettledSnow(Picture picture, Func<Sprite?> snow, Picture? covered, bool isCopy = false) : Component
{
    [Inject] private readonly SnowingPlayer weather = null!;

    private float settled;

    /// <summary>
    /// A park has thousands of pieces. So their snow simply fades in, which takes no draw call for each, and this component is off
    /// while the weather stays as it is. The piece switches it on when its look has changed.
    /// </summary>
    public bool IsOnPiece { get; init; }

    public static SceneObject Build(
        Func<Sprite?> snow, int order, Vector2 position = default, bool hidesAfar = true, bool isOnPiece = false)
    {
        var picture = new Picture { Order = order, HidesAfar = hidesAfar };
        return new(nameof(SettledSnow))
        {
            Position = position,
            Components = [picture, new SettledSnow(picture, snow, covered: null) { IsOnPiece = isOnPiece }],
        };
    }

    /// <summary>
    /// The winter look of a picture, which can also be seen from afar. The covered picture stays until this one is painted,
    /// unless it is a copy: then the original below shows the winter already.
    /// </summary>
    public static SceneObject Over(Picture covered, Func<Sprite> winter, bool isCopy = false)
    {
        var picture = new Picture { Order = covered.Order + 1 };
        Sprite? sprite = null;
        return new(nameof(SettledSnow)) { Components = [picture, new SettledSnow(picture, () => sprite ??= winter(), covered, isCopy)] };
    }

    protected override void Created()
    {
        if (IsOnPiece)
            Own(weather.Changes.Subscribe(_ => On = true));
    }

    /// <summary>
    /// In summer the picture has no sprite: the sorting of the park waits until all sprites of a thing are painted. Snow that lies
    /// keeps its opacity, since it fades with the stand in the editor.
    /// </summary>
    protected override void Updated(float seconds)
    {
        if (IsOnPiece && weather.IsSteady)
            On = false;
        if (weather.Settled == 0 && settled == 0)
            return;
        if (weather.Settled != settled)
        {
            settled = weather.Settled;
            if (IsOnPiece)
                picture.Opacity = settled;
            else
                picture.Look = settled is 0 or 1 ? default : Look.Through(Settling.Of(settled));
        }
        picture.Sprite = settled > 0 ? snow() : null;
        if (covered == null)
            return;

        // Also out of sight: the land must be white already when the player zooms out.
        if (picture.Sprite is { } winter)
            Stage.SpriteCache.Request(winter);
        covered.On = settled < 1 || (!isCopy && picture.Sprite?.IsPainted != true);
    }
}
