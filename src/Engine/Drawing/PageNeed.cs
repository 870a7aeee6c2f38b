namespace Engine;

/// <summary>How much a page of the atlas is needed. While memory is short, those that are needed least are freed first.</summary>
internal enum PageNeed
{
    /// <summary>All its pictures have been painted anew on other pages.</summary>
    None,

    /// <summary>It has not been shown for a long time, or not since the land changed its season.</summary>
    Past,

    /// <summary>The window that showed it was closed a moment ago. It may well be opened again, but not a dozen of them.</summary>
    ClosedWindow,

    /// <summary>
    /// What the world showed from afar before it moved to another place: without it, clouds cover the home after a journey until it is back, as
    /// they do with a large park.
    /// </summary>
    LastPlace,

    /// <summary>It is in sight, or has to stay for another reason.</summary>
    Now,
}
