/*
 * Builds the board that Picket animates and holds its hearts and verdict label. Empty places are
 * fixed parts of the board, while the full hearts lie over them and are switched on one by one by
 * Picket. Clear has to run before each show, because the previous one has moved the hearts away
 * and the next guest may be of another species.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>The board of the guest's sign: five places for hearts, one for bonus hearts, and the verdict.</summary>
public sealed class PicketSign : SceneObject
{
    private const int Hearts = Evaluator.PerfectRate;
    private const int Order = GuestStation.SignOrder;
    private const float BonusSpacing = .997f;
    private const float BonusX = .016f;
    private const float BonusY = .06f;

    private readonly KitchenSprites sprites;
    private readonly SceneObject bonusSlot;
    private readonly (Sprite Full, Sprite Empty)[] bonusSprites;

    public PicketSign(KitchenSprites sprites)
        : base("Sprite")
    {
        this.sprites = sprites;
        // Drawn one order above the empty places and slightly larger (1.5 against 1.4), so a
        // popped heart covers the place under it.
        Pure = [.. Enumerable.Range(0, Hearts).Select(_ => Heart("Heart", Emotes.Heart, 1.5f, Order + 3))];
        Bonus = [.. Enumerable.Range(0, Hearts).Select(_ => Heart("CatnipHeart", Emotes.CatnipHeart, 1, Order + 3))];
        bonusSlot = Heart("EmptyCatnipHeart", Emotes.EmptyCatnipHeart, 1, Order + 2);
        bonusSlot.Position = new(BonusX, BonusY);
        // Indexed by the species' enum value, so the rows must keep that order.
        bonusSprites =
        [
            (SpriteOf("CatnipHeart", Emotes.CatnipHeart, 1), SpriteOf("EmptyCatnipHeart", Emotes.EmptyCatnipHeart, 1)),
            (SpriteOf("DogSnackHeart", Emotes.DogSnackHeart, 1), SpriteOf("EmptyDogSnackHeart", Emotes.EmptyDogSnackHeart, 1)),
        ];
        Add(sprites.Show("HeartSign", Stationery.HeartSign, Order, isOutlined: false));
        // Verdict already exists here, since property initializers run before the constructor's
        // body.
        Add(KitchenLabel.Build("Verdict", Verdict, new(0, -1.42f), new(900, 170), Order + 1));
        for (var i = 0; i < Hearts; i++)
        {
            var slot = Heart("EmptyHeart", Emotes.EmptyHeart, 1.4f, Order + 2);
            slot.Position = PlaceOf(i);
            Add(slot);
        }
        Add(bonusSlot);
        Add(new SceneObject("Hearts") { Children = Pure });
        Add(new SceneObject("AdsHearts") { Children = Bonus });
    }

    public Label Verdict { get; } = new("Text", size: 60) { LineHeight = 1.1f };

    public SceneObject[] Pure { get; }

    public SceneObject[] Bonus { get; }

    /// <summary>Empties the places, and arranges as many bonus hearts as will be shown.</summary>
    public void Clear(BreedScriptableDictionary.Species guest, int bonusHearts)
    {
        var (full, empty) = bonusSprites[(int)guest];
        for (var i = 0; i < Hearts; i++)
        {
            Pure[i].Active = false;
            // Takes back the scatter and flight of the last show. The scale is left to Picket.Pop,
            // which starts from zero.
            Pure[i].Position = PlaceOf(i);
            Bonus[i].Active = false;
            Bonus[i].Get<Picture>().Sprite = full;
            // Centers the row for the given count: 2 hearts lie at about -.48 and .51, a single
            // one at .016, right over the empty slot. Hearts beyond the count get a place too but
            // stay inactive.
            Bonus[i].Position = new((i - (bonusHearts - 1) / 2f) * BonusSpacing + BonusX, BonusY);
        }
        // The empty bonus place shows only if the guest gives no bonus hearts.
        bonusSlot.Active = bonusHearts == 0;
        bonusSlot.Get<Picture>().Sprite = empty;
    }

    /// <summary>
    /// Heart 2 is the middle of five, so the row reaches from -3.24 to 3.24.
    /// </summary>
    private static Vector2 PlaceOf(int heart) => new((heart - 2) * 1.62f, 1.42f);

    private Sprite SpriteOf(string name, Action<Pen> heart, float size) =>
        sprites.Get($"Picket {name}", KitchenSprites.Sized(heart, size), isOutlined: false);

    private SceneObject Heart(string name, Action<Pen> heart, float size, int order) =>
        new(name) { Components = [new Picture(SpriteOf(name, heart, size)) { Order = order }] };
}
