/*
 * Builds the composed pictures for store cards: clubs, decorations, the part-timer and the combo.
 * Simple ones wrap a paint function in an Icon or Drawing, while larger scenes stack such elements
 * in layers and place them from the middle of the lower edge, mostly through Standing. Drawings
 * that depend on a tier, a sign, a place or isPro carry it in their name, which a new parameter of
 * that kind should do too.
 */
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The pictures of the store's products that are put together from several drawings.</summary>
public static class StorePictures
{
    /// <summary>
    /// Empty has to be handled first, because ClubOf answers it with silver.
    /// </summary>
    public static SKColor ColorOf(Membership.Id tier) => tier == Membership.Id.Empty ? Theme.Off : ClubOf(tier).Metal;

    public static ClubPicture ClubOf(Membership.Id tier) => tier switch
    {
        Membership.Id.Diamond => ClubPicture.Diamond,
        Membership.Id.Gold => ClubPicture.Gold,
        _ => ClubPicture.Silver,
    };

    public static Icon ClubCard(Membership.Id tier, float size) => new($"Club {tier}", ClubOf(tier).Card, size);

    /// <summary>The welcome gifts of a club.</summary>
    public static OutdoorDrawing ClubGifts(Membership.Id tier)
    {
        var club = ClubOf(tier);
        // The gifts are looked up when the picture is painted, with the id as text for the key, so
        // each gift needs an entry of the same name in Furnishings.All.
        return new($"ClubGifts {tier}", (pen, box, snow) =>
            club.Draw(pen, box, [.. Membership.GiftsOf(tier).Select(id => Furnishings.All[$"{id}"])], snow));
    }

    /// <inheritdoc cref="DecorationPicture.Draw"/>
    public static Icon Decoration(Action<Pen> sign, float size = 100, bool stands = true) =>
        new($"Decoration {Surface.NumberOf(sign)} {stands}", pen => DecorationPicture.Draw(pen, sign, stands), size);

    /// <summary>Behind a decoration: one of the places in <see cref="CafeNook"/>.</summary>
    public static Drawing Nook(Action<Pen, SKRect, SKColor> place, SKColor color) =>
        new($"{nameof(CafeNook)} {Surface.NumberOf(place)} {color}", (pen, box) => place(pen, box, color));

    public static OutdoorDrawing AdsAsleep() => new(nameof(AdsAtRest), AdsAtRest.Draw);

    /// <summary>In front of the <see cref="WorkPlace"/>, whose stand is on the right.</summary>
    public static Element PartTimer(bool isPro) => new ScaledLayers(
        "PartTimer", 330, HelperPlace.Height, Standing(isPro ? PartTimers.Pro(290) : PartTimers.Clumsy(275), height: 20, x: -54));

    public static OutdoorDrawing WorkPlace(bool isPro) =>
        new($"{nameof(WorkPlace)} {isPro}", (pen, box, snow) => (isPro ? HelperPlace.Evening : HelperPlace.Morning).Draw(pen, box, snow));

    /// <summary>In the park at night, with his takings: unlike the picture on the card that sells him.</summary>
    public static Element ProAtWork() => new Layers("ProAtWork")
    {
        Children =
        [
            new OutdoorDrawing("NightShift", PaintNight),
            new ScaledLayers(
                "Takings",
                540,
                HelperPlace.Height,
                new Drawing("CoinHeap", 270, 168, CoinHeap.Draw) { Pin = new(.5f, 0, 128, 20) },
                Standing(PartTimers.Pro(280), height: 20, x: -116)),
        ],
    };

    /// <summary>
    /// The sock rests at -14 degrees and swings by 6, so between -20 and -8; the fish bowl swings
    /// by 2.5 around upright. The sign for skipped ads is tilted but still.
    /// </summary>
    public static Element Combo() => new ScaledLayers(
        "Combo",
        930,
        StoreIllustrations.Height * Illustration.Zoom,
        new Vignette(
            StoreIllustrations.Combo,
            Standing(PartTimers.Pro(304), height: 104),
            new Icon(ShopSigns.SkipAds, 150) { Pin = new(.5f, 0, -334, 90), Rotation = 8 },
            new Icon(Decorations.FishBowl, 180) { Pin = new(.5f, 0, -166, 60), Components = [new Swinging(2.5f)] },
            new Icon(Decorations.MySock, 160) { Pin = new(.5f, 0, 116, 62), Rotation = -14, Components = [new Swinging(6)] })
        {
            Inset = 0,
        });

    /// <summary>A paper label at the given offset from the middle of a picture's lower edge.</summary>
    public static FactTag Tag(string words, float x, float y) =>
        new("Tag", new Label("Words", words, FontSize.Small) { Wraps = false }) { Pin = new(.5f, 0, x, y), Active = true };

    private static void PaintNight(Pen pen, SKRect box, Ramp? snow)
    {
        const float scale = .42f;
        var brush = new Brush(pen.Canvas);
        using var frame = Bodies.Round(box, 26);
        // The lawn is painted at .42 of its size, so the box is divided by that first to fill the
        // frame again: 420 wide becomes 1000, which is drawn 420 wide.
        var scenery = new SKRect(box.Left / scale, box.Top / scale, box.Right / scale, box.Bottom / scale);
        // The scenery reaches 8 units, about 3 after scaling, beyond each side, so no gap shows
        // along the frame that cuts it off.
        brush.Inside(frame, () => brush.At(0, 0, 0, scale, () => NightLawn.Draw(brush, SKRect.Inflate(scenery, 8, 8), snow)));
        // Painted after the lawn, or the lawn would cover the inner half of the line.
        brush.Line(frame, Theme.Hollow.Line(), 3);
    }

    /// <summary>
    /// Changes the given element and returns the same one, replacing any pin that it had. The
    /// height is counted up from the lower edge, and x from the middle.
    /// </summary>
    private static Element Standing(Element animal, float height, float x = 0)
    {
        animal.Pin = new(.5f, 0, x, height);
        return animal;
    }
}
