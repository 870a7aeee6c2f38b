/*
 * Keeps one current game for a shop test and replaces it when the test calls CutOff. The
 * constructor prepares the first game, and the helpers go through Play, so they follow the
 * replacement, while objects fetched earlier still belong to the old game.
 */
using Engine;
using Player;

namespace Brambleway.Tests;

/// <summary>A game at level 7 for the shop's tests, which can be cut off and started again.</summary>
public abstract class ShopVisit : IDisposable
{
    /// <summary>
    /// Games replaced by CutOff are not closed at that moment; they are kept here until Dispose.
    /// </summary>
    private readonly List<ScenePlayer> earlier = [];

    protected ShopVisit() => GameStates.Prepare(Play.Application, GameState.Level7WithFriends);

    protected ScenePlayer Play { get; private set; } = new();

    protected Shop Shop => Play.Get<Shop>();

    protected IEnumerable<string> Toasts =>
        Play.Find("Messages").GetBelow<Vesk.UI.Toast>().Select(toast => ((Label)toast.Object.FindActive("MessageText")!).Text);

    public void Dispose()
    {
        Play.Dispose();
        earlier.ForEach(player => player.Dispose());
        GC.SuppressFinalize(this);
    }

    protected T Get<T>() => Play.Application.Get<T>();

    protected void Enter(ShopTab.Id tab)
    {
        Play.OpenPark();
        Play.OpenShop(tab);
    }

    /// <summary>Starts a new game from what is on disk at this moment.</summary>
    protected void CutOff(TimeSpan away = default)
    {
        var saved = Directory.CreateDirectory(Path.Combine(Play.DataFolder, "saved")).FullName;
        foreach (var file in Directory.GetFiles(Play.DataFolder).Where(file => !file.Contains("lock", StringComparison.Ordinal)))
            File.Copy(file, Path.Combine(saved, Path.GetFileName(file)));
        // Read before Play is replaced, so the new game continues at the old game's time plus the
        // absence.
        var now = Play.Calendar.GetUtcNow();
        earlier.Add(Play);
        Play = new(dataFolder: saved, calendar: new(now + away));
        // Get goes through Play, so this loads the new game.
        Get<GameDataLoader>().Load();
    }

    protected void Reopen(ShopTab.Id tab)
    {
        Play.Stage.Input.PressBack();
        Play.Wait(seconds: .6);
        Play.OpenShop(tab);
    }

    protected ShopRow RowOf(string card) => Play.Find(card).Get<ShopRow>();

    /// <summary>
    /// Toasts show the word's id in this form, so no translated text is compared.
    /// </summary>
    protected void AssertToast(Vesk.Localize.Language.Id word) => Assert.Contains($"<word={word}>", Toasts);
}
