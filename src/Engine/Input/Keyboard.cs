using R3;

namespace Engine;

/// <summary>
/// Composed text, as Korean, Japanese and Chinese need it. The window shows its keyboard or candidate list while
/// somebody wants text.
/// </summary>
public sealed class Keyboard
{
    private readonly Subject<string> typed = new();
    private readonly Subject<string> composing = new();
    private readonly Subject<EditKey> pressed = new();

    /// <summary>Where text is written, in pixels of the window; null when nobody wants any.</summary>
    public Area? Field { get; set; }

    public Observable<string> Typed => typed;

    /// <summary>Text that is not yet decided; empty when it is.</summary>
    public Observable<string> Composing => composing;

    public Observable<EditKey> Pressed => pressed;

    public void Type(string text) => typed.OnNext(text);

    public void Compose(string text) => composing.OnNext(text);

    public void Press(EditKey key) => pressed.OnNext(key);
}

public enum EditKey
{
    Enter,
    Backspace,
    Delete,
    Left,
    Right,
    Home,
    End,
}
