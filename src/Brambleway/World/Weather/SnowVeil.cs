using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Gives dialogs a blue veil over a park in snow.</summary>
public sealed class SnowVeil : Component
{
    [Inject] private readonly Overlay.ShowSubject showSubject = null!;
    [Inject] private readonly SnowingPlayer snow = null!;
    [Inject] private readonly SubScene subScene = null!;

    protected override void Created() => Own(showSubject.Stream.Subscribe(shown => Dye(shown.Obj)));

    private void Dye(Overlay overlay)
    {
        if (overlay is ModalOverlay modal)
            modal.Veil = snow.IsWinter && subScene.Current != SubScene.Scene.Kitchen ? Theme.SnowVeil : Theme.Veil;
    }
}
