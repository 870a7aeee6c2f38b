namespace Vesk.Test;

/// <summary>Whether this is a developer build, compiled with the symbol VESK_TEST.</summary>
public static class TestBuild
{
#if VESK_TEST
    public static bool IsOn => true;
#else
    public static bool IsOn => false;
#endif
}
