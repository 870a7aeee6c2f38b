using Engine;

namespace Brambleway;

/// <summary>
/// The winter look of a picture, which can also be seen from afar. Once it covers the picture, that is no longer drawn. A picture that
/// was shown stays until this one is painted, unless it is a copy: then the original below shows the winter already.
/// </summary>
public sealed class WinterLook(SnowPicture picture, Func<Sprite> winter, Picture covered, bool isCopy) : SettledSnow(picture, winter)
{
    [Inject] private readonly Areas areas = null!;

    /// <summary>The picture below may have been freed, or never painted: then the snow lies until it is.</summary>
    protected override bool IsFrozen
    {
        get
        {
            if (isCopy || areas.Current != Areas.Id.My || covered.Sprite is not { IsPainted: false, HasFailed: false } summer)
                return false;
            Stage.SpriteCache.Request(summer);
            return true;
        }
    }

    public static SceneObject Over(Picture covered, Func<Sprite> winter, bool isCopy = false)
    {
        var picture = new SnowPicture { Order = covered.Order + 1 };
        Sprite? sprite = null;
        return new(nameof(WinterLook)) { Components = [picture, new WinterLook(picture, () => sprite ??= winter(), covered, isCopy)] };
    }

    /// <summary>In winter it may be off until here, so that it is not painted ahead: the snow usually covers it from the first frame on.</summary>
    protected override void Created() => covered.On = true;

    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        if (areas.Current != Areas.Id.My)
            return;

        // Also out of sight: the land must be there, and white already in winter, when the player zooms out.
        if (covered is { On: true, Sprite: { IsPainted: true } summer })
            Stage.SpriteCache.Request(summer);
        if (Picture.Sprite is { } winter)
            Stage.SpriteCache.Request(winter);
    }

    protected override void Show(float settled)
    {
        base.Show(settled);

        // A copy lies over the snow of its original, so summer flowers must fade out of it.
        if (isCopy)
            covered.Alpha = 1 - settled;
        covered.On = settled < 1 || (!isCopy && Picture.Sprite?.IsPainted != true && covered.Sprite?.IsPainted == true);
    }
}
