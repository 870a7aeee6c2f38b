using System.Numerics;
using Brambleway;
using Engine;
using Vesk.Animation;

namespace Vesk.UI;

/// <summary>Holds up what the player has received, for two seconds.</summary>
public sealed class GetItemNotifier : Component
{
    private const float ShownSeconds = 1.8f;

    /// <summary>Units of the world.</summary>
    private const float HopHeight = .25f;

    [Inject] private readonly SoundPlayer soundPlayer = null!;
    [Inject] private readonly AnimationPreset animPreset = null!;

    private readonly Layers itemImage = new("ItemImage") { Width = 360, Height = 260 };
    private readonly Ribbon nameText = new("", Theme.Love) { Pin = new(.5f, 0, 0, -30), MostWidth = 820, Floats = true };
    private Element container = null!;
    private string? soundId;
    private Action? onComplete;

    public Action? OnShow { get; set; }

    public Action? OnHide { get; set; }

    public bool IsShowing { get; private set; }

    /// <summary>An icon, a photo, a piece of furniture.</summary>
    public GetItemNotifier SetImage(Element picture)
    {
        Clear();
        itemImage.Add(picture);
        return this;
    }

    public GetItemNotifier SetName(string name)
    {
        nameText.Words = name;
        return this;
    }

    public GetItemNotifier SetSoundId(string? id)
    {
        soundId = id;
        return this;
    }

    /// <summary>The action is called whenever it has closed, until another one is given.</summary>
    public void Show(Action whenClosed)
    {
        onComplete = whenClosed;
        Show();
    }

    public void Show()
    {
        if (IsShowing)
            return;
        IsShowing = container.Active = true;

        // Folded as it was left, it has no height by which the hop could be measured.
        container.Scale = Vector2.One;
        animPreset.Jump(itemImage, HopHeight)
            .After(.5f)
            .InRealTime()
            .OnStart(() => soundPlayer.PlayOneShotEffect(soundId));
        container.Unfold();
        StartRoutine(HideLater());
        OnShow?.Invoke();
    }

    protected override void Created()
    {
        container = new Panel("Container")
        {
            Pin = new(.5f, .6f),
            Width = 760,
            Color = Theme.Sunny,
            Children = [Shine(), itemImage, nameText],
        };
        container.Active = false;
        Object.Add(container);
    }

    /// <summary>Within the frame of the panel.</summary>
    private static Layers Shine() => new("Shine")
    {
        Floats = true,
        Clips = true,
        Inset = new(20, 34, 20, 20),
        Children = [new Rays(Theme.Paper, size: 760), new Sparkles(9, seed: 3)],
    };

    private IEnumerable<Wait> HideLater()
    {
        yield return Wait.RealSeconds(ShownSeconds);
        container.Fold(End);
    }

    private void End()
    {
        container.Active = IsShowing = false;
        Clear();
        nameText.Words = "";
        OnHide?.Invoke();
        onComplete?.Invoke();
    }

    private void Clear()
    {
        foreach (var former in itemImage.Children.ToArray())
            former.Destroy();
    }
}
