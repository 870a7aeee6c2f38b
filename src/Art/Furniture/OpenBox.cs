using SkiaSharp;

namespace Art;

/// <summary>A box without a lid: first its inside is drawn, then the seated animal, then its front.</summary>
internal sealed record OpenBox(float X, float Y, float Width, float Depth, float Height, SKColor Color, float Z = 0)
{
    private const float Wall = .08f;

    private float Right => X + Width;

    private float Bottom => Y + Depth;

    private float Top => Z + Height;

    public void DrawInside(Iso iso, SKColor filling, float below = .22f)
    {
        iso.Box(X, Y, Width, Wall, Z, Height, Color.Shade(.2f), round: .02f);
        iso.Box(X, Y, Wall, Depth, Z, Height, Color.Shade(.2f), round: .02f);
        iso.Box(X + Wall, Y + Wall, Width - 2 * Wall, Depth - 2 * Wall, Z, Height - below, filling, round: .02f);
    }

    /// <summary>The pictures are drawn on the two walls; each wall is 100 wide for a cell.</summary>
    public void DrawFront(Iso iso, Action? onLeft = null, Action? onRight = null)
    {
        iso.Box(X, Bottom - Wall, Width, Wall, Z, Height, Color, round: .02f);
        iso.OnLeft(X, Bottom, Top, Width, onLeft ?? (() => { }));
        iso.Box(Right - Wall, Y, Wall, Depth, Z, Height, Color, round: .02f);
        iso.OnRight(Right, Bottom, Top, Depth, onRight ?? (() => { }));
    }

    /// <summary>Deep enough for the front to hide the feet of one who sits at this point.</summary>
    public Seat SeatAt(float x, float y, float hidden = .36f)
    {
        var toTheFront = MathF.Min(Right - x, Bottom - y);
        return new((x, y, Top - hidden - toTheFront));
    }
}
