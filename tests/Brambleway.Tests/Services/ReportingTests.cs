/*
 * Checks what the game reports about a player: analytics events, the file that keeps them, and
 * achievements with their notification dot. Most tests change the park or its menus and then read
 * the recorded events or the progress. Recording starts after the preparation, so only events of
 * the tested action are compared.
 */
using Player;
using Vesk.Analysis;
using Vesk.Persistence;

namespace Brambleway.Tests;

public sealed class ReportingTests : ServiceTest
{
    [Fact]
    public void An_event_carries_the_common_and_the_progress_parameters_in_order()
    {
        // The gifts set up the numbers expected below: each tile gives 100 percent, two equal
        // tents count as 2 and as 1 unique, and one mug is 1 of 12 decorations.
        Get<Tile>().Give(Enum.GetValues<Tile.Id>());
        Get<Furniture>().Give(Furniture.Id.Tent, Furniture.Id.Tent);
        Get<Deco.Persistence>().SetOwn(Deco.Id.Mug);
        var events = Play.RecordEvents();
        Get<MyArea>().Contract((MyArea.Id)1);

        var sent = Assert.Single(events);
        Assert.Equal(
            "area_id value remote_id retention level buyable_area_num buyable_area_percent pet_num pet_unique_num pet_percent "
            + "furniture_num furniture_unique_num furniture_percent fence_num fence_unique_num fence_percent tile_unique_num "
            + "tile_percent deco_num deco_percent user_achievement_percent",
            string.Join(' ', sent.Parameters.Select(parameter => parameter.Name)));
        // The percentages are computed as float and then widened, and the expected values do the
        // same, because 1.0 / 48 * 100 in double differs in the last digits. The counts are long,
        // as the boxed values are compared with their types.
        Assert.Equal(
            [(double)(1f / 48 * 100), 2L, 1L, 100.0, (double)(1f / 12 * 100), (double)(34f / 289 * 100)],
            "buyable_area_percent furniture_num furniture_unique_num tile_percent deco_percent user_achievement_percent"
                .Split(' ').Select(name => sent[name]));
    }

    [Fact]
    public void The_events_file_keeps_the_newest_events_within_its_bound()
    {
        Play.Step(5);
        for (var i = 0; i < 3000; i++)
            Get<Analytics>().LogEvent($"event{i}");
        // Writes out the events still held in memory, without which the last line of the file
        // could be an older one.
        Get<EventFile>().Flush();
        var path = Path.Combine(Play.DataFolder, EventFile.Name);
        // Staying below the bound with event2999 as the last line means that older events had to
        // give way.
        Assert.InRange(new FileInfo(path).Length, 1, EventFile.MostBytes);
        Assert.Contains("event2999", File.ReadLines(path).Last());
    }

    [Fact]
    public void Closing_the_shop_logs_the_screen_below_it()
    {
        Play.Begin(GameState.TutorialsDone);
        var events = Play.RecordEvents();
        Get<Shop>().Open(ShopTab.Id.Furniture);
        Play.Wait(seconds: 1);
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: 1);
        // OfType leaves out events without a screen name, for which the value is not a string.
        Assert.Equal(["shop", "world"], events.Select(sent => sent["screen_name"]).OfType<string>());
    }

    [Fact]
    public void Achievements_under_their_former_names_still_count()
    {
        // The file is written before the second game starts on the same folder, as achievements
        // are read from there. Tile stays open, so the old entry counts for Fence alone.
        var file = new Preferences(Path.Combine(Play.DataFolder, "achievements.json"));
        file.Set("fence", 100);
        file.Save();
        using var next = new ScenePlayer(dataFolder: Play.DataFolder);
        Assert.True(next.HasAchieved(Achievement.Id.Fence));
        Assert.False(next.HasAchieved(Achievement.Id.Tile));
    }

    [Fact]
    public void Friends_count_towards_their_achievements_and_a_first_time_lights_the_dot_once()
    {
        Play.Begin(GameState.TutorialsDone);
        foreach (var breed in Enum.GetValues<BreedScriptableDictionary.Key>().Take(3))
            Get<PetCreator>().Create(breed);
        // Three friends are 3 of 1, cut to 100 percent, then 3 of 5 and 3 of 10.
        Assert.Equal([100, 60, 30], ((Achievement.Id[])[Achievement.Id.FirstFriend, Achievement.Id.FiveFriends, Achievement.Id.TenFriends]).Select(Play.ProgressOf));

        // While the service fails, a new area does not earn the achievement. The next area after
        // it works again must still do so, or a failure would lose it for good.
        Get<LocalGameServices>().Mode = StandInMode.Fails;
        Get<MyArea>().Contract((MyArea.Id)1);
        Assert.False(Play.HasAchieved(Achievement.Id.MyArea));
        Get<LocalGameServices>().Mode = StandInMode.Works;

        var dot = Play.Stage.Scenes[^1].Container.Get<BramblewayNotificationDot>("AchievementButtonDot");
        Get<MyArea>().Contract((MyArea.Id)2);
        Assert.True(Play.HasAchieved(Achievement.Id.MyArea));
        Assert.True(dot.IsShowing);
        Play.Wait(seconds: 3);
        Play.Tap("DropDownMenu/Button");
        Play.Wait(seconds: .5);
        Play.Tap("DropDownMenu/AchievementButton");
        Assert.NotNull(Play.Stage.Find("AchievementsView"));
        // Opening the achievements has put the dot out. A third area earns nothing new, so it must
        // stay dark.
        Get<MyArea>().Contract((MyArea.Id)3);
        Assert.False(dot.IsShowing);
    }
}
