using System.Numerics;
using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;

namespace Brambleway;

/// <summary>The tip jar in the HUD. It is in view while it holds coins; a tap offers to take them out.</summary>
public sealed class TipJarButton : HudPiece
{
    private const float InCornerY = Dock.SeatY;
    private const float OnDockY = InCornerY + Dock.Height - 12;

    /// <summary>A landscape window has room on the left of the dock.</summary>
    private const float BesideDockX = -196;

    /// <summary>Out of view: a context menu can be as wide as the screen.</summary>
    private const float BelowY = Dock.SunkenY;

    [Inject] private readonly TipJar tipJar = null!;
    [Inject] private readonly TipJar.TipCoinPersistence balance = null!;
    [Inject] private readonly TipJarDialog dialog = null!;
    [Inject] private readonly CoinPersistence coins = null!;
    [Inject] private readonly Payout payout = null!;
    [Inject] private readonly Toaster toaster = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;
    [Inject] private readonly Dock dock = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private readonly Price balloon = new(Currency.Coin, "0") { Pin = new(.5f, 1) };
    private readonly Touchable jar = new("TipJar") { Pin = new(.5f, 0, 0, InCornerY), Width = 170, Height = 190 };
    private int shownAmount;

    /// <summary>Also for an empty jar at the end of the first tutorial, since the guide's first task is to open it.</summary>
    private bool isInUse;

    /// <summary>The open menu covers the jar down to its foot.</summary>
    protected override bool LeavesForMenu => true;

    public static Element Build()
    {
        var button = new TipJarButton();
        button.jar.Add(new Icon(Till.JarSign, 136) { Pin = Pin.Bottom });
        button.jar.Add(button.balloon);
        button.jar.Add(new ButtonClickSoundEffector());
        button.jar.Add(new IgnoredInTutorials());
        return new(nameof(TipJarButton))
        {
            Pin = new(.5f, 0, -440),
            Width = 170,
            Height = 320,
            Components = [button],
            Children = [button.jar],
        };
    }

    protected override bool BelongsIn(HudState hud) => isInUse && base.BelongsIn(hud);

    protected override void Created()
    {
        base.Created();
        jar.Clicked = () => dialog.Offer(tipJar.TipCoin, tipJar.GetAdsMultifliedTip(), TakeOut);
        dock.Moved += FollowDock;
        Own(Stage.View.Resized.Subscribe(_ => FollowDock()));
        Own(balance.ValueChangeAsObservable.Subscribe(change => OnBalanceChange(change.To)));
        Own(tutorialChangeSubject.Stream.Where(static step => step == TutorialManager.Tutorial.DoneWelcome).Subscribe(_ => isInUse = true));
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        isInUse = balance.Value != 0;
        Write(balance.Value);
    }

    private void FollowDock()
    {
        var isBeside = Stage.View.IsLandscape;
        var besideDock = dock.Menu == null ? InCornerY : BelowY;
        var place = new Vector2(isBeside ? BesideDockX : 0, dock.IsUp && !isBeside ? OnDockY : besideDock);
        jar.AnchoredTo(place, HudPiece.MoveSeconds).InRealTime();
    }

    private void OnBalanceChange(int to)
    {
        isInUse = to != 0;
        balloon.StopTweens();
        balloon.Scale = new(1);
        animPreset.PunchScale(balloon, .3f).InRealTime();
        balloon.Animate("Amount", .5f, () => shownAmount, to, amount => Write((int)MathF.Round(amount))).InRealTime().OnEnd(() => Write(to));
    }

    private void Write(int amount)
    {
        shownAmount = amount;
        balloon.Amount = $"{amount}";
    }

    private void TakeOut(TipJar.TakeOutType type) => tipJar.TakeOut(type, amount =>
    {
        if (type == TipJar.TakeOutType.Multiflied)
        {
            payout.GiveCoins(amount, uiCamera.Object.WorldPosition);
            analytics.LogAdsEvent("tip_jar_double_coin");
            return;
        }
        coins.AddValue(amount);
        soundPlayer.PlayOneShotEffect(SoundId.CoinHand);
        var unit = language.GetTranslated(Language.Id.Coin).ToLowerInvariant();
        toaster.ToastPositive($"{language.GetTranslated(Language.Id.Get)} {amount} {unit}");
    });
}
