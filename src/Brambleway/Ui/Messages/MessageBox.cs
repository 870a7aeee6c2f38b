/*
 * Runs a queue of texts through a box that slides in, types them and slides out. Show starts the
 * move, whose end calls TypeNext for the first text; after that OnClick drives everything, by
 * completing the typing, starting the next text or hiding the box. TypeNext starts the typing
 * tween and the Talk routine together, and EndText or HideMessage must stop the sound again. Texts
 * are queued with SetMessage or AddMessage, normally before Show. Subclasses change the looks
 * through Build and react to opening and closing through ShowingChanged.
 */
using System.Numerics;
using Art;
using Brambleway;
using Engine;
using Vesk.Android;

namespace Vesk.UI;

/// <summary>
/// Types texts, one after another. A tap, Space, Enter or the back key completes the text, the next one goes on, the last one closes
/// the box.
/// </summary>
public class MessageBox : Component, IShowable
{
    private const float FadeSeconds = .1f;
    private const float MoveSeconds = .25f;
    private const float SignWay = 12;
    /// <summary>
    /// A text of 56 letters takes 2 seconds, in which the talking sound starts about 25 times, once
    /// every .08 seconds.
    /// </summary>
    private const float LettersPerSecond = 28;
    private const float SecondsPerSound = .08f;

    private static readonly Vector2 Hidden = new(0, -80);

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly OverlayList overlays = null!;
    [Inject] private readonly AndroidUIStacker stacker = null!;

    private readonly Queue<string> messages = [];
    private readonly Label text = new("Text", size: FontSize.Heading) { Align = 0, VerticalAlign = 0, Wide = true, Height = 200 };

    /// <summary>Shown when a text is complete: the arrow if another one follows, otherwise the check mark.</summary>
    private readonly Element arrow = BuildSign("Arrow", Icons.Next);
    private readonly Element checkMark = BuildSign("CheckMark", Icons.Check);

    private readonly Layers tapArea = new("TapArea") { Active = false };
    private Element container = null!;
    private Engine.Tween? typing;
    private Routine? playSound;
    private Action? onComplete;

    /// <summary>Whether a text of this show has begun. Earlier taps must not take one from the queue.</summary>
    private bool hasBegun;

    public Action? OnShow { get; set; }

    public Action? OnHide { get; set; }

    /// <summary>Called with each text that begins.</summary>
    public Action<string>? OnChangeMessage { get; set; }

    public bool IsShowing { get; private set; }

    /// <summary>Replaces all queued texts.</summary>
    public MessageBox SetMessage(params string[] texts)
    {
        messages.Clear();
        return AddMessage(texts);
    }

    public MessageBox AddMessage(IEnumerable<string> texts)
    {
        foreach (var message in texts)
            messages.Enqueue(message);
        return this;
    }

    /// <summary>The callback is called on every close until another one replaces it.</summary>
    public void Show(Action whenClosed)
    {
        // Returns before the callback is stored, so a call while the box is open cannot replace
        // the callback of the current show.
        if (IsShowing)
            return;
        onComplete = whenClosed;
        Show();
    }

    public void Show()
    {
        if (IsShowing)
            return;
        IsShowing = true;
        stacker.Push(this);
        hasBegun = false;
        text.Text = "";
        HideSigns();
        tapArea.Active = container.Active = true;
        container.AnchoredPosition = Hidden;
        container.Opacity = 0;
        container.FadeTo(1, FadeSeconds).InRealTime();
        // Typing begins only when the box has arrived. Until then hasBegun is false and taps leave
        // the queue alone.
        container.AnchoredTo(Vector2.Zero, MoveSeconds).InRealTime().OnEnd(TypeNext);
        ShowingChanged();
        OnShow?.Invoke();
    }

    /// <summary>
    /// Texts that are still queued stay there and come with the next show, unless SetMessage clears
    /// them.
    /// </summary>
    public void Hide()
    {
        if (!IsShowing)
            return;
        // The flag falls first, so that ShowingChanged and the callbacks below already see the box
        // as closed, and a second Hide does nothing.
        IsShowing = tapArea.Active = false;
        stacker.Remove(this);
        container.FadeTo(0, FadeSeconds).InRealTime();
        container.AnchoredTo(Hidden, MoveSeconds).InRealTime().OnEnd(() => container.Active = false);
        // When the box closes in the middle of a text, EndText may not come, and the talking sound
        // would go on.
        HideMessage();
        HideSigns();
        ShowingChanged();
        OnHide?.Invoke();
        onComplete?.Invoke();
    }

    /// <summary>
    /// Closing from outside counts as a tap, so it goes one step on and does not skip the remaining
    /// texts.
    /// </summary>
    void IShowable.Close() => OnClick();

    /// <summary>Stops typing; the letters already shown stay.</summary>
    public void HideMessage()
    {
        typing?.Stop();
        playSound?.Stop();
    }

    protected override void Created()
    {
        container = Build(text);
        container.Add(arrow);
        container.Add(checkMark);
        container.Active = false;
        tapArea.Add(new HitArea()).Clicked.Subscribe(_ => OnClick());
        // Keys do not pass through the tap area, so its being inactive does not hold them back;
        // the conditions here must.
        Own(Stage.Keyboard.Pressed.Where(key => key is (EditKey.Enter or EditKey.Space) && IsShowing && !overlays.IsDialogOpen)
            .Subscribe(_ => OnClick()));
        Object.Add(tapArea);
        Object.Add(container);
    }

    protected virtual void ShowingChanged() { }

    /// <summary>Builds the text area and its surroundings.</summary>
    protected virtual Element Build(Label text) => new Layers("Container")
    {
        Pin = new(.5f, .57f),
        Width = 1052,
        Height = 330,
        Children = [new Panel { Tall = true, Children = [text] }],
    };

    private void OnClick()
    {
        soundPlayer.PlayOneShotEffect(SoundId.TalkNext);
        if (!hasBegun)
            return;
        if (typing is { IsPlaying: true })
        {
            typing.Complete();
        }
        else if (messages.Count > 0)
        {
            HideSigns();
            TypeNext();
        }
        else
        {
            Hide();
        }
    }

    private void TypeNext()
    {
        hasBegun = true;
        HideMessage();
        text.Text = "";
        // With an empty queue the box stays open without text or sign. As hasBegun is already set,
        // the next tap closes it.
        if (!messages.TryDequeue(out var message))
            return;
        text.Text = message;
        typing = text.Type(LettersPerSecond).InRealTime().OnEnd(EndText);
        StartRoutine(ref playSound, Talk());
        OnChangeMessage?.Invoke(message);
    }

    private void EndText()
    {
        playSound?.Stop();
        // The queue is read when the text is complete. Of two texts, the first ends with one
        // waiting and gets the arrow, the second with none and gets the check mark.
        ShowSign(messages.Count > 0 ? arrow : checkMark);
    }

    private IEnumerable<Wait> Talk()
    {
        // Has no end of its own; it runs until playSound is stopped.
        while (true)
        {
            soundPlayer.PlayOneShotEffect(SoundId.Talk);
            yield return Wait.RealSeconds(SecondsPerSound);
        }
    }

    private static RoundButton BuildSign(string name, Action<Pen> icon) =>
        new(name, icon, Theme.Pay, 96) { IsTouchable = false, Active = false, Pin = new(1, 0, Gaps.S, -Gaps.S) };

    private static void ShowSign(Element sign)
    {
        sign.Active = true;
        // HideSigns may have stopped the swing halfway, so each one starts from the same place
        // again.
        sign.AnchoredPosition = new(Gaps.S, -Gaps.S);
        sign.AnchoredYTo(-Gaps.S - SignWay, .25f).By(Easing.Linear).Loop(swings: true).InRealTime();
    }

    private void HideSigns()
    {
        foreach (var sign in new[] { arrow, checkMark })
        {
            sign.StopTweens();
            sign.Active = false;
        }
    }
}
