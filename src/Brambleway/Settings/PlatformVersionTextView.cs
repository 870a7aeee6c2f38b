using Engine;

namespace Vesk.Application;

/// <summary>Shows the platform and the game's version, for bug reports.</summary>
public sealed class PlatformVersionTextView : Component
{
    protected override void Created() =>
        ((Label)Object).Text = $"{PlatformName()} {typeof(PlatformVersionTextView).Assembly.GetName().Version?.ToString(3)}";

    private static string PlatformName()
    {
        if (OperatingSystem.IsWindows())
            return "Windows";
        return OperatingSystem.IsMacOS() ? "macOS" : "Linux";
    }
}
