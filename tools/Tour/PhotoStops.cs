/*
 * Takes a photo with the game's own camera in each capture mode, and keeps pictures of the frame,
 * the saved message and the resulting file. The game's screenshots go to a folder under the
 * player's data, where Shoot picks them up.
 */
using Brambleway;
using Player;
using Vesk.Engage;

namespace Tour;

public sealed class PhotoStops : Stops
{
    public override Shape[] Shapes => [Shape.Wide, Shape.Phone];

    protected override void Visit()
    {
        Play.Begin(GameState.Level7WithFriends);
        Play.Application.Get<Screenshots>().Folder = Path.Combine(Play.DataFolder, "Pictures", "Brambleway");
        Play.Application.Get<Cafe.NamePersistence>().Value = "Sunny Scoops";
        Play.Get<WeatherSystem>().PlaySunny();
        Play.Get<AchievementReporter>().Report(Achievement.Id.Photo);
        Play.Wait(seconds: 6);
        Play.Tap("DropDownMenu/Button");
        Play.Wait(seconds: 1);
        Photograph("menu");
        Play.Tap("CaptureButton");
        foreach (var mode in Enum.GetValues<ScreenCapture.ModeType>())
            Shoot($"{mode}".ToLowerInvariant());
    }

    private void Shoot(string mode)
    {
        Play.Wait(seconds: 1);
        Photograph($"frame-{mode}");
        Play.Paint();
        Play.Tap("ShutterButton");
        Play.Wait(seconds: 1);
        Photograph($"saved-{mode}");

        // Throws unless there is exactly one file, which is why each photo is deleted before the
        // next is taken.
        var file = Directory.GetFiles(Play.Application.Get<Screenshots>().Folder).Single();
        if (IsWanted($"taken-{mode}", out var name))
            File.Copy(file, Path.Combine(Folder, $"{name}.png"), overwrite: true);
        File.Delete(file);
        Play.Wait(seconds: 4);
        // This tap changes the mode, not the loop in Visit, whose value only names the pictures.
        // The two must follow the same order.
        Play.Tap("SwitchModeButton");
    }
}
