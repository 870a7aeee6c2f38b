using System.Numerics;
using Art;
using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>Types texts, one after another. A tap completes the text, the next one goes on, the last one closes the box.</summary>
public class MessageBox : Component, IShowable
{
    private const float FadeSeconds = .1f;
    private const float ArrowWay = 12;

    [Inject] private readonly SoundPlayer soundPlayer = null!;

    private readonly Queue<string> messages = [];
    private readonly Label text = new("Text", size: FontSize.Heading) { Align = 0, VerticalAlign = 0, Wide = true, Height = 200 };
    private readonly Element arrow = new RoundButton("Arrow", Icons.Next, Theme.Pay, 96) { IsTouchable = false, Active = false };
    private readonly Layers tapArea = new("TapArea") { Active = false };
    private Element container = null!;
    private Engine.Tween? typing;
    private Routine? playSound;
    private Action? onComplete;

    /// <summary>Whether a text of this show has begun. Earlier taps must not take one from the queue.</summary>
    private bool hasBegun;

    public enum ShowSoundPlayType
    {
        /// <summary>So many times a text.</summary>
        ShortTime,

        /// <summary>Runs while letters are being typed.</summary>
        During,
    }

    public Vector2 From { get; init; } = new(0, -80);

    public Vector2 To { get; init; }

    /// <summary>Seconds to move between the two.</summary>
    public float Duration { get; init; } = .25f;

    /// <summary>Characters a second.</summary>
    public float TypeSpeed { get; init; } = 28;

    public string? ShowSoundId { get; private set; } = SoundId.Talk;

    public ShowSoundPlayType SoundPlayType { get; init; } = ShowSoundPlayType.During;

    public int ShowSoundPlayShortTime { get; init; } = 1;

    public float ShowSoundInterval { get; private set; } = .08f;

    public string? ClickSoundId { get; init; } = SoundId.TalkNext;

    /// <summary>Keeps typing while game time is paused.</summary>
    public bool IgnoreTimeScale { get; init; } = true;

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
        hasBegun = false;
        text.Text = "";
        HideArrow();
        tapArea.Active = container.Active = true;
        container.AnchoredPosition = From;
        container.Opacity = 0;
        container.FadeTo(1, FadeSeconds).InRealTime(IgnoreTimeScale);
        container.AnchoredTo(To, Duration).InRealTime(IgnoreTimeScale).OnEnd(TypeNext);
        ShowingChanged();
        OnShow?.Invoke();
    }

    public void Hide()
    {
        if (!IsShowing)
            return;
        IsShowing = tapArea.Active = false;
        container.FadeTo(0, FadeSeconds).InRealTime(IgnoreTimeScale);
        container.AnchoredTo(From, Duration).InRealTime(IgnoreTimeScale).OnEnd(() => container.Active = false);
        HideMessage();
        HideArrow();
        ShowingChanged();
        OnHide?.Invoke();
        onComplete?.Invoke();
    }

    /// <summary>Stops typing; the letters already shown stay.</summary>
    public void HideMessage()
    {
        typing?.Stop();
        playSound?.Stop();
    }

    protected override void Created()
    {
        container = Build(text);
        arrow.Pin = new(1, 0, Gaps.S, -Gaps.S);
        container.Add(arrow);
        container.Active = false;
        tapArea.Add(new HitArea()).Clicked.Subscribe(_ => OnClick());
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
        soundPlayer.PlayOneShotEffect(ClickSoundId);
        if (!hasBegun)
            return;
        if (typing is { IsPlaying: true })
        {
            typing.Complete();
        }
        else if (messages.Count > 0)
        {
            HideArrow();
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
        if (!messages.TryDequeue(out var message))
            return;
        text.Text = message;
        typing = text.Type(TypeSpeed).InRealTime(IgnoreTimeScale).OnEnd(EndText);
        StartRoutine(ref playSound, Talk());
        OnChangeMessage?.Invoke(message);
    }

    private void EndText()
    {
        if (SoundPlayType == ShowSoundPlayType.During)
            playSound?.Stop();
        if (messages.Count > 0)
            ShowArrow();
    }

    private IEnumerable<Wait> Talk()
    {
        for (var i = 0; SoundPlayType == ShowSoundPlayType.During || i < ShowSoundPlayShortTime; i++)
        {
            soundPlayer.PlayOneShotEffect(ShowSoundId);
            yield return Wait.RealSeconds(ShowSoundInterval);
        }
    }

    private void ShowArrow()
    {
        arrow.Active = true;
        arrow.AnchoredPosition = new(Gaps.S, -Gaps.S);
        arrow.AnchoredYTo(-Gaps.S - ArrowWay, .25f).By(Easing.Linear).Loop(swings: true).InRealTime(IgnoreTimeScale);
    }

    private void HideArrow()
    {
        arrow.StopTweens();
        arrow.Active = false;
    }
}
