using Art;
using Engine;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Tutorial;
using Vesk.UI;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Opens the costume shop from level 3 on; during a tutorial only when its step asks for that.</summary>
public sealed class CostumeShopButton() : HudPiece(shownX: 464, hiddenX: HudLayout.HiddenX)
{
    public const int UnlockLevel = 3;

    private const float Height = 640;

    /// <summary>The button stays while the player decorates, above the shop's.</summary>
    private const float HeightInEditor = 1060;

    [Inject] private readonly CostumeShop costumeShop = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly User.LevelPersistence level = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly PrefsOptimizer optimizer = null!;
    [Inject] private readonly BaseEditor.TransitSubject baseEditorTransitSubject = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;

    public bool IsLock { get; set; }

    public static RoundButton Build(BramblewayNotificationDot dot) => new(nameof(CostumeShopButton), Currency.GoldYarn, Tone.Lilac)
    {
        Pin = new(.5f, 0, 0, Height),
        Components = [new CostumeShopButton(), dot],
        Children = [new Icon(Icons.Lock, 60) { Name = "UnlockLevel", Pin = new(0, 1, -10, 10) }],
    };

    public void Open()
    {
        if (IsLock)
            return;
        if (level.Value < UnlockLevel)
        {
            toaster.ToastNegative(language.GetTranslatedUnlockLevel(UnlockLevel));
            return;
        }
        var step = tutorialManager.CurrentTutorial;
        if (step is Step.None or Step.ClickCostumeShopButton)
            costumeShop.Open();
        if (step == Step.ClickCostumeShopButton)
            tutorialManager.StepNext();
    }

    public override void Hide()
    {
        base.Hide();
        if (!tutorialManager.IsInTutorialProgress() && subScene.Current != SubScene.Scene.BaseEditor)
            optimizer.SaveImmediately();
    }

    public override void UpdateView()
    {
        var isLocked = level.Value < UnlockLevel;
        Object.Find("UnlockLevel").Active = isLocked;
        ((RoundButton)Object).Caption = isLocked ? $"Lv. {UnlockLevel}" : Language.Id.Costume.Text();
        base.UpdateView();
    }

    protected override bool? IsShownAfter(object happened) =>
        happened is BaseEditor.TransitSubject.Event ? null : base.IsShownAfter(happened);

    protected override void Created()
    {
        base.Created();
        var button = (Touchable)Object;
        button.Clicked = Open;
        Own(baseEditorTransitSubject.Stream.Subscribe(_ => button.AnchoredYTo(HeightInEditor, .2f).InRealTime()));
        Own(worldTransitSubject.Stream.Subscribe(_ => button.AnchoredYTo(Height, .2f).InRealTime()));
        Own(level.ValueChangeAsObservable.Subscribe(_ => UpdateView()));
    }
}
