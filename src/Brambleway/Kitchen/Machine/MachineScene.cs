/*
 * Builds the scene tree of the ice cream machine and hands its components the parts they work on.
 * Parts that a component needs are made first, so that the same instance goes both into the
 * constructor and into the tree. Arrow, Nozzle and Holder make the subtrees that Build puts in
 * place.
 */
using Art;
using Engine;
using SkiaSharp;
using static Brambleway.KitchenLayout;

namespace Brambleway;

/// <summary>The tree of the machine's station.</summary>
public static class MachineScene
{
    private const float DisplayY = 5.66f;

    /// <summary>
    /// The base for the machine's own layers: casing and face lie at -2990 and -2989, the screen at
    /// -2988 and the arrows at -2987. Changing it shifts them together; the handle and the nozzle
    /// take their order from their own classes.
    /// </summary>
    private const int Order = -2990;

    private static readonly SKColor Led = new(0xFF, 0xF0, 0xB0);

    public static SceneObject Build(KitchenSprites sprites)
    {
        // MachineFace shakes this object, so the body and the face tremble together, while the
        // handle, nozzle and holder stay still as its siblings.
        var casing = new SceneObject("Casing");
        casing.Add(sprites.Show("MachineBody", MachineArt.Casing, Order));
        casing.Add(new SceneObject("Face")
        {
            Position = new(0, 7.9f),
            Components = [new Picture { Order = Order + 1 }, new MachineFace(casing)],
        });
        var handle = sprites.Show("Handle", MachineArt.Lever, IceCreamMachineHandle.SortingOrderNormal, 3.95f, 3.2f);
        handle.Add(new HitArea(Box(-.5f, -.4f, 1.8f, 2.7f)));
        handle.Add(new StationButton());
        handle.Add(new IceCreamMachineHandle());
        // The machine gets these very objects; a second Picture or Label in the tree would leave
        // it holding ones that are not on show.
        var screen = new Picture { Order = Order + 2 };
        var led = new Label("Text", size: 48) { Color = Led, Wraps = false };
        var (previous, next) = (new StationButton(), new StationButton());
        var touchMark = sprites.Show("Point", MachineArt.TouchMark, HintOrder + 1, isOutlined: false);
        return new(nameof(Station.IceCreamMachine))
        {
            Components = [new IceCreamMachine(screen, led, previous, next)],
            Children =
            [
                sprites.Show("Lamps", KitchenProps.Lamps, -4500, y: 9.3f, isOutlined: false),
                sprites.Show("MachineShadow", KitchenRoom.Shadow(420), CounterOrder + 1, y: -5.85f, isOutlined: false),
                sprites.Show("PropShadow", KitchenRoom.Shadow(80), CounterOrder + 1, -5.3f, -4.4f, isOutlined: false),
                sprites.Show("PropShadow", KitchenRoom.Shadow(80), CounterOrder + 1, 5.3f, -4.3f, isOutlined: false),
                sprites.Show("Bottles", KitchenProps.Bottles, -3500, -5.3f, -4.3f),
                sprites.Show("Spoons", KitchenProps.Spoons, -3500, 5.2f, -4.4f),
                OnDoor.Place(sprites.Show("Doodle", KitchenProps.Doodle, CounterOrder + 1, 5.06f, -7.6f)),
                casing,
                new SceneObject("Display")
                {
                    Position = new(-1.25f, DisplayY),
                    Children = [new SceneObject("SelectedIceCreamScreen") { Components = [screen] }],
                },
                KitchenLabel.Build("SelectedIceCreamLED", led, new(.72f, DisplayY), new(236, 120), Order + 1),
                Arrow(sprites, "PreviousButton", previous, -1),
                Arrow(sprites, "NextButton", next, 1),
                Nozzle(sprites),
                handle,
                Holder(sprites),
                new SceneObject("IceCreamMachineHandleTouchMark")
                {
                    Components = [new IceCreamMachineHandleTouchMark(touchMark.Get<Picture>())],
                    Children = [touchMark],
                },
            ],
        };
    }

    /// <summary>
    /// A side of -1 puts the arrow at x -3 and mirrors it by a negative scale; the sign of the
    /// squash strength follows that scale.
    /// </summary>
    private static SceneObject Arrow(KitchenSprites sprites, string name, StationButton button, int side) => new(name)
    {
        Position = new(side * 3, DisplayY),
        Scale = new(side, 1),
        Components =
        [
            new Picture(sprites.Get("Arrow", MachineArt.Arrow)) { Order = Order + 3 },
            new HitArea(Box(-1.1f, -1, 1.1f, 1)),
            button,
            new PressSquash(strength: .16f * side),
        ],
    };

    private static SceneObject Nozzle(KitchenSprites sprites)
    {
        // Put into an array at once, since the stream, the nozzle and the tree have to share the
        // same three objects; a lazy query would make new ones on each pass.
        SceneObject[] points = [.. Enumerable.Range(1, 3).Select(i => new SceneObject($"Point{i}") { Position = new(0, .6f) })];
        var nozzle = sprites.Show("Nozzle", MachineArt.Nozzle, CreamNozzle.NozzleOrderNormal, y: 3.1f);
        var stream = new CreamStream(points[0], points[1], points[2]);
        nozzle.Add(new SceneObject("CreamNozzle")
        {
            Components = [stream, new CreamNozzle(nozzle.Get<Picture>(), stream, points)],
            Children = points,
        });
        return nozzle;
    }

    /// <summary>Its area reaches down to the resting cone, so that a tap on the cone puts it in, too.</summary>
    private static SceneObject Holder(KitchenSprites sprites)
    {
        // Starts where IceCreamMachineHolder.CloseTray brings it back to, so the two places cannot
        // drift apart.
        var tray = sprites.Show("Tray", MachineArt.Tray, Order + 1, y: IceCreamMachineHolder.TrayClosePos.Y);
        return new("Holder")
        {
            Components = [new HitArea(Box(-3, -6.2f, 3, 4.2f)), new StationButton(), new IceCreamMachineHolder(tray)],
            Children = [tray],
        };
    }
}
