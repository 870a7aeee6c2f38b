using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>Covers the window between one of its edges and the photo with that part of a papered wall.</summary>
public sealed class PhotoPanel : Layers
{
    private readonly Drawing wall;
    private readonly Layers decorations;

    public PhotoPanel(string name, Pin edge, params Element[] decorations)
        : base(name)
    {
        Pin = edge;
        Clips = true;
        Components = [new HitArea()];
        wall = new("Wall", PhotoArt.Wall) { Pin = edge, CutAround = new(.5f, 0) };
        this.decorations = new("Decorations") { Children = decorations };
        Add(wall);
        Add(this.decorations);
    }

    /// <param name="window">The size of the window.</param>
    /// <param name="depth">From the edge to the photo.</param>
    public void Fit(Vector2 window, float depth, bool isDecorated)
    {
        Active = depth > 0;
        (Width, Height) = AnchorMin.X == .5f ? (window.X, depth) : (depth, window.Y);
        (wall.Width, wall.Height) = (window.X, window.Y);
        decorations.Active = isDecorated;
    }
}
