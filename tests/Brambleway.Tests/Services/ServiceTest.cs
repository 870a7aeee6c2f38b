using Engine;
using Player;
using Vesk.Localize;

namespace Brambleway.Tests;

/// <summary>A game that a test can kill and start again on the same data folder.</summary>
public abstract class ServiceTest : IDisposable
{
    private readonly List<string> folders = [];

    protected ServiceTest() => Play = new(dataFolder: NewFolder());

    protected ScenePlayer Play { get; private set; }

    public void Dispose()
    {
        Play.Dispose();
        folders.ForEach(folder => Directory.Delete(folder, recursive: true));
        GC.SuppressFinalize(this);
    }

    protected T Get<T>() => Play.Get<T>();

    protected T Add<T>(T component)
        where T : Component
    {
        Play.Find("Play").Add(new SceneObject("Tested") { Components = [component] });
        Play.Step();
        return component;
    }

    /// <summary>For spare components that read remote settings.</summary>
    protected LocalRemoteSettings AddRemoteSettings()
    {
        var settings = Play.Application.Make<LocalRemoteSettings>();
        Play.Application.Instance<IRemoteSettings>(settings);
        return settings;
    }

    /// <summary>The next game finds what was on disk at this moment, and nothing that quitting would save.</summary>
    protected void KillAndStartAgain()
    {
        var folder = NewFolder();
        Get<EventFile>().Flush();
        foreach (var file in Directory.GetFiles(Play.DataFolder))
            File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
        Play.Dispose();
        Play = new(dataFolder: folder, calendar: Play.Calendar);
    }

    protected bool Shows(Language.Id word) =>
        LabelsOf(Play.Find("Messages")).Any(label => label.Words == Get<Language>().GetTranslated(word));

    private static IEnumerable<Label> LabelsOf(SceneObject root) =>
        root.Children.Where(child => child.IsActive).SelectMany(LabelsOf).Concat(root is Label label ? [label] : []);

    private string NewFolder()
    {
        folders.Add(Directory.CreateTempSubdirectory("brambleway").FullName);
        return folders[^1];
    }
}
