using Brambleway;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Localize;

namespace Tour;

/// <summary>
/// Stops that follow each other in one game, from a clean profile on. Every class of this kind is found by itself; its
/// name without "Stops" begins the names of its pictures.
/// </summary>
public abstract class Stops
{
    private string[] wanted = [];

    public virtual string Name => GetType().Name.Replace("Stops", "").ToLowerInvariant();

    protected ScenePlayer Play { get; private set; } = null!;

    protected virtual bool IsNewcomer => false;

    protected string Folder { get; private set; } = "";

    /// <summary>Whether one of the names asks for something of this class.</summary>
    public bool IsWanted(string[] names) =>
        names.Length == 0 || names.Any(name => name.StartsWith(Name, StringComparison.Ordinal) || Name.StartsWith(name, StringComparison.Ordinal));

    public void Run(IWindow window, string folder, string[] wanted)
    {
        (Folder, this.wanted) = (folder, wanted);
        using (Play = new ScenePlayer(window, width: 720, height: 1280) { IsNewcomer = IsNewcomer })
            Visit();
    }

    /// <summary>Taps and waits, and takes a picture wherever there is something to see.</summary>
    protected abstract void Visit();

    protected void Photograph(string name)
    {
        if (!IsWanted(name, out var full))
            return;
        Play.Photograph(Path.Combine(Folder, $"{full}.png"));
        Console.Out.WriteLine(full);
    }

    /// <summary>The same place in the words of each language.</summary>
    protected void InEveryLanguage(string name, double pause = 1)
    {
        foreach (var language in LanguageSelectDialog.Languages)
        {
            Speak(language);
            Play.Wait(pause);
            Photograph($"{name}-{language}");
        }
    }

    protected void Speak(SystemLanguage language) => Play.Application.Get<Language>().ChangeLanguage(language);

    /// <summary>Something that moves: a part of the window at so many moments, side by side in one picture.</summary>
    protected void Film(string name, SKRectI part, double seconds, int moments)
    {
        if (!IsWanted(name, out var full))
        {
            Play.Wait(seconds);
            return;
        }
        using var film = SKSurface.Create(new SKImageInfo((part.Width + 4) * moments - 4, part.Height));
        for (var i = 0; i < moments; i++)
        {
            Play.Wait(seconds / moments);
            using var picture = Play.Photograph();
            using var cut = picture.Subset(part);
            film.Canvas.DrawImage(cut, (part.Width + 4) * i, 0, SKSamplingOptions.Default);
        }
        using var snapshot = film.Snapshot();
        using var png = snapshot.Encode(SKEncodedImageFormat.Png, quality: 100);
        using var file = File.Create(Path.Combine(Folder, $"{full}.png"));
        png.SaveTo(file);
        Console.Out.WriteLine(full);
    }

    protected bool IsWanted(string name, out string full)
    {
        var picture = full = $"{Name}-{name}";
        return wanted.Length == 0 || wanted.Any(name => picture.StartsWith(name, StringComparison.Ordinal));
    }
}
