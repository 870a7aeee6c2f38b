/*
 * Shows and hides a dimmer and a picture of an icon on rays as one. Build hands the same two
 * elements to the component and to the object's children, so that Show and Hide act on what is on
 * the screen. TrackingPrompt shows them beside its explanation and hides them before the system's
 * prompt.
 */
using Brambleway;
using Engine;

namespace Vesk.Privacy;

/// <summary>Dims the game and pops up a description while the tracking prompt is explained.</summary>
public sealed class ATTPromptPreDescription(Dimmer background, Element description) : Component
{
    /// <summary>The advertisement icon above the speech.</summary>
    public static Layers Build()
    {
        var background = new Dimmer { Active = false };
        var description = new Layers("Description")
        {
            Pin = new(.5f, .62f),
            Width = 300,
            Height = 300,
            Active = false,
            Children = [new Rays(Theme.Sunny, 520), new Icon(Art.Icons.Ad, 240)],
        };
        return new(nameof(ATTPromptPreDescription))
        {
            Components = [new ATTPromptPreDescription(background, description)],
            Children = [background, description],
        };
    }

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

    /// <summary>
    /// Show has to come after the first frame, because this switches both elements off.
    /// </summary>
    protected override void FirstFrame() => background.Active = description.Active = false;
}
