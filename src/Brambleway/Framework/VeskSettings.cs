using Vesk.Serializable;

namespace Brambleway;

/// <summary>The design resolution and the maker's addresses. The addresses ship empty.</summary>
public static class VeskSettings
{
    public const string AosRateUrl = "";
    public const string IosRateUrl = "";
    public const string YoutubeChannelUrl = "";

    /// <summary>The narrowest screen that the layout is made for, in design units.</summary>
    public static readonly Vector2Int TargetResolution = new(1124, 2436);
}
