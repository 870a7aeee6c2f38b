/*
 * Shows small trees of elements through a ScenePlayer and compares where the layout puts them with
 * areas worked out by hand. The theory wraps each tree in a box of known size and maps the world
 * areas back into that box, so the expected numbers depend neither on the scale of the window nor
 * on its place. The two facts change a label that is already shown and read sizes with no step in
 * between, so the layout has to be up to date at the moment of reading. xUnit makes a new instance
 * for each case, so no case shares its player with another.
 */
using System.Numerics;
using Engine;
using Player;

namespace Brambleway.Tests;

public sealed class LayoutTests : IDisposable
{
    private readonly ScenePlayer play = new();

    /// <summary>Each tree stands in a box of 600 x 400; the areas are those of the boxes a, b and c from its middle.</summary>
    public static TheoryData<string, Func<Element>, string> Trees => new()
    {
        { "pinned", () => new Layers { Children = [Box("a", new(1, 1, -20, -10))] }, "a 180 140 280 190" },
        { "inset", () => new Layers { Children = [new Element("a") { Inset = new(10, 20, 30, 40) }] }, "a -290 -180 270 160" },
        {
            "column", () => new Column { Gap = 20, Pad = 10, Children = [Box("a"), Box("b")] },
            "a -50 140 50 190, b -50 70 50 120"
        },
        {
            "growing", () => new Column { Gap = 20, Children = [Box("a"), new Layers("b") { Grow = 1 }, Box("c")] },
            "a -50 150 50 200, b -300 -130 300 130, c -50 -200 50 -150"
        },
        {
            "row", () => new Row { Gap = 20, Align = 1, Children = [Box("a"), Box("b", Pin.Top)] },
            "a 80 -25 180 25, b 200 150 300 200"
        },
        {
            "shares", () => new Row { Children = [Box("a"), new Layers("b") { Grow = 1 }, new Layers("c") { Grow = 3 }] },
            "a -300 -25 -200 25, b -200 -200 -75 200, c -75 -200 300 200"
        },
        {
            "grid", () => new Table("Grid", 2) { Gap = 10, Children = [Box("a"), Box("b"), Box("c")] },
            "a -202.5 150 -102.5 200, b 102.5 150 202.5 200, c -202.5 90 -102.5 140"
        },
        {
            "as many columns as fit", () => new Table("Grid", 1) { Gap = 10, ColumnWidth = 190, MostColumns = 2, Children = [Box("a"), Box("b"), Box("c")] },
            "a -202.5 150 -102.5 200, b 102.5 150 202.5 200, c -202.5 90 -102.5 140"
        },
        {
            "nested", () => new Column { Children = [new Row { Children = [Box("a"), Box("b")] }, Box("c")] },
            "a -100 150 0 200, b 0 150 100 200, c -50 100 50 150"
        },
        {
            "resting child", () => new Column { Children = [new Element("a") { Height = 90, Active = false }, Box("b")] },
            "b -50 150 50 200"
        },
    };

    /// <summary>
    /// In "shares", a takes 100 of the 600 units and the other 500 are split 1 to 3, so b is 125
    /// wide and c 375. In "grid", two columns with a gap of 10 are 295 wide each; the first has its
    /// middle at -152.5, which puts a between -202.5 and -102.5.
    /// </summary>
    [Theory]
    [MemberData(nameof(Trees))]
    public void Children_stand_where_they_belong(string name, Func<Element> tree, string expected)
    {
        var box = new Layers { Inset = 0, Width = 600, Height = 400, Children = [tree()] };
        play.Show(box);
        foreach (var line in expected.Split(", "))
        {
            // Names have one letter, so the area starts after the letter and a space. Elements
            // that are not listed go unchecked, such as the inactive one in "resting child".
            var child = play.Find(line[..1]);
            var area = line[2..];
            var found = ((Element)child).WorldArea.Transform(Invert(box));
            // One decimal keeps the halves of the grid and hides float noise.
            Assert.Equal(area, $"{found.Left:0.#} {found.Bottom:0.#} {found.Right:0.#} {found.Top:0.#}");
        }
        Assert.NotEmpty(name);
    }

    [Fact]
    public void Everything_follows_a_change_at_once()
    {
        var label = new Label("Words", "Short");
        var below = Box("a");
        var card = new Column { Width = 300, Tall = false, Children = [label, below] };
        play.Show(card);
        var height = card.Height;
        var place = below.WorldPosition.Y;

        label.Text = "A text that is much too long for a single line of this card";

        // The label has to wrap inside the fixed width of 300, so the card can only become taller.
        Assert.True(card.Height > height + 2 * 36, $"{card.Height}");
        Assert.True(below.WorldPosition.Y < place);
        label.Active = false;
        // An inactive child takes up no height, which leaves the 50 of the box.
        Assert.Equal(50, card.Height);
    }

    [Fact]
    public void A_frame_grows_with_the_words_deep_inside_it()
    {
        var label = new Label("Words", "Short");
        var frame = new Element("Frame") { Children = [new Layers { Children = [label] }] };
        play.Show(frame);
        var width = frame.Width;
        // The new width has to pass up through the Layers to the frame, two levels above the
        // label.
        label.Text = "A longer text";
        Assert.True(frame.Width > width + 50, $"{frame.Width}");
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Without a pin the box stands in the middle of the room it is given.
    /// </summary>
    private static Element Box(string name, Pin? pin = null) =>
        new(name) { Width = 100, Height = 50, Pin = pin ?? new(.5f, .5f) };

    /// <summary>
    /// Gives the matrix from world to local coordinates, which exists as long as no scale on the
    /// way is zero.
    /// </summary>
    private static Matrix3x2 Invert(SceneObject place)
    {
        Matrix3x2.Invert(place.ToWorld, out var back);
        return back;
    }
}
