using Art;
using Engine;
using Vesk.Animation;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One of the shop's lists; only the current one is active.</summary>
public sealed class ShopTab(ShopTab.Id id, Language.Id title, Action<Pen> icon, params Element[] sections)
{
    private const float ShakeDelay = .6f;

    public enum Id
    {
        Today,
        Furniture,
        IceCream,
        Buff,
        Offer,
        Returns,
    }

    public Id Kind => id;

    public (string Name, Action<Pen> Icon) Title => (title.Text(), icon);

    public ScrollList List { get; } = new($"Shop{id}Tab") { Gap = Gaps.XL, FadesInLandscape = false, Children = sections };

    /// <summary>Lit on the tab's title while one of its rows is new.</summary>
    public BramblewayNotificationDot Dot { get; } = new();

    public void ScrollViewResetToBeginning() => List.Scroller!.GoTo(0, atOnce: true);

    /// <summary>Scrolls the element named after the target to the top and shakes its title; ignores a target it lacks.</summary>
    public void PointAt(Shop.DeepLink target, AnimationPreset animPreset)
    {
        // The furniture is the top of its tab.
        var found = (id, target) == (Id.Furniture, Shop.DeepLink.Furniture) ? List.Children[0] : List.FindActive($"{target}");
        if (found is not Element element)
            return;
        var top = List.FromWorld(new(0, element.WorldArea.Top)).Y;
        List.Scroller!.GoTo(List.Scroller.Offset + List.Area.Top - top - Gaps.XL, atOnce: true);
        var title = element.FindActive(nameof(Ribbon)) ?? element.FindActive("Title") ?? element;
        animPreset.ShakeLocalRotationZLongly(title).After(ShakeDelay).InRealTime();
    }
}
