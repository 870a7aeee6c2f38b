using Engine;

namespace Brambleway;

/// <summary>Opens the privacy policy when its element is tapped.</summary>
public sealed class PrivacyPolicyButton : Component
{
    [Inject] private readonly PrivacyPolicyDialog dialog = null!;

    protected override void Created() => ((Touchable)Object).Clicked = dialog.Show;
}
