using Engine;

namespace Vesk.Application;

/// <summary>Says on which system which version of the game runs, for those who report a fault.</summary>
public sealed class PlatformVersionTextView : Component
{
    private static string Platform =>
        OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    protected override void Created() =>
        ((Label)Object).Text = $"{Platform} {typeof(PlatformVersionTextView).Assembly.GetName().Version?.ToString(3)}";
}
