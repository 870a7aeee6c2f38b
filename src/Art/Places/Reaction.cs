namespace Art;

/// <summary>How a thing of the scenery moves when it is clicked.</summary>
public enum Reaction
{
    None,

    /// <summary>A high hop and a low one.</summary>
    Hop,

    /// <summary>Flies up and settles again.</summary>
    Flutter,

    /// <summary>Rises a little and tilts, like a hat that greets.</summary>
    Lift,

    /// <summary>Rocks on the water.</summary>
    Rock,

    /// <summary>Swings around the point that it hangs from or stands on.</summary>
    Swing,

    /// <summary>Turns once around its middle.</summary>
    Spin,

    /// <summary>Swells twice. It is never smaller than at rest, so it covers the same thing in a painting.</summary>
    Swell,
}
