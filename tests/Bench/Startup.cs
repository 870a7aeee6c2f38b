using System.Diagnostics;
using Desktop;
using Vesk.UI;

namespace Bench;

/// <summary>Milliseconds from the start of the process to what a new player sees.</summary>
internal static class Startup
{
    private static double Age => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    public static (double FirstPicture, double OpenPark) Measure(bool isOpened)
    {
        using var bed = new Bed();
        bed.Game.Start();
        bed.Window.Show(bed.Game.Stage);
        var (firstPicture, openPark) = (Age, 0.0);
        if (!isOpened)
            return (firstPicture, openPark);
        bed.Game.Application.Get<SplashScreen>().OnHide += () =>
        {
            openPark = Age;
            bed.Game.Stage.Quit();
        };
        using var loudspeaker = new Loudspeaker();
        new Loop(bed.Window, loudspeaker, bed.Game.Stage).Run();
        return (firstPicture, openPark);
    }
}
