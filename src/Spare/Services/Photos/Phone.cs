namespace Vesk.Android;

/// <summary>The desktop's stand-in for a phone's permissions, focus and system settings.</summary>
public sealed class Phone
{
    /// <summary>Granted, unless a test takes it away.</summary>
    public bool IsStorageGranted { get; set; } = true;

    /// <summary>The answer to the next request for the storage permission.</summary>
    public bool GrantsStorage { get; set; } = true;

    /// <summary>False while a system dialog covers the game.</summary>
    public bool HasFocus { get; set; } = true;

    /// <summary>A desktop has no settings page for the game, so the requests for it are only counted.</summary>
    public int SettingsRequests { get; private set; }

    public bool HasExternalStoragePermission() => IsStorageGranted;

    public void RequestExternalStoragePermission() => IsStorageGranted = GrantsStorage;

    public void OpenApplicationSettings() => SettingsRequests++;
}
