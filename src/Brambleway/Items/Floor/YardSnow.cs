using Engine;

namespace Brambleway;

/// <summary>The snow on the tiles of a yard. After a change, the earlier one is shown until the new one is painted.</summary>
public sealed class YardSnow(SpriteCache spriteCache, FloorPainting painting, Func<(string Name, (int X, int Y) Place)[]> tiles, LoopClock clock)
{
    /// <summary>Without a change for so long, all tiles of a row or a new yard lie there.</summary>
    private const float SettledSeconds = .2f;

    /// <summary>A yard that is paved anew is bare for less.</summary>
    private const float BareSeconds = .5f;

    private Sprite? present;
    private Sprite? earlier;

    /// <summary>For which they were painted.</summary>
    private HashSet<(string Name, (int X, int Y) Place)> presentTiles = [];
    private HashSet<(string Name, (int X, int Y) Place)> earlierTiles = [];
    private double lastChange;

    /// <summary>When the last tile was lifted; null once others lie there.</summary>
    private double? clearedAt;

    public Sprite? Earlier => earlier;

    public bool HasEarlier => earlier != null;

    public bool IsPresentPainted => present?.IsPainted == true;

    /// <summary>Whether any is painted, be it the earlier one.</summary>
    public bool IsPainted => (earlier ?? present)?.IsPainted == true;

    /// <summary>The picture to show, if there is any yet.</summary>
    public Sprite? Shown
    {
        get
        {
            DropSnowOfFormerFloor();
            if (present == null && clock.Seconds < lastChange + SettledSeconds)
                return earlier;
            present ??= Paint(tiles());
            spriteCache.Request(present);
            if (earlier != null && !present.IsPainted)
                return earlier;
            Forget(ref earlier);
            return present;
        }
    }

    /// <summary>Whether the earlier snow was painted for a tile.</summary>
    public bool LayOn((string Name, (int X, int Y) Place) tile) => earlierTiles.Contains(tile);

    /// <summary>Has the snow painted on tiles that will lie there.</summary>
    public void Prepare((string Name, (int X, int Y) Place)[] next)
    {
        earlier ??= Paint(next);
        earlierTiles = presentTiles;
        spriteCache.Request(earlier);
    }

    /// <summary>To be called when the tiles have changed.</summary>
    public void Change(bool isBare)
    {
        lastChange = clock.Seconds;
        if (IsPresentPainted)
            (earlier, earlierTiles, present) = (present, presentTiles, null);
        else
            Forget(ref present);
        if (isBare)
            clearedAt = lastChange;
    }

    /// <summary>The next park would find it by its name.</summary>
    public void Forget()
    {
        Forget(ref present);
        Forget(ref earlier);
    }

    /// <summary>A few tiles on bare ground would show the snow of the whole floor that was put away.</summary>
    private void DropSnowOfFormerFloor()
    {
        if (lastChange > clearedAt + BareSeconds && tiles().Length < earlierTiles.Count / 2)
            Forget(ref earlier);
        clearedAt = null;
    }

    private void Forget(ref Sprite? picture)
    {
        if (picture != null)
            spriteCache.Forget(picture);
        picture = null;
    }

    private Sprite Paint((string Name, (int X, int Y) Place)[] copy)
    {
        presentTiles = [.. copy];
        return painting.Snow(copy);
    }
}
