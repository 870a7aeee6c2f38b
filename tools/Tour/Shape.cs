namespace Tour;

/// <summary>The window in which pictures are taken.</summary>
public enum Shape
{
    /// <summary>1600 x 900.</summary>
    Wide,

    /// <summary>720 x 1280.</summary>
    Phone,
}
