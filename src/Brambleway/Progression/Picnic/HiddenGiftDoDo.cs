/*
 * Places a parcel near the fountain that can be opened once per saved game. Build makes the scene
 * object with the picture and its touch area, and Created then matches the picture to the saved
 * mark. A click gives the furniture, sets that mark and redraws the parcel. The mark in the
 * preferences is the only state, so the parcel stays opened after a restart.
 */
using Art;
using Engine;
using Vesk.Persistence;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>A parcel that lies half hidden at the fountain. Its first tap gives a piece of furniture; later ones only get a hiss.</summary>
public sealed class HiddenGiftDoDo(Picture parcel) : Clickable
{
    private const string Key = "HiddenGiftDoDoRewardable";
    private const int UniquePercent = 10;
    private const int Order = 810;

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly FurnitureBox furnitureBox = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly Random random = null!;

    /// <summary>
    /// With nothing saved yet it reads as true, so a new player can still get the gift.
    /// </summary>
    public bool IsGiftRewardable => preferences.Get(Key, true);

    public static SceneObject Build(SpriteCache spriteCache)
    {
        var parcel = new Picture(SpriteOf(spriteCache, DrawParcel)) { Order = Order };
        return new(nameof(HiddenGiftDoDo))
        {
            Position = WildlifeAreaCatalog.PositionOf(WildlifeArea.Id.Fountain) + PlaceView.InWorld(262, 256),
            Components = [new HiddenGiftDoDo(parcel)],
            Children = [new("Body") { Components = [parcel, new HitArea(), new TouchSelectable { Tag = Tag.InGameButtonSelectable }] }],
        };
    }

    public override void OnClick()
    {
        base.OnClick();
        // A tap during the welcome tutorial is turned down as well, but leaves the mark alone, so
        // the gift remains for later.
        if (!IsGiftRewardable || tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
        {
            soundPlayer.PlayOneShotEffect(SoundId.CatBeware);
            return;
        }

        // Marked first, so that the mark is saved together with the piece.
        preferences.Set(Key, false);
        // Has to follow the mark, which it reads to choose the picture.
        ShowParcel();
        // 10 taps in 100 give a unique piece, the other 90 a rare one.
        var grade = random.PercentTrue(UniquePercent) ? FurnitureBox.UniqueIndex : FurnitureBox.RareIndex;
        furnitureBox.Give(furnitureBox.Draw(grade, drawStrategically: true));
        soundPlayer.PlayOneShotEffect(SoundId.CatMeow);
    }

    protected override void Created()
    {
        // Build draws the parcel closed in any case; the call below swaps the picture if the gift
        // was taken in an earlier session.
        base.Created();
        ShowParcel();
    }

    private static Sprite SpriteOf(SpriteCache spriteCache, Action<Pen> draw) => SignSprites.InPark(spriteCache, draw, cells: .8f);

    private static void DrawParcel(Pen pen)
    {
        DrawShadow(pen);
        Icons.Gift(pen);
    }

    private static void DrawOpenedParcel(Pen pen)
    {
        DrawShadow(pen);
        Hampers.EmptyParcel(pen);
    }

    private static void DrawShadow(Pen pen) => pen.Soft(Paths.Oval(5, 40, 46, 10), Tone.Night.Opacity(.4f), 2.5f);

    private void ShowParcel() =>
        parcel.Change(SpriteOf(Stage.SpriteCache, IsGiftRewardable ? DrawParcel : DrawOpenedParcel));
}
