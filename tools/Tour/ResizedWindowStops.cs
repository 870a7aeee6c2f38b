/*
 * Opens the full-screen windows and some dialogs of one game in turn and photographs each of them
 * at a list of window sizes. Visit opens, photographs and closes each one and gives it time to go
 * before the next. LookInEachShape resizes the window and leaves it in the last shape of its list,
 * so the taps that follow happen at that size.
 */
using Brambleway;
using Player;
using Vesk.Engage;
using Vesk.UI;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>Full-screen windows while the player resizes the game.</summary>
public sealed class ResizedWindowStops : Stops
{
    private static readonly (int Width, int Height)[] UnusualShapes = [(1024, 768), (960, 960), (2600, 900)];

    /// <summary>
    /// Static fields are initialized in the order of the text, so this must stay below
    /// UnusualShapes, which it spreads.
    /// </summary>
    private static readonly (int Width, int Height)[] EveryShape =
        [.. UnusualShapes, (1280, 720), (1440, 900), (1680, 720), (2560, 1440), (720, 1280), (1600, 900)];

    public override string Name => "resized";

    /// <summary>
    /// Pictures come out with and without the "wide-" prefix in one run, so a request for either
    /// must start this class.
    /// </summary>
    protected override bool TurnsWindow => true;

    protected override void Visit()
    {
        GameStates.Prepare(Play.Application, GameState.Level7WithFriends);
        Play.Application.GivePet(Key.Goldie);
        Play.OpenPark();
        Play.Get<Album>().Open();
        LookInEachShape("album");
        Play.Tap("InvitationTitle");
        LookInEachShape("invitations");
        Play.Get<Album>().Close();
        Play.Wait(seconds: 1);
        Play.Get<Closet>().Open(Key.BonBon);
        LookInEachShape("closet");
        Play.Get<Closet>().Close();
        Play.Wait(seconds: 1);
        Play.Get<Shop>().Open();
        LookInEachShape("shop");
        // The first tab is skipped here; the pictures named "shop" were taken before any tab was
        // tapped.
        foreach (var tab in Enum.GetValues<ShopTab.Id>().Skip(1))
        {
            Play.Tap($"{tab}Title");
            LookInEachShape($"shop-{tab}".ToLowerInvariant(), UnusualShapes);
        }
        Play.Get<Shop>().Close();
        Play.Wait(seconds: 1);
        Play.Get<CostumeShop>().Open();
        LookInEachShape("costume-shop");
        Play.Get<CostumeShop>().Close();
        Play.Wait(seconds: 1);
        Play.Get<Catalog>().Open();
        LookInEachShape("catalog");
        Play.Get<Catalog>().Close();
        Play.Wait(seconds: 1);
        Play.Tap("MapButton");
        LookInEachShape("map", UnusualShapes);
        Play.Get<Map>().GoBack();
        Play.Wait(seconds: 1);
        foreach (var dialog in new Dialog[] { Play.Get<SettingsDialog>(), Play.Get<DailyRewardDialog>(), Play.Get<DecorPointsDialog>() })
        {
            dialog.Show();
            LookInEachShape(dialog.GetType().Name.ToLowerInvariant(), [.. UnusualShapes, (720, 1280)]);
            dialog.Hide();
            Play.Wait(seconds: .5);
        }
        Play.Get<ScreenCapture>().Show();
        LookInEachShape("photo", [.. UnusualShapes, (800, 1200), (900, 1000), (1280, 720)]);
    }

    private void LookInEachShape(string name) => LookInEachShape(name, EveryShape);

    private void LookInEachShape(string name, (int Width, int Height)[] shapes)
    {
        foreach (var (width, height) in shapes)
        {
            // Resizes even for a picture that nobody asked for, because IsWanted takes the prefix
            // from the current window: 1280x720 gives "wide-resized-album-1280x720", 720x1280
            // gives "resized-album-720x1280". Only the waiting and painting are saved.
            Play.Stage.View.Resize(width, height);
            if (!IsWanted($"{name}-{width}x{height}", out _))
                continue;
            Play.Wait(seconds: 1);
            Play.Paint();
            Photograph($"{name}-{width}x{height}");
        }
    }
}
