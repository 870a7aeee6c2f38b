using System.Numerics;
using Engine;

namespace Vesk.UI;

/// <summary>A horizontal scroll view in the interface, for tabs, pages or choices.</summary>
public sealed class UIXScrollView : XScrollView, IScrollable
{
    private readonly R3.Subject<IReadOnlyList<SceneObject>> elementsChange = new();
    private readonly List<SceneObject> elements = [];

    public UIXScrollView() => SwipeThreshold = 100;

    public R3.Observable<IReadOnlyList<SceneObject>> ElementsChangeAsObservable => elementsChange;

    public bool IsPaged => true;

    protected override IReadOnlyList<SceneObject> Things => elements;

    /// <summary>Builds the scroll view's tree. The container grows to the right, so new items do not move existing ones.</summary>
    public static Layers Build(string name, UIXScrollView view, float gap, params Element[] children) => new(name)
    {
        Clips = true,
        Components = [new HitArea(), view],
        Children = [new Row("Container") { Wide = false, Pivot = new(0, .5f), Gap = gap, Children = children }],
    };

    public int GetElementsCount() => elements.Count;

    /// <summary>Each is listed once.</summary>
    public void AddElement(Element element)
    {
        if (elements.Contains(element))
            return;
        if (element.Parent != Container)
            Container.Add(element);
        elements.Add(element);
        elementsChange.OnNext(elements);
    }

    public void ClearElement()
    {
        elements.Clear();
        elementsChange.OnNext(elements);
    }

    public void SnapTo(int index) => GlideTo(index);

    /// <summary>Does nothing if it is no longer listed.</summary>
    public void SnapTo(Element element)
    {
        if (elements.IndexOf(element) is >= 0 and var index)
            GlideTo(index);
    }

    /// <summary>A turn of the wheel is a swipe.</summary>
    public void Scroll(float turns)
    {
        if (IsLock || IsSnaping())
            return;
        if (turns < 0)
            SnapToRightElement();
        else
            SnapToLeftElement();
    }

    protected override void FirstFrame() => ResetToBeginning();

    protected override void Created()
    {
        base.Created();
        elements.AddRange(Container.Children);
        Own(SnapStartAsObservable.Subscribe(PaintAfter));
        Own(ResetAsObservable.Subscribe(PaintAfter));
        var area = Object.Get<HitArea>();
        area.DragsAlong = Vector2.UnitX;
        Own(area.Pressed.Subscribe(_ => BeginDrag()));
        Own(area.DragBegan.Subscribe(_ => BeginDrag()));
        Own(area.Dragged.Subscribe(at => Drag(at.Delta)));
        Own(area.DragEnded.Subscribe(_ => EndDrag()));
        Own(area.Released.Subscribe(_ => EndDrag()));

        // A finger on one of the items stops a glide, too.
        Own(Stage.Input.Pressed.Where(finger => IsSnaping() && IsOnItem(finger)).Subscribe(_ => BeginDrag()));
        Own(Stage.Input.Released.Subscribe(_ => EndDrag()));
    }

    private bool IsOnItem(Finger finger) => Stage.Input.AreaAt(finger.Position)?.Object.GetAbove<UIXScrollView>() == this;

    /// <summary>Requests the next item's sprites before a swipe reveals it.</summary>
    private void PaintAfter(SceneObject shown)
    {
        if (elements.ElementAtOrDefault(elements.IndexOf(shown) + 1) is Element next && Canvas.Over(Object) is { } canvas)
            canvas.Prewarm(next);
    }
}
