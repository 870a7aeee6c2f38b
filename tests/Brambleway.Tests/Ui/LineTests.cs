/*
 * Checks lines drawn through child points: where their caps sit and turn, how smoothing divides a
 * stretch, and how a taper narrows both line and caps. The first test moves and adds points in a
 * running scene and steps it so that the renderers catch up; the second calls the smoother
 * directly, and the third looks at painted colors.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Renderer;

namespace Brambleway.Tests;

public sealed class LineTests
{
    [Fact]
    public void A_line_follows_its_points_and_its_caps_point_outwards()
    {
        using var play = new ScenePlayer();
        var cap = SignSprites.InPark(play.Stage.SpriteCache, Art.Icons.Heart);
        var (top, tip) = (Point("Top"), Point("Tip"));
        var stream = new SceneObject("Stream")
        {
            Children = [top, tip],
            Components = [new Line { Width = .2f }, new CurvedLineRenderer(), new LineCapRenderer(cap, cap)],
        };
        play.Stage.Show(new Container(play.Application), stream);
        play.Step();
        // Both points still lie on the same spot, so the line has no length and no direction for a
        // cap.
        Assert.False(stream.Find("EndCap").Active);

        tip.Position = new(0, -3);
        play.Step(2);
        var end = stream.Find("EndCap");
        Assert.True(end.Active);
        Assert.Equal(new Vector2(0, -3), end.Position);
        Assert.Equal(.2f, end.Scale.X);
        // Rotation 0 points up, so an end that points down is half a turn away; 180 and -180 mean
        // the same, hence the absolute value.
        Assert.Equal(180, MathF.Abs(end.Rotation), .01f);
        Assert.Equal(0, stream.Find("StartCap").Rotation, .01f);

        stream.Add(Point("Drop"));
        stream.Find("Drop").Position = new(3, -3);
        play.Step(2);
        // The point added last becomes the end, and the same cap object moves there. The line now
        // arrives from the left, so the cap points right, a quarter turn clockwise.
        Assert.Equal((new Vector2(3, -3), -90), (end.Position, end.Rotation));
    }

    [Theory]
    [InlineData(1, 7)]
    [InlineData(.25f, 2)]
    public void Smoothing_adds_points_where_there_is_room_for_two_segments(float length, int count)
    {
        var points = LineSmoother.SmoothLine([default, new(length, 0)], segmentSize: .15f);
        // The counts fit whole segments of at least .15: 1 / .15 is 6.7, so 6 segments and 7
        // points, while .25 has no room for two and keeps its 2 points.
        Assert.Equal(count, points.Length);
        Assert.Equal(length / (count - 1), points[1].X, 1e-4f);
    }

    [Fact]
    public void A_tapered_line_and_its_caps_narrow_toward_the_end()
    {
        var caps = new LineCapRenderer();
        var line = new Line(new(-4, 0), new(4, 0)) { Width = 4, Tint = SkiaSharp.SKColors.Red };
        using var painted = new Painted(_ => [new("Line") { Components = [line, new LineTaper(endWidth: 1), caps] }]);

        // The width falls from 4 to 1 over 8 units. At x = -3 it is about 3.6, so 1.3 above the
        // middle is still inside; at x = 3 it is about 1.4 and the same height lies outside.
        Assert.Equal("red red", painted.ColorsAt((-3, 1.3f), (3, 0)));
        Assert.NotEqual("red", painted.ColorsAt((3, 1.3f)));
        Assert.Equal((4, 1), (caps.StartWidth, caps.EndWidth));
    }

    private static SceneObject Point(string name) => new(name) { Components = [new CurvedLinePoint()] };
}
