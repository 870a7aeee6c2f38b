/*
 * Shows the widget page on a phone and photographs it after half a second.
 */
namespace Tour;

/// <summary>The widgets of the interface.</summary>
public sealed class StyleStops : Stops
{
    public override Shape[] Shapes => [Shape.Phone];

    protected override void Visit()
    {
        Play.Show(StyleKit.Page());
        Play.Wait(seconds: .5);
        Photograph("kit");
    }
}
