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
        CBcfbabCebfcCFCcCfc
        ebeBchecaBCdeadfand
        CcpCbfbCfefaiCcedFc
        BebBcBnBcCCdcefCkCd
        afCgabCfbBceCajedfc
        BoacCBaaBbcfcfcFced
        cCBfefBbabpdacCoCFC
        fbcecaCBbcfeCfdcdca
        BaBeBfdo...hfeCfCfe
        rqrsrqrt...qsrqrqtr
        cfcFCeme...liFefdcC
        CelacFDfcfgCAcCceFe
        FcfdhacaCneacBfpCcC
        ~~~~~~~~~~~~~~~~~~~
        cFCcfefdfdfdfecCfod
        eaekdCajCeCcmCFedef
        cCFCFefeaFdFdcdgFcC
        aecacaCcdpecCfCeCef
        CFCFCfdaFcfdedcfcdc
        """;

    private static readonly string[] Rows = Map.Split('\n', StringSplitOptions.TrimEntries);

    /// <summary>At an offset in lots from the first yard.</summary>
    public static (int Kind, bool IsMirrored) At(int x, int y)
    {
        var letter = Rows[Reach - y][x + Reach];
        return (char.ToLowerInvariant(letter) - 'a', char.IsUpper(letter));
    }
}
