using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>What the light and the caption have to know about the target of a <see cref="Hint"/>. All areas are in the world of the interface.</summary>
public sealed record GuideTarget
{
    /// <summary>What the line surrounds. Without any, it frames the area of the hint.</summary>
    public IEnumerable<SceneObject> Shapes { get; init; } = [];

    /// <summary>What the player must see besides, without a line.</summary>
    public IEnumerable<SceneObject> LitWith { get; init; } = [];

    /// <summary>What lies in front of parts of both.</summary>
    public IEnumerable<SceneObject> Covers { get; init; } = [];

    /// <summary>What belongs to the target besides the area of the hint, such as the caption below a button.</summary>
    public Area? Frame { get; init; }

    /// <summary>The part that the caption points at; otherwise it is all of it.</summary>
    public Area? Title { get; init; }

    /// <summary>Where to click a target that has no visible edge.</summary>
    public Area? Icon { get; init; }

    /// <summary>From where something is brought to the target.</summary>
    public Vector2? Start { get; init; }

    /// <summary>Faces and what the player holds: a caption covers them only if there is no other place.</summary>
    public IEnumerable<Area> Forbidden { get; init; } = [];

    /// <summary>Texts and pictures besides those of the window.</summary>
    public IEnumerable<Area> KeepClear { get; init; } = [];

    /// <summary>Design units from the upper edge of the screen to a caption that doesn't lie at its target; from the lower edge if negative.</summary>
    public float? CaptionTop { get; init; }

    /// <summary>The height of what lies along the lower edge of the screen, in front of the guide.</summary>
    public float BannerHeight { get; init; }
}
