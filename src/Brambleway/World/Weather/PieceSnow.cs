using Engine;

namespace Brambleway;

/// <summary>
/// Snow on a piece of the park. There are thousands of them, so it simply fades in, which takes no draw call for each, and this
/// component is off while weather and piece stay as they are.
/// </summary>
public sealed class PieceSnow(Picture picture, ItemSprites piece) : Component
{
    [Inject] private readonly SnowingPlayer weather = null!;

    private float settled;

    public static SceneObject Build(ItemSprites piece, int order)
    {
        var picture = new Picture { Order = order };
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
        if (settled != weather.Settled)
            picture.Opacity = settled = weather.Settled;
        picture.Sprite = settled > 0 ? piece.Look.Snow : null;
        Object.Position = piece.Look.Corner;
    }
}
