using Art;

namespace Brambleway.Tests;

public class IconsTests
{
    /// <summary>Buttons and lists give every icon the same room.</summary>
    [Fact]
    public void Every_icon_fills_its_square_and_stays_in_it()
    {
        Assert.Empty(Icons.All.SelectMany(sign => Faults(sign.Key, sign.Value)));
    }

    private static IEnumerable<string> Faults(string name, Action<Pen> draw)
    {
        var (image, middle) = Finish.Render(new(-80, -80, 80, 80), 1, canvas => draw(new Pen(canvas)));
        using (image)
        {
            if (Math.Max(image.Width, image.Height) < 66)
                yield return $"{name}: only {image.Width} x {image.Height}";
            if (middle.X > 54 || middle.Y > 54 || image.Width - middle.X > 54 || image.Height - middle.Y > 54)
                yield return $"{name}: reaches out of its square: {image.Width} x {image.Height} around {middle}";
        }
    }
}
