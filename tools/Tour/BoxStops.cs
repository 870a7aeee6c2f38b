/*
 * Buys, opens and photographs boxes of furniture and pets, then the list of their contents and the
 * reward cards in each language. Open shows a box, has Pull tear its tape with a drag, and
 * photographs the stages up to the card. PhotographCard skips those stages with Unwrap. Each path
 * ends by tapping Ok, which clears the card away for the next box.
 */
using System.Numerics;
using Brambleway;
using Player;
using BoxType = Brambleway.FurnitureBox.BoxType;

namespace Tour;

public sealed class BoxStops : Stops
{
    public override string Name => "shop-box";

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.OpenShopAt(ShopTab.Id.Furniture);
        Photograph("cards");
        Play.Tap("NormalFurnitureBox/Buttons/Buy");
        Play.Wait(seconds: 2);
        Photograph("landed");
        Pull("tape");
        Play.Wait(seconds: 3);
        Play.Tap("Result/Ok");
        Play.Wait(seconds: .5);
        Open("rare", () => Play.Get<FurnitureBox>().Give(Play.Get<FurnitureBox>().Draw(FurnitureBox.RareIndex, true)), shine: .5);
        Open("unique", () => Play.Get<FurnitureBox>().Give(Furniture.Id.Tent), shine: 1.1);
        // The box and reward are set while this argument is evaluated; only Show is handed over to
        // run inside Open. The pop-up is shared, so this must come after the box before is closed.
        Open("christmas", Play.Get<FurnitureBoxPopUp>().SetBox(BoxType.ChristmasNormal).SetReward(Furniture.Id.Snowman).Show, shine: .1);
        var pet = Play.Get<PetBoxPopUp>().SetBox(BoxType.SpecialRare).SetNewBadge(true).SetReward(BreedScriptableDictionary.Key.Vanilla);
        Open("pet", pet.Show, shine: .5);
        Play.OpenShopAt(ShopTab.Id.Returns);
        Photograph("gifts");
        Play.Tap("ViewItemList");
        Play.Wait(seconds: 1);
        InEveryLanguage("contents");
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .5);
        VisitCardsInEveryLanguage();
    }

    private void VisitCardsInEveryLanguage()
    {
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            Play.Get<FurnitureBoxPopUp>().SetBox(BoxType.Unique).SetNewBadge(true).SetReward(Furniture.Id.SantaSleigh).Show();
            PhotographCard($"furniture-{language}");
            Play.Get<PetBoxPopUp>().SetBox(BoxType.SpecialRare).SetNewBadge(true).SetReward(BreedScriptableDictionary.Key.Vanilla).Show();
            PhotographCard($"pet-{language}");
        }
    }

    private void PhotographCard(string name)
    {
        Play.Unwrap();
        Play.Wait(seconds: 1.2);
        Photograph(name);
        Play.Tap("Result/Ok");
        Play.Wait(seconds: .5);
    }

    private void Pull(string name)
    {
        // Distances are given for a view 720 wide and scaled to the real one, so the drag covers
        // the same share of any screen.
        var scale = Play.Stage.View.Size.X / 720;
        var start = Middle + new Vector2(260, 40) * scale;
        Play.Stage.Input.Press(start);
        // Moves 11 to the left in each of 44 steps, 484 in all, with a frame after each so that
        // the game sees a drag and not a jump.
        for (var i = 1; i <= 44; i++)
        {
            Play.Stage.Input.Move(start - new Vector2(11, 2) * i * scale);
            Play.Step();
            // By step 26 the finger has gone 286 from its start at 260, just past the middle, with
            // the tape partly pulled.
            if (i == 26)
                Photograph(name);
        }
        Play.Stage.Input.Release();
    }

    /// <summary>
    /// The shine is the wait between the pull and the photograph of the light; it differs from box
    /// to box.
    /// </summary>
    private void Open(string name, Action show, double shine)
    {
        show();
        Play.Wait(seconds: 1.7);
        Pull($"{name}-1-tape");
        Play.Wait(shine);
        Photograph($"{name}-2-light");
        Play.Wait(seconds: .85);
        Photograph($"{name}-3-open");
        Play.Wait(seconds: 2);
        Photograph($"{name}-4-card");
        Play.Tap("Result/Ok");
        Play.Wait(seconds: .5);
    }
}
