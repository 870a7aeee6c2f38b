/*
 * Opens a panel over a dimmed background and puts the posts out of sight meanwhile. CheckAndShow
 * opens it only if the network is unreachable and the panel is not already up. A press on the
 * button asks for a new network time and starts CheckConnection, which shows the circle for three
 * real seconds and then either hides the dialog or offers the button again.
 */
using Brambleway;
using Engine;
using Vesk.Util;

namespace Vesk.UI;

/// <summary>
/// Tells the player that the network is unreachable. It blocks nothing: the game continues offline once the request has finally
/// failed.
/// </summary>
/// <param name="posts">Hidden while the dialog lies over it.</param>
public sealed class NoInternetConnectionDialog(Dimmer background, DialogBody container, Button tryAgainButton, Element circle, Element posts)
    : Component
{
    private const float FadeSeconds = .1f;
    private const float CheckSeconds = 3;

    [Inject] private readonly NTPTime ntpTime = null!;
    [Inject] private readonly SplashScreen splashScreen = null!;

    private Routine? checkConnection;

    public bool IsShowing => container.Active;

    private bool IsVerified => ntpTime.IsNetworkReachable();

    public void CheckAndShow()
    {
        if (!IsVerified && !IsShowing)
            Show();
    }

    public void Show()
    {
        background.Active = container.Active = true;
        posts.Opacity = 0;
        background.Opacity = 0;
        background.FadeTo(1, FadeSeconds).InRealTime();
        container.Open();
    }

    public void Hide()
    {
        // A stopped routine never reaches its own ShowButton(true), so the button is restored
        // here.
        checkConnection?.Stop();
        ShowButton(true);
        container.Active = false;
        posts.Opacity = 1;
        // The background stays active until its fade has ended, or the fade would not be seen.
        background.FadeTo(0, FadeSeconds).InRealTime().OnEnd(() => background.Active = false);
    }

    public void TryConnectAgin()
    {
        ntpTime.TryToRefresh();
        StartRoutine(ref checkConnection, CheckConnection());
    }

    protected override void Created()
    {
        background.Active = container.Active = false;
        ShowButton(true);
        splashScreen.OnHide += () => checkConnection?.Stop();
    }

    private IEnumerable<Wait> CheckConnection()
    {
        ShowButton(false);
        yield return Wait.RealSeconds(CheckSeconds);
        ShowButton(true);
        // Hide stops this very routine, so it has to remain the last step.
        if (IsVerified)
            Hide();
    }

    private void ShowButton(bool isShown)
    {
        tryAgainButton.Active = isShown;
        circle.Active = !isShown;
    }
}
