using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>A place on the map with its name. One that nobody may enter yet is pale behind a lock.</summary>
public sealed class MapPlace : Touchable
{
    private const float PressedScale = .94f;

    private readonly Photo photo;
    private readonly Icon locked = new(Icons.Lock, 76) { Pin = new(.5f, .5f, 0, 10) };

    public MapPlace(string name, string words, Item drawing, float size, bool isUnknown = false)
        : base(name)
    {
        (Width, Height) = (size, size * .86f);
        photo = new($"MapPlace {name}", scale => drawing.Render(scale * .6f)) { Inset = new(0, 34, 0, 0) };
        if (isUnknown)
            photo.Silhouette = Theme.Hint;
        Add(photo);
        Add(locked);
        Add(new Label("Name", words, FontSize.Small)
        {
            Color = Theme.Paper,
            Rim = Theme.Text,
            Wraps = false,
            Pin = new(.5f, 0, 0, -4),
            Width = 230,
            Height = 40,
        });
        Add(new ButtonClickSoundEffector());
        StateChanged();
    }

    /// <summary>Called when somebody rattles at the lock.</summary>
    public Action? Refused { get; set; }

    protected override void Click()
    {
        base.Click();
        if (IsInteractable)
            return;
        locked.Scale = Vector2.One;
        locked.Punch(.25f, .3f, swings: 2).InRealTime();
        Refused?.Invoke();
    }

    protected override void StateChanged()
    {
        locked.Active = !IsInteractable;
        photo.Opacity = IsInteractable ? 1 : .4f;
        if (IsActive)
            this.ScaleTo(IsPressed ? PressedScale : 1, .05f).InRealTime();
    }
}
