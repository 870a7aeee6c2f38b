using System.Numerics;
using Brambleway;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Localize;

namespace Tour;

/// <summary>
/// A series of screenshots from one game that starts with a clean profile. Subclasses are found by reflection; the class name
/// without "Stops" is the prefix of its pictures.
/// </summary>
public abstract class Stops
{
    /// <summary>A wider film is broken into two rows.</summary>
    private const int MostFilmWidth = 2000;

    private string[] wanted = [];

    public virtual string Name => GetType().Name.Replace("Stops", "").ToLowerInvariant();

    protected ScenePlayer Play { get; private set; } = null!;

    protected virtual bool IsNewcomer => false;

    protected string Folder { get; private set; } = "";

    /// <summary>Whether one of the requested names matches this class.</summary>
    public bool IsWanted(string[] names) =>
        names.Length == 0 || names.Any(name => name.StartsWith(Name, StringComparison.Ordinal) || Name.StartsWith(name, StringComparison.Ordinal));

    public void Run(IWindow window, string folder, string[] wanted)
    {
        (Folder, this.wanted) = (folder, wanted);
        var shape = (Environment.GetEnvironmentVariable("SHAPE") ?? "720x1280").Split('x').Select(int.Parse).ToArray();
        using (Play = new ScenePlayer(window, width: shape[0], height: shape[1]) { IsNewcomer = IsNewcomer })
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

    /// <summary>Zooms in on a place of the park, as a player would.</summary>
    protected void LookAt(Vector2 place, float size)
    {
        Play.Get<MainCamera>().Focus(place);
        Play.Get<MainCamera>().GlideToSize(size);
        Play.Wait(seconds: 1);
        Play.Paint();
    }

    protected void Speak(SystemLanguage language) => Play.Application.Get<Language>().ChangeLanguage(language);

    /// <summary>
    /// A film strip: a part of the window at several moments, row by row in one picture. It is left out
    /// in a window that is too low for it.
    /// </summary>
    protected void Film(string name, SKRectI part, double seconds, int moments)
    {
        if (!IsWanted(name, out var full) || part.Bottom > Play.Stage.View.WindowHeight)
        {
            Play.Wait(seconds);
            return;
        }
        var rows = moments % 2 == 0 && part.Width * moments > MostFilmWidth ? 2 : 1;
        var columns = moments / rows;
        using var film = SKSurface.Create(new SKImageInfo((part.Width + 4) * columns - 4, (part.Height + 4) * rows - 4));
        for (var i = 0; i < moments; i++)
        {
            Play.Wait(seconds / moments);
            using var picture = Play.Photograph();
            using var cut = picture.Subset(part);
            film.Canvas.DrawImage(cut, (part.Width + 4) * (i % columns), (part.Height + 4) * (i / columns), SKSamplingOptions.Default);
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
