namespace Art;

/// <summary>Which woods, fields and waters lie around the gardens.</summary>
public static class Countryside
{
    /// <summary>How many lots there are from the middle to the edge.</summary>
    public const int Reach = 9;

    /// <summary>The lots through which a stream runs, in front of the last yards and to their right.</summary>
    public const int StreamRow = -4;

    /// <summary>
    /// A letter for each lot, in the order of the plans; a capital one is mirrored. Turned by an eighth to the left, this is what
    /// the player sees. What catches the eye is there once in any view; woods and meadows lie between.
    /// </summary>
    private const string Map = """
        VFfCBUcAfFFAUwaffwB
        uAFfvhVWffbcbcffFnA
        BfpfEFFfFVAUiFfFFfC
        fdFFFFnEFCwbFfFFkfF
        FFfgWfffffUFFFjFAFF
        foFuBFFAWcaFCWfvcUF
        EfbwCfBUBVpFfauoWvf
        fvAvAVwAcUFEFdWBACB
        FUCBuCfo...hfFffVwv
        rqrsrqrt...qsrqrqtr
        FfFfFFmx...liFFFFfu
        FFlFFWdDykgFBUFfFFd
        EffFhUFVAnWcVAFpffA
        ~~~~~~~~~~~~~~~~~~~
        FffcbCAbffuvbCffCoB
        CFwkUwFjfAWcmFfFfAc
        FFFcfFFFFcBVFffgfUv
        FeFfFFFFfpAUFFFfFFF
        FFfVFFdfFffFfdfwBeF
        """;

    private static readonly string[] Rows = Map.Split('\n', StringSplitOptions.TrimEntries);

    /// <summary>At an offset in lots from the first yard.</summary>
    public static (int Kind, bool IsMirrored) At(int x, int y)
    {
        var letter = Rows[Reach - y][x + Reach];
        return (char.ToLowerInvariant(letter) - 'a', char.IsUpper(letter));
    }

    /// <summary>Whether a lane runs through the lot at that offset.</summary>
    public static bool HasLane(int x, int y) => Math.Max(Math.Abs(x), Math.Abs(y)) > 1 && Lots.HasLane(Lots.Zone.Woods, At(x, y).Kind);
}
