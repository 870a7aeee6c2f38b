using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>One day of a calendar: waiting, glowing while it can be claimed, or sealed.</summary>
public sealed class DailyRewardDialogElement : Card
{
    public const float CardWidth = 173;
    public const float CardHeight = 164;

    private const float VeilOpacity = .6f;

    /// <summary>How far the snow on a card hangs over the place of its gift.</summary>
    private const float SnowDepth = 12;

    /// <summary>The gift that can be claimed is larger. Its card is not: with its ring, it would cover the neighbours.</summary>
    private const float FocusedGift = 1.13f;

    private readonly Layers reward = new("Reward") { Floats = true, Inset = new(7, 15, 7, 7) };

    /// <summary>Pales a claimed gift. If the gift itself faded, its parts would show through each other.</summary>
    private readonly Drawing veil = new("ClaimedVeil", static (pen, box) => pen.Rect(box.Left, box.Top, box.Width, box.Height, 26, Theme.Hollow))
    {
        Floats = true,
        Inset = new(6, 14, 6, 6),
    };

    private readonly Seal check = new() { Pin = new(1, 1, 6, 6), Scale = new(.72f) };
    private readonly Pulse pulse = new(.03f) { On = false };
    private readonly Glint? glint;
    private readonly Element picture;
    private readonly SKColor plain;
    private readonly bool isLarge;

    /// <param name="isLarge">For the last day, which the calendar gives its size.</param>
    public DailyRewardDialogElement(int day, Gift gift, GiftLooks looks, bool isLarge, bool isWinter)
        : base($"Day{day}")
    {
        Gift = gift;
        this.isLarge = isLarge;
        (Width, Height) = (CardWidth, CardHeight);
        plain = isWinter ? WinterTint(gift.Type) : Theme.Paper;
        picture = gift.Amount > 0
            ? AddAmount(looks, isWinter ? SnowDepth : 0)
            : AddShowcase(looks, isLarge, isWinter);
        Add(reward);
        Add(veil);
        if (gift.Grade != Grade.Normal)
            Add(glint = new(isLarge ? 3 * CardWidth : CardWidth) { Floats = true });
        if (isWinter)
            Add(new Drawing("Snow", Snowflakes.Drift) { Floats = true, Pin = new(.5f, 1, 0, 9), Wide = true, Height = isLarge ? 34 : 22 });
        Add(Number(day, isWinter ? Theme.Go : Theme.Love, isLarge ? 84 : 54));
        Add(check);
        Add(pulse);
    }

    public Gift Gift { get; }

    /// <summary>From where coins and clovers fly.</summary>
    public Vector2 PicturePosition => picture.WorldArea.Middle;

    public void UpdateView(bool isRewarded)
    {
        ShowFocus(false);
        check.Active = isRewarded;
        veil.Opacity = isRewarded ? VeilOpacity : 0;
        glint?.Active = !isRewarded;
        Color = isRewarded ? Theme.Hollow : plain;
    }

    public void Focus()
    {
        ShowFocus(true);
        Color = Theme.Sunny.Light(.25f);
    }

    /// <summary>The gift pales, and the seal is stamped on it a moment later.</summary>
    public void Close(Action whenSealed)
    {
        UpdateView(isRewarded: true);
        check.Active = false;
        check.Scale = new(.72f);
        veil.Opacity = 0;
        veil.FadeTo(VeilOpacity, .3f).InRealTime();
        check.Punch(.2f, .3f).After(.4f).InRealTime().OnStart(() =>
        {
            check.Active = true;
            whenSealed();
        });
    }

    private static Drawing Number(int day, SKColor color, float size) =>
        new($"Day {color}", size, size, (pen, box) => pen.Slab(box, size, Theme.Paper.Mix(color, .12f), lip: 0, line: 3, shadow: 0))
        {
            Floats = true,
            Pin = new(0, 1, -7, 7),
            Children = [new Label("Number", $"{day}", size * .55f) { Color = color.Line(), Wraps = false }],
        };

    /// <summary>The winter's gifts repeat each week, so each kind has a colour of its own.</summary>
    private static SKColor WinterTint(Gift.RewardType type) => type switch
    {
        Gift.RewardType.ChristmasCandy => Tone.Pink.Light(.72f),
        Gift.RewardType.Coin => Theme.Sunny.Light(.62f),
        Gift.RewardType.Clover or Gift.RewardType.RecycleCoin => Tone.Mint.Light(.72f),
        _ => Theme.Frost,
    };

    private Element AddAmount(GiftLooks looks, float below)
    {
        var heap = looks.Picture(Gift, 100 - below);
        heap.Pin = new(.5f, 1, 6, 2 - below);
        reward.Add(heap);
        reward.Add(new Label("Amount", $"{Gift.Amount}") { Pin = new(.5f, 0, 0, -5), Wraps = false });
        return heap;
    }

    private Element AddShowcase(GiftLooks looks, bool isLarge, bool isWinter)
    {
        var sky = Gift.Grade == Grade.Normal ? Tone.Sky : Gift.Grade.Color;
        if (isLarge && !isWinter)
            sky = Theme.Free;
        reward.Add(new OutdoorDrawing(
            $"GiftScenery {sky} {isWinter}", (pen, box, snow) => GiftScenery.Draw(pen, box, sky, isWinter || snow != null)));

        // Beside the number of the day, which would hide the end of a wide piece.
        var smallPin = Gift.Piece != null ? new Pin(.5f, .5f, 13, -8) : new(.5f, .5f, 5, -2);
        var shown = looks.Picture(Gift, isLarge ? 224 : 116);
        shown.Pin = isLarge ? new(.5f, .5f, 0, 20) : smallPin;
        reward.Add(shown);
        if (!isLarge)
            return shown;
        reward.Add(new Sparkles(6));
        reward.Add(new Ribbon(looks.NameOf(Gift)?.Text() ?? "", Theme.Close, FontSize.Body) { Pin = new(.5f, 0, 0, 8), MostWidth = 480 });
        return shown;
    }

    private void ShowFocus(bool isFocused)
    {
        // The pulse starts from the scale that it finds, and restores it.
        pulse.On = false;
        Scale = Vector2.One;
        picture.Scale = new(isFocused && !isLarge ? FocusedGift : 1);
        IsChosen = pulse.On = isFocused;
    }
}
