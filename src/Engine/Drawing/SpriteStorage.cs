namespace Engine;

/// <summary>How the atlas stores a sprite.</summary>
public sealed record SpriteStorage
{
    internal static readonly SpriteStorage Usual = new();

    /// <summary>Pictures that lie side by side by the hundred, such as tiles, are drawn much faster from an album of their own.</summary>
    public string Album { get; init; } = "";

    /// <summary>
    /// Whether a picture of the world in an album is also painted at half the size, for the usual view. Without an album, each is.
    /// </summary>
    public bool HasSmall { get; init; }

    /// <summary>
    /// Whether it has a copy at a quarter of the size, and none at the full size: for very large pictures of which most are seen only from
    /// afar. The closest view enlarges the half-size copy, which is painted only when the player comes near.
    /// </summary>
    public bool HasQuarter { get; init; }

    /// <summary>The finest scale that is worth the memory of a very large picture.</summary>
    public float Finest { get; init; } = float.MaxValue;

    /// <summary>Whether it stays painted however long it is not shown, as long as the window keeps its size.</summary>
    public bool IsKept { get; init; }

    /// <summary>
    /// Large pictures that are shown only at times, such as those of the winter, belong to a set, and none of their copies is kept. Those
    /// at a quarter of the size are freed together once none of them is shown or requested any more.
    /// </summary>
    public string Set { get; init; } = "";

    /// <summary>How the copy at half the size is stored, or null if there is none.</summary>
    internal SpriteStorage? OfSmall => (Album == "" || HasSmall) && Finest > HalfSize.Share
        ? this with { Album = Album == "" ? SpriteCache.SmallAlbum : $"{Album} small", IsKept = Album == "" && Set == "" }
        : null;
}
