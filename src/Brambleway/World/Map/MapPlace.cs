using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>
/// A landmark on the map over its name. A locked one lies in mist, with the level that opens it beside its name; a bouncing pin marks
/// the one that opens first.
/// </summary>
public sealed class MapPlace : Touchable
{
    /// <summary>From the lower edge of the element up to the foot of the landmark.</summary>
    private const float FootHeight = 108;

    private const float PressedScale = .94f;
    private const float PlateHeight = 60;
    private const float ResidentSize = 92;

    /// <summary>The lower edge of the landmark's picture.</summary>
    private const float LandmarkLift = 66;

    private readonly Label level = new("Level", size: FontSize.Small) { Wraps = false, Inset = new(58, 0, 18, 0) };
    private readonly Cutout landmark;
    private readonly Layers open = new("Open") { Inset = 0 };
    private readonly Layers misty = new("Misty") { Inset = 0 };
    private readonly Layers next = new("Next") { Inset = 0 };

    /// <summary>Shrinks under the finger. The whole place would shrink away from a finger at its edge, which then clicks nothing.</summary>
    private readonly Layers picture;
    private readonly Layers locked;
    private readonly Layers currentPin = BuildPin("CurrentPin", Tone.Coral, Icons.Paw);
    private readonly Layers nextPin = BuildPin("NextPin", Tone.Sun.Shade(.12f), Icons.Star);
    private readonly Row sign;
    private string look = "";
    private bool isWinter;

    /// <param name="site">The key of its site in the paintings of the map.</param>
    public MapPlace(string name, string words, string site, Cutout landmark)
        : base(name)
    {
        Site = site;
        this.landmark = landmark;
        locked = new("Lock")
        {
            Height = PlateHeight,
            Children = [new Drawing("MapLock", PaintLock), new Icon(Icons.Lock, 42) { Pin = new(0, .5f, 12, 1) }, level],
        };
        Plate = new("Plate")
        {
            Height = PlateHeight,
            Children = [new Drawing("MapPlate", PaintPlate), new Label("Name", words, FontSize.Small) { Wraps = false, Inset = new(28, 0, 28, 0) }],
        };
        sign = new Row("Sign") { Pin = new(.5f, 0), Height = PlateHeight, Gap = 4, Children = [locked, Plate] };
        picture = new("Picture") { Inset = new(0, LandmarkLift, 0, 0), Children = [misty, next, open] };
        foreach (var part in (Element[])[picture, Resident, sign, currentPin, nextPin])
            Add(part);
        nextPin.Children[0].Add(new Bounce());
        Add(new ButtonClickSoundEffector());
        StateChanged();
    }

    public string Site { get; }

    /// <summary>Where an animal stands beside an open place.</summary>
    public Layers Resident { get; } = new("Resident") { Width = ResidentSize, Height = ResidentSize };

    public Layers Plate { get; }

    public int Level
    {
        set => level.Text = $"Lv. {value}";
    }

    /// <summary>Marks the place that the camera shows.</summary>
    public bool IsCurrent
    {
        get => currentPin.Active;
        set => currentPin.Active = value;
    }

    /// <summary>Marks the locked place that opens first.</summary>
    public bool IsNext
    {
        get => nextPin.Active;
        set
        {
            nextPin.Active = value;
            StateChanged();
        }
    }

    /// <summary>Moves it to its site on a map of the given height, whose pictures are painted in the given size.</summary>
    public void Fit(MapSite site, float height, SKSize painted, float signScale, bool isNarrow, bool isWinter)
    {
        // Above the name where a sign with both would reach the next place.
        locked.Floats = isNarrow;
        locked.Pin = isNarrow ? new(.5f, 0, 0, PlateHeight + 4) : new(.5f, .5f);
        (Width, Height) = (site.Size.Width, site.Size.Height + LandmarkLift);
        Pin = new(.5f, 0, site.Foot.X, height / 2 - site.Foot.Y - FootHeight);
        Resident.Pin = new(1, 0, site.Resident.X - 6, PlateHeight * signScale - 2 - site.Resident.Y);
        sign.Scale = Resident.Scale = currentPin.Scale = nextPin.Scale = new(signScale);
        var wanted = $"{painted} {isWinter}";
        if (look == wanted)
            return;
        look = wanted;
        foreach (var (layer, access) in new[] { (open, MapAccess.Open), (next, MapAccess.Next), (misty, MapAccess.Locked) })
        {
            var before = this.isWinter == isWinter && layer.Children is [Photo shown, ..] ? shown : null;
            layer.ReplaceChildren(Picture(access, painted, isWinter, before));
        }
        this.isWinter = isWinter;
    }

    public void ShowResident(Animal? animal) =>
        Resident.ReplaceChildren(animal == null ? [] : [new Portrait(animal, ResidentSize) { Name = animal.Breed.Key }]);

    protected override void StateChanged()
    {
        open.Active = Resident.Active = IsInteractable;
        locked.Active = !IsInteractable;
        next.Active = !IsInteractable && IsNext;
        misty.Active = !IsInteractable && !IsNext;
        if (IsActive)
            picture.ScaleTo(IsPressed ? PressedScale : 1, .05f).InRealTime();
    }

    private Photo Picture(MapAccess access, SKSize size, bool isWinter, Photo? before)
    {
        // The cache keeps the drawing, so it must not refer to this element.
        var painted = landmark;
        return new($"MapPlace {Site} {access} {look}", scale => MapLandmarks.Render(painted, size, access, isWinter, scale))
        {
            Before = before,
        };
    }

    /// <summary>A pin whose point lies on the landmark.</summary>
    private static Layers BuildPin(string name, SKColor color, Action<Pen, SKColor> sign) => new(name)
    {
        Active = false,
        Pin = new(.5f, 1, -12, 72),
        Width = 84,
        Height = 108,
        Children = [new Drawing($"MapPin {name}", (pen, box) => PaintPin(pen, box, color, sign))],
    };

    private static void PaintPin(Pen pen, SKRect box, SKColor color, Action<Pen, SKColor> sign)
    {
        using var pin = Paths.Build(path =>
        {
            path.ArcTo(new SKRect(box.Left + 3, box.Top + 3, box.Right - 3, box.Top + box.Width - 3), 145, 250, forceMoveTo: true);
            path.LineTo(box.MidX, box.Bottom - 2);
            path.Close();
        });
        pen.Fill(pin, color.Light(.2f), color);
        pen.Line(pin, color.Line(), 4);
        pen.At(box.MidX, box.Top + box.Width / 2, 0, .5f, () => sign(pen, Tone.White));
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
        pen.Shadow(pill, .25f, 4);
        pen.Fill(pill, Tone.Hex("FFE9B8"), Tone.Hex("FFD27A"));
        pen.Line(pill, Tone.DarkWood, 3.5f);
    }

    private sealed class Bounce : Component
    {
        protected override void Enabled()
        {
            var pin = (Element)Object;
            pin.AnchoredPosition = new(0, 0);
            pin.AnchoredYTo(22, .55f).By(Easing.OutQuad).Loop(swings: true).InRealTime();
        }

        protected override void Disabled() => Object.StopTweens();
    }
}
