using Engine;

namespace Brambleway;

/// <summary>
/// Snow on a piece of the park. There are thousands of them, so this component is off while weather and piece stay as they are.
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
        piece.OnChange += () => On = true;
        Own(weather.Changes.Subscribe(_ => On = true));
    }

    /// <summary>In summer the picture has no sprite: the sorting of the park waits until all sprites of a thing are painted.</summary>
    protected override void Updated(float seconds)
    {
        if (weather.IsSteady)
            On = false;
        if (weather.IsTurning && weather.IsPlaying)
            Stage.SpriteCache.Request(piece.Look.Snow);
        piece.IsInWinter = weather.IsWinter;
        picture.Sprite = weather.IsWinter ? piece.Look.Snow : null;
        Object.Position = piece.Look.Corner;
    }
}
