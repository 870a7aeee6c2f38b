/*
 * Carries out each deed of a table in a running game and copies the data folder at every disk
 * write on the way. Then it starts the game anew from each copy and reads a pair of numbers, what
 * is paid and what is got. Only two pairs may turn up: the one from before the deed and the one
 * from the last copy. A pair that mixes the two means that a kill at that write would lose or
 * double something. The restarts replace the game held by the test, so copying has to end before
 * the first of them.
 */
using Player;
using Vesk.Application;
using Vesk.Persistence;
using Vesk.Third;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway.Tests;

/// <summary>
/// Kills the game after every write to the disk while something is paid for and handed over. The next start then finds both
/// halves of the deed or neither, and both at the end.
/// </summary>
public sealed class KillTests : IDisposable
{
    private const string SpinButton = "SlotRewardAdsDialog/Container/Panel/Buttons/Answers/Spin";

    /// <summary>What is paid and what is got, and how.</summary>
    private static readonly Dictionary<string, Deed> Deeds = new()
    {
        ["buy for coins"] = new(
            game => (game.Get<CoinPersistence>().Value, game.Get<Furniture>().GetOwnNum()),
            play => Shop(play, ShopTab.Id.Furniture, "GreenMatRow")),
        ["buy for a skip"] = new(
            game => (game.Get<Ads>().GetNoAdsDaily(), game.Get<Fence>().GetOwnNum()),
            play => Shop(play, ShopTab.Id.Furniture, "FenceSlot2"),
            play => play.Application.Get<Ads>().PurchaseNoAds()),
        ["use the first of two skips"] = new(
            game => (game.Get<Ads>().GetNoAdsDaily(), game.Get<Preferences>().Get("prefmug_shop", 2)),
            play => Shop(play, ShopTab.Id.Buff, "MugDeco"),
            play => play.Application.Get<Ads>().PurchaseNoAds()),
        ["buy clovers for money"] = new(
            game => (game.Get<LocalStore>().Balance, game.Get<CloverPersistence>().Value),
            play => BuyInStore(play, "Clover600Pack"),
            SaveUp),
        ["buy a club whose pieces are owned for money"] = new(
            game => (game.Get<LocalStore>().Balance, game.Get<Furniture>().GetOwnNum()),
            play => BuyInStore(play, "DiamondMembershipProduct"),
            play =>
            {
                SaveUp(play);
                // With the pieces given beforehand, the purchase brings ones that are already
                // owned, and the furniture count still has to change.
                play.Application.Get<Furniture>().Give(Membership.GiftsOf(Membership.Id.Diamond));
            }),
        ["buy a yard"] = new(
            game => (game.Get<CoinPersistence>().Value, game.Get<Fence>().Placed.Count + game.Get<Tile>().Placed.Count),
            play =>
            {
                play.TapSaleSign(MyArea.Id.BuyableArea8);
                // Gives the dialog time to appear before its price is tapped.
                play.Wait(seconds: .5);
                play.Tap("DiscountRewardAdsDialog/Container/Panel/Offer/Prices/Full/OriginPrice");
            },
            play =>
            {
                play.Application.Get<CoinPersistence>().Value = 50_000;
                play.Tap("EditButton");
                play.Wait(seconds: .5);
            }),
        ["recycle"] = new(
            game => (game.Get<RecycleCoinPersistence>().Value, game.Get<Furniture>().Deleted.Count),
            play =>
            {
                play.PickUp("Bench1");
                play.TapRecycle();
                play.Tap("RecycleDialog/Container/Panel/Answers/OriginCoin");
            }),
        ["spin for free"] = new(SlotsAndClovers, play =>
        {
            Shop(play, ShopTab.Id.Today, "ShopCloverBox", "Claim");
            play.Wait(seconds: 1);
        }),
        ["spin for a video"] = new(SlotsAndClovers, play =>
        {
            play.Tap(SpinButton);
            play.WatchAd();
            play.Wait(seconds: 1);
        }, play =>
        {
            // The free claim is used up here, before any copying, so that the deed consists of the
            // spin for the video alone.
            Shop(play, ShopTab.Id.Today, "ShopCloverBox", "Claim");
            play.Wait(seconds: 9);
        }),
        ["begin to make yarn"] = new(
            game => (game.Get<FurBallPersistence>().Value, IsMakingYarn(game)),
            play => play.Tap("MakeButton"),
            OpenCostumeShop),
        ["finish the yarn for a video"] = new(
            game => (game.Get<BronzeYarnPersistence>().Value, IsMakingYarn(game)),
            play =>
            {
                play.Tap("MakeCompleteButton");
                play.WatchAd();
            },
            play =>
            {
                // Yarn is already being made when the first state is read, so the second half has
                // to fall from 1 to 0.
                OpenCostumeShop(play);
                play.Tap("MakeButton");
                play.Wait(seconds: .5);
            }),
        ["claim the piece for a task"] = new(
            game => (game.Get<Preferences>().Get(FeatureGuide.CurrentFeatureKey, 0), game.Get<Furniture>().GetOwnNum()),
            play =>
            {
                play.Tap("FeatureGuideButton");
                play.Wait(seconds: .5);
                play.Tap("GuideClaimButton");
            },
            play =>
            {
                // Starting the feature and finishing its task beforehand leaves only the claim to
                // the deed.
                var guide = play.Application.Get<FeatureGuide>();
                guide.StartFeature(FeatureGuide.Feature.Id.BeFriendsWithNugget);
                guide.DoneCurrentFeatureTask(1);
            }),
        ["tame a wild animal"] = new(
            game => (FriendshipOfTom(game), game.Get<Pet>().GetOwnNum()),
            play =>
            {
                // The friendship was filled up in the preparation. Moving out, followed by one
                // step, has to change the friendship record and the number of pets together.
                play.Get<Kitchen>().MoveOut();
                play.Step();
            },
            BefriendTom),
        ["tame a wild animal that gets an emptied record"] = new(
            game => (FriendshipOfTom(game), game.Get<Pet>().GetOwnNum()),
            play =>
            {
                play.Get<Kitchen>().MoveOut();
                play.Step();
            },
            play =>
            {
                // Stores an empty text under the index that the next pet will get, so that this
                // pet meets a record that exists but has no content.
                var next = play.Application.Get<Preferences>().Get("PetDataNextIndex", 0);
                play.Application.Get<FileKV>("petFileKV").SetString($"PetData{next}", "");
                BefriendTom(play);
            }),
        ["load a cloud save from before a pet was bought"] = new(
            game => (game.Get<CoinPersistence>().Value, game.Get<Pet>().GetOwnNum()),
            play => play.Application.Get<GameDataLoader>().Load(),
            play =>
            {
                var recorder = play.Application.Get<CloudRecorder>();
                // The save is built before the coins and the pet change. With C coins and n pets
                // in it, the game stands at C - 1000 and n + 1 before the deed and at C and n
                // after it; C with n + 1 pets would be a half-loaded save.
                var saved = recorder.Build();
                play.Application.Get<CoinPersistence>().SubstractValue(1000);
                play.Application.GivePet(BreedScriptableDictionary.Key.Tom, level: 1);
                recorder.BeginRestore(saved);
            }),
        ["load a cloud save that is ten days old"] = new(
            game => (game.Get<CoinPersistence>().Value, game.Get<Status>().RetentionDay),
            play => play.Application.Get<GameDataLoader>().Load(),
            play =>
            {
                var recorder = play.Application.Get<CloudRecorder>();
                // Built before the days pass, so the save holds the older retention day and 1000
                // coins more than the running game. Both halves then have something to go back to.
                var saved = recorder.Build();
                play.Application.Get<CoinPersistence>().SubstractValue(1000);
                play.Calendar.Advance(TimeSpan.FromDays(10));
                play.Application.Get<Preferences>("PlainPreferences").Remove("retentionStamp");
                play.Application.Get<Status>().UpdateRetentionDay();
                recorder.BeginRestore(saved);
            }),
    };

    /// <summary>
    /// One folder for each write, in the order of the writes, so the last one holds the outcome of
    /// the whole deed.
    /// </summary>
    private readonly List<string> copies = [];
    private ScenePlayer play = new();

    /// <summary>
    /// Each key of the table becomes a test case of its own, so a new entry there is tested without
    /// further code.
    /// </summary>
    public static TheoryData<string> Names => [.. Deeds.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_kill_after_any_write_leaves_both_halves_or_neither(string name)
    {
        var deed = Deeds[name];

        // Otherwise the items would be in the same file as the money.
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.Level7WithFriends);
        deed.Prepare?.Invoke(play);
        // Puts the prepared items on the disk before copying starts. Otherwise the first copies
        // could lack them and match neither allowed state.
        play.Application.Get<ItemStores>().Save();
        var before = deed.State(play.Application);

        // From here on each write makes a copy. The preparation stays outside, since its half-done
        // states are not what is judged.
        SafeFile.Written += Copy;
        deed.Do(play);
        // Has to come before the restarts, as a write by a restarted game would otherwise add a
        // copy to the list being worked through.
        SafeFile.Written -= Copy;

        var found = copies.ConvertAll(copy => StateAfterRestart(deed, copy));
        // The outcome is taken from the last copy and not from the running game, so it counts only
        // what reached the disk. A deed that writes nothing leaves the list empty and fails here.
        var after = found[^1];
        // Both halves must differ from before. If one stayed the same, a torn state could not be
        // told from a whole one.
        Assert.NotEqual(before.Paid, after.Paid);
        Assert.NotEqual(before.Got, after.Got);
        Assert.All(found, state => Assert.Contains(state, new[] { before, after }));
    }

    public void Dispose()
    {
        // The event is static and would keep this test alive if the deed threw before copying was
        // ended. Removing a handler that is already gone does nothing.
        SafeFile.Written -= Copy;
        // The last game started runs in one of the copies, so it is shut down before the folders
        // are deleted.
        play.Dispose();
        copies.ForEach(static copy => Directory.Delete(copy, recursive: true));
    }

    /// <summary>
    /// Counts the open ones among slots 0 to 3. A spin has to change this number together with the
    /// clovers.
    /// </summary>
    private static (int Paid, int Got) SlotsAndClovers(Engine.Container game) => (
        Enumerable.Range(0, 4).Count(i => IsOpen(game, i)), game.Get<CloverPersistence>().Value);

    /// <summary>
    /// Expects a stored record for the slot; a null from FindRecord throws here instead of counting
    /// as closed.
    /// </summary>
    private static bool IsOpen(Engine.Container game, int slot) =>
        game.Get<Preferences>().FindRecord<ShopCloverBox.SlotRewardSave>($"ShopCloverBoxSlotRewardSaves{slot}")!.Value.isOpen;

    /// <summary>
    /// A missing entry reads as complete and gives 0, so yarn that was never begun looks the same
    /// as finished yarn.
    /// </summary>
    private static int IsMakingYarn(Engine.Container game) =>
        game.Get<Preferences>().Get("isComplete" + CostumeShopMakeYarn.TimerId, true) ? 0 : 1;

    private static int FriendshipOfTom(Engine.Container game) => game.Get<Preferences>()
        .Get(Wildlife.KeyOf("DogStatue", "RussianBlueZone", BreedScriptableDictionary.Key.Tom) + "FriendShip", 0);

    /// <summary>
    /// Brings Tom to the edge of being tamed: he moves in, gets a second to settle, and only then
    /// receives the friendship. The deed itself is the moving out.
    /// </summary>
    private static void BefriendTom(ScenePlayer play)
    {
        var tom = play.Wild(BreedScriptableDictionary.Key.Tom);
        play.Get<Kitchen>().MoveIn(tom);
        play.Wait(seconds: 1);
        tom.AddFriendship(1000);
    }

    private static void SaveUp(ScenePlayer play) => play.Application.Get<PocketMoney>().Days = 20;

    private static void Shop(ScenePlayer play, ShopTab.Id tab, string card, string button = "Buy")
    {
        play.OpenShop(tab);
        play.Buy(card, button);
    }

    /// <summary>
    /// Takes two confirmations, one on the card in the shop and one in the store, and then a second
    /// for the goods to arrive.
    /// </summary>
    private static void BuyInStore(ScenePlayer play, string card)
    {
        Shop(play, ShopTab.Id.Offer, card);
        play.TapInStore("Buy");
        play.Wait(seconds: 1);
    }

    private static void OpenCostumeShop(ScenePlayer play)
    {
        play.Get<CostumeShop>().Open();
        play.Wait(seconds: 1);
    }

    /// <summary>
    /// Runs inside the write that raised the event, so the copy shows the disk as a kill at that
    /// moment would leave it. The path is not used: the halves may lie in different files, so the
    /// files of the whole folder are taken, without subfolders.
    /// </summary>
    private void Copy(string path)
    {
        var copy = Directory.CreateTempSubdirectory("brambleway").FullName;
        foreach (var file in Directory.GetFiles(play.DataFolder))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        copies.Add(copy);
    }

    private (int Paid, int Got) StateAfterRestart(Deed deed, string copy)
    {
        play.Dispose();
        // The calendar is handed on, so that days which passed in the preparation have also passed
        // for the restarted game.
        play = new(dataFolder: copy, calendar: play.Calendar);
        play.Start();
        play.Step(5);
        return deed.State(play.Application);
    }

    /// <summary>
    /// State takes only the container, so that it can read a running and a restarted game alike.
    /// Prepare runs before the first state is read, Do while writes are being copied.
    /// </summary>
    private sealed record Deed(Func<Engine.Container, (int Paid, int Got)> State, Action<ScenePlayer> Do, Action<ScenePlayer>? Prepare = null);
}
