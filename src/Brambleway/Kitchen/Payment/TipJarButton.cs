using System.Numerics;
using Art;
using Engine;
using Vesk.Analysis;
using Vesk.Animation;
using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.UI;
using Vesk.UX;

namespace Brambleway;

/// <summary>The tip jar in the HUD. It is in view while it holds coins, also in the kitchen; a tap offers to take them out.</summary>
public sealed class TipJarButton : HudPiece
{
    private const float InCornerY = Dock.SeatY;
    private const float OnDockY = InCornerY + Dock.Height - 12;
    private const float Width = 170;
    private const float Height = 320;

    /// <summary>In a phone's window, it fits beside the guest's sign.</summary>
    private const float ScaleInKitchen = .85f;
    private const float MarginInKitchen = 4;

    /// <summary>A landscape window has room on the left of the dock.</summary>
    private const float BesideDockX = -196;

    /// <summary>Out of view: a context menu can be as wide as the screen.</summary>
    private const float BelowY = Dock.SunkenY;

    [Inject] private readonly TipJar tipJar = null!;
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
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly UserHandedUX hands = null!;
    [Inject] private readonly OrderNote orderNote = null!;
    [Inject("UICamera")] private readonly Camera uiCamera = null!;

    private readonly Price balloon = new(Currency.Coin, "0") { Pin = new(.5f, 1) };
    private readonly Touchable jar = new("TipJar") { Pin = new(.5f, 0, 0, InCornerY), Width = Width, Height = 190 };
    private int shownAmount;
    private bool isRolling;

    /// <summary>Where it stands. It changes its place only while it is out of view.</summary>
    private bool isInKitchen;

    /// <summary>From the end of the first tutorial until it is emptied: the guide's first task is to open it.</summary>
    private bool isShownEmpty;

    private static Pin InPark => new(.5f, 0, -440, -Height);

    /// <summary>In the corner on the side of the player's hand: the trash can stands on the other side.</summary>
    private Pin InKitchen => new(hands.Side > 0 ? 1 : 0, 0, -hands.Side * MarginInKitchen, -Height);

    private bool IsKitchenOpen => subScene.Current == SubScene.Scene.Kitchen;

    /// <summary>In a phone's window, the part-timer's words need the whole width.</summary>
    private bool IsPlaceTaken => Hud.IsInEditor || Hud.IsMenuOpen || (orderNote.NeedsRoom && !Stage.View.IsLandscape);

    public static Element Build()
    {
        var button = new TipJarButton();
        button.jar.Add(new Icon(Till.JarSign, 136) { Pin = Pin.Bottom });
        button.jar.Add(button.balloon);
        button.jar.Add(new ButtonClickSoundEffector());
        button.jar.Add(new IgnoredInTutorials());
        return new(nameof(TipJarButton))
        {
            Pin = InPark,
            Width = Width,
            Height = Height,
            Components = [button],
            Children = [button.jar],
        };
    }

    /// <summary>Counts on to the amount.</summary>
    public void RollTo(int amount)
    {
        isRolling = true;
        balloon.StopTweens();
        balloon.Scale = new(1);
        animPreset.PunchScale(balloon, .3f).InRealTime();
        balloon.Animate("Amount", .5f, () => shownAmount, amount, shown => Write((int)MathF.Round(shown))).InRealTime()
            .OnEnd(() => isRolling = false);
    }

    protected override bool BelongsIn(HudState hud) =>
        (isShownEmpty || tipJar.TipCoin > 0)
        && hud.HasReached(FirstStep)
        && !hud.IsPhotoMode
        && !IsPlaceTaken
        && isInKitchen == IsKitchenOpen;

    /// <summary>It rises behind the dock, and in a phone's window then stands on it.</summary>
    protected override Tween Move()
    {
        Element.SiblingIndex = 0;
        var move = Element.AnchoredYTo(IsShowing ? 0 : -Height, MoveSeconds);
        return IsShowing ? move.OnEnd(() => Element.SiblingIndex = dock.Object.SiblingIndex) : move;
    }

    protected override void Created()
    {
        base.Created();
        jar.Clicked = () => dialog.Offer(tipJar.TipCoin, tipJar.GetAdsMultifliedTip(), TakeOut);
        dock.Moved += () => FollowDock();
        Own(Stage.View.Resized.Subscribe(_ => FollowDock()));
        Own(tutorialChangeSubject.Stream.Where(static step => step == TutorialManager.Tutorial.DoneWelcome).Subscribe(_ => isShownEmpty = true));
    }

    protected override void Updated(float seconds)
    {
        base.Updated(seconds);
        if (!isRolling && shownAmount != tipJar.TipCoin)
            Write(tipJar.TipCoin);
        if (isInKitchen != IsKitchenOpen && !IsShowing && Element.AnchoredPosition.Y < 1 - Height)
            ChangePlace();
    }

    private void ChangePlace()
    {
        isInKitchen = IsKitchenOpen;
        Element.Pin = isInKitchen ? InKitchen : InPark;
        Element.Scale = new(isInKitchen ? ScaleInKitchen : 1);
        FollowDock().Complete();
    }

    private Tween FollowDock()
    {
        var isBeside = Stage.View.IsLandscape && !isInKitchen;
        var besideDock = dock.Menu == null ? InCornerY : BelowY;
        var place = new Vector2(isBeside ? BesideDockX : 0, dock.IsUp && !isBeside ? OnDockY : besideDock);
        return jar.AnchoredTo(place, MoveSeconds).InRealTime();
    }

    private void Write(int amount)
    {
        shownAmount = amount;
        balloon.Amount = $"{amount}";
    }

    private void TakeOut(TipJar.TakeOutType type) => tipJar.TakeOut(type, amount =>
    {
        isShownEmpty = false;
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
