namespace Brambleway;

/// <summary>How high the cream of each size is.</summary>
public sealed class SizeScriptableDictionary(IceCreamMaker.Settings cream)
{
    private static readonly Dictionary<Key, int> Floors = new()
    {
        [Key.ExtraSmall] = 3,
        [Key.Small] = 4,
        [Key.Regular] = 5,
        [Key.Medium] = 6,
        [Key.Large] = 7,
        [Key.Tower] = 9,
    };

    /// <summary>The numbers are stored.</summary>
    public enum Key
    {
        Small = 1,
        Regular,
        Large,
        Tower,
        Medium,
        ExtraSmall,
    }

    public static int FloorsOf(Key key) => Floors.GetValueOrDefault(key);

    /// <summary>The local height of the middle between the measuring lines: the settled top of the size's last floor.</summary>
    public float Get(Key key) => Floors.TryGetValue(key, out var floors)
        ? cream.CreamFloorStartY + cream.CreamFloorIntervalY * (floors - 1) + cream.CreamHeight / 2
        : 0;
}
