/*
 * Makes writing fail by putting a folder where a file should go, or a file where a folder should
 * go, and checks when the player hears of it. A failed save is told once while playing and again
 * when the game is about to end, where the player may stay or leave. The last test checks which
 * folder the command line names for the cloud save.
 */
using Desktop;
using Player;

namespace Brambleway.Tests;

/// <summary>The player learns in the window that the game cannot be saved.</summary>
public sealed class SaveFailureTests : IDisposable
{
    private const string Answers = "SaveFailureDialog/Container/Panel/Answers";

    private readonly ScenePlayer play = new();

    private bool IsTold => play.Get<SaveFailureDialog>().IsShowing;

    [Theory]
    [InlineData("preferences.json")]
    [InlineData("preferences.json.new")]
    [InlineData("furniture.json.new")]
    public void A_failed_save_is_told_at_once_and_again_before_the_game_ends(string blocked)
    {
        using var errors = new ExpectedErrors("is not saved");
        play.Application.Get<GameDataLoader>().Load();
        play.Begin(GameState.TutorialsDone);
        play.Get<ItemStores>().Save();
        var folder = Path.Combine(play.DataFolder, blocked);
        File.Delete(folder);
        // A folder of the same name makes writing the file fail. It stays empty, so it can be
        // deleted later to let saving work again.
        Directory.CreateDirectory(folder);
        play.Get<Furniture>().Create(Furniture.Id.Tent);
        play.Wait(seconds: 2);
        play.Tap($"{Answers}/Ok");
        // Time for further attempts to save; none of them may bring the dialog back.
        play.Wait(seconds: 40);
        Assert.False(IsTold);

        play.Stage.Quit();
        play.Wait(seconds: .5);
        // Ok calls off the quitting, while Leave below quits without a save.
        play.Tap($"{Answers}/Ok");
        Assert.False(play.Stage.HasQuit);
        Assert.False(IsTold);
        play.Stage.Quit();
        play.Wait(seconds: .5);
        play.Tap($"{Answers}/Leave");
        Assert.True(play.Stage.HasQuit);

        Directory.Delete(folder);
        play.Get<SaveFailureDialog>().Hide();
        play.Stage.Quit();
        Assert.True(play.Stage.HasQuit);
        Assert.False(IsTold);
    }

    [Fact]
    public void A_folder_that_cannot_be_written_to_is_told_when_the_park_opens()
    {
        using var errors = new ExpectedErrors("Nothing will be saved");
        var inTheWay = Path.Combine(play.DataFolder, "file");
        File.WriteAllText(inTheWay, "");
        // The parent is a file, so the folder cannot be created and a temporary one is opened
        // instead.
        using var data = DataFolder.Open(Path.Combine(inTheWay, "Brambleway"))!;
        Assert.True(data.IsTemporary);
        Directory.Delete(data.Path);

        play.Application.Get<SaveFailure>().ReportCopyOf(inTheWay);
        play.Begin(GameState.TutorialsDone);
        Assert.True(IsTold);
    }

    /// <summary>The copy of a write-protected folder has no cloud save.</summary>
    [Theory]
    [InlineData("/games/park/cloud", "--data", "/games/park")]
    [InlineData("/stick", "--cloud", "/stick", "--data", "/games/park")]
    public void The_cloud_save_is_not_looked_for_in_a_copy(string expected, params string[] arguments) =>
        Assert.Equal(Path.GetFullPath(expected), Options.Parse(arguments, out _)!.CloudFolder);

    public void Dispose() => play.Dispose();
}
