/*
 * Roll sends the ball to the next of three places in turn, and Updated stretches the thread after
 * it, from the fixed first point to wherever the ball is.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>A tap sends the ball rolling; its thread grows behind it.</summary>
public sealed class GalleryYarn : Component
{
    private static readonly Vector2[] Places = [GalleryPark.At(20, 15), GalleryPark.At(14, 21), GalleryPark.At(6, 20)];

    private Line thread = null!;
    private int next;

    protected override void Created()
    {
        thread = Object.Parent!.Find("Thread").Get<Line>();
        Own(Object.Get<HitArea>().Clicked.Subscribe(_ => Roll()));
    }

    protected override void Updated(float seconds)
    {
        var (start, end) = (thread.Points[0], Object.Position);
        if (thread.Points[2] == end)
            return;
        var way = end - start;
        // The middle point stands off to the side by a fifth of the way: for a way of (5, 0) it
        // lies (2.5, 1) from the start.
        thread.SetPoint(1, start + way / 2 + new Vector2(-way.Y, way.X) / 5);
        thread.SetPoint(2, end);
    }

    private void Roll()
    {
        var to = Places[next++ % Places.Length];
        Object.MoveTo(to, 1.2f);
        Object.RotateTo(Object.Rotation + (to.X > Object.Position.X ? -720 : 720), 1.2f);
    }
}
