namespace Art;

/// <summary>Whether the player may go to a place of the map.</summary>
public enum MapAccess
{
    Open,

    /// <summary>Of all that are locked, it opens first.</summary>
    Next,

    Locked,
}
