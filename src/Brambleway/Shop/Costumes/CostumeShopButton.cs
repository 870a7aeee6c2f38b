/*
 * Builds the dock button of the costume shop and decides what a tap on it does. Build creates the
 * lock label and passes it, with its words, to the button's component, so that both work on the
 * same two elements. A tap that MayClick lets through reaches Open, which either names the missing
 * level in a toast or opens CostumeShop. UpdateView keeps the lock label in step and runs again
 * whenever the level or the language changes.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Opens the costume shop from level 3 on; during a tutorial only when its step asks for that.</summary>
public sealed class CostumeShopButton(Element unlockLevel, Label unlockWords) : DockPiece(slot: 2)
{
    public const int UnlockLevel = 3;

    [Inject] private readonly CostumeShop costumeShop = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject languageChangeSubject = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;

    protected override bool StaysInEditor => true;

    protected override Vector2? OverInventory => new(222, Dock.InventoryY);

    /// <summary>
    /// The visible lock label alone is enough to fade the button, so UpdateView, which sets that
    /// label, also decides this.
    /// </summary>
    protected override bool IsFaded => unlockLevel.Active || base.IsFaded;

    public static IconButton Build(BramblewayNotificationDot dot)
    {
        var words = new Label("Level", size: FontSize.Small) { Wraps = false };
        var unlockLevel = new Layers("UnlockLevel")
        {
            Width = 400,
            Height = 48,
            Pin = new(.5f, .5f, 97, 98),

            // In the editor it grows to the left: the shop's button is on its right.
            Pivot = new(1, 0),
            Children = [new FactTag("Tag", new Icon(Icons.Lock, 38), words) { Pin = Pin.Right, Active = true }],
        };
        var button = IconButton.Large(
            nameof(CostumeShopButton), Currency.GoldYarn, Language.Id.Costume.Text(), new CostumeShopButton(unlockLevel, words), dot);
        button.Tag = unlockLevel;
        return button;
    }

    public void Open()
    {
        // MayClick lets taps through below the unlock level, so this check is what keeps the shop
        // shut; at level 2 the player gets the toast, at level 3 the shop.
        if (level.Value < UnlockLevel)
        {
            toaster.ToastNegative(language.GetTranslatedUnlockLevel(UnlockLevel));
            return;
        }
        costumeShop.Open();
    }

    public override void Hide()
    {
        base.Hide();
        // Forces a save when the button hides, except during a tutorial or while the base editor
        // is the current scene.
        if (!tutorialManager.IsInTutorialProgress() && subScene.Current != SubScene.Scene.BaseEditor)
            optimizer.SaveImmediately();
    }

    public override void UpdateView()
    {
        unlockLevel.Active = level.Value < UnlockLevel;
        unlockWords.Text = language.GetTranslatedUnlockLevel(UnlockLevel);
    }

    protected override void Created()
    {
        // IsLock blocks the tap at every level. Below level 3 a running tutorial does not, so that
        // Open can still explain the lock.
        base.Created();
        ((Touchable)Object).Clicked = Open;
        ((Touchable)Object).MayClick = () =>
            !IsLock && (level.Value < UnlockLevel || tutorialManager.CurrentTutorial is Step.None or Step.ClickCostumeShopButton);
        Own(level.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
        Own(languageChangeSubject.Stream.Subscribe(_ => UpdateView()));
    }
}
