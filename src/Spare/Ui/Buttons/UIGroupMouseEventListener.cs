using Engine;

namespace Vesk.UI;

/// <summary>
/// Reports which of the given elements is under the first finger on press, in every frame while held, and on release. Reports
/// none if the finger misses them or they are covered.
/// </summary>
public sealed class UIGroupMouseEventListener(params Element[] group) : Component
{
    private const int FirstFinger = 0;

    [Inject] private readonly Fingers fingers = null!;

    public Action<Element?>? OnMouseDown { get; set; }

    public Action<Element?>? OnMouse { get; set; }

    public Action<Element?>? OnMouseUp { get; set; }

    protected override void Created()
    {
        Own(fingers.Pressed.Subscribe(finger => Tell(OnMouseDown, finger)));
        Own(fingers.Held.Subscribe(finger => Tell(OnMouse, finger)));
        Own(fingers.Released.Subscribe(finger => Tell(OnMouseUp, finger)));
    }

    private void Tell(Action<Element?>? listener, Finger finger)
    {
        if (IsEnabled && finger.Id == FirstFinger)
            listener?.Invoke(Find(finger));
    }

    /// <summary>The touched element may be a descendant of one of them.</summary>
    private Element? Find(Finger finger)
    {
        for (var place = fingers.AreaAt(finger.Position)?.Object; place != null; place = place.Parent)
        {
            if (group.Contains(place))
                return (Element)place;
        }
        return null;
    }
}
