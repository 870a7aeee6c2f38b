/*
 * Checks when two areas count as touching, first with objects that move through a scene and then
 * with bare polygons. Contacts reports beginnings and ends, which the first test writes into one
 * list together with the positions, so their order is checked too.
 */
using System.Numerics;
using Engine;
using Player;
using R3;

namespace Brambleway.Tests;

public sealed class ContactsTests
{
    private static readonly Vector2[] Square = [new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)];

    [Fact]
    public void Areas_are_told_apart_by_the_names_of_their_objects()
    {
        using var play = new ScenePlayer();
        var told = new List<string>();
        var contacts = new Contacts("Paw", "TrashCan");
        contacts.Began.Subscribe(thing => told.Add($"+{thing.Name}"));
        contacts.Ended.Subscribe(thing => told.Add($"-{thing.Name}"));
        var cream = new SceneObject("IceCream") { Components = [new HitArea(Square), contacts] };
        var paw = At("Paw", 5);
        play.Stage.Show(
            new Container(play.Application),
            new SceneObject("Kitchen") { Children = [cream, At("Table", 0), paw, At("TrashCan", 9)] });

        // The squares reach 1 to each side, so two of them touch at a distance below 2. At 0 only
        // the table is touched, whose name was not given; 3.5 and 4 are one contact with the paw;
        // 7.2 is 2.2 from the paw and 1.8 from the can.
        foreach (var x in new[] { 0f, 3.5f, 4, 7.2f, 20 })
        {
            cream.Position = new(x, 0);
            play.Step(2);
            told.Add($"{x}");
        }
        Assert.Equal("0 +Paw 3.5 4 -Paw +TrashCan 7.2 -TrashCan 20", string.Join(' ', told));

        told.Clear();
        cream.Position = new(5, 0);
        play.Step();
        // Switching an area off must end its contact, although nothing has moved.
        paw.Get<HitArea>().On = false;
        play.Step();
        Assert.Equal(["+Paw", "-Paw"], told);
    }

    /// <summary>An area inside another touches it, though no edges cross; beside a notch it does not.</summary>
    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 7, false)]
    [InlineData(7, 7, true)]
    public void Any_polygons_can_touch(float x, float y, bool expected)
    {
        // The notch is open from -3 to 3 above 3, so the small square at 0, 7 lies in it without
        // touching.
        Vector2[] notched = [new(-10, -10), new(10, -10), new(10, 10), new(3, 10), new(3, 3), new(-3, 3), new(-3, 10), new(-10, 10)];
        var small = Array.ConvertAll(Square, corner => corner + new Vector2(x, y));
        Assert.Equal(expected, Polygon.Overlap(notched, small));
    }

    private static SceneObject At(string name, float x) => new(name)
    {
        Position = new(x, 0),
        Components = [new HitArea(Square)],
    };
}
