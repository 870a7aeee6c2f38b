using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The map as the player sees it: one trail leads from the park past all places, in the order of their levels.</summary>
public static class MapScene
{
    public static Element Build() =>
        new Map([.. WildlifeAreaCatalog.Rows.Where(row => !WildlifeArea.IsNomad(row.Id)).Select(Place), Home()]).Build();

    private static MapPlace Place(WildlifeAreaCatalog.Row row) =>
        new(
            $"{row.Id}", new WildlifeAreaScriptableDictionary().Get(row.Id).Title.Text(), $"{row.Id}",
            row.Place.Landmark)
        {
            Components = [new FastTravelButton((Areas.Id)row.Id), new FastTravelLock(row.Id), new MapResident(row)],
        };

    private static MapPlace Home()
    {
        var home = new MapPlace(nameof(HomeFastTravelButton), Language.Id.AreaMy.Text(), "Home", MapLandmarks.Home)
        {
            Components = [new HomeFastTravelButton()],
        };
        home.ShowResident(new(Helpers.Penny, Pose.Wave) { Costumes = Helpers.PennyUniform });
        home.Plate.Add(new BramblewayNotificationDot { IsLeafDot = true, HideOnDiscover = true, Overhang = 22 });
        return home;
    }
}
