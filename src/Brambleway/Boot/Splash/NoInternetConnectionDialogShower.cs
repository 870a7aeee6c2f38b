using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Checks every few seconds whether the dialog is needed, while the splash is shown.</summary>
public sealed class NoInternetConnectionDialogShower(NoInternetConnectionDialog noInternetConnectionDialog) : Component
{
    /// <summary>Longer than a usual start takes to load.</summary>
    private const float Interval = 3.2f;

    [Inject] private readonly PlatformScreens platformScreens = null!;
    [Inject] private readonly BramblewaySplashScreen splashScreen = null!;

    /// <summary>The dialog is part of the splash, so the check restarts whenever the splash is shown.</summary>
    protected override void Enabled() => StartRoutine(TryToShow());

    protected override void Disabled()
    {
        if (noInternetConnectionDialog.IsShowing)
            noInternetConnectionDialog.Hide();
    }

    private IEnumerable<Wait> TryToShow()
    {
        while (true)
        {
            yield return Wait.RealSeconds(Interval);

            // It would open behind the consent form, or for a moment only.
            if (!platformScreens.IsAnyOpen && splashScreen.Progress < 1)
                noInternetConnectionDialog.CheckAndShow();
        }
    }
}
