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

    /// <summary>The distance between the measuring lines.</summary>
    public float Get(Key key) => cream.CreamFloorIntervalY * key switch
    {
        Key.Easy => 3.1f,
        Key.Normal => 2.4f,
        Key.Hard => 2.1f,
        Key.Pro => 1.7f,
        _ => 0,
    };
}
