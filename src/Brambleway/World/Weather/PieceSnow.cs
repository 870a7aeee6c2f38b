using Engine;

namespace Brambleway;

/// <summary>
/// Snow on a piece of the park. There are thousands of them, so this component is off while weather and piece stay as they are.
/// Far views show the piece and its snow as one picture, once that is painted.
/// </summary>
public sealed class PieceSnow(Picture picture, ItemSprites piece) : Component
{
    [Inject] private readonly SnowingPlayer weather = null!;

    public static SceneObject Build(ItemSprites piece, int order)
    {
        var picture = new Picture { Order = order };
        piece.Body.Snow = picture;
        return new(nameof(PieceSnow)) { Components = [picture, new PieceSnow(picture, piece)] };
    }

    protected override void Created()
    {
        piece.IsInWinter = weather.IsWinter;
        piece.OnChange += () => On = true;
        Own(weather.Changes.Subscribe(_ => On = true));
    }

    /// <summary>In summer the picture has no sprite: the sorting of the park waits until all sprites of a thing are painted.</summary>
    protected override void Updated(float seconds)
    {
        piece.IsInWinter = weather.IsWinter;
        var look = piece.Look;
        if (weather.IsTurning && weather.IsPlaying)
        {
            Stage.SpriteCache.Request(look.ShadowInSnow);
            Stage.SpriteCache.Request(look.Snow);
        }
        picture.Change(weather.IsWinter ? look.Snow : null);
        Object.Position = look.Corner;
        if (weather.IsWinter)
            Stage.SpriteCache.Request(look.AfarInSnow, isLater: true);
        picture.HidesAfar = !weather.IsWinter || look.AfarInSnow.IsPainted;
        On = !weather.IsSteady || !picture.HidesAfar;
    }
}
