using Engine;

namespace Vesk.Persistence;

/// <summary>Saves changed preferences within 15 seconds of real time; nobody needs to ask for it.</summary>
public sealed class PrefsOptimizer
{
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(15);

    private readonly Preferences preferences;
    private readonly Clocks clocks;
    private readonly HashSet<FileKV> itemFiles = [];
    private bool isPending;

    public PrefsOptimizer(Preferences preferences, Clocks clocks)
    {
        this.preferences = preferences;
        this.clocks = clocks;
        preferences.Changed += Save;
        if (preferences.IsChanged)
            Save();
    }

    /// <summary>While this file cannot be saved, the preferences wait too: they hold the money paid for its items.</summary>
    public void SaveAfter(FileKV itemFile) => itemFiles.Add(itemFile);

    public void Save()
    {
        if (isPending)
            return;
        isPending = true;
        Observable.Timer(Pause, clocks.Real).Subscribe(_ => SavePending());
    }

    /// <summary>Returns false if the write failed; it is retried later.</summary>
    public bool SaveImmediately()
    {
        var isSaved = itemFiles.All(static file => !file.IsSaveOverdue || file.Save()) && preferences.Save();
        if (!isSaved)
            Save();
        return isSaved;
    }

    private void SavePending()
    {
        isPending = false;
        SaveImmediately();
    }
}
