/*
 * Stages a spin in one picture slot. ShowBox and ShowPrize both end in Show, which replaces the
 * slot's content and switches the rays, the party and the shadow on for a prize and off for a box.
 * Rattle tilts that same slot, so it moves whatever is shown at the time.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>The top of the spin dialog: the box, which rattles with each step, and then the prize in its place.</summary>
public sealed class SlotShowcase : Layers
{
    private const float PictureHeight = 480;

    private readonly Vignette ground = new(StoreIllustrations.Spin) { Wide = true };
    private readonly Rays rays = new(Theme.Paper, 620);
    private readonly Drawing shadow = new("PrizeShadow", 300, 44, PaintShadow) { Pin = new(.5f, 0, 0, 60) };
    private readonly Layers picture = new("Picture") { Width = 470, Height = PictureHeight - 16 };
    private readonly Layers party = new("Party") { Children = [new Confetti(26), new Sparkles(8)] };
    private readonly Label detail = new("DetailText") { Pin = new(.5f, 0, 0, -12), Width = 880, Height = 100 };
    private float side = 1;

    public SlotShowcase()
        : base("Showcase")
    {
        // The extra 100 is the strip for the words, which the stage's inset leaves free.
        Height = PictureHeight + 100;
        var light = new Layers("Light") { Inset = Gaps.S, Clips = true, Children = [rays, party] };
        Children =
        [
            new Layers("Stage") { Inset = new(0, 100, 0, 0), Children = [ground, light, shadow, picture] },
            detail,
        ];
    }

    public void ShowBox(Reward box) => Show(new Icon(box.Sprite, 340) { AnchoredPosition = new(0, -32) }, box.DetailText.Text(), isPrize: false);

    public void ShowPrize(SlotReward prize, SlotRewardTable table)
    {
        var name = table.NameOf(prize).Text();
        var amount = table.AmountOf(prize.Id);
        var content = table.PrizeOf(prize, 330);
        content.AnchoredPosition = new(0, -40);
        // Furniture and costumes have the amount 0 and show their name without a count.
        Show(content, amount > 0 ? $"{name} x {amount}" : name, isPrize: true);
        picture.Scale = new(.2f);
        picture.ScaleTo(1, .4f).By(PopTweens.Curve).InRealTime();
        detail.PopUp();
    }

    /// <summary>
    /// The side flips before it is used, so the first tilt is -6, the next 6, and so on; each eases
    /// back to 0 within a quarter of a second.
    /// </summary>
    public void Rattle()
    {
        side = -side;
        picture.Rotation = 6 * side;
        picture.RotateTo(0, .25f).InRealTime();
    }

    private void Show(Element content, string words, bool isPrize)
    {
        picture.ReplaceChildren(content);
        shadow.Active = isPrize;
        rays.Active = isPrize;
        detail.Text = words;
        detail.TextSize = isPrize ? FontSize.Title : FontSize.Body;
        party.Active = isPrize;
    }

    /// <summary>
    /// The oval stays inside its box to leave room for the soft edge: 300 by 44 gives half axes of
    /// 136 and 12.
    /// </summary>
    private static void PaintShadow(Pen pen, SKRect box) =>
        pen.Soft(Paths.Oval(box.MidX, box.MidY, box.Width / 2 - 14, box.Height / 2 - 10), Tone.Night.Opacity(.38f), 8);
}
