/*
 * Follows the step changes of all sequences. A step with a gift waits for GiftDelay, then credits
 * the gift and shows a notice, and closing the notice moves on to the next step. Reaching the last
 * step of a sequence marks it as done, saves the stores and reports some of the endings to
 * analytics. Because a step can be run again after a quit, several gifts guard against being
 * credited twice, while their notice is shown each time.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Analysis;
using Vesk.Localize;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.UI;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway;

/// <summary>Hands over the tutorials' gifts, and ends each sequence at its last step.</summary>
public sealed class TutorialPartTimer : Component
{
    private const float GiftDelay = .6f;
    private const int BoxPrice = 25;
    private const int FurBalls = 20;

    /// <summary>From the back to the front, with how far each thing has tipped over.</summary>
    private static readonly (float X, float Y, float Turn)[] PilePlaces =
        [(2, 226, 66), (-58, 176, 34), (60, 172, -38), (-112, 114, 72), (110, 110, -68), (0, 106, 14)];

    private static readonly SKColor StageShadow = Tone.Hex("5A3050").Opacity(.28f);

    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly TutorialSteps steps = null!;
    [Inject] private readonly TutorialManager.ChangeSubject changeSubject = null!;
    [Inject] private readonly GetItemNotifier notifier = null!;
    [Inject] private readonly FurnitureScriptableDictionary furnitureDic = null!;
    [Inject] private readonly Furniture furniture = null!;
    [Inject] private readonly FlyerPersistence flyers = null!;
    [Inject] private readonly Wallet wallet = null!;
    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly ItemStores stores = null!;
    [Inject] private readonly Analytics analytics = null!;
    [Inject] private readonly FacebookManager facebookManager = null!;

    // A subscriber that was called earlier may have moved the step on already.
    protected override void Created() => Own(changeSubject.Stream.Where(step => step == tutorialManager.CurrentTutorial).Subscribe(OnStep));

    private void OnStep(Step step)
    {
        // A last step belongs to a sequence, so CurrentSequence can't be null in this branch.
        if (tutorialManager.IsCurrentLast())
            End(tutorialManager.CurrentSequence!.Value);
        else if (GiftOf(step) != null)
            CallLater(Present, GiftDelay);
    }

    /// <summary>
    /// Called twice for a gift: OnStep only asks whether there is one, and Present looks it up
    /// again and runs it.
    /// </summary>
    private Action? GiftOf(Step step) => step switch
    {
        Step.GetLittleTree => PresentLittleTree,
        Step.GetFlyer => PresentFlyer,
        Step.GetMoreContentDev1Gift => PresentWorkTable,
        Step.GetCandy => () => PresentOnce("DidPresentCandy", PaymentMethod.ChristmasCandy),
        Step.GetBestFriendCoupon => () => PresentOnce("DidPresentCoupon", PaymentMethod.BestFriendCoupon),
        Step.GetFurball => PresentFurball,
        _ => null,
    };

    /// <summary>
    /// Reads the step anew after the delay. If the tutorial has moved on to a step without a gift,
    /// nothing is given.
    /// </summary>
    private void Present() => GiftOf(tutorialManager.CurrentTutorial)?.Invoke();

    /// <summary>It can't be placed before the end of the tutorial.</summary>
    private void PresentLittleTree()
    {
        furniture.Create(Furniture.Id.LittleTree);
        NotifyOf(Furniture.Id.LittleTree, Language.Id.PlantLater);
    }

    /// <summary>There is one in the whole game: a step that is replayed after a quit gives no second one.</summary>
    private void PresentWorkTable()
    {
        if (!furniture.IsOwn(Furniture.Id.WorkTable))
            furniture.Create(Furniture.Id.WorkTable);
        // Shown even if the table was owned already, because closing the notice is what moves the
        // tutorial on.
        NotifyOf(Furniture.Id.WorkTable, Language.Id.FurniturePurpose);
    }

    private void NotifyOf(Furniture.Id id, Language.Id use)
    {
        notifier.SetItem(furnitureDic.Get(id));
        Notify(furnitureDic.Get(id).Name, 1, use);
    }

    private void PresentFlyer()
    {
        // Counts from the default and not from the current value, so a second run of the step
        // doesn't add a second flyer.
        flyers.Value = flyers.GetDefault() + 1;
        notifier.SetImage(new Icon("Standing flyer", static pen =>
        {
            pen.Soft(Paths.Oval(-2, 42, 40, 6), StageShadow, 2.5f);
            Currency.Flyer(pen);
        }, 340));
        Notify(Language.Id.Flyer, 1, Language.Id.FlyerPurpose);
    }

    private void PresentOnce(string key, PaymentMethod currency)
    {
        // The stored flag limits the payment to one per key. The notice below still names the full
        // amount on a replay, and still has to be closed to go on.
        if (!preferences.Get(key, false))
        {
            preferences.Set(key, true);
            wallet.BalanceOf(currency).AddValue(BoxPrice);
        }
        notifier.SetImage(Pile(Wallet.SignOf(currency)));
        Notify(Wallet.NameOf(currency), BoxPrice, Language.Id.TokenPurpose);
    }

    /// <summary>
    /// Raises the fur balls to what the tutorial needs: a step that is replayed after a quit gives none twice, and none for those that
    /// were spent on the tutorial's yarn.
    /// </summary>
    private void PresentFurball()
    {
        var furBalls = wallet.BalanceOf(PaymentMethod.FurBall);
        // With 5 fur balls the player ends up with 20, and with 30 keeps all 30. Once the yarn is
        // in the making, the balance is left alone.
        if (!steps.IsYarnForManeMade)
            furBalls.Value = Math.Max(furBalls.Value, FurBalls);
        notifier.SetImage(Pile(Currency.FurBall));
        Notify(Language.Id.FurBall, FurBalls, Language.Id.FurballPurpose);
    }

    /// <summary>
    /// Children are listed from back to front: the shadow first, then one sign for each entry of
    /// PilePlaces, turned about its middle.
    /// </summary>
    private static Layers Pile(Action<Pen> sign) => new("Pile")
    {
        Inset = 0,
        Children =
        [
            new Drawing("PileShadow", 460, 90, static (pen, box) => pen.Soft(Paths.Oval(box.MidX, box.MidY, 190, 24), StageShadow, 10))
            {
                Pin = new(.5f, 0, 0, 14),
            },
            .. PilePlaces.Select(place => new Icon(sign, 160) { Pin = new(.5f, 0, place.X, place.Y), Pivot = new(.5f), Rotation = place.Turn }),
        ],
    };

    private void Notify(Language.Id name, int amount, Language.Id use)
    {
        // Remembered now, so that closing the notice moves on only from the step that opened it.
        // After GetFlyer, for example, this leads to DoneWelcome, whose change brings OnStep to
        // End.
        var step = tutorialManager.CurrentTutorial;
        notifier.SetName(name.Text()).SetDetails(amount, use).SetSoundId(SoundId.Purchase)
            .Show(() => tutorialManager.StepNextFrom(step));
    }

    private void End(Sequence sequence)
    {
        // Sets the current step to None, which is why the sequence is passed in and not read from
        // the manager afterwards. The None comes back to OnStep and does nothing there, being
        // neither a last step nor one with a gift.
        tutorialManager.DoneTutorialSequence(sequence);

        // The next one may follow at once.
        stores.Save();
        if (sequence == Sequence.MoreContentDev1)
            analytics.LogEvent("done_more_content_dev1");
        else if (sequence == Sequence.Welcome)
            ReportWelcome();
    }

    private void ReportWelcome()
    {
        facebookManager.LogCompletedTutorialEvent("tutorial_welcome", success: true);
        analytics.LogEvent("done_tutorial_welcome");
        // The two events above are sent at each end of the welcome sequence; the one below is sent
        // once, guarded by the stored mark of DoneWelcome.
        if (tutorialManager.IsDoneFirstTimeTutorial(Step.DoneWelcome))
            return;
        tutorialManager.DoneFirstTimeTutorial(Step.DoneWelcome);
        analytics.LogEvent("done_tutorial_give_phone");
    }
}
