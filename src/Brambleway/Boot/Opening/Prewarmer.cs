using Engine;

namespace Brambleway;

/// <summary>
/// Requests the sprites of hidden menus and dialogs, so that they open complete. Starts when the park is visible, and waits while
/// other sprites are being painted.
/// </summary>
public sealed class Prewarmer : Component
{
    [Inject] private readonly GameStarter.TransitEndSubject transitEndSubject = null!;
    [Inject] private readonly KitchenSprites kitchenSprites = null!;

    public bool IsDone { get; private set; }

    protected override void Created() => Own(transitEndSubject.Stream.Subscribe(_ => StartRoutine(Prewarm())));

    private IEnumerable<Wait> Prewarm()
    {
        kitchenSprites.RequestAll(isLater: true);
        var canvas = Object.Get<Canvas>();
        foreach (var hidden in HiddenElements(Object).ToArray())
        {
            yield return Wait.Until(IsReady);
            if (hidden is { Scene: not null, IsActive: false })
                canvas.Prewarm(hidden);
        }
        yield return Wait.Until(IsReady);
        IsDone = true;

        bool IsReady() => !canvas.HasMoreToPrewarm && Stage.SpriteCache is { IsBusy: false, IsPackingAhead: false };
    }

    /// <summary>Inside a hidden window, the lists of its other tabs count too.</summary>
    private static IEnumerable<Element> HiddenElements(SceneObject place) => place.Children.SelectMany(
        child => child is Element { Active: false } hidden ? [hidden, .. HiddenElements(hidden).OfType<ScrollList>()] : HiddenElements(child));
}
