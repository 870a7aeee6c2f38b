using System.Numerics;
using R3;

namespace Engine;

/// <summary>
/// A single-line text input. It receives keyboard and IME text while it is selected, and the first letter replaces what it contains.
/// </summary>
public class TextField : Touchable
{
    private readonly Editor editor = new();

    /// <summary>The text when the field was selected.</summary>
    private string original = "";

    public TextField(string name, string text = "")
        : base(name)
    {
        Label = new Label("Text") { IsPlain = true, Wraps = false, Align = 0, Inset = 0 };
        Add(Label);
        Add(editor);
        Text = text;
    }

    public string Text
    {
        get;
        set
        {
            field = Cut(value, MostCharacters);
            Caret = Math.Min(Caret, field.Length);
            Show();
        }
    } = "";

    public int MostCharacters { get; set; } = 40;

    public Action? Selected { get; set; }

    /// <summary>Called when editing ends, before <see cref="Deselected"/>, but not when it is cancelled.</summary>
    public Action<string>? Ended { get; set; }

    public Action? Deselected { get; set; }

    public bool IsSelected { get; private set; }

    /// <summary>Whether text was written or deleted since the field was selected.</summary>
    public bool IsEdited { get; private set; }

    /// <summary>The number of characters before the place where text is written.</summary>
    public int Caret { get; private set; }

    /// <summary>Whether what is written or deleted next replaces the whole text.</summary>
    public bool IsMarked { get; private set; }

    protected Label Label { get; }

    /// <summary>The uncommitted IME text.</summary>
    protected string Composition { get; private set; } = "";

    public void Select()
    {
        if (IsSelected)
            return;
        IsSelected = true;
        IsEdited = false;
        editor.Listen();
        StateChanged();
        Selected?.Invoke();
        original = Text;
        Mark();
    }

    public void Deselect()
    {
        if (!IsSelected)
            return;
        editor.Stop();
        // In Korean the last syllable is always uncommitted.
        Write(Composition);
        Leave();
        Ended?.Invoke(Text);
        Deselected?.Invoke();
    }

    protected override void Click()
    {
        if (IsInteractable)
            Select();
        base.Click();
    }

    /// <summary>The text, what is being composed or the caret has changed.</summary>
    protected virtual void TextChanged() { }

    private void Show()
    {
        Label.Text = Text.Insert(Caret, Composition);
        TextChanged();
    }

    private void Leave()
    {
        IsSelected = IsMarked = false;
        Show();
        StateChanged();
    }

    private void Cancel()
    {
        editor.Stop();
        Text = original;
        Leave();
        Deselected?.Invoke();
    }

    private void Mark()
    {
        Caret = Text.Length;
        IsMarked = Text != "";
        Show();
    }

    private void PutCaretAt(Vector2 point)
    {
        if (Composition != "")
            return;
        var x = Label.FromWorld(point).X;
        IsMarked = false;
        Caret = 0;
        while (Caret < Text.Length && (Label.EndOf(Caret) + Label.EndOf(After(Caret))) / 2 < x)
            Caret = After(Caret);
        Show();
    }

    private void Write(string text)
    {
        var clean = string.Concat(text.Where(static character => !char.IsControl(character)));
        if (clean != "")
            ClearIfMarked();
        clean = Cut(clean, MostCharacters - Text.Length);
        var longer = Text.Insert(Caret, clean);
        Composition = "";
        IsEdited |= clean != "";
        Text = longer;
        Caret += clean.Length;
        Show();
    }

    private void Compose(string text)
    {
        if (text != "")
            ClearIfMarked();
        Composition = text;
        Show();
    }

    private void ClearIfMarked()
    {
        if (!IsMarked)
            return;
        IsMarked = false;
        IsEdited = true;
        Text = "";
    }

    private void Press(EditKey key)
    {
        // Some systems report the keys with which the player edits the uncommitted text.
        if (Composition != "" && key != EditKey.Enter)
            return;
        if (key is EditKey.Backspace or EditKey.Delete && IsMarked)
        {
            ClearIfMarked();
            return;
        }

        // The letter that replaces the text arrives after its key.
        var wasMarked = IsMarked;
        IsMarked = IsMarked && key == EditKey.Space;
        switch (key)
        {
            case EditKey.All:
                Mark();
                break;
            case EditKey.Enter:
                Deselect();
                break;
            case EditKey.Escape:
                Cancel();
                break;
            case EditKey.Backspace when Caret > 0:
                var start = Before(Caret);
                var rest = Text.Remove(start, Caret - start);
                Caret = start;
                Text = rest;
                IsEdited = true;
                break;
            case EditKey.Delete when Caret < Text.Length:
                Text = Text.Remove(Caret, After(Caret) - Caret);
                IsEdited = true;
                break;
            case EditKey.Left:
                Caret = wasMarked ? 0 : Before(Caret);
                break;
            case EditKey.Right:
                Caret = After(Caret);
                break;
            case EditKey.Home:
                Caret = 0;
                break;
            case EditKey.End:
                Caret = Text.Length;
                break;
        }
        Show();
    }

    private static string Cut(string text, int length)
    {
        if (text.Length <= length)
            return text;
        return text[..(length > 0 && char.IsHighSurrogate(text[length - 1]) ? length - 1 : Math.Max(0, length))];
    }

    /// <summary>Keeps surrogate pairs together.</summary>
    private int Before(int place) =>
        Math.Max(0, place - (place > 1 && char.IsLowSurrogate(Text[place - 1]) ? 2 : 1));

    private int After(int place) =>
        Math.Min(Text.Length, place + (place < Text.Length && char.IsHighSurrogate(Text[place]) ? 2 : 1));

    /// <summary>Listens to the keyboard as long as the field is selected and shown.</summary>
    private sealed class Editor : Component
    {
        private IDisposable? listening;
        private double start;

        private TextField Field => (TextField)Object;

        public void Listen()
        {
            var keyboard = Stage.Keyboard;
            start = Stage.Clocks.Real.Seconds;
            listening = Disposable.Combine(
                keyboard.Typed.Subscribe(Field.Write),
                keyboard.Composing.Subscribe(Field.Compose),
                keyboard.PressedInField.Subscribe(Field.Press),
                Stage.Input.Pressed.Subscribe(OnPress));
            keyboard.Field = Place();
        }

        public void Stop()
        {
            listening?.Dispose();
            listening = null;
            Stage.Keyboard.Field = null;
        }

        /// <summary>The field moves with its dialog, and when the window is resized.</summary>
        protected override void LateUpdated(float seconds)
        {
            if (listening != null)
                Stage.Keyboard.Field = Place();
        }

        protected override void Disabled() => Field.Deselect();

        /// <summary>The second half of a double click leaves the whole text marked.</summary>
        private void OnPress(Finger finger)
        {
            if (finger.Pressed?.Object != Field)
                Field.Deselect();
            else if (Stage.Clocks.Real.Seconds - start > Fingers.DoubleClickSeconds && Canvas.Over(Field)?.Camera is { } camera)
                Field.PutCaretAt(camera.WindowToWorld(finger.Position));
        }

        /// <summary>In pixels of the window, whose y runs downwards.</summary>
        private Area Place()
        {
            var world = Field.WorldArea;
            var camera = Canvas.Over(Field)?.Camera;
            if (camera == null)
                return world;
            var (one, other) = (camera.WorldToWindow(new(world.Left, world.Top)),
                camera.WorldToWindow(new(world.Right, world.Bottom)));
            return new(one.X, one.Y, other.X, other.Y);
        }
    }
}
