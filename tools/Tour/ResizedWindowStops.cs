using Brambleway;
using Player;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Tour;

/// <summary>Full-screen windows while the player resizes the game.</summary>
public sealed class ResizedWindowStops : Stops
{
    public override string Name => "resized";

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
        Play.Get<Shop>().Close();
        Play.Wait(seconds: 1);
        Play.Get<CostumeShop>().Open();
        LookInEachShape("costume-shop");
        Play.Get<CostumeShop>().Close();
        Play.Wait(seconds: 1);
        Play.Get<Catalog>().Open();
        LookInEachShape("catalog");
    }

    private void LookInEachShape(string name)
    {
        foreach (var (width, height) in new[] { (1280, 720), (1024, 768), (960, 960), (1440, 900), (2100, 900), (2560, 1440), (2600, 900), (720, 1280), (1600, 900) })
        {
            Play.Stage.View.Resize(width, height);
            Play.Wait(seconds: 1);
            Play.Paint();
            Photograph($"{name}-{width}x{height}");
        }
    }
}
