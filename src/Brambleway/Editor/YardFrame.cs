using Engine;
using Vesk.Event;
using Vesk.Isometric;

namespace Brambleway;

/// <summary>Outlines the yard that the buttons of a selected tile would clear or pave.</summary>
public sealed class YardFrame : Component
{
    /// <summary>On the ground, below all that stands on it.</summary>
    private const int Order = 890;

    /// <summary>The line follows the edge of the grass: on the path outside, it would look like a road marking.</summary>
    private const float Inset = .4f;

    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly SelectSubject selectSubject = null!;
    [Inject] private readonly SelectionChanges selectionChanges = null!;
    [Inject] private readonly TileGameObjectList tileGameObjectList = null!;

    private readonly Line line = new() { Order = Order, Width = .16f, Dash = new(.8f, .5f), Tint = Theme.Paper, On = false };
    private bool isOutdated;

    public static SceneObject Build()
    {
        var frame = new YardFrame();
        return new(nameof(YardFrame)) { Components = [frame.line, frame] };
    }

    protected override void Created()
    {
        Own(selectionChanges.Stream.Subscribe(_ => isOutdated = true));
    }

    /// <summary>Once a frame at most: "Select all" selects a whole floor one by one.</summary>
    protected override void Updated(float seconds)
    {
        if (!isOutdated)
            return;
        isOutdated = false;
        var tile = subScene.Current == SubScene.Scene.BaseEditor && selectSubject.Editables() is [TileGameObject only] ? only : null;
        line.On = tile != null;
        if (tile != null)
            line.Points = Isometric.EdgeOf(Yard.Of(tileGameObjectList.YardOf(tile)).Cells.Grow(-Inset));
    }
}
