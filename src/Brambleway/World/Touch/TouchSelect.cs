using System.Numerics;
using Brambleway;
using Engine;

namespace Vesk.Touch;

/// <summary>Selects what is under a finger for one camera, and tracks the selection.</summary>
public sealed class TouchSelect(Fingers fingers, [Inject("MainCamera")] Camera camera, SubScene subScene)
{
    private readonly List<TouchSelectable> selected = [];

    private (Finger? Finger, TouchSelectable? Thing) lastTap;

    public Camera Camera => camera;

    /// <summary>Selecting more than this deselects the oldest.</summary>
    private int MaxSelectables => subScene.Current == SubScene.Scene.BaseEditor ? 1000 : 1;

    /// <summary>The nearest thing at a pixel.</summary>
    public TouchSelectable? Find(Vector2 pixel)
    {
        foreach (var area in fingers.AreasAt(camera, pixel, Layer.World))
        {
            if (area.Object.TryGet<TouchSelectable>() is { IsEnabled: true } thing)
                return thing;
        }
        return null;
    }

    /// <summary>What a finger has tapped on. It is still known when the tap has removed the thing.</summary>
    public TouchSelectable? FindTapped(Finger finger)
    {
        if (lastTap.Finger != finger)
            lastTap = (finger, Find(finger.Position));
        return lastTap.Thing;
    }

    /// <summary>Toggles the selection of the nearest object; a tap on empty ground deselects everything.</summary>
    public void SelectScreenPosition(Finger finger)
    {
        var touched = FindTapped(finger);
        if (touched == null)
            DeselectAll();
        else if (!touched.IsSelected)
            Select(touched, finger);
        else
            Deselect(touched);
    }

    public void Select(TouchSelectable thing, Finger? finger)
    {
        if (thing.IsSelected || !thing.IsEnabled)
            return;
        while (selected.Count >= MaxSelectables)
            Deselect(selected[0]);
        selected.Add(thing);
        thing.Begin(finger);
    }

    public void Deselect(TouchSelectable thing)
    {
        if (selected.Remove(thing))
            thing.End();
    }

    /// <summary>What can't stay where it is held goes first: it returns to its old place, where another piece may be held now.</summary>
    public void DeselectAll()
    {
        while (selected.FindLast(static thing => thing.Object.GetAbove<Editable>() is { IsMisplaced: true }) is { } misplaced)
            Deselect(misplaced);
        foreach (var thing in selected.ToArray())
            Deselect(thing);
    }
}
