using System.Numerics;
using Brambleway;
using Engine;

namespace Player;

/// <summary>
/// Taps things wherever they are, at a person's pace: it scrolls lists and drags the park until the thing is in reach.
/// Throws <see cref="CoveredException"/> if it is not.
/// </summary>
public sealed class Hand(ScenePlayer play)
{
    private const double PauseSeconds = .8;
    private const int MostMoves = 60;

    /// <summary>Offsets from an area's centre as shares of its size, the nearest first.</summary>
    private static readonly Vector2[] Samples =
    [
        .. Enumerable.Range(0, 81).Select(i => new Vector2(i % 9 - 4, i / 9 - 4) / 9).OrderBy(sample => sample.Length()),
    ];

    private Fingers Input => play.Stage.Input;

    private View View => play.Stage.View;

    private Camera Camera => play.Get<MainCamera>().Camera;

    private Vector2 Middle => View.Corner + View.Size / 2;

    /// <summary>Taps the objects of these names, one after the other.</summary>
    public void Tap(params string[] names)
    {
        foreach (var name in names)
            Tap(play.Stage.Find(name) ?? throw new CoveredException(name));
    }

    public void Tap(SceneObject parent, string name) =>
        Tap(parent.FindActive(name) ?? throw new CoveredException($"{parent.Path}/{name}"));

    public void Tap(SceneObject target, double pause = PauseSeconds)
    {
        play.TapAt(Reach(target.GetBelow<HitArea>().FirstOrDefault() ?? throw new CoveredException(target.Path)));
        play.Wait(pause);
    }

    /// <summary>Taps the first of several areas that is in reach.</summary>
    public void TapFirst(IEnumerable<HitArea> areas)
    {
        play.TapAt(areas.Select(Find).FirstOrDefault(pixel => pixel != null) ?? throw new CoveredException("all of them"));
        play.Wait(PauseSeconds);
    }

    public void Back()
    {
        Input.PressBack();
        play.Wait(PauseSeconds);
    }

    public void Type(SceneObject field, string text)
    {
        Tap(field);
        play.Stage.Keyboard.Type(text);
        play.Wait(seconds: 3);
        play.Stage.Keyboard.Press(EditKey.Enter);
        play.Wait(PauseSeconds);
    }

    /// <summary>Goes to an area by the map, unless the camera is there.</summary>
    public void Travel(Areas.Id area)
    {
        if (play.Get<Areas>().Current == area)
            return;
        Tap(nameof(MapButton));
        Tap(play.Get<Map>().Object, area == Areas.Id.My ? nameof(HomeFastTravelButton) : $"{area}");
    }

    /// <summary>Drags the selected thing to a place of the park, in several moves if that is far away.</summary>
    public void Carry(Editable thing, Vector2 place)
    {
        for (var moves = 0; moves < MostMoves && Vector2.Distance(thing.Object.WorldPosition, place) > .1f; moves++)
        {
            PanTo(thing.Object.WorldPosition);
            var grip = Reach(thing.GetTouchCollider());
            var way = Camera.WorldToWindow(place) - Camera.WorldToWindow(thing.Object.WorldPosition);
            DragAndRest(grip, Vector2.Clamp(grip + way, View.Corner, View.Corner + View.Size));
        }
    }

    /// <summary>Drags the ground until a place is near the middle of the view, or the view is at the edge of the area.</summary>
    public void PanTo(Vector2 place)
    {
        for (var moves = 0; moves < MostMoves; moves++)
        {
            var way = Vector2.Clamp(Middle - Camera.WorldToWindow(place), -View.Size / 3, View.Size / 3);
            var before = Camera.Object.Position;
            if (way.Length() < View.Size.X / 10 || FindGround(Middle - way / 2) is not { } ground)
                return;
            DragAndRest(ground, ground + way);
            if (Vector2.Distance(before, Camera.Object.Position) < .5f)
                return;
        }
    }

    private Vector2 Reach(HitArea area) => Find(area)
        ?? FindPainted(area)
        ?? throw new CoveredException($"{area.Object.Path} (the tap met {Input.AreaAt(play.PixelOf(area))?.Object.Path})");

    /// <summary>A dialog answers only once its pictures are painted, which takes longer than the short pauses of this player.</summary>
    private Vector2? FindPainted(HitArea area)
    {
        play.Paint();
        play.WaitForClouds();
        return Find(area);
    }

    /// <summary>Brings an area into view.</summary>
    private Vector2? Find(HitArea area)
    {
        if (area.Object is Element element)
            ScrollTo(element);
        else if (FindPixel(area) == null)
            PanTo(Camera.WindowToWorld(play.PixelOf(area)));
        return FindPixel(area);
    }

    private Vector2? FindPixel(HitArea area)
    {
        var isInPark = area.Object is not Element;
        if (isInPark)
            Look();
        var size = isInPark && area.Object.TryGet<Picture>() is { WorldExtent: var extent }
            ? extent.Size * View.Size.Y / (2 * Camera.Size)
            : View.Size / 20;
        var middle = play.PixelOf(area);
        return FirstInView(middle, size, pixel => Input.AreaAt(pixel) == area);
    }

    /// <summary>A pixel at which a drag moves the camera, and not a piece.</summary>
    private Vector2? FindGround(Vector2 near) => FirstInView(near, View.Size / 2, IsGround);

    private bool IsGround(Vector2 pixel)
    {
        var thing = Input.AreaAt(pixel)?.Object.GetAbove<Editable>();
        return !Input.IsOverInterface(pixel) && (thing == null || thing is TileGameObject && !thing.IsSelected());
    }

    private Vector2? FirstInView(Vector2 middle, Vector2 size, Func<Vector2, bool> fits) => Samples
        .Select(sample => middle + sample * size)
        .Where(pixel => View.Filled.Contains(pixel.X, pixel.Y) && fits(pixel))
        .Cast<Vector2?>()
        .FirstOrDefault();

    /// <summary>Things of the park can only be hit once they are painted. Frames that are shown paint them by themselves.</summary>
    private void Look()
    {
        if (play.RunFrame == null)
            play.Paint();
        for (var frames = 0; frames < Clocks.FramesPerSecond && play.Stage.SpriteCache.IsBusy; frames++)
            play.Step();
    }

    private void ScrollTo(Element element)
    {
        if (element.Parent?.GetAbove<IScrollable>() is not Component { Object: Element list })
            return;
        var inside = list.WorldArea.Grow(-element.WorldArea.Height / 4);
        for (var moves = 0; moves < MostMoves && !inside.Contains(element.WorldArea.Middle); moves++)
        {
            var way = element.WorldArea.Middle - list.WorldArea.Middle;
            var isPaged = list.TryGet<Scroller>() == null;
            Input.Wheel(play.PixelOf(list.Get<HitArea>()), isPaged ? -MathF.Sign(way.X) : 3 * MathF.Sign(way.Y));
            play.Wait(seconds: isPaged ? .6 : .35);
        }
    }

    /// <summary>The pause before the release lets a dragged item catch up, and keeps a short drag from counting as a tap.</summary>
    private void DragAndRest(Vector2 from, Vector2 to)
    {
        const int frames = 20;
        Input.Press(from);
        for (var i = 1; i <= frames; i++)
        {
            Input.Move(Vector2.Lerp(from, to, (float)i / frames));
            play.Step();
        }
        play.Wait(seconds: .2);
        Input.Release();
        play.Wait(seconds: .2);
    }
}
