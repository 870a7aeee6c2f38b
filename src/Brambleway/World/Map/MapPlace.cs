using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>A landmark on the map over its name plate. A locked one has a lock and its level beside the name.</summary>
public sealed class MapPlace : Touchable
{
    /// <summary>From the lower edge of the element up to the foot of the landmark.</summary>
    private const float FootHeight = 86;

    private const float PressedScale = .94f;
    private const float PlateHeight = 62;
    private const float NameWidth = 256;
    private const float LockWidth = 148;

    /// <summary>The plate covers a little of the landmark's foot.</summary>
    private const float LandmarkLift = 46;

    private static readonly SKColor LockColor = Tone.Hex("F6DDB4");

    private readonly Label level = new("Level", size: FontSize.Small) { Wraps = false, Inset = new(50, 0, 10, 0) };
    private readonly Label title;
    private readonly Drawing locked;
    private readonly Drawing marker = new("MapMarker", 64, 84, PaintMarker) { Active = false, Pin = new(0, 0, -10, 22) };

    public MapPlace(string name, string words, (SKPoint Foot, SKSize Size) site, DrawPicture landmark)
        : base(name)
    {
        (Width, Height) = (site.Size.Width, site.Size.Height + LandmarkLift);
        Pin = new(.5f, 0, site.Foot.X, MapPainting.Height / 2 - site.Foot.Y - FootHeight);
        title = new("Name", words, FontSize.Small) { Wraps = false };
        locked = new("MapLock", LockWidth, PlateHeight - 14, PaintLock)
        {
            Name = "Lock",
            Pin = new(1, .5f, -7, 0),
            Children = [new Icon(Icons.Lock, 36) { Pin = new(0, .5f, 7, 1) }, level],
        };
        Plate = new("Plate")
        {
            Pin = new(.5f, 0),
            Width = NameWidth,
            Height = PlateHeight,
            Children = [new Drawing("MapPlate", PaintPlate), title, locked, marker],
        };
        Add(new Photo($"MapPlace {name}", landmark) { Inset = new(0, LandmarkLift, 0, 0) });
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
        locked.Active = !IsInteractable;
        Plate.Width = NameWidth + (IsInteractable ? 0 : LockWidth - 34);
        title.Inset = new(16, 0, IsInteractable ? 16 : LockWidth + 12, 0);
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

    private static void PaintPlate(Pen pen, SKRect box)
    {
        using var pill = Bodies.Round(box, box.Height / 2);
        pen.Shadow(pill, .25f, 4);
        pen.Fill(pill, Theme.Paper);
        pen.Line(pill, Tone.DarkWood, 3.5f);
    }

    private static void PaintLock(Pen pen, SKRect box)
    {
        using var pill = Bodies.Round(box, box.Height / 2);
        pen.Fill(pill, LockColor);
    }
}
