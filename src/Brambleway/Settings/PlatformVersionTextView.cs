using Engine;

namespace Vesk.Application;

/// <summary>Shows the platform and the game's version, for bug reports.</summary>
public sealed class PlatformVersionTextView : Component
{
    private static string Platform =>
        OperatingSystem.IsWindows() ? "Windows"
        : OperatingSystem.IsMacOS() ? "macOS"
        : "Linux";

    protected override void Created() =>
        ((Label)Object).Text = $"{Platform} {typeof(PlatformVersionTextView).Assembly.GetName().Version?.ToString(3)}";
}
