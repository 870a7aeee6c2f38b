using System.Numerics;
using Brambleway;
using Engine;

namespace Player;

/// <summary>Makes random gestures, mostly on things that take touches and preferably on those it has seldom touched.</summary>
public sealed class RandomHand(ScenePlayer play, Random random, Dictionary<string, int> touches, Action<string> note)
{
    private static readonly string[] Texts = ["Bo", "  ", "<b>{0}</b>", "콩이", "🐶🐶", "a name that is much too long for its field"];

    private SceneObject? lastAim;

    private Fingers Input => play.Stage.Input;

    private View View => play.Stage.View;

    public void Act()
    {
        Action gesture = random.Next(100) switch
        {
            < 50 when play.Stage.Keyboard.Field != null => Type,
            < 50 when play.Stage.Find("Advertisement") != null => WatchAd,
            < 58 => () => play.TapAt(Aim("tap")),
            < 63 => () => play.TapAt(Anywhere("tap")),
            < 69 => DoubleClick,
            < 77 => () => play.Drag(Aim("drag"), Anywhere("to"), seconds: random.NextDouble()),
            < 81 => () => play.Drag(Anywhere("drag"), Anywhere("to"), seconds: random.NextDouble()),
            < 87 => Hold,
            < 91 => () => Input.Wheel(Aim("scroll"), random.Next(-6, 7)),
            < 93 => PressAndInterrupt,
            < 94 => () => Input.Move(Aim("hover")),
            _ => Back,
        };
        gesture();
        play.Step(random.Next(4) == 0 ? random.Next(1, 8) : random.Next(8, 70));
    }

    private void Back()
    {
        note("back");
        Input.PressBack();
    }

    private void WatchAd()
    {
        note("watch the advertisement");
        play.Wait(AdPlayer.Seconds);
    }

    private void DoubleClick()
    {
        var pixel = Aim("double click");
        play.TapAt(pixel);
        play.Step(random.Next(20));
        play.TapAt(pixel);
    }

    private void Hold()
    {
        Input.Press(Aim("hold"));
        play.Step(random.Next(20, 180));
        if (random.Next(2) == 0)
            Input.Move(Anywhere("to"));
        play.Step(random.Next(20));
        Input.Release();
    }

    /// <summary>During a press, sends the back key, a wheel turn or a focus loss.</summary>
    private void PressAndInterrupt()
    {
        var pixel = Aim("press");
        Input.Press(pixel);
        play.Step(random.Next(1, 60));
        Input.Move(random.Next(2) == 0 ? pixel : Anywhere("to"));
        play.Step(random.Next(10));
        Action[] interruptions = [Back, Back, Input.CancelAll, () => Input.Wheel(pixel, 3)];
        interruptions[random.Next(interruptions.Length)]();
        play.Step(random.Next(30));
        Input.Release();
    }

    private void Type()
    {
        var text = Texts[random.Next(Texts.Length)];
        var key = (EditKey)random.Next(Enum.GetValues<EditKey>().Length);
        note($"type \"{text}\" and {key}");
        play.Stage.Keyboard.Type(text);
        play.Stage.Keyboard.Press(key);
    }

    private Vector2 Anywhere(string gesture)
    {
        var pixel = View.Corner + View.Size * new Vector2(random.NextSingle(), random.NextSingle());
        note($"{gesture} {pixel} {Input.AreaAt(pixel)?.Object.Path}");
        return IsAvoided(Input.AreaAt(pixel)) ? View.Corner : pixel;
    }

    /// <summary>Picks a kind of object first: otherwise hundreds of tiles would get all the taps.</summary>
    private Vector2 Aim(string gesture)
    {
        var kinds = play.Stage.Scenes
            .SelectMany(scene => scene.Root.GetBelow<HitArea>())
            .Where(area => area.IsEnabled && !IsAvoided(area))
            .GroupBy(KindOf)
            .OrderBy(kind => random.NextDouble() * (1 + touches.GetValueOrDefault(kind.Key)) / (IsBesideLastAim(kind.First()) ? 5 : 1));
        foreach (var kind in kinds)
        {
            foreach (var area in kind.OrderBy(_ => random.Next()).Take(12))
            {
                if (FindPixel(area) is not { } pixel)
                    continue;
                touches[kind.Key] = touches.GetValueOrDefault(kind.Key) + 1;
                lastAim = area.Object;
                note($"{gesture} {pixel} {area.Object.Path}");
                return pixel;
            }
        }
        return Anywhere(gesture);
    }

    /// <summary>Such as the buttons of a menu that was just unfolded.</summary>
    private bool IsBesideLastAim(HitArea area) => area.Object != lastAim && area.Object.Parent == lastAim?.Parent;

    private static string KindOf(HitArea area) => area.Object is Element
        ? string.Concat(area.Object.Path.Where(letter => !char.IsDigit(letter)))
        : $"{area.Object.Parent?.Components.Select(part => part.GetType().Name).FirstOrDefault()}/{area.Object.Name}";

    /// <summary>Restarts are slow, so <see cref="RandomPlayer"/> controls how often the game is quit.</summary>
    private static bool IsAvoided(HitArea? area) => area?.Object.Name == "Quit";

    private Vector2? FindPixel(HitArea area)
    {
        // An area without any shape only takes the drags of its children.
        if (area is { Shape: [], Object: not Element } && area.Object.TryGet<Picture>() == null)
            return null;
        // The middle of a thing of the park may be a gap in its picture, or lie behind something else.
        var pixel = play.PixelOf(area);
        if (Input.AreaAt(pixel) != area)
            pixel += (new Vector2(random.NextSingle(), random.NextSingle()) - new Vector2(.5f)) * View.Size.X / 8;
        return pixel == Vector2.Clamp(pixel, View.Corner, View.Corner + View.Size) && Input.AreaAt(pixel) == area ? pixel : null;
    }
}
