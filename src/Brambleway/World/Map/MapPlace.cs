using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A landmark on the map over its name plate. A locked one is pale and has a lock with a level.</summary>
public sealed class MapPlace : Touchable
{
    /// <summary>From the lower edge of the element up to the foot of the landmark.</summary>
    public const float FootHeight = 76;

    private const float PressedScale = .94f;
    private const float LockedOpacity = .4f;
    private const float HazeOpacity = .55f;

    private static readonly SKColor HazeColor = new(0xCF, 0xDC, 0xD2);

    private readonly Drawing paper = new("MapPlate", (pen, box) => PaintPill(pen, box, Theme.Paper));
    private readonly Label level =
        new("Level", size: FontSize.Small) { Color = Theme.Paper, Wraps = false, Inset = new(52, 0, 12, 0) };
    private readonly Drawing locked;
    private readonly Photo haze;
    private readonly Drawing marker = new("MapMarker", 64, 84, PaintMarker) { Active = false, Pin = new(0, 0, -18, 14) };

    public MapPlace(string name, string words, DrawPicture landmark)
        : base(name)
    {
        (Width, Height) = (330, 350);
        locked = new("MapLock", 164, 50, (pen, box) => PaintPill(pen, box, Theme.Text))
        {
            Name = "Lock",
            Pin = new(.5f, 1, 0, 62),
            Children = [new Icon(Icons.Lock, 44) { Pin = new(0, .5f, 8, 1) }, level],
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
                marker,
            ],
        };
        Add(new Photo($"MapPlace {name}", landmark) { Inset = new(0, 40, 0, 0) });
        Add(haze = new($"MapPlace {name}", landmark) { Inset = new(0, 40, 0, 0), Silhouette = HazeColor, Opacity = HazeOpacity });
        Add(Plate);
        Add(new ButtonClickSoundEffector());
        StateChanged();
    }

    public Layers Plate { get; }

    public int Level
    {
        set => level.Text = $"Lv. {value}";
    }

    /// <summary>Marks the place that the camera shows.</summary>
    public bool IsCurrent
    {
        get => marker.Active;
        set => marker.Active = value;
    }

    public void RattleLock()
    {
        locked.Scale = Vector2.One;
        locked.Punch(.25f, .3f, swings: 2).InRealTime();
    }

    protected override void StateChanged()
    {
        locked.Active = haze.Active = !IsInteractable;
        paper.Opacity = IsInteractable ? 1 : LockedOpacity;
        if (IsActive)
            this.ScaleTo(IsPressed ? PressedScale : 1, .05f).InRealTime();
    }

    private static void PaintMarker(Pen pen, SKRect box)
    {
        using var pin = Paths.Build(path =>
        {
            path.ArcTo(new SKRect(box.Left + 3, box.Top + 3, box.Right - 3, box.Top + box.Width - 3), 145, 250, forceMoveTo: true);
            path.LineTo(box.MidX, box.Bottom - 2);
            path.Close();
        });
        pen.Fill(pin, Tone.Coral.Light(.2f), Tone.Coral);
        pen.Line(pin, Tone.Coral.Line(), 4);
        pen.At(box.MidX, box.Top + box.Width / 2, 0, .38f, () => Icons.Paw(pen, Tone.White));
    }

    private static void PaintPill(Pen pen, SKRect box, SKColor color)
    {
        using var pill = Bodies.Round(box, box.Height / 2);
        pen.Shadow(pill, .25f, 4);
        pen.Fill(pill, color);
        pen.Line(pill, Theme.Text, 3.5f);
    }
}
