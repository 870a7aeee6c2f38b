/*
 * Builds the object trees from the inside out, since outer components take the inner objects and
 * pictures through their constructors. Maker joins the cone, cream, toppings and measuring lines
 * into the dragged ice cream, then adds the components that control it beside the hand. Bin does
 * the same for the trash can. Much of it starts inactive or with its hit area off and has to be
 * switched on during play.
 */
using Art;
using Engine;
using Vesk.UI;
using Vesk.Util;
using static Brambleway.KitchenLayout;

namespace Brambleway;

/// <summary>The trees of what stays in view at every station: the ice cream in hand and the trash can.</summary>
public static class MakingScene
{
    /// <summary>How far the cone's mouth lies below the origin of the ice cream.</summary>
    public const float MouthDepth = .6f;

    /// <summary>How far the trash can stands above the lower edge of the screen.</summary>
    public const float BinY = .45f;

    /// <summary>
    /// CreamOverflow picks its number of drips from these children, so this is also the most that
    /// can show at once.
    /// </summary>
    private const int Drips = 3;

    /// <summary>From the ice cream: where its surroundings reach over drawers, a click opens the drawer.</summary>
    private const float BehindDrawers = 2.05f;

    /// <summary>Behind the stream, so that the stream runs into the cream without a line between them.</summary>
    private const int RimOrder = ConeBehindOrder + 1;

    public static SceneObject Maker(KitchenSprites sprites, IceCreamMaker.Settings settings, SceneObject strip, SceneObject toppings)
    {
        // With the default settings this is .25 - .6 - 3.45 = -3.8.
        var closedTray = settings.IceCreamOnMachineLocalPos.Y - MouthDepth - 3.45f;
        var coneHint = new SceneObject("ConeEmptyHelper") { Position = new(0, closedTray), Components = [new Picture { Order = HintOrder }] };
        var creamHint = sprites.Show("CreamEmptyHelper", KitchenProps.MissingCream, HintOrder, y: -MouthDepth, isOutlined: false);
        // The same button sits on the clickable area and goes to KitchenHelper, so the helper
        // hears the taps made there.
        var clickable = new GOButton();
        // Body places these two pictures in the tree, while IceCreamMaker keeps them to change
        // their sprites with the cone.
        var (coneBehind, coneFront) = (new Picture { Order = ConeBehindOrder }, new Picture { Order = ConeFrontOrder });
        var body = Body(strip, coneBehind, coneFront, CreamTree(sprites, settings), toppings);
        var addToppingClickable = new SceneObject("AddToppingClickable")
        {
            Depth = BehindDrawers,
            Components = [new HitArea(Box(-2.9f, -2, 2.9f, 3.4f)), clickable],
        };
        // Must be complete before the components below are made: IceCreamMaker and IceCreamMover
        // fetch its dragger, and the mover its follower, while they are being constructed.
        var iceCream = IceCream(body, MeasuringLines(sprites), creamHint, addToppingClickable);
        return new("IceCreamMaker")
        {
            Components =
            [
                new IceCreamMaker(iceCream, body, coneBehind, coneFront),
                new ToppingTaps(iceCream, toppings, addToppingClickable),
                new PouringMover(iceCream, body),
                new IceCreamMover(iceCream, body),
                new KitchenHelper(coneHint.Get<Picture>(), creamHint.Get<Picture>(), clickable),
            ],
            Children = [coneHint, Hand(sprites, body), iceCream],
        };
    }

    public static SceneObject Bin(KitchenSprites sprites)
    {
        // One instance goes both into the Splash object and to TrashCrumbs.
        var splash = Splash(sprites);
        // The bin is layered upwards from TrashCanOrder: can, heap, lid, tag, text and splash take
        // steps 0 to 5.
        var (can, tag) = (new Picture { Order = TrashCanOrder }, new Picture { Order = TrashCanOrder + 3 });
        var heap = sprites.Show("EmptyTrash", TrashBin.Heap, TrashCanOrder + 1, isOutlined: false);
        // The hinge is divided by 100 and its y turned over, so a hinge at (100, 200) would put
        // the lid at (1, -2).
        var lid = sprites.Show("Lid", TrashBin.Lid, TrashCanOrder + 2, TrashBin.Hinge.X / 100, -TrashBin.Hinge.Y / 100);
        var text = new Label("Text", size: 52);
        var crumbs = new TrashCrumbs(splash);
        var container = new SceneObject("Container")
        {
            Active = false,
            Position = new(-5, BinY),
            Children =
            [
                new SceneObject("Can") { Components = [can] },
                heap,
                lid,
                new SceneObject("FillBG") { Position = new(0, .86f), Components = [tag] },
                KitchenLabel.Build("FillText", text, new(0, .86f), new(160, 70), TrashCanOrder + 4),
                new SceneObject("Splash") { Active = false, Position = new(0, 2.9f), Components = [splash] },
            ],
        };
        // The name matters: the ice cream's Contacts lists "TrashCan" among its drop targets.
        return new("TrashCan")
        {
            Depth = -4,
            Components =
            [
                new GOCameraAnchor(new(0, -1)), new HitArea(Box(-2, -1, 1.5f, 4)) { On = false }, new ShrinksWhilePressed(),
                new TrashCan(), new TrashCanView(container, can, heap, lid, tag, text, crumbs), crumbs,
            ],
            Children = [container],
        };
    }

    private static SceneObject Hand(KitchenSprites sprites, SceneObject body)
    {
        // One step above the cone's front, so the fingers cover the cone.
        var hand = sprites.Show("PlayerHand", KitchenProps.Hand, ConeFrontOrder + 1);
        hand.Add(new HitArea(Box(0, -2.4f, 2.1f, .7f)) { On = false });
        // Takes both hand sprites, the one shown now and the one for holding a cup, so it can
        // change between them.
        hand.Add(new PlayerHand(body, hand.Get<Picture>().Sprite!, sprites.Get("HandOnCup", KitchenProps.HandOnCup)));
        return hand;
    }

    /// <summary>What the player drags. The clickable area takes the taps around a cone that lacks its cream.</summary>
    private static SceneObject IceCream(SceneObject body, SceneObject measuringLines, SceneObject creamHint, SceneObject addToppingClickable) =>
        new("IceCream")
        {
            Depth = -2,
            Components =
            [
                new HitArea { On = false },
                new Contacts("TrashCan", "Paw", "Holder") { On = false },
                new IceCreamDragger(),
                new Follower { On = false },
            ],
            Children =
            [
                body,
                measuringLines,
                creamHint,
                addToppingClickable,
            ],
        };

    /// <summary>
    /// Directions from 55 to 125 are centred on 90, straight up, and the downward pull bends the
    /// drops back.
    /// </summary>
    private static Particles Splash(KitchenSprites sprites) => new(sprites.Get("Dollop", KitchenProps.Dollop))
    {
        Order = TrashCanOrder + 5,
        Burst = 12,
        Lifetime = .6f,
        Radius = .5f,
        Speed = (4, 9),
        Direction = (55, 125),
        Pull = new(0, -26),
        Size = (.6f, 1.4f),
    };

    /// <summary>
    /// The sway sits here and not on the ice cream, so cone, cream and toppings tilt together while
    /// the dragged object stays upright. It reads its parent's position, so the body needs a
    /// parent.
    /// </summary>
    private static SceneObject Body(SceneObject strip, Picture coneBehind, Picture coneFront, SceneObject cream, SceneObject toppings) => new("Body")
    {
        Components = [new IceCreamSway(strip)],
        Children =
        [
            new SceneObject("ConeBehind") { Position = new(0, -MouthDepth), Components = [coneBehind] },
            new SceneObject("ConeFront") { Position = new(0, -MouthDepth), Components = [coneFront] },
            cream,
            toppings,
        ],
    };

    private static SceneObject CreamTree(KitchenSprites sprites, IceCreamMaker.Settings settings)
    {
        // This rim lies at CreamOrder - 2, behind the drips at CreamOrder - 1; the rims of the
        // floors and the tip use RimOrder instead.
        var coneFilled = CreamPart.Build("ConeFilled", CreamOrder, rimOrder: CreamOrder - 2);
        // The default settings give 3.648 by 1.495.
        coneFilled.Get<CreamPart>().Size = new(settings.CreamWidth * .96f, settings.CreamHeight * 1.15f);
        // CreamPart.Build leaves parts inactive, and the filling, unlike the floors and the tip,
        // starts active.
        coneFilled.Active = true;
        // The highest floor has CreamOrder + Cream.Floors, so one more puts the tip in front of
        // it.
        var tip = CreamPart.Build("Tip", CreamOrder + Cream.Floors + 1, RimOrder);
        tip.Add(new Particles(sprites.Get("Spark", KitchenProps.Spark, isOutlined: false))
        {
            Order = HintOrder,
            Burst = 7,
            Lifetime = .8f,
            Radius = 1.1f,
            Speed = (1.2f, 2.6f),
            Size = (.5f, 1.2f),
            Spin = 120,
        });
        var overflow = new CreamOverflow();
        var makingPoint = new SceneObject("MakingPoint");
        // Each floor is drawn in front of the one below it, but their rims share one order behind
        // the faces, so no outline cuts across a neighbouring floor.
        SceneObject[] floors = [.. Enumerable.Range(1, Cream.Floors).Select(i => CreamPart.Build($"Floor{i}", CreamOrder + i, RimOrder))];
        // Cream receives the components of the same objects that are hung into the tree below, so
        // both must come from these variables.
        var cream = new Cream(
            Array.ConvertAll(floors, floor => floor.Get<CreamPart>()),
            tip.Get<CreamPart>(),
            coneFilled.Get<CreamPart>(),
            overflow,
            makingPoint);
        return new("Cream")
        {
            Depth = -1,
            Components = [new HitArea { On = false }, cream],
            Children =
            [
                makingPoint,
                new SceneObject("Overflow")
                {
                    Position = new(0, -.86f),
                    Components = [overflow],
                    Children =
                    [
                        .. Enumerable.Range(0, Drips).Select(
                            _ => new SceneObject("Drip") { Active = false, Components = [new Picture { Order = CreamOrder - 1 }] }),
                    ],
                },
                coneFilled,
                new SceneObject("Floors") { Children = floors },
                tip,
            ],
        };
    }

    private static SceneObject MeasuringLines(KitchenSprites sprites)
    {
        // The band lies behind the cone, while the two lines are drawn at the order of the hints.
        var band = sprites.Show("Band", MachineArt.Band, ConeBehindOrder - 1, isOutlined: false);
        var from = sprites.Show("FromMeasuringLine", MachineArt.MeasuringLine, HintOrder);
        var to = sprites.Show("ToMeasuringLine", MachineArt.MeasuringLine, HintOrder);
        return new("IceCreamSizeEvaluator")
        {
            Components = [new MeasuringLines(from, to, band), new IceCreamSizeEvaluator(), new PourPraise()],
            Children = [band, from, to],
        };
    }
}
