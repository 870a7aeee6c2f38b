using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>A button of the HUD: a bare icon on a plate that it shares with its neighbours.</summary>
public sealed class IconButton : Touchable
{
    private readonly Drawing ownPlate = new("OwnPlate", 140, 140, static (pen, box) => pen.Slab(box, 70, Theme.Page, 9, 5, .25f))
    {
        Pin = new(.5f, 0, 0, 32),
        Active = false,
    };

    private readonly Drawing nameplate = new("Nameplate", 168, 58, static (pen, box) => pen.Slab(box, 29, Theme.Page, 6, 4, .25f))
    {
        Pin = new(.5f, 0, 0, 6),
        Active = false,
    };

    private readonly Badge badge = new(0) { Pin = new(1, 1, 0, 4), Scale = new(.7f) };
    private readonly Label caption = new("Caption", size: FontSize.Small + 3)
    {
        Wraps = false,
        Pin = new(.5f, 0, 0, 16),
        Width = 184,
        Height = 42,
    };

    private readonly HoverName hoverName = new();

    private Element? tag;
    private Element? backing;
    private float detachedScale = .8f;

    private IconButton(string name, Icon icon, float width, float height)
        : base(name)
    {
        Icon = icon;
        Width = width;
        Height = height;
        Add(ownPlate);
        Add(nameplate);
        Add(icon);
        Add(caption);
        Add(badge);
        Add(new ButtonClickSoundEffector());
        Add(hoverName);
    }

    public Icon Icon { get; }

    public string Caption
    {
        set => caption.Text = value;
    }

    /// <summary>Words over the icon. They keep their size away from the dock, or they would be too small to read.</summary>
    public Element Tag
    {
        set => Add(tag = value);
    }

    /// <summary>0 shows nothing, less than 0 a dot.</summary>
    public int Badge
    {
        get => badge.Count;
        set => badge.Count = value;
    }

    public Action<Pen> Sign
    {
        set => Icon.Sign = value;
    }

    /// <summary>
    /// Away from the dock it is smaller, has no caption and lies on a plate of its own, which it keeps until it is back. To be set when it
    /// begins to move.
    /// </summary>
    public bool IsDetached
    {
        set
        {
            hoverName.Text = value ? caption.Text : "";
            if (value)
                ShowPlate(true);
            var scale = value ? detachedScale : 1;
            this.ScaleTo(scale, HudPiece.MoveSeconds).InRealTime().OnEnd(() => ShowPlate(value));
            tag?.ScaleTo(1 / scale, HudPiece.MoveSeconds).InRealTime();
        }
    }

    /// <summary>In the dock without its plate and the others: only the caption needs a ground.</summary>
    public bool IsAlone { set => nameplate.Active = value; }

    /// <summary>For a button that has no use yet.</summary>
    public bool IsFaded
    {
        set
        {
            (Icon.Opacity, caption.Opacity) = value ? (.5f, .75f) : (1, 1);
            backing?.Active = value;
        }
    }

    /// <summary>
    /// A button without a caption, for the <see cref="ButtonTray"/>: the mouse is told its name.
    /// </summary>
    public static IconButton Small(string name, Action<Pen> sign, Language.Id title, params Component[] components)
    {
        var button = new IconButton(name, new(sign, 84), 104, Gaps.Touch) { Components = components };
        button.hoverName.Text = title.Text();
        return button;
    }

    /// <summary>A button of the <see cref="Dock"/>.</summary>
    public static IconButton Large(string name, Action<Pen> sign, string caption, params Component[] components) =>
        new(name, new(sign, 104) { Pin = new(.5f, .5f, 0, 22) }, 184, Dock.Height) { Caption = caption, Components = components };

    /// <summary>The dock's middle button, which rises over the plate on a golden disc.</summary>
    public static IconButton Hero(string name, Action<Pen> sign, string caption, params Component[] components)
    {
        var disc = new Icon($"Hero {Surface.NumberOf(sign)}", pen => PaintDisc(pen, sign), 188) { Pin = new(.5f, .5f, 0, 34) };
        var button = new IconButton(name, disc, 184, 236) { Caption = caption, Components = components };
        button.caption.TextSize = FontSize.Body;
        button.ownPlate.Opacity = 0;

        // The rim of the dock's plate would show through the faded disc.
        button.Add(button.backing = new Drawing("Backing", 176, 176, PaintBacking) { Pin = disc.Pin, Active = false });
        button.backing.SiblingIndex = 0;
        button.detachedScale = .62f;
        return button;
    }

    protected override void StateChanged() => Icon.ScaleTo(IsPressed ? .88f : 1, .05f).InRealTime();

    private void ShowPlate(bool isOwn)
    {
        ownPlate.Active = isOwn;
        caption.Active = !isOwn;
    }

    private static void PaintBacking(Pen pen, SKRect box)
    {
        using var disc = Paths.Oval(box.MidX, box.MidY, box.Width / 2, box.Height / 2);
        pen.Fill(disc, Theme.Page);
    }

    private static void PaintDisc(Pen pen, Action<Pen> sign) => pen.At(0, 0, 0, 100 / 188f, () =>
    {
        pen.Slab(new(-94, -94, 94, 94), 94, Theme.Paper, 8, 4.5f, .2f);
        using var face = Paths.Oval(0, -4, 81, 78);
        pen.Fill(face, Tone.Sun.Light(.5f), Theme.Free);
        pen.Line(face, Theme.Free.Shade(.3f), 3);
        pen.Glow(0, -12, 70, SKColors.White, .5f);
        pen.At(0, -6, 0, 1.26f, () => sign(pen));
    });
}
