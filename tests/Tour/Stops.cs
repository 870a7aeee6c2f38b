using Player;

namespace Tour;

/// <summary>
/// Stops that follow each other in one game, from a clean profile on. Every class of this kind is found by itself; its
/// name without "Stops" begins the names of its pictures.
/// </summary>
public abstract class Stops
{
    private string folder = "";
    private string[] wanted = [];

    public string Name => GetType().Name.Replace("Stops", "").ToLowerInvariant();

    protected ScenePlayer Play { get; private set; } = null!;

    /// <summary>Whether one of the names asks for something of this class.</summary>
    public bool IsWanted(string[] names) =>
        names.Length == 0 || names.Any(name => name.StartsWith(Name, StringComparison.Ordinal) || Name.StartsWith(name, StringComparison.Ordinal));

    public void Run(string folder, string[] wanted)
    {
        (this.folder, this.wanted) = (folder, wanted);
        using (Play = new ScenePlayer(width: 720, height: 1280))
            Visit();
    }

    /// <summary>Taps and waits, and takes a picture wherever there is something to see.</summary>
    protected abstract void Visit();

    protected void Photograph(string name)
    {
        var full = $"{Name}-{name}";
        if (wanted.Length > 0 && !wanted.Any(name => full.StartsWith(name, StringComparison.Ordinal)))
            return;
        Play.Photograph(Path.Combine(folder, $"{full}.png"));
        Console.Out.WriteLine(full);
    }
}
