/*
 * Runs as a routine that plays a sound, shows the dialog, asks the system and then looks at the
 * outcome. The number of requests is kept in the preferences, so the limit also counts those of
 * earlier runs. When the loop ends without a grant, the system's settings are the last resort.
 */
using Engine;
using Vesk.Android;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Asks for the permission to save photos: twice on a device at most, each time after an explanation.</summary>
public sealed class StoragePermission(
    Phone phone,
    Preferences preferences,
    SoundPlayer soundPlayer,
    AndroidExternalStoragePermissionDialog dialog)
{
    public const string RequestNumKey = "AndroidPermissionRequestNum";

    private const int MostRequests = 2;
    private const float PauseSeconds = .2f;

    public bool IsGranted => phone.HasExternalStoragePermission();

    private int RequestNum => preferences.Get(RequestNumKey, 0);

    /// <summary>Opens the system's settings when no request is left.</summary>
    public IEnumerable<Wait> Ask(Action whenGranted)
    {
        yield return Wait.EndOfFrame;
        // Ends without calling whenGranted, which only follows a grant obtained here.
        if (IsGranted)
            yield break;

        // With one request already stored, a single pass raises the count to 2 and ends the loop.
        for (var attempt = 0; attempt < MostRequests && RequestNum < MostRequests; attempt++)
        {
            soundPlayer.PlayOneShotEffect(SoundId.CatMeow);
            dialog.Show();
            yield return Wait.Until(() => !dialog.IsShowing);
            yield return Wait.Seconds(PauseSeconds);
            phone.RequestExternalStoragePermission();
            preferences.Set(RequestNumKey, RequestNum + 1);
            // Gives the system's question time to take the focus; otherwise the next wait could
            // end before the player has answered.
            yield return Wait.Seconds(PauseSeconds);
            yield return Wait.Until(() => phone.HasFocus);
            if (IsGranted)
            {
                whenGranted();
                yield break;
            }
        }

        phone.OpenApplicationSettings();
    }
}
