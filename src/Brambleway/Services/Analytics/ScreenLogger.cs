/*
 * Turns moves between places, and the opening and closing of windows over them, into screen
 * events. The subscriptions made in Created all lead to Opened, directly or through Closed. A move
 * also stores its name in the current place; a window does not, which lets Closed log the place
 * underneath again.
 */
using Engine;
using Vesk.Analysis;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Logs which screen the player sees, except during the welcome tutorial.</summary>
public sealed class ScreenLogger : Component
{
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly Kitchen.TransitSubject kitchenTransitSubject = null!;
    [Inject] private readonly BaseEditor.TransitSubject editorTransitSubject = null!;
    [Inject] private readonly Shop.OpenSubject shopOpenSubject = null!;
    [Inject] private readonly Shop.CloseSubject shopCloseSubject = null!;
    [Inject] private readonly CostumeShop.OpenSubject costumeShopOpenSubject = null!;
    [Inject] private readonly CostumeShop.CloseSubject costumeShopCloseSubject = null!;
    [Inject] private readonly Album.OpenSubject albumOpenSubject = null!;
    [Inject] private readonly Album.CloseSubject albumCloseSubject = null!;

    /// <summary>
    /// Holds a place, never a window. Going to the kitchen, opening the shop and closing it logs
    /// "kitchen", "shop", "kitchen".
    /// </summary>
    private string current = "world";

    /// <summary>A window covers the current screen.</summary>
    public void Opened(string screenName)
    {
        // Only the logging is skipped. The callers assign the current place while evaluating the
        // argument, so it stays right through the tutorial.
        if (!tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            analytics.LogScreenEvent(screenName);
    }

    public void Closed() => Opened(current);

    protected override void Created()
    {
        Own(worldTransitSubject.Stream.Subscribe(_ => Opened(current = "world")));
        Own(kitchenTransitSubject.Stream.Subscribe(_ => Opened(current = "kitchen")));
        Own(editorTransitSubject.Stream.Subscribe(_ => Opened(current = "base_editor")));
        // Windows pass their name without storing it; storing "shop" here would make Closed report
        // the shop again.
        Own(shopOpenSubject.Stream.Subscribe(_ => Opened("shop")));
        Own(shopCloseSubject.Stream.Subscribe(_ => Closed()));
        Own(costumeShopOpenSubject.Stream.Subscribe(_ => Opened("costume_shop")));
        Own(costumeShopCloseSubject.Stream.Subscribe(_ => Closed()));
        Own(albumOpenSubject.Stream.Subscribe(_ => Opened("album")));
        Own(albumCloseSubject.Stream.Subscribe(_ => Closed()));
    }
}
