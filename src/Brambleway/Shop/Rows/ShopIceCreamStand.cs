/*
 * Sells a stand skin for coins and lets the player switch between owned skins. The card has three
 * looks that Describe chooses from: the buy button, the select button or the mark for the skin in
 * use. Selecting sets the skin on the shared stand, and the change subject makes the rows refresh,
 * so that the former one gives up its mark.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.Persistence;
using Skin = Brambleway.IceCreamStand.Skin;

namespace Brambleway;

/// <summary>Sells a skin of the stand; once owned, its button selects it.</summary>
public sealed class ShopIceCreamStand(Skin id) : UnlockRow<Skin>($"{id}Skin", id, PaymentMethod.Coin, CardStyles.Stand)
{
    /// <summary>
    /// Separate from the card's buy button, which ShopRow hides once the state is Owned.
    /// </summary>
    private readonly Button selectButton = new("Select", Language.Id.ShopUse.Text(), Theme.Go)
    {
        IsLow = true,
        Inset = 0,
        TextSize = FontSize.Body + 2,
    };

    [Inject] private readonly IceCreamStandSkinScriptableDictionary skinDic = null!;
    [Inject] private readonly IceCreamStand.SkinPersistence skinPersistence = null!;
    [Inject] private readonly IceCreamStand iceCreamStand = null!;
    [Inject] private readonly IceCreamStand.CurrentSkinChangeSubject currentSkinChangeSubject = null!;
    [Inject] private readonly AchievementReporter achievementReporter = null!;

    public override int Price => skinDic.Get(Id).Price;

    protected override int UnlockLevel => LevelContents.GetLevel(Id);

    protected override EnumOwnPersistence<Skin> Owned => skinPersistence;

    public void OnSelectButtonClick()
    {
        // Describe hides the button in other states, but this method is public and can be called
        // without it.
        if (State != RowState.Owned)
        {
            SoundPlayer.PlayOneShotEffect(SoundId.ButtonClick);
            Refuse(Language.Id.NotOwnIceCreamStand);
            return;
        }
        iceCreamStand.CurrentSkin = Id;
        Card.Seal.Punch(.35f, .3f).InRealTime();
        SoundPlayer.PlayOneShotEffect(SoundId.SelectIceCreamStandSkin);
        achievementReporter.Report(Achievement.Id.Stand);
    }

    protected override void Created()
    {
        base.Created();
        // Turns off the button's own click sound, since OnSelectButtonClick plays a different one
        // for success and refusal.
        selectButton.Get<ButtonClickSoundEffector>().Id = null;
        selectButton.Clicked = OnSelectButtonClick;
        Card.Buttons.Add(selectButton);
        // Replaces the word for owned, because here the mark stands for the skin in use.
        OwnedMark.Words = Language.Id.ShopInUse.Text();
        Own(currentSkinChangeSubject.Stream.Subscribe(_ => UpdateView()));
    }

    protected override void ShowPicture()
    {
        var skin = skinDic.Get(Id);
        Card.Scenery = new Drawing($"StandCorner {Id}", skin.Corner.Draw);
        // The delegate captures the local skin and calls a static method, so it does not hold the
        // row.
        Card.SetPicture(new Drawing($"Stand {Id}", (pen, box) => Paint(pen, box, skin.Drawing)));
    }

    protected override void Describe()
    {
        var isInUse = State == RowState.Owned && iceCreamStand.CurrentSkin == Id;
        Card.Title = skinDic.Get(Id).Name.Text();
        // ShopRow.UpdateView sets OwnedMark from IsYours just before it calls Describe, so this
        // assignment must come later to win.
        Card.IsChosen = Card.Seal.Active = OwnedMark.Active = isInUse;
        selectButton.Active = State == RowState.Owned && !isInUse;
    }

    /// <summary>In a narrow frame, which the stand almost fills, it has more air above and below.</summary>
    private static void Paint(Pen pen, SKRect box, Item stand)
    {
        // A box 80 wide and 100 high is narrow, as 80 < 90, and gets 26 above and 16 below; a
        // square one gets 5 and 6.
        var isNarrow = box.Width < box.Height * .9f;
        Diorama.Draw(pen, box, stand, top: isNarrow ? 26 : 5, foot: isNarrow ? 16 : 6);
    }
}
