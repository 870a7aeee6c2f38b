using Art;

namespace Brambleway;

/// <summary>The close button, always in a window's upper right corner.</summary>
public sealed class CloseButton : RoundButton
{
    public CloseButton(Action close)
        : base("Close", Icons.Cross, Theme.Close, size: 104)
    {
        Clicked = close;
        Get<ButtonClickSoundEffector>().Id = SoundId.WindowClose;
        Add(new LeadsBack());
    }

    /// <summary>For a click beside what it closes.</summary>
    public void ClickFromBeside()
    {
        if (IsInteractable)
            Click();
    }
}
