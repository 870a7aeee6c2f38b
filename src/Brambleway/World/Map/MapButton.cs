using Art;
using Engine;
using Vesk.Localize;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Opens the map. During tutorials it works only in the step that asks for it.</summary>
public sealed class MapButton() : DockPiece(slot: -1)
{
    [Inject] private readonly ContextMenus contextMenus = null!;
    [Inject] private readonly Map map = null!;
    [Inject] private readonly TouchController touchController = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;

    public static IconButton Build()
    {
        var button = IconButton.Large(nameof(MapButton), Icons.Map, Language.Id.Map.Text(), new MapButton());
        button.Get<ButtonClickSoundEffector>().Id = SoundId.Map;
        return button;
    }

    /// <summary>Whether a click opens the map now.</summary>
    public bool OpensMap => !Hud.IsOrderInProgress
        && tutorialManager.CurrentTutorial is TutorialManager.Tutorial.None or TutorialManager.Tutorial.ClickMapButton;

    public void OnClick()
    {
        if (!OpensMap)
            return;

        // A selection that ended later, as when its animal leaves, would close the map.
        touchController.DeselectAll();
        contextMenus.CurrentMenu = map;
    }

    protected override TutorialManager.Tutorial FirstStep => TutorialManager.Tutorial.ClickMapButton;

    protected override void Created()
    {
        base.Created();
        ((Touchable)Object).Clicked = OnClick;
        ((Touchable)Object).MayClick = () => OpensMap;
    }
}
