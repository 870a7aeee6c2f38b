using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>Checks every few seconds whether the dialog is needed, while the splash is shown.</summary>
public sealed class NoInternetConnectionDialogShower(NoInternetConnectionDialog noInternetConnectionDialog) : Component
{
    private const float Interval = 3;

    [Inject] private readonly PlatformScreens platformScreens = null!;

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
            // It would open behind the consent form.
            if (!platformScreens.IsAnyOpen)
                noInternetConnectionDialog.CheckAndShow();
        }
    }
}
