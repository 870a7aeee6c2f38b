using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A landmark on the map over its name plate. The plate of a locked one is pale and has a lock with a level.</summary>
public sealed class MapPlace : Touchable
{
    /// <summary>From the lower edge of the element up to the foot of the landmark.</summary>
    public const float FootHeight = 76;

    private const float PressedScale = .94f;
    private const float LockedOpacity = .4f;

    private readonly Drawing paper = new("MapPlate", (pen, box) => PaintPill(pen, box, Theme.Paper));
    private readonly Label level =
        new("Level", size: FontSize.Small) { Color = Theme.Paper, Wraps = false, Inset = new(46, 0, 8, 0) };
    private readonly Drawing locked;

    public MapPlace(string name, string words, DrawPicture landmark)
        : base(name)
    {
        (Width, Height) = (330, 350);
        locked = new("MapLock", 142, 44, (pen, box) => PaintPill(pen, box, Theme.Text))
        {
            Name = "Lock",
            Pin = new(0, 1, -14, 38),
            Children = [new Icon(Icons.Lock, 54) { Pin = new(0, .5f, -2, 5) }, level],
        };
        Plate = new("Plate")
        {
            Pin = new(.5f, 0),
            Width = 270,
            Height = 56,
            Children =
            [
                new Drawing("MapPlateBack", (pen, box) => PaintPill(pen, box, Tone.Clay.Mix(Tone.Stone, .6f))),
                paper,
                new Label("Name", words, FontSize.Small) { Wraps = false, Inset = new(14, 0, 14, 0) },
                locked,
            ],
        };
        Add(new Photo($"MapPlace {name}", landmark) { Inset = new(0, 40, 0, 0) });
        Add(Plate);
        Add(new ButtonClickSoundEffector());
        StateChanged();
    }

    public Layers Plate { get; }

    public int Level
    {
        set => level.Text = $"Lv. {value}";
    }

    public void RattleLock()
    {
        locked.Scale = Vector2.One;
        locked.Punch(.25f, .3f, swings: 2).InRealTime();
    }

    protected override void StateChanged()
    {
        locked.Active = !IsInteractable;
        paper.Opacity = IsInteractable ? 1 : LockedOpacity;
        if (IsActive)
            this.ScaleTo(IsPressed ? PressedScale : 1, .05f).InRealTime();
    }

    private static void PaintPill(Pen pen, SKRect box, SKColor color)
    {
        using var pill = Bodies.Round(box, box.Height / 2);
        pen.Shadow(pill, .25f, 4);
        pen.Fill(pill, color);
        pen.Line(pill, Theme.Text, 3.5f);
    }
}
