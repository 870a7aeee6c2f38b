using Brambleway;
using Engine;

namespace Vesk.Privacy;

/// <summary>Dims the game and pops up a description while the tracking prompt is explained.</summary>
public sealed class ATTPromptPreDescription(Dimmer background, Element description) : Component
{
    public void Show()
    {
        background.FadeIn();
        description.Active = true;
        description.PopUp();
    }

    public void Hide()
    {
        background.FadeOut();
        description.Active = false;
    }

    protected override void FirstFrame() => background.Active = description.Active = false;
}
