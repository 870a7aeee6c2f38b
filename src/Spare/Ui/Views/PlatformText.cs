using Engine;

namespace Vesk.UI;

/// <summary>Replaces the text of its label on a phone. On the desktop the label keeps its own.</summary>
public sealed class PlatformText(string android, string ios) : Component
{
    protected override void Created()
    {
        if (OperatingSystem.IsAndroid() || OperatingSystem.IsIOS())
            ((Label)Object).Text = OperatingSystem.IsAndroid() ? android : ios;
    }
}
