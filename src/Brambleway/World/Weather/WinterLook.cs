using Engine;

namespace Brambleway;

/// <summary>
/// The winter look of a picture, which can also be seen from afar. It takes the place of that picture, but only once it is painted,
/// unless it is a copy: then the original below shows the winter already.
/// </summary>
public sealed class WinterLook(Picture picture, Func<Sprite> winter, Picture covered, bool isCopy) : SettledSnow(picture, winter)
{
    [Inject] private readonly MainCamera mainCamera = null!;

    /// <summary>The picture below may have been freed, or never painted: then the snow lies until it is.</summary>
    protected override bool IsFrozen
    {
        get
        {
            if (isCopy || !IsNear || covered.Sprite is not { IsPainted: false, HasFailed: false } summer)
                return false;
            Prepare(summer);
            return true;
        }
    }

    /// <summary>If the park is expected to open in winter, this look is painted ahead, and the one that it covers should be off until then.</summary>
    public static SceneObject Over(Picture covered, Func<Sprite> winter, bool isCopy = false, bool isExpected = false)
    {
        var sprite = isExpected ? winter() : null;
        var picture = new Picture(sprite) { Order = covered.Order + 1 };
        return new(nameof(WinterLook)) { Components = [picture, new WinterLook(picture, () => sprite ??= winter(), covered, isCopy)] };
    }

    /// <summary>From here on the weather decides, whatever was expected.</summary>
    protected override void Created()
    {
        covered.On = true;
        Picture.Sprite = null;
    }

    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        if (!IsNear)
            return;

        // Also out of sight: the land must be there, and white already in winter, when the player zooms out.
        if (covered is { On: true, Sprite: { IsPainted: true } summer })
            Prepare(summer);
        if (Picture.Sprite is { } winter)
            Prepare(winter);
    }

    /// <summary>
    /// What lies around the middle of the view must be sharp before the player zooms in, and when the season changes. The picture from afar
    /// is requested last, since it is made from the other one.
    /// </summary>
    protected override void Prepare(Sprite sprite)
    {
        if (sprite.Extent.Transform(covered.Object.ToWorld).Overlaps(mainCamera.UsualSight))
            Stage.SpriteCache.RequestNear(sprite);
        base.Prepare(sprite);
    }

    protected override void Show(bool isWinter)
    {
        base.Show(isWinter);
        covered.On = !isWinter || (!isCopy && Picture.Sprite?.IsPainted != true && covered.Sprite?.IsPainted == true);
    }
}
