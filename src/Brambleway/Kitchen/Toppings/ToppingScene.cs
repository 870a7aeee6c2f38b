/*
 * Builds the toppings station: a cabinet with a drawer for each key of the table, its shadow, a
 * glove and the ToppingDrawers component that runs the drawers. Build measures the chest, scales
 * the cabinet to a fixed height and calls Drawer for each key. Drawer ties together three things
 * through one ToppingBehaviour: the drawer's component, the heap that lies in it, and a pool of
 * hidden pieces that hangs under the ice cream. The art is measured in hundredths of a unit with y
 * pointing down, so its sizes are divided by 100 and its heights negated.
 */
using Art;
using Engine;
using SkiaSharp;
using static Brambleway.KitchenLayout;
using Key = Brambleway.ToppingScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The tree of the topping station. The pieces of every topping go under the given object of the ice cream.</summary>
public static class ToppingScene
{
    /// <summary>
    /// The chest's own order. The parts of a drawer stack on it: glow +1, tray +2, heap +3,
    /// sparkles +4, front +5, amount tag +6 and its number +7.
    /// </summary>
    private const int Order = -3500;
    /// <summary>
    /// Farther back than the drawers, so an active drawer gets the tap first. ToppingDrawers.Reset
    /// makes the drawers of toppings that aren't owned inactive, which lets the tap through to the
    /// lock.
    /// </summary>
    private const float LocksDepth = .1f;

    /// <summary>
    /// Between the awning and the counter. With three rows of drawers, this leaves room at the sides for the order stickers and the guest's
    /// patience; with more, the cabinet is also narrower.
    /// </summary>
    private const float CabinetHeight = 11.73f;

    /// <summary>
    /// The height at which the lower edge of the chest rests, whatever the number of drawers.
    /// </summary>
    private const float CabinetFloor = -3.83f;

    public static SceneObject Build(KitchenSprites sprites, ToppingScriptableDictionary table, SceneObject toppings)
    {
        var keys = table.KeysToList();
        var chest = new ToppingChest(keys.Count);
        // A chest drawn 1173 high would give a scale of 1, and one twice as high .5. More rows
        // thus shrink the whole cabinet, drawers included.
        var scale = CabinetHeight / (chest.Bounds.Height / 100);
        // One button in two places: Locks puts it into the tree to receive taps, and
        // ToppingDrawers listens to its clicks.
        var locks = new StationButton();
        // The chest's lower edge is Bottom / 100 below the cabinet's origin, so the origin is
        // raised by that much, scaled, to put the edge on CabinetFloor.
        var cabinet = new SceneObject("Cabinet")
        {
            Position = new(0, CabinetFloor + chest.Bounds.Bottom / 100 * scale),
            Scale = new(scale),
            Components = [new RaisedAtHandOver(), new CabinetPlace()],
            Children =
            [
                sprites.Show("Chest", chest.Chest, Order),
                Locks(locks, chest),
                .. keys.Select((key, i) => Drawer(sprites, table.Get(key), chest.PlaceOf(i), toppings)),
            ],
        };
        // The shadow is a sibling of the cabinet and doesn't inherit its scale, so its width is
        // multiplied here. For the same reason it needs a CabinetPlace of its own.
        var shadow = sprites.Show("ChestShadow", KitchenRoom.Shadow(530 * scale), CounterOrder + 1, y: -3.6f, isOutlined: false);
        shadow.Add(new CabinetPlace());
        return new(nameof(Station.ToppingDrawers))
        {
            Components = [new ToppingDrawers(locks), new ToppingCounter()],
            Children =
            [
                shadow,
                OnDoor.Place(sprites.Show("Glove", KitchenProps.Glove, CounterOrder + 1, 5.06f, -7.6f)),
                cabinet,
            ],
        };
    }

    /// <summary>
    /// Takes the taps on the doors of toppings that the player doesn't own: the drawers of the others lie in front of it. All of the lowest row
    /// are owned.
    /// </summary>
    private static SceneObject Locks(StationButton button, ToppingChest chest) => new("Locks")
    {
        Depth = LocksDepth,
        Components = [new HitArea(Box(-5, 1.5f, 5, -chest.Bounds.Top / 100 - 1.4f)), button],
    };

    /// <summary>
    /// Cherries, strawberries, pretzels and gummy bears take the last case, as would a new key
    /// without a case of its own.
    /// </summary>
    private static ToppingBehaviour Behaviour(Key key, SceneObject pieces) => key switch
    {
        Key.Sprinkles => new SprinklesBehaviour(pieces) { MinMaxRandomRotationZ = new(-180, 180), AddSoundId = SoundId.ToppingDrop },
        Key.Chocolate => new DroppedSingleBehaviour(pieces) { AddSoundId = SoundId.ToppingDrop },
        Key.WaferStick => new YAxisPivotPlaceBehaviour(pieces)
        {
            MinMaxRandomRotationZ = new(-38, 38),
            AddSoundId = SoundId.ToppingStick,
            PunchScale = .18f,
        },
        Key.DogSnack => new DogSnackBehaviour(pieces) { MinMaxRandomRotationZ = new(-35, 35) },
        Key.Catnip => new CatnipBehaviour(pieces) { MinMaxRandomRotationZ = new(-35, 35), AddSoundId = SoundId.ToppingStick },
        _ => new PlaceSingleBehaviour(pieces),
    };

    /// <summary>
    /// Makes all pieces in advance, ToppingAddMax of them, inactive and sharing one sprite.
    /// </summary>
    private static SceneObject Pieces(KitchenSprites sprites, ToppingPiece piece)
    {
        var sprite = sprites.Get($"Piece {piece.Name}", new(piece.Bounds, piece.Sunk), isOutlined: false);
        // Pieces with a Foot of 0 are drawn one order lower, behind those of other toppings.
        var order = piece.Foot == 0 ? ToppingOrder - 1 : ToppingOrder;
        return new($"{piece.Name}Pieces")
        {
            Children =
            [
                .. Enumerable.Range(0, ToppingBehaviour.ToppingAddMax).Select(
                    _ => new SceneObject("Piece") { Active = false, Components = [new Picture(sprite) { Order = order }] }),
            ],
        };
    }

    private static SceneObject Drawer(
        KitchenSprites sprites, ToppingScriptableDictionary.Value topping, SKPoint place, SceneObject toppings)
    {
        var pieces = Pieces(sprites, topping.Piece);
        toppings.Add(pieces);
        // Must exist before the drawer, whose constructor hands itself to the behaviour through
        // SetDrawer. The same instance becomes a component of the "Topping" child below, which is
        // the object that Slide lifts.
        var behaviour = Behaviour(topping.Key, pieces);
        var isBonus = behaviour is AdsToppingBehaviour;
        var front = sprites.Get($"DrawerFront {topping.Key}", ToppingChest.Front(topping.Piece, isBonus));
        var glow = sprites.Show("Glow", ToppingChest.Glow, Order + 1, isOutlined: false);
        glow.Active = false;
        var dragged = sprites.Show($"Dragged {topping.Piece.Name}", new(topping.Piece.Bounds, topping.Piece.Whole), HintOrder, isOutlined: false);
        // Only the picture is switched off, not its object. ToppingDragger moves the object with
        // the finger and switches the picture on for the length of a drag, if the topping is
        // filled.
        dragged.Get<Picture>().On = false;
        return new($"{topping.Key}Drawer")
        {
            Position = new(place.X / 100, -place.Y / 100),
            Components =
            [
                new Picture(sprites.Get("DrawerTray", ToppingChest.Tray, isOutlined: false)) { Order = Order + 2 },
                new HitArea(Box(-1.68f, -1.5f, 1.68f, 1.5f)),
                new StationButton(),
                new ToppingDrawer(topping.Key, behaviour, glow),
                new ToppingDragger(dragged.Get<Picture>()),
            ],
            Children =
            [
                glow,
                new SceneObject("Topping")
                {
                    Components =
                        [new Picture(sprites.Heap(topping.Piece, isBonus ? 99 : int.MaxValue)) { Order = Order + 3 }, behaviour],
                    Children = isBonus
                        ? [sprites.Show("Effect", ToppingChest.Sparkles, Order + 4, isOutlined: false), AmountDisplayer(sprites)]
                        : [],
                },
                new SceneObject("Label") { Components = [new Picture(front) { Order = Order + 5 }] },
                dragged,
            ],
        };
    }

    /// <summary>
    /// Added only to bonus drawers. Its orders keep the tag and number over the drawer's front.
    /// </summary>
    private static SceneObject AmountDisplayer(KitchenSprites sprites) => new("AmountDisplayer")
    {
        Position = new(.95f, .85f),
        Children =
        [
            sprites.Show("AmountTag", ToppingChest.AmountTag, Order + 6),
            KitchenLabel.Build("Amount", new Label("AmountText", size: 58) { Color = Theme.Paper }, default, new(104, 80), Order + 7),
        ],
    };
}
