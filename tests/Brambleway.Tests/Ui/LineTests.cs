using System.Numerics;
using Engine;
using Player;
using Vesk.Renderer;

namespace Brambleway.Tests;

public sealed class LineTests
{
    [Fact]
    public void A_stream_follows_its_points_and_wears_caps_that_look_away_from_it()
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
        Assert.False(stream.Find("EndCap").Active);

        tip.Position = new(0, -3);
        play.Step(2);
        var end = stream.Find("EndCap");
        Assert.Equal((true, new Vector2(0, -3), .2f), (end.Active, end.Position, end.Scale.X));
        Assert.Equal(180, MathF.Abs(end.Rotation), .01f);
        Assert.Equal(0, stream.Find("StartCap").Rotation, .01f);

        stream.Add(Point("Drop"));
        stream.Find("Drop").Position = new(3, -3);
        play.Step(2);
        Assert.Equal((new Vector2(3, -3), -90), (end.Position, end.Rotation));
    }

    private static SceneObject Point(string name) => new(name) { Components = [new CurvedLinePoint()] };
}
