using R3;

namespace Engine;

/// <summary>
/// Text input, including IME composition for Korean, Japanese and Chinese. The window shows its keyboard or candidate list while
/// a field is active.
/// </summary>
public sealed class Keyboard
{
    private readonly Subject<string> typed = new();
    private readonly Subject<string> composing = new();
    private readonly Subject<EditKey> pressed = new();

    /// <summary>The active text field in window pixels; null if there is none.</summary>
    public Area? Field { get; set; }

    public Observable<string> Typed => typed;

    /// <summary>The uncommitted IME text; empty once it is committed.</summary>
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

    /// <summary>Ctrl+Z.</summary>
    Undo,

    /// <summary>Ctrl+A.</summary>
    All,

    /// <summary>In a text field, the letter arrives by <see cref="Keyboard.Typed"/>.</summary>
    Space,
}
