using Engine;

namespace Brambleway;

/// <summary>
/// The winter look of a picture, which can also be seen from afar. Once it covers the picture, that is no longer drawn. A picture that
/// was shown stays until this one is painted, unless it is a copy: then the original below shows the winter already.
/// </summary>
public sealed class WinterLook(SnowPicture picture, Func<Sprite> winter, Picture covered, bool isCopy) : SettledSnow(picture, winter)
{
    public static SceneObject Over(Picture covered, Func<Sprite> winter, bool isCopy = false)
    {
        var picture = new SnowPicture { Order = covered.Order + 1 };
        Sprite? sprite = null;
        return new(nameof(WinterLook)) { Components = [picture, new WinterLook(picture, () => sprite ??= winter(), covered, isCopy)] };
    }

    /// <summary>In winter it may be off until here, so that it is not painted ahead: the snow usually covers it from the first frame on.</summary>
    protected override void Created() => covered.On = true;

    protected override void Show(float settled)
    {
        base.Show(settled);

        // Also out of sight: the land must be white already when the player zooms out.
        if (Picture.Sprite is { } sprite)
            Stage.SpriteCache.Request(sprite);

        // A copy lies over the snow of its original, so summer flowers must fade out of it.
        if (isCopy)
            covered.Alpha = 1 - settled;
        covered.On = settled < 1 || (!isCopy && Picture.Sprite?.IsPainted != true && covered.Sprite?.IsPainted == true);
    }
}
