namespace Vesk.Android;

/// <summary>Answers what the game would ask a phone: here it may write files, and links open in the browser.</summary>
public sealed class Phone
{
    public bool HasExternalStoragePermission() => true;

    public bool IsAOSAppInstalled(string bundleID) => false;
}
