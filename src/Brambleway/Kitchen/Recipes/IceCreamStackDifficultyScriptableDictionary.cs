namespace Brambleway;

/// <summary>How exactly the cream has to be poured.</summary>
public sealed class IceCreamStackDifficultyScriptableDictionary(IceCreamMaker.Settings cream)
{
    public enum Key
    {
        Easy = 1,
        Normal,
        Hard,
        Pro,
    }

    /// <summary>
    /// The distance between the measuring lines. The cream, which rises in steps, stays between them for .95, .65, .52 and .43 seconds.
    /// </summary>
    public float Get(Key key) => cream.CreamFloorIntervalY * key switch
    {
        Key.Easy => 3.1f,
        Key.Normal => 2.4f,
        Key.Hard => 1.5f,
        Key.Pro => 1.3f,
        _ => 0,
    };
}
