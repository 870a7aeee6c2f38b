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
    private readonly Subject<EditKey> pressedInField = new();

    /// <summary>The active text field in window pixels; null if there is none.</summary>
    public Area? Field { get; set; }

    public Observable<string> Typed => typed;

    /// <summary>The uncommitted IME text; empty once it is committed.</summary>
    public Observable<string> Composing => composing;

    /// <summary>The keys that are not meant for a text field.</summary>
    public Observable<EditKey> Pressed => pressed;

    /// <summary>The keys that are pressed while a text field is active.</summary>
    public Observable<EditKey> PressedInField => pressedInField;

    public void Type(string text) => typed.OnNext(text);

    public void Compose(string text) => composing.OnNext(text);

    public void Press(EditKey key) => (Field == null ? pressed : pressedInField).OnNext(key);

    /// <summary>Keeps what the player has typed, as Enter does.</summary>
    public void EndTyping()
    {
        if (Field != null)
            Press(EditKey.Enter);
    }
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

    /// <summary>Only arrives while a text field is active.</summary>
    Escape,
}
