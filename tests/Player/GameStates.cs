using Brambleway;
using Engine;
using Vesk.Persistence;
using Vesk.Tutorial;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Player;

public enum GameState
{
    /// <summary>A new park at level 1, with every tutorial done.</summary>
    TutorialsDone,

    /// <summary>One furnished yard, level 7, some money and friends.</summary>
    Level7WithFriends,

    /// <summary>The top level, full purses, and one of every piece, pet, costume and kitchen good.</summary>
    OwnsEverything,
}

/// <summary>Lets a test or a tour stop begin in a named state without playing up to it.</summary>
public static class GameStates
{
    /// <summary>Sets up the state, opens the park and waits until the opening is over.</summary>
    public static void Begin(this ScenePlayer play, GameState state)
    {
        Prepare(play.Application, state);
        play.OpenPark();
    }

    /// <summary>Opens the park without the splash, and waits until the opening is over.</summary>
    public static void OpenPark(this ScenePlayer play)
    {
        PlayScene.Open(play.Application);
        play.WaitUntil(() => play.Get<GameStarter>().IsTransitEnd, "the opening");
        play.Wait(seconds: 1);
    }

    /// <summary>Stores the state; a test may change it further before it opens the park.</summary>
    public static void Prepare(Container application, GameState state)
    {
        if (state == GameState.TutorialsDone)
            application.Make<InGameGameIniter>().Init();
        else
            ShowYard.Furnish(application);
        FinishTutorials(application);
        application.Get<WildlifeArea.Persistence>().SetOwn(WildlifeArea.Id.WindBlowBench);
        StockKitchen(application, state);
        application.Get<IceCreamStand.SkinPersistence>().SetOwn(IceCreamStand.Skin.Green);
        if (state >= GameState.Level7WithFriends)
            ReachLevel7(application);
        if (state == GameState.OwnsEverything)
            OwnEverything(application);
    }

    /// <summary>Whether every draw from now on brings snow, or none does.</summary>
    public static void SetWeather(this ScenePlayer play, bool isSnowing)
    {
        File.WriteAllText(Path.Combine(play.DataFolder, "tuning.json"), isSnowing
            ? """{ "weather_sunny_prob": 0, "weather_snowing_prob": 1000000 }"""
            : """{ "weather_snowing_prob": 0, "weather_snowing_prob_2": 0 }""");
        play.Application.Get<SaveDataDispatcher>().Fetch(play.Application.Get<LocalRemoteValues>());
    }

    public static void FinishTutorials(Container application)
    {
        foreach (var sequence in Enum.GetValues<TutorialManager.Sequence>())
            application.Get<TutorialManager>().DoneTutorialSequence(sequence);
        application.Get<Preferences>().Set(InstallMoreFurnitureTutorialTrigger.DoneCountKey, 3);
    }

    /// <summary>Sets the level, with a third of its experience earned and its wildlife areas owned.</summary>
    public static void SetLevel(Container application, int level)
    {
        var experience = application.Get<User.ExperiencePersistence>();
        application.Get<User.LevelPersistence>().Value = level;
        experience.Value = experience.RequiredAccExp - experience.RequiredExperience[level - 1] * 2 / 3;
        foreach (var area in application.Get<LevelContentsScriptableDictionary>().GetContents((User.Level)1, (User.Level)level))
            application.Get<WildlifeArea.Persistence>().SetOwn(area);
    }

    public static void GiveYarn(Container application, int bronze, int silver, int gold)
    {
        application.Get<BronzeYarnPersistence>().Value = bronze;
        application.Get<SilverYarnPersistence>().Value = silver;
        application.Get<GoldYarnPersistence>().Value = gold;
    }

    /// <summary>Gives the flavours and toppings that a player has by then.</summary>
    public static void StockKitchen(Container application, GameState state)
    {
        var level = state switch { GameState.TutorialsDone => 1, GameState.Level7WithFriends => 5, _ => int.MaxValue };
        var (flavors, toppings) = (new IceCreamScriptableDictionary(), new ToppingScriptableDictionary());
        foreach (var flavor in flavors.KeysToList().Where(key => flavors.Get(key).UnlockLevel <= level))
            application.Get<IceCreamPersistence>().SetOwn(flavor);
        foreach (var topping in toppings.KeysToList().Where(key => toppings.Get(key).UnlockLevel <= level))
            application.Get<ToppingPersistence>().SetOwn(topping);
    }

    private static void ReachLevel7(Container application)
    {
        SetLevel(application, 7);
        application.Get<FeatureGuide>().DoneFeatureSequence(FeatureGuide.Sequence.Welcome);
        application.Get<FeatureGuide>().StartFeature(FeatureGuide.Feature.Id.GetNewFurniture3Repeat1);
        application.Get<CoinPersistence>().Value = 8400;
        application.Get<CloverPersistence>().Value = 120;
        application.Get<RecycleCoinPersistence>().Value = 160;
        application.Get<FurBallPersistence>().Value = 24;
        GiveYarn(application, bronze: 7, silver: 4, gold: 1);
        Array.ForEach([Costume.Id.LionMane, Costume.Id.IceCreamShopHat, Costume.Id.RedScarf], application.Get<Costume>().SetOwn);
        Breed[] friends = [Breed.Goldie, Breed.Cheese, Breed.Milo, Breed.Tabby, Breed.Skipy, Breed.DoDo, Breed.Nugget, Breed.BeBe];
        foreach (var (place, breed) in friends.Index())
            application.GivePet(breed, level: 3 - place / 3);
    }

    private static void OwnEverything(Container application)
    {
        SetLevel(application, 13);
        application.Get<User.ExperiencePersistence>().Value = int.MaxValue;
        application.Get<CoinPersistence>().Value = 987_650;
        application.Get<CloverPersistence>().Value = 4321;
        application.Get<RecycleCoinPersistence>().Value = 2600;
        application.Get<BestFriendCouponPersistence>().Value = 340;
        application.Get<ChristmasCandyPersistence>().Value = 275;
        application.Get<FurBallPersistence>().Value = 40;
        GiveYarn(application, bronze: 128, silver: 46, gold: 12);
        application.Get<OfflinePartTimer.LevelPersistence>().Value = int.MaxValue;
        foreach (var breed in application.Get<BreedScriptableDictionary>().KeysToList())
            application.GivePet(breed, level: 4);
        foreach (var costume in Enum.GetValues<Costume.Id>())
            application.Get<Costume>().SetOwn(costume);
        foreach (var deco in Enum.GetValues<Deco.Id>())
            application.Get<Deco.Persistence>().SetOwn(deco);
        foreach (var skin in Enum.GetValues<IceCreamStand.Skin>())
            application.Get<IceCreamStand.SkinPersistence>().SetOwn(skin);
        application.Get<Furniture>().Give(Enum.GetValues<Furniture.Id>());
        application.Get<Fence>().Give(Enum.GetValues<Fence.Id>());
        application.Get<Tile>().Give(Enum.GetValues<Tile.Id>());
    }
}
