using System.Numerics;
using Brambleway;
using Engine;
using Player;
using SkiaSharp;
using Vesk.Localize;

namespace Tour;

/// <summary>
/// A series of screenshots from one game that starts with a clean profile. Subclasses are found by reflection; the class name
/// without "Stops" is the prefix of its pictures. "wide-" comes before it in landscape.
/// </summary>
public abstract class Stops
{
    public const string WidePrefix = "wide-";

    /// <summary>A wider film is broken into two rows.</summary>
    private const int MostFilmWidth = 2000;

    private string[] wanted = [];

    public virtual string Name => GetType().Name.Replace("Stops", "").ToLowerInvariant();

    /// <summary>Each shape gets a game of its own. Players see most in landscape; a phone's is kept for a few of each family.</summary>
    public virtual Shape[] Shapes => [Shape.Wide];

    /// <summary>Whether its window is both in landscape and upright in one game.</summary>
    protected virtual bool TurnsWindow => false;

    protected Shape Shape { get; private set; }

    protected ScenePlayer Play { get; private set; } = null!;

    protected virtual bool IsNewcomer => false;

    protected string Folder { get; private set; } = "";

    /// <summary>The middle of the window.</summary>
    protected Vector2 Middle => new Vector2(Play.Stage.View.WindowWidth, Play.Stage.View.WindowHeight) / 2;

    /// <summary>Whether one of the requested names matches this class.</summary>
    public bool IsWanted(Shape shape, string[] names)
    {
        string[] prefixes = TurnsWindow ? [Name, WidePrefix + Name] : [PrefixIn(shape == Shape.Wide)];
        return names.Length == 0 || names.Any(name => prefixes.Any(prefix =>
            name.StartsWith(prefix, StringComparison.Ordinal) || prefix.StartsWith(name, StringComparison.Ordinal)));
    }

    public void Run(IWindow window, Shape shape, string folder, string[] wanted)
    {
        Shape = shape;
        Folder = folder;
        this.wanted = wanted;
        var (width, height) = shape == Shape.Wide ? (1600, 900) : (720, 1280);
        using (Play = new ScenePlayer(window, width: width, height: height) { IsNewcomer = IsNewcomer })
        {
            // A change of the season would hide the park behind its mist.
            Play.SetWeather(isSnowing: false);
            Visit();
        }
    }

    /// <summary>Taps and waits, and takes a picture wherever there is something to see.</summary>
    protected abstract void Visit();

    /// <summary>Until the season has changed, and the lights in the snow, which fade in once they are painted, are lit.</summary>
    protected void LetItSnow()
    {
        Play.Get<SnowingPlayer>().Play(SnowingPlayer.Endless);
        Play.Wait(seconds: 8);
        Play.Paint();
        Play.Wait(seconds: 1);
    }

    /// <summary>The picture that stands for the whole series needs no name of its own.</summary>
    protected void Photograph(string name = "")
    {
        if (!IsWanted(name, out var full))
            return;
        Play.Photograph(Path.Combine(Folder, $"{full}.png"));
        Console.Out.WriteLine(full);
    }

    /// <summary>In the shape of a phone, pictures in one language are enough.</summary>
    protected IReadOnlyList<SystemLanguage> Languages =>
        Shape == Shape.Wide ? LanguageSelectDialog.Languages : [SystemLanguage.English];

    /// <summary>The same place in the words of each language.</summary>
    protected void InEveryLanguage(string name, double pause = 1)
    {
        foreach (var language in Languages)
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

    /// <summary>A part of the window, for a film.</summary>
    protected static SKRectI Around(Vector2 pixel, int width, int height) =>
        SKRectI.Create((int)pixel.X - width / 2, (int)pixel.Y - height / 2, width, height);

    /// <summary>Turns the wheel in the middle of the window.</summary>
    protected void Zoom(float turns)
    {
        Play.Stage.Input.Wheel(Middle, turns);
        Play.Wait(seconds: 1);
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
        var prefix = PrefixIn(Play.Stage.View.IsLandscape);
        var picture = full = name == "" ? prefix : $"{prefix}-{name}";
        return wanted.Length == 0 || wanted.Any(name => picture.StartsWith(name, StringComparison.Ordinal));
    }

    private string PrefixIn(bool isLandscape) => isLandscape ? WidePrefix + Name : Name;
}
