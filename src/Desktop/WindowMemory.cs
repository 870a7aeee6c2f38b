using System.Drawing;
using System.Text.Json;
using Vesk.Persistence;

namespace Desktop;

/// <summary>Opens the window where the player left it.</summary>
public sealed class WindowMemory(string file)
{
    /// <summary>Some systems report the size of a maximised window a moment before they say that it is one.</summary>
    private const int FramesToSettle = 15;

    private readonly SafeFile file = new(file);
    private WindowPlace? latest;
    private WindowPlace? settled;
    private int frames;

    public bool IsFullScreen { get; set; }

    /// <summary>Null at the first start, and if the file is damaged.</summary>
    public WindowPlace? Recall(IReadOnlyList<Rectangle> screens) =>
        settled = file.Recover(static stream => JsonSerializer.Deserialize<WindowPlace>(stream)!)?.On(screens);

    /// <summary>To be called every frame, except in full screen and while the window is minimised.</summary>
    public void Follow(WindowPlace place)
    {
        frames = place == latest ? frames + 1 : 0;
        latest = place;
        if (frames == FramesToSettle && !place.IsMaximized)
            settled = place;
    }

    /// <summary>A window that is maximised or in full screen is saved with the place to which it returns.</summary>
    public void Save()
    {
        var saved = latest is { IsMaximized: true } && settled != null ? settled with { IsMaximized = true } : latest ?? settled;
        if (saved != null)
            file.TryWrite(stream => JsonSerializer.Serialize(stream, saved with { IsFullScreen = IsFullScreen }));
    }
}
