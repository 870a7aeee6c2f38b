/*
 * Runs the given action at once when the permission is there; otherwise a routine explains,
 * requests and checks the result. The number of requests is kept in the preferences, so the limit
 * outlasts a run of the game. When the attempts are used up without success, the routine ends at
 * the system's settings.
 */
using Engine;
using Vesk.Android;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Asks for the permission to save photos: twice on a device at most, each time after an explanation.</summary>
public sealed class StoragePermission(Phone phone, AndroidExternalStoragePermissionDialog dialog) : Component
{
    public const string RequestNumKey = "AndroidPermissionRequestNum";

    private const int MostRequests = 2;
    private const float PauseSeconds = .2f;

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly SoundPlayer soundPlayer = null!;

    /// <summary>
    /// The request in progress. An Ask made while it runs is dropped together with its action.
    /// </summary>
    private Routine? asking;

    private int RequestNum => preferences.Get(RequestNumKey, 0);

    /// <summary>Opens the system's settings when no request is left.</summary>
    public void Ask(Action whenGranted)
    {
        if (phone.HasExternalStoragePermission())
            whenGranted();
        else if (asking is not { IsRunning: true })
            StartRoutine(ref asking, Request(whenGranted));
    }

    private IEnumerable<Wait> Request(Action whenGranted)
    {
        // With 1 request stored, one attempt is left; with 2, the loop is skipped and the settings
        // open without the dialog.
        for (var attempt = 0; attempt < MostRequests && RequestNum < MostRequests; attempt++)
        {
            soundPlayer.PlayOneShotEffect(SoundId.CatMeow);
            dialog.Show();
            yield return Wait.Until(() => !dialog.IsShowing);
            yield return Wait.Seconds(PauseSeconds);
            phone.RequestExternalStoragePermission();
            // Counted whatever the answer is, so a granted request uses up an attempt too.
            preferences.Set(RequestNumKey, RequestNum + 1);
            yield return Wait.Seconds(PauseSeconds);
            // The system's dialog may still cover the game, so the permission is read only after
            // the focus is back.
            yield return Wait.Until(() => phone.HasFocus);
            if (phone.HasExternalStoragePermission())
            {
                whenGranted();
                yield break;
            }
        }

        phone.OpenApplicationSettings();
    }
}
