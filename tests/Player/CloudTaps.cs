/*
 * Opens the cloud dialog from the settings and confirms a save or load there, pausing half a
 * second after each tap so that the next one finds its dialog.
 */
using Brambleway;

namespace Player;

/// <summary>Goes through the cloud dialogs with real taps.</summary>
public static class CloudTaps
{
    public const string SaveButton = "SaveCard/Row/Save";
    public const string LoadButton = "LoadCard/Row/Load";

    public static void OpenCloud(this ScenePlayer play)
    {
        play.Get<SettingsDialog>().Show();
        play.Wait(seconds: .5);
        play.TapAndWait("CloudButton");
    }

    public static void ConfirmCloud(this ScenePlayer play, string button)
    {
        play.TapAndWait(button);
        // Answers the question that the first tap raised.
        play.TapAndWait("RightOption/RightOption");
    }

    public static void TapAndWait(this ScenePlayer play, string path)
    {
        play.Tap(path);
        play.Wait(seconds: .5);
    }
}
