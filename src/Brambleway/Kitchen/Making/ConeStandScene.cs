/*
 * Builds the cone station: a rack with one slot for each entry of ConeStand.Slots, between a back
 * and a front picture. The stack and top pictures are made without sprites, which ConeStand fills
 * in at a kitchen transit.
 */
using Art;
using Engine;
using Vesk.Localize;
using static Brambleway.KitchenLayout;

namespace Brambleway;

/// <summary>The tree of the cone station.</summary>
public static class ConeStandScene
{
    public const float ConeScale = .84f;

    /// <summary>
    /// The rack is layered from here: back -3500, stack -3499, top -3498, front -3497 and name
    /// plate -3496.
    /// </summary>
    private const int Order = -3500;

    /// <summary>
    /// Slot i stands at i - 1 distances, so three slots sit at -1, 0 and 1 around the middle; the
    /// rack's measures are divided by 100 for the scene.
    /// </summary>
    public static SceneObject Build(KitchenSprites sprites, ConeScriptableDictionary cones) => new(nameof(Station.ConeStand))
    {
        Components = [new ConeStand()],
        Children =
        [
            sprites.Show("Shelf", KitchenProps.Shelf, -4500, y: 7.2f),
            OnDoor.Place(sprites.Show("Towel", KitchenProps.Towel, CounterOrder + 1, 5.06f, -8.32f)),
            sprites.Show("RackShadow", KitchenRoom.Shadow(540), CounterOrder + 1, y: -5, isOutlined: false),
            sprites.Show("RackBack", ConeRack.Back, Order),
            sprites.Show("RackFront", ConeRack.Front, Order + 3, isOutlined: false),
            .. ConeStand.Slots.Select(
                (slot, i) => Slot(slot.Name, cones.Get(slot.Default).Name, (i - 1) * ConeRack.SlotDistance / 100)),
        ],
    };

    /// <summary>
    /// ConeStand finds the slot, ConeStack and ConeTop by these names, and PressSquash is given
    /// ConeStack too.
    /// </summary>
    private static SceneObject Slot(string name, Language.Id title, float x) => new(name)
    {
        Position = new(x, 0),
        Components = [new HitArea(Box(-1.65f, -4.4f, 1.65f, 4.2f)), new StationButton(), new PressSquash("ConeStack")],
        Children =
        [
            new SceneObject("ConeStack")
            {
                Position = new(0, -.62f),
                Scale = new(ConeScale),
                Components = [new Picture { Order = Order + 1 }],
                Children =
                [
                    new SceneObject("ConeTop")
                    {
                        // Local to the stack, so ConeScale applies as well: a product of 100 gives
                        // 1 here and .84 in the slot.
                        Position = new(0, ConeRack.Stacked * ConeRack.Nesting / 100),
                        Components = [new Picture { Order = Order + 2 }],
                    },
                ],
            },
            KitchenLabel.Build("Plate", new Label("Name", title.Text(), size: 42) { LineHeight = 1 }, new(0, -3.68f), new(272, 88), Order + 4),
        ],
    };
}
