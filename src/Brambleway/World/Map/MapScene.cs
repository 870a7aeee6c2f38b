using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The map as the player sees it: one trail leads from the park past all places, in the order of their levels.</summary>
public static class MapScene
{
    public const float Height = MapPainting.Height;

    public static Element Build() => Sheet(new Map());

    private static Layers Sheet(Map map) => new("Map")
    {
        Pin = new(.5f, 0),
        Width = PlayScene.ScreenWidth,
        Height = Height,
        Components = [map],
        Children =
        [
            new Dimmer { Active = false, Inset = new(-3 * Height, -2 * Height, -3 * Height, -2 * Height) },
            new Drawing("MapGround", (pen, box) => MapPainting.Draw(new Brush(pen.Canvas), box))
            {
                Name = "Container",
                Components = [new HitArea()],
                Children =
                [
                    .. WildlifeAreaCatalog.Rows.Where(row => !WildlifeArea.IsNomad(row.Id)).Select(Place),
                    Home(),
                    new Ribbon(Language.Id.Map.Text(), Theme.Normal, FontSize.Title) { Pin = new(.5f, 1, 0, 24) },
                    new CloseButton(map.PutAway) { Pin = new(1, 1, -12, 14) },
                ],
            },
        ],
    };

    private static MapPlace Place(WildlifeAreaCatalog.Row row) =>
        new(
            $"{row.Id}", new WildlifeAreaScriptableDictionary().Get(row.Id).Title.Text(), MapLandmarks.Sites[$"{row.Id}"],
            row.Place.Landmark, new(Breeds.Get($"{row.Slots[0].Breed}"), Pose.Sit))
        {
            Components = [new FastTravelButton((Areas.Id)row.Id), new FastTravelLock(row.Id)],
        };

    private static MapPlace Home()
    {
        var home = new MapPlace(
            nameof(HomeFastTravelButton), Language.Id.AreaMy.Text(), MapLandmarks.Sites["Home"], MapLandmarks.Home,
            new(Helpers.Penny, Pose.Wave) { Costumes = Helpers.PennyUniform })
        {
            Components = [new HomeFastTravelButton()],
        };
        home.Plate.Add(new BramblewayNotificationDot { IsLeafDot = true, HideOnDiscover = true });
        return home;
    }
}
