/*
 * Shows one seat's badge picture with a level label over it. Build wires both into a scene object,
 * and Show only swaps the sprite and the text, so that a mark can serve one seat after another.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>
/// Shows over a seat who may sit there, and from which level on: everybody, cats or dogs, or a single friend.
/// </summary>
public sealed class AttachableMark : Component
{
    /// <summary>Over the seated animal.</summary>
    private const int Order = 200;

    [Inject] private readonly SpriteCache spriteCache = null!;

    /// <summary>
    /// Drawn one order below the canvas of the level, so that the number lies over the badge.
    /// </summary>
    private readonly Picture mark = new() { Order = Order };
    private readonly Label levelText = new("LevelText", size: FontSize.Body + 2) { Color = Theme.Paper, Rim = Theme.Text, Wraps = false };

    public static SceneObject Build()
    {
        var mark = new AttachableMark();
        return new("AttachableMark")
        {
            Components = [mark],
            Children =
            [
                new("Mark") { Components = [mark.mark] },
                new Element("Level")
                {
                    Position = new(0, .6f),
                    Scale = new(ItemLook.Unit * .8f),
                    Components = [new Canvas { Order = Order + 1 }],
                    Children = [mark.levelText],
                },
            ],
        };
    }

    public void Show(FurnitureScriptableDictionary.Value furniture, int slotIndex)
    {
        var owner = SeatBadge.Of(furniture, slotIndex);
        // The key holds nothing but the badge's text form: seats with equal badges share a
        // picture, and badges that look different must differ in that text.
        mark.Sprite = spriteCache.Get(
            $"AttachableMark/{owner}",
            scale => Finish.Render(new(-50, -50, 50, 50), scale, canvas => owner.DrawPin(new Pen(canvas))),
            ItemLook.Unit,
            Layer.World);
        // The level belongs to the piece, not to the slot.
        levelText.Text = $"Lv. {furniture.RequiredPetLevel}";
    }
}
