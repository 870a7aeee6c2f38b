/*
 * Pins down the helpers for angles, vectors, text, random splits and the object tree by small
 * worked examples. None of them needs a running scene: the objects are built in memory and asked
 * directly. The examples also fix conventions that the names leave open, such as the sense of
 * rotation, ties and rounding.
 */
using System.Numerics;
using Engine;
using Vesk.Serializable;
using Vesk.Util;
using static Vesk.Util.MoreUtil;
using static Vesk.Util.Util;

namespace Brambleway.Tests;

public sealed class UtilExampleTests
{
    /// <summary>
    /// Arcs may pass through 0, as 300 to 30 does, and 370 counts as 10. 205 is 165 degrees from
    /// both 10 and 40, and such a tie goes to the maximum.
    /// </summary>
    [Theory]
    [InlineData(350, 10, 40, 10)]
    [InlineData(100, 10, 40, 40)]
    [InlineData(205, 10, 40, 40)]
    [InlineData(5, 300, 30, 5)]
    [InlineData(200, 300, 30, 300)]
    [InlineData(370, 0, 20, 10)]
    public void An_angle_outside_its_arc_takes_the_nearer_end(float angle, float min, float max, float clamped) =>
        Assert.Equal(clamped, Clamp(angle, min, max));

    /// <summary>
    /// Straight up gives 360, not 0, while a hair to the right of it gives almost 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 360)]
    [InlineData(1, 0, 90)]
    [InlineData(0, -1, 180)]
    [InlineData(-1, 0, 270)]
    [InlineData(.001f, 1, .057f)]
    public void Clock_angles_run_clockwise_from_the_top(float x, float y, float angle) =>
        Assert.Equal(angle, new Vector2(x, y).ClockAngle(), tolerance: .001f);

    /// <summary>
    /// A line may exceed maxLength, since words are not cut: "four one" has 8 characters against a
    /// limit of 7.
    /// </summary>
    [Theory]
    [InlineData("four one two", 7, "four one\ntwo")]
    [InlineData("strawberry ice", 4, "strawberry\nice")]
    public void Text_wraps_at_blanks(string text, int maxLength, string wrapped) =>
        Assert.Equal(wrapped, GetNewLineAddedString(text, maxLength));

    [Fact]
    public void Vectors_turn_and_stay_within_their_bounds()
    {
        var box = new Area(-2, -1, 2, 1);
        (Vector2 Expected, Vector2 Actual)[] examples =
        [
            (new(0, -1), Vector2.UnitX.RotateZ(90)),
            (new(-1, 0), GetUnitVector(90)),
            (new(1, 4), Vector2.One.GetPosOnEllipse(2, 3, 90)),
            (new(2, -3), GetInZeroBaseBoundaryVector(new(2, 3), new(5, -7))),
            (new(2, 0), box.GetInBoundaryVector(new(10, 0))),
            (new(0, 1), box.GetInBoundaryVector(new(0, 5))),
            (new(-1, -1), box.GetInBoundaryVector(new(-4, -4))),
        ];

        // The helpers measure angles differently: 90 turns right into down, is left as a unit
        // vector, and is the top of an ellipse. The box shortens a vector along its direction, so
        // (-4, -4) becomes (-1, -1) and not (-2, -1).
        Assert.All(examples, example => Assert.Equal(0, Vector2.Distance(example.Expected, example.Actual), tolerance: 1e-5f));
        // Both parts are cut towards zero, so -1.7 becomes -1 and not -2.
        Assert.Equal(new Vector2Int(-1, 2), new Vector2(-1.7f, 2.9f).ToVector2Int());
        Assert.Equal(new Area(-1, -1, 3, 3), new Area(0, 0, 2, 2).GetRelativeRect(2));
        Assert.Equal([new(-2, 1), new(2, 1), new(2, -1), new(-2, -1)], box.GetPoints());
        // The first and the last point are equally near, and the last one wins.
        Assert.Equal(2, new Vector2[] { new(1, 0), new(5, 0), new(-1, 0) }.IndexOfNearest(default));
        // Ranges that only touch, here at 3, have no overlap and give the default.
        Assert.Equal((new(2, 3), default), (new LineX(0, 3).GetOverlapLineX(new(2, 5)), new LineX(0, 3).GetOverlapLineX(new(3, 5))));
    }

    [Fact]
    public void A_random_split_has_no_empty_part()
    {
        var random = new Random(Seed: 1);
        // The smallest part is exactly 1, as five parts of at least 2 would need 10.
        Assert.All(Enumerable.Range(0, 200).Select(_ => random.Divide(7, 5)!), parts => Assert.Equal((7, 1), (parts.Sum(), parts.Min())));
    }

    [Fact]
    public void Objects_are_placed_and_turned_through_their_parents()
    {
        SceneObject[] row = [new("a"), new("b"), new("c"), new("d")];
        _ = new SceneObject("Turned") { Rotation = 30, Children = row };

        row.AlignLocalCenterX(centerX: 0, interval: 2);
        Assert.Equal([-3, -1, 1, 3], row.Select(placed => placed.Position.X));

        // The target lies to the right in world space, so the object's up axis must point there in
        // spite of the parent's 30 degrees.
        row[0].HeadTo2D(row[0].WorldPosition + Vector2.UnitX);
        Assert.Equal(1, Vector2.TransformNormal(Vector2.UnitY, row[0].ToWorld).X, tolerance: 1e-5f);

        // The distance from the pivot doubles: (3, 0) is (2, -1) away from (1, 1), which becomes
        // (4, -2) and ends at (5, -1).
        row[3].SetLocalScaleAround(new(2), pivot: new(1, 1));
        Assert.Equal(new Vector2(5, -1), row[3].Position);
    }

    [Fact]
    public void The_tree_is_searched_by_name()
    {
        var (deep, near) = (new SceneObject("c"), new SceneObject("c") { Active = false });
        var root = new SceneObject("a") { Children = [new("b") { Children = [deep] }, near] };

        // The direct child is found before the deeper one, although it is inactive and comes later
        // among the children.
        Assert.Same(near, root.FindDeeply("c"));
        Assert.Equal([deep, near], root.FindAll("c"));
        Assert.Equal(("b/c", "a/b/c"), (deep.GetHierarchyString(0), deep.GetHierarchyString(5)));

        // The name given is the one to spare: "b" stays with its child, so the search now reaches
        // the deep "c".
        root.DestroyAllChild("b");
        Assert.Same(deep, root.FindDeeply("c"));
    }
}
