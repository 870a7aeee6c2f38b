using Engine;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>Whether the game cannot be saved at the moment: a full disk, for example, or a folder that is write-protected.</summary>
public sealed class SaveFailure(ItemStores stores, Preferences preferences, [Inject("PlainPreferences")] Preferences plain)
{
    private string? copied;

    public bool Exists => copied != null || stores.IsSaveOverdue || preferences.IsSaveOverdue || plain.IsSaveOverdue;

    /// <summary>The player's folder.</summary>
    public string Folder => copied ?? preferences.Folder;

    /// <summary>To be called if the game is played in a temporary copy of the player's folder, which cannot be written to.</summary>
    public void ReportCopyOf(string folder) => copied = folder;

    /// <summary>Tries to save everything.</summary>
    public void Retry()
    {
        stores.Save();
        plain.Save();
    }
}
