namespace Vesk.Test;

/// <summary>Whether this is a build for those who make the game: one with the symbol VESK_TEST. Players never see their tools.</summary>
public static class TestBuild
{
#if VESK_TEST
    public static bool IsOn => true;
#else
    public static bool IsOn => false;
#endif
}
