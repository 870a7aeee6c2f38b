using Brambleway;
using Engine;
using Vesk.UI;

namespace Vesk.Optimize;

/// <summary>Spares the drawing of the park while a full screen covers it.</summary>
public sealed class OverDrawPreventer : Component
{
    [Inject] private readonly Window.CoverSubject coverSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject("MainCamera")] private readonly Camera mainCamera = null!;

    public void Hide() => mainCamera.On = false;

    /// <summary>With the first cover that goes, even if another one is still there.</summary>
    public void Show() => mainCamera.On = true;

    protected override void Created()
    {
        Own(coverSubject.Stream.Subscribe(isCovered => mainCamera.On = !isCovered));
        Own(worldTransitSubject.Stream.Subscribe(_ => Show()));
    }
}
