using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>What is to be seen in the open window, or in the HUD, around the target of a hint.</summary>
public sealed class ScreenContents([Inject("UICamera")] Camera uiCamera)
{
    private SceneObject Root => uiCamera.Object.Parent!;

    /// <summary>
    /// The whole dialog that holds the target; otherwise the texts, marks, buttons and other cards of its window or of the HUD.
    /// </summary>
    public IEnumerable<Area> KeepClear(SceneObject target) => Above<DialogBody>(target) is { } dialog
        ? [dialog.WorldArea]
        : Around(target)
            .Where(found => found is Label { Length: > 0 } or Flash or Touchable or Card && found != target && found != Above<Card>(target))
            .Where(IsInSight)
            .Select(found => found is Label label ? TextBoundsOf(label) : ((Element)found).WorldArea);

    /// <summary>The animals and goods in the window of the target.</summary>
    public IEnumerable<Area> PicturesAround(SceneObject target) =>
        Around(target).Where(found => found is AnimalImage or Photo).Where(IsInSight).Select(found => ((Element)found).WorldArea);

    /// <summary>
    /// Whether the part-timer stands in an open window or dialog: her head in a caption would be a second one. A speech has ended before
    /// there is a caption, though it may still be fading.
    /// </summary>
    public bool IsPartTimerInSight() => Descendants(Root.Find("Screen")).OfType<AnimalImage>()
        .Any(image => image.Actor.Figure == Helpers.Penny && image.GetAbove<NPCMessageBox>() == null && uiCamera.WindowSight.Overlaps(VisibleAreaOf(image)));

    /// <summary>The bounds of the text itself: a label is often larger.</summary>
    public static Area TextBoundsOf(Label label)
    {
        var area = label.Area;
        var spare = new Vector2(MathF.Max(area.Width - label.TextWidth, 0), MathF.Max(area.Height - label.PreferredSize(area.Width).Y, 0));
        return new Area(
            area.Left + spare.X * label.Align,
            area.Bottom + spare.Y / 2,
            area.Right - spare.X * (1 - label.Align),
            area.Top - spare.Y / 2).Transform(label.ToWorld);
    }

    /// <summary>Without what is clipped.</summary>
    private static Area VisibleAreaOf(Element element)
    {
        var area = element.WorldArea;
        for (var parent = element.Parent as Element; parent != null; parent = parent.Parent as Element)
        {
            if (parent.Clips)
                area = area.Intersect(parent.WorldArea);
        }
        return area;
    }

    /// <summary>Not scrolled out of its list.</summary>
    private static bool IsInSight(SceneObject found) => VisibleAreaOf((Element)found) is { Width: > 0, Height: > 0 };

    private static T? Above<T>(SceneObject? place)
        where T : SceneObject => place == null ? null : place as T ?? Above<T>(place.Parent);

    private static IEnumerable<SceneObject> Descendants(SceneObject parent) =>
        parent.Children.Where(child => child is Element { Active: true, Opacity: > 0 }).SelectMany(child => Descendants(child).Prepend(child));

    private IEnumerable<SceneObject> Around(SceneObject target) =>
        Descendants(target.GetAbove<Vesk.UI.Overlay>()?.Object ?? target.GetAbove<Map>()?.Object ?? Root.Find("Screen/Hud"));
}
