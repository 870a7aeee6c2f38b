/*
 * Celebrates a level-up that happened in the kitchen once the player is back in the park. A level
 * change there binds the pop-up to the new level, makes the coin and clover bars hold the reward
 * back, and sets needToShowFromKitchen. A later transit out of the kitchen finds that flag and
 * calls Show, which clears it and lets the payout roll into the bars. Bind has to come before
 * Show, because the texts, the cards and the reward all follow from the level field.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;
using Fireworks = Vesk.Animation.Fireworks;

namespace Brambleway;

/// <summary>After the return from the kitchen, announces a new level, and shows what it unlocks and its reward.</summary>
public sealed class LevelContentsUnlockPopUp : PopUp
{
    /// <summary>Between the return to the park and the pop-up. The tutorials that may follow it count from here.</summary>
    public const int FramesAfterTransit = 45;

    /// <summary>
    /// Shared by the payout and by the release of a reward that is not announced, so both roll at
    /// the same pace.
    /// </summary>
    private const float RollSeconds = 1;

    [Inject] private readonly Vesk.Engage.RateUs rateUs = null!;
    [Inject] private readonly User.LevelPersistence userLevel = null!;
    [Inject] private readonly SubScene subScene = null!;
    [Inject] private readonly World.TransitSubject worldTransitSubject = null!;
    [Inject] private readonly LevelContentsScriptableDictionary contentsDic = null!;
    [Inject] private readonly LevelUpCards cards = null!;
    [Inject] private readonly MainCoinStatusBarView coinView = null!;
    [Inject] private readonly MainCloverStatusBarView cloverView = null!;
    [Inject] private readonly Payout payout = null!;
    [Inject] private readonly Pet pet = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly Fireworks fireworks = null!;

    /// <summary>
    /// The pivot lies on an edge instead of the centre, so the vertical scaling from 0 to 1 in
    /// Animate grows the crown out of that edge.
    /// </summary>
    private readonly Icon crown = new(Honours.Crown, 290) { Pivot = new(.5f, 0) };
    private readonly Label number = new("Level", size: 140) { Color = Theme.Paper, Rim = Theme.Love.Line(), Wraps = false };
    private readonly Layers bayTreeLeft = Branch("BayTreeLeft", side: -1);
    private readonly Layers bayTreeRight = Branch("BayTreeRight", side: 1);
    private readonly Ribbon levelText = new("", Tone.Coral, 76) { Pin = new(.5f, 1, 0, 54), MostWidth = 660 };
    private readonly Label heading = new("Heading", size: FontSize.Label);
    private readonly Row contents = new("Contents") { Gap = Gaps.M };
    private readonly Price coinText = new(Currency.Coin, "", FontSize.Heading) { Name = "Coins" };
    private readonly Price cloverText = new(Currency.Clover, "", FontSize.Heading) { Name = "Clovers" };

    /// <summary>The first two stand on the card, the others on the lawn.</summary>
    private readonly AnimalImage[] friends =
    [
        Guest(BreedScriptableDictionary.Key.Goldie, side: -1),
        Guest(BreedScriptableDictionary.Key.Cheese, side: 1),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Marshmallow, Pose.Dance), -1, 220, 220, 300),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Coonie, Pose.Cheer), -1, 520, 120, 340),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Hamsta, Pose.Trumpet), -1, 822, 50, 370),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Tom, Pose.Dance), 1, 220, 220, 300),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Corgi, Pose.Cheer), 1, 520, 120, 340),
        Celebration.Guest(new(BreedScriptableDictionary.Key.Quokky, Pose.Wave), 1, 822, 50, 370),
    ];

    /// <summary>
    /// It is 0 until the first Bind; no row exists for 0, so Contents then has no area and a reward
    /// of 0.
    /// </summary>
    private int level;
    /// <summary>
    /// True from a level-up in the kitchen until the pop-up opens. While it is true, the bars hold
    /// back the reward of the level in the level field.
    /// </summary>
    private bool needToShowFromKitchen;

    /// <summary>
    /// Looked up afresh on each access, so it changes the moment level does. Code that needs the
    /// reward of the former level must read it before Bind.
    /// </summary>
    private LevelContentsScriptableDictionary.Value Contents => contentsDic.Get((User.Level)level);

    /// <summary>The reward reaches the purses when it actually opens, which may be after other pop-ups.</summary>
    public override void Show()
    {
        base.Show();
        // The base class may leave the window closed for now. Returning here keeps
        // needToShowFromKitchen set, so the reward stays held back for the call that does open it.
        if (!IsShowing)
            return;
        Animate();
        fireworks.Play();
        soundPlayer.PlayOneShotEffect(SoundId.LevelUp);
        // A Show without a pending level-up gets the animation, fireworks and sound, but no
        // payout.
        if (!needToShowFromKitchen)
            return;
        // Cleared before the payout, so that showing the same level again does not roll its reward
        // a second time.
        needToShowFromKitchen = false;
        // Only the display catches up here: ExperienceGain has already added the amounts to the
        // stored coins and clovers. For level 5, 1000 coins and 15 clovers start from the two
        // prices on the card.
        payout.ShowCoins(Contents.RewardCoin, coinText.WorldPosition, RollSeconds);
        payout.ShowClovers(Contents.RewardClover, cloverText.WorldPosition, RollSeconds);
    }

    public override void Hide()
    {
        fireworks.Stop();
        base.Hide();
        // Asked after the base class has hidden this window, and only on these three levels; level
        // 5, for example, closes without it.
        if (level is 4 or 6 or 10)
            rateUs.Show();
    }

    /// <summary>
    /// Fills the pop-up for one level without opening it or touching the bars, so it can be called
    /// again for another level.
    /// </summary>
    public void Bind(int shownLevel)
    {
        // Set first, since Contents reads it for the two amounts below.
        level = shownLevel;
        number.Text = $"{shownLevel}";
        levelText.Words = Language.Id.LevelUpShout.Text();
        coinText.Amount = $"{Contents.RewardCoin}";
        cloverText.Amount = $"{Contents.RewardClover}";
        contents.ReplaceChildren(cards.Of(level));
        Celebration.Invite(friends, pet, first: level);
        // Read before the treasure card is added, otherwise the row would never count as empty.
        // Level 4, for example, has no area, so it gets the thanks and the treasure card unless a
        // flavour, topping, stand or the costume shop belongs to it.
        var hasNews = contents.Children.Count > 0;
        heading.Text = (hasNews ? Language.Id.LevelUpNews : Language.Id.LevelUpThanks).Text();
        if (!hasNews)
            contents.Add(LevelUpCards.Treasure());
    }

    /// <summary>
    /// Places the elements held in fields, so Bind and Animate can alter them later without
    /// building the window again. The first two friends go on the card here; Created hands the
    /// others to the background.
    /// </summary>
    protected override Element Build() => new Column("Container")
    {
        Wide = false,
        Tall = false,
        Width = 1000,
        Children =
        [
            new Layers("Honours")
            {
                Height = 600,
                Children =
                [
                    new Rays(Theme.Paper, 1100) { Pin = new(.5f, .5f, 0, -60), Scale = new(2.6f) },
                    new Confetti(36) { Inset = new(-40, 0, -40, 0) },
                    bayTreeLeft,
                    bayTreeRight,
                    new Icon(Honours.Medal, 370) { Name = "Medal", Pin = new(.5f, .5f, 0, -60), Children = [number] },
                    new Layers("Crown") { Pin = new(.5f, .5f, 0, 44), Width = 290, Height = 290, Children = [crown] },
                ],
            },
            new Layers("Card")
            {
                Children =
                [
                    new Panel
                    {
                        Gap = Gaps.L,
                        Children =
                        [
                            new Space(Gaps.XL),
                            heading,
                            contents,
                            new Row("Reward") { Gap = Gaps.M, Children = [coinText, cloverText] },
                            new Row("Answers") { Children = [Windows.OnlyAnswer("Ok", Language.Id.Hooray.Text(), Theme.Pay, Hide)] },
                        ],
                    },
                    .. friends[..2],
                    levelText,
                ],
            },
        ],
    };

    protected override void Created()
    {
        base.Created();
        Background.Glow = Theme.Afterglow;
        // Replaces the glow set above according to the season.
        Background.Add(new SeasonalView(isWinter => Background.Glow = isWinter ? Theme.WinterAfterglow : Theme.Afterglow));
        Background.Add(new Celebration(AwardLawn.LowSun, friends[2..]));
        // Level changes outside the kitchen are ignored: they hold nothing back and announce
        // nothing.
        Own(userLevel.ValueChangeAsObservable.Where(_ => subScene.Current == SubScene.Scene.Kitchen)
            .Subscribe(change => OnUserLevelChange(change.To)));
        // The filter stands after the delay, so the flag is read 45 frames after the transit,
        // about 0.75 seconds at 60 frames a second, and not at the transit itself.
        Own(worldTransitSubject.Stream.DelayFrame(FramesAfterTransit)
            .Where(transit => transit.From is Kitchen && needToShowFromKitchen)
            .Subscribe(_ => Show()));
    }

    /// <summary>
    /// The holder has no size and the icon sits 186 to the side of it, so Animate turns and scales
    /// the branch about the holder's point instead of the icon's own centre. A side of -1 also
    /// mirrors the drawing, and being part of the icon's name it keeps the two drawings apart.
    /// </summary>
    private static Layers Branch(string name, int side) => new(name)
    {
        Pin = new(.5f, .5f, 0, -250),
        Width = 0,
        Height = 0,
        Children =
        [
            new Icon($"Laurel {side}", pen => pen.At(0, 0, 0, side, 1, () => Laurels.Branch(pen)), 400) { Pin = new(.5f, .5f, side * 186, 170) },
        ],
    };

    /// <summary>
    /// The left guest faces right and the right one left, so both look towards the middle of the
    /// card.
    /// </summary>
    private static AnimalImage Guest(BreedScriptableDictionary.Key breed, int side) =>
        new(breed, height: 230, Pose.Cheer, side < 0 ? Facing.Right : Facing.Left) { Pin = new(.5f, 1, side * 405, 216) };

    /// <summary>
    /// Relies on ExperienceGain raising the level before it adds the reward: the bars must already
    /// hold the amounts back when the coins and clovers arrive.
    /// </summary>
    private void OnUserLevelChange(int reached)
    {
        if (needToShowFromKitchen)
        {
            // The pop-up of the level before will not show any more.
            coinView.Release(Contents.RewardCoin, RollSeconds);
            cloverView.Release(Contents.RewardClover, RollSeconds);
        }
        // Must follow the release above, because Bind switches Contents to the new level. Going
        // from 4 to 5 before the return releases 500 coins and 10 clovers, then holds back 1000
        // and 15; the other way round, the amounts would not match.
        Bind(reached);
        coinView.HoldBack(Contents.RewardCoin);
        cloverView.HoldBack(Contents.RewardClover);
        needToShowFromKitchen = true;
    }

    /// <summary>
    /// Sets the start values before each run, since the same elements are shown again for later
    /// levels. The crown ends at 0.4 seconds, after its delay of 0.1, and the turn of the branches
    /// ends last, at 0.5.
    /// </summary>
    private void Animate()
    {
        crown.Scale = new(1, 0);
        levelText.Scale = new(1, .3f);
        crown.ScaleYTo(1, .3f).By(PopTweens.Curve).After(.1f).InRealTime();
        levelText.ScaleYTo(1, .3f).By(PopTweens.Curve).InRealTime();
        foreach (var (branch, turn) in new[] { (bayTreeLeft, -10), (bayTreeRight, 10) })
        {
            branch.Rotation = turn;
            branch.Scale = new(.5f, .3f);
            branch.RotateTo(0, .5f).InRealTime();
            branch.ScaleTo(1, .3f).InRealTime();
        }
    }
}
