/*
 * Draws the scene of a parcel being opened and offers one method per step of the animation. Reset
 * prepares an opening; BoxPopUp then calls Drop and Land, answers fingers with Grip, Pull,
 * RollBack and Twitch, and goes on with DiscardTape, Shine, Squash, Burst and MakeRoom. The
 * methods start tweens and return at once, so the caller does the waiting between steps. They
 * share the state of the parcel and the layers, and several steps continue from the values the
 * step before has left.
 */
using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>The screen on which a parcel is opened, with the animation of each step. Everything runs in real time.</summary>
public sealed class BoxStage : Layers
{
    /// <summary>
    /// The pop-up waits for this long between Drop and Land, so both must use the same value.
    /// </summary>
    public const float DropSeconds = .3f;
    public const float RiseSeconds = .5f;

    /// <summary>
    /// Height at which the parcel stands. The places of rug, dust, rays and halo are derived from
    /// it.
    /// </summary>
    private const float FloorY = -450;
    private const float ParcelScale = 1.06f;
    /// <summary>
    /// Measured inside the parcel, since the gift is its child.
    /// </summary>
    private const float GiftY = 670;
    /// <summary>
    /// Angle in degrees of the loose tape end while nobody pulls.
    /// </summary>
    private const float RestAngle = 55;

    /// <summary>
    /// Overshoots to 1.16, dips to .93, rises to 1.03 and settles at 1.
    /// </summary>
    private static readonly Curve Spring = new(new(0, 0, 5), new(.3f, 1.16f), new(.58f, .93f), new(.8f, 1.03f), new(1, 1));
    private static readonly SKColor Dusk = Tone.Hex("7468CC");
    private static readonly SKColor Dimmed = Tone.Hex("D3C1BA");
    private static readonly SKColor WarmLight = Tone.Sun.Light(.55f);

    private readonly Counter page = new();
    private readonly Rays rays = new(SKColors.White, 900) { AnchoredPosition = new(0, FloorY + 490) };
    private readonly Layers glitter = new("Glitter") { Width = 1100, Height = 1300, AnchoredPosition = new(0, FloorY + 400) };
    private readonly Drawing rug = new("Rug", 1100, 520, PaintRug) { AnchoredPosition = new(0, FloorY - 10) };
    private readonly Drawing pool = new("Pool", 1100, 520, PaintPool) { AnchoredPosition = new(0, FloorY - 10) };
    private readonly Drawing dust = new("Dust", 900, 200, PaintDust) { AnchoredPosition = new(0, FloorY - 30) };
    private readonly Layers celebration = new("Celebration") { Children = [new Confetti(46), new Sparkles(14)] };
    private readonly Layers gift = new("Gift") { Width = 580, Height = 500 };
    private readonly Drawing halo = new("Halo", 520, 520, PaintHalo) { AnchoredPosition = new(0, FloorY + 800), Scale = new(2) };
    private readonly Parcel parcel = new();

    /// <summary>Only for the mouse's pointing hand: the tape can be pulled from anywhere.</summary>
    private readonly HitArea parcelArea = new(new(-300, -100), new(300, -100), new(300, 480), new(-300, 480))
    {
        On = false,
        ClickableWhen = static () => true,
    };

    public BoxStage(Element card)
        : base("Container")
    {
        // Gift and click area are children of the parcel, so they fall, tilt and scale with it.
        parcel.Add(gift);
        parcel.Add(parcelArea);
        Components = [new HitArea(), new PhoneHeight()];
        glitter.Add(new Sparkles(16));
        // The order is the order of drawing: the parcel stands on the rug and in front of the
        // light, and the card covers them.
        Children = [page, glitter, halo, rays, rug, pool, celebration, dust, parcel, card];
    }

    /// <summary>Whether a click makes the parcel wobble.</summary>
    public bool IsPullable
    {
        set => parcelArea.On = value;
    }

    /// <summary>An empty stage; the parcel waits above the screen, where its pictures are prepared.</summary>
    public void Reset(ParcelStyle style, Element giftPicture)
    {
        // An earlier opening may have been closed halfway. Its tweens must stop first, or they
        // would overwrite the values set below.
        foreach (var moved in new Element[] { page, rays, halo, glitter, rug, pool, dust, gift, parcel })
            moved.StopTweens();
        gift.ReplaceChildren(giftPicture);
        parcel.Style = style;
        parcel.Peel = 0;
        parcel.Discard = 0;
        parcel.Opening = 0;
        // Starting value for Shine, which adds .7 per light: 1.7 after one, 2.4 after two.
        parcel.Leak = 1;
        parcel.Light = Tone.Sun;
        parcel.PullAngle = RestAngle;
        parcel.Rotation = 0;
        parcel.Scale = new(ParcelScale);
        parcel.AnchoredPosition = new(0, FloorY);
        // The parcel already stands at its place on the floor, but unseen; Drop lifts it above the
        // screen and makes it visible.
        parcel.Opacity = Canvas.Unseen;
        gift.AnchoredPosition = new(0, 200);
        gift.Scale = new(.4f);
        gift.Opacity = halo.Opacity = rays.Opacity = pool.Opacity = dust.Opacity = Canvas.Unseen;
        glitter.Opacity = 1;
        celebration.Active = false;
        // White is the neutral tint. Shine and MakeRoom colour these layers, so they are set back
        // here.
        page.Tint = rug.Tint = parcel.Tint = SKColors.White;
        rug.AnchoredPosition = new(0, FloorY - 10);
        rug.Scale = Vector2.One;
        page.Opacity = 0;
        page.FadeTo(1, .25f).InRealTime();
    }

    public void Drop()
    {
        // Half the height is the upper edge, as the origin lies in the middle; 150 more puts the
        // parcel's foot above it.
        parcel.AnchoredPosition = new(0, Height / 2 + 150);
        parcel.Opacity = 1;
        parcel.Scale = new Vector2(.88f, 1.16f) * ParcelScale;
        parcel.Rotation = 9;
        // Squaring the share makes the fall speed up: after half the time, a quarter of the way is
        // done.
        parcel.AnchoredYTo(FloorY, DropSeconds).By(static share => share * share).InRealTime();
        parcel.RotateTo(0, DropSeconds).InRealTime();
    }

    public void Land()
    {
        // Starts wide and flat from the impact and springs back to the normal scale.
        parcel.Scale = new Vector2(1.22f, .7f) * ParcelScale;
        parcel.ScaleTo(ParcelScale, .5f).By(Spring).InRealTime();
        dust.Scale = new(.8f);
        dust.Opacity = 1;
        dust.ScaleTo(1.3f, .5f).InRealTime();
        dust.FadeTo(0, .5f).InRealTime();
    }

    /// <summary>
    /// Stays slightly pressed while held. RollBack and Twitch restore the scale; if the parcel
    /// opens, Squash and Burst take over from here.
    /// </summary>
    public void Grip() => parcel.ScaleTo(new Vector2(1.03f, .97f) * ParcelScale, .1f).InRealTime();

    /// <summary>The loose end of the tape heads for the pointer, a point of the interface camera's world.</summary>
    public void Pull(float share, Vector2 pointer)
    {
        // The way from the point where the tape comes off to the pointer, in the parcel's own
        // coordinates. That point moves along the top from the right edge at share 0 to the left
        // edge at share 1.
        var way = parcel.FromWorld(pointer) - new Vector2(ParcelShape.Width * (.5f - share), ParcelShape.Height);
        // Raising the height to at least 120 keeps the angle above the parcel, even with the
        // pointer below. A way of (-200, 0) gives about 149 degrees; the result is held within
        // 112..160.
        var towards = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(MathF.Max(way.Y, 0) + 120, way.X)), 112, 160);
        // The angle moves from rest to the pointer over the first fifth of the pull, so the tape
        // end does not jump. At share .1 it is halfway: with 149 degrees as the goal, 102.
        MoveTape(share, float.Lerp(RestAngle, towards, MathF.Min(1, share * 5)), .08f);
        parcel.RotateTo(share * 2.5f, .1f).InRealTime();
    }

    public void RollBack()
    {
        MoveTape(0, RestAngle, .18f);
        parcel.RotateTo(0, .35f).By(Spring).InRealTime();
        parcel.ScaleTo(ParcelScale, .35f).By(Spring).InRealTime();
    }

    /// <summary>Answers a click: the parcel wobbles, and the end of its tape shows where to pull.</summary>
    public void Twitch()
    {
        const float seconds = .6f;
        parcel.ScaleTo(ParcelScale, .35f).By(Spring).InRealTime();
        // Two full swings of up to 5 degrees that fade to 0, so the parcel ends upright.
        parcel.Animate("Rotation", seconds, () => 0, 1, share => parcel.Rotation = 5 * MathF.Sin(share * MathF.Tau * 2) * (1 - share))
            .By(Easing.Linear).InRealTime();
        // The tape lifts twice and lies flat at the end. The factor (1 - share) weakens the second
        // lift; at a quarter of the time the peel is .16 * .75 = .12.
        parcel.Animate("Peel", seconds, () => 0, 1, share => parcel.Peel = .16f * MathF.Abs(MathF.Sin(share * MathF.Tau)) * (1 - share))
            .By(Easing.Linear).InRealTime();
    }

    public void DiscardTape()
    {
        // Finishes the peel at the current angle, since the tape may count as off before the drawn
        // one has caught up.
        MoveTape(1, parcel.PullAngle, .05f);
        parcel.Animate("Discard", .4f, () => 0, 1, value => parcel.Discard = value).InRealTime();
        parcel.RotateTo(0, .1f).InRealTime();
    }

    /// <summary>The parcel trembles while light of a grade's colour breaks out.</summary>
    public void Shine(Grade grade, float seconds)
    {
        parcel.Light = Tone.Sun.Mix(grade.Color, .15f);
        // The goal is worked out from the leak at the time of the call, so a second light adds to
        // the first.
        parcel.Animate("Leak", seconds, () => parcel.Leak, parcel.Leak + .7f, value => parcel.Leak = value).InRealTime();
        // Five swings of up to 3.5 degrees. The squared share keeps the trembling strong for
        // longer, yet it still ends at 0.
        parcel.Animate("Tremble", seconds, () => 0, 1, share => parcel.Rotation = MathF.Sin(share * MathF.Tau * 5) * 3.5f * (1 - share * share))
            .By(Easing.Linear).InRealTime();
        pool.Tint = parcel.Light;
        pool.FadeTo(.5f, seconds).InRealTime();
        TintScene(grade.Color.Mix(Dusk, .6f), grade.Color.Mix(SKColors.White, .5f), seconds);
    }

    /// <summary>
    /// Leaves the parcel flat; Burst springs it back up from there.
    /// </summary>
    public void Squash(float seconds) => parcel.ScaleTo(new Vector2(1.16f, .76f) * ParcelScale, seconds).InRealTime();

    /// <summary>The flaps spring open and the gift rises from the tissue.</summary>
    public void Burst(Grade grade)
    {
        parcel.ScaleTo(ParcelScale, .55f).By(Spring).InRealTime();
        // The spring curve carries the opening beyond 1 before it settles, so the flaps swing past
        // their final place.
        parcel.Animate("Opening", .65f, () => 0, 1, value => parcel.Opening = value).By(Spring).InRealTime();
        // The gift starts .1 seconds late, when the flaps have begun to open, and has risen after
        // .6 seconds.
        gift.FadeTo(1, .05f).After(.1f).InRealTime();
        gift.AnchoredYTo(GiftY, RiseSeconds).After(.1f).By(PopTweens.Curve).InRealTime();
        gift.ScaleTo(1, RiseSeconds).After(.1f).InRealTime();
        pool.FadeTo(0, .3f).InRealTime();
        TintScene(SKColors.White, SKColors.White, .3f);
        glitter.FadeTo(0, .3f).InRealTime();
        halo.Tint = LightOf(grade);
        halo.FadeTo(1, .3f).InRealTime();
        rays.Scale = new(.6f);
        // The rays start behind the parcel, at the height Reset does not set for them, and climb
        // to the height of the halo.
        rays.AnchoredPosition = new(0, FloorY + 490);
        rays.Tint = halo.Tint.Light(.8f);
        rays.FadeTo(1, .3f).InRealTime();
        rays.ScaleTo(1.7f, .3f).InRealTime();
        rays.AnchoredYTo(FloorY + 800, RiseSeconds).InRealTime();
        // Stays on until the next Reset.
        celebration.Active = true;
    }

    /// <summary>The room is dimmed, and the empty parcel moves down, out of the card's way.</summary>
    public void MakeRoom()
    {
        page.TintTo(Dimmed, .3f).InRealTime();
        // Hides the gift almost at once, because the card shows the reward from now on.
        gift.FadeTo(0, .05f).InRealTime();
        halo.FadeTo(0, .3f).InRealTime();
        // Parcel and rug get the same goal and scale, so the parcel still appears to stand on the
        // rug.
        foreach (var moved in new Element[] { parcel, rug })
        {
            moved.AnchoredYTo(-625, .3f).InRealTime();
            moved.ScaleTo(.6f, .3f).InRealTime();
        }
    }

    /// <summary>
    /// A normal reward gets a warm light instead of one in its grade's colour.
    /// </summary>
    private static SKColor LightOf(Grade grade) => grade == Grade.Normal ? WarmLight : grade.Color.Light(.5f);

    /// <summary>
    /// Painted in white, so that the tint set in Burst gives the colour.
    /// </summary>
    private static void PaintHalo(Pen pen, SKRect box)
    {
        pen.Glow(box.MidX, box.MidY, 300, SKColors.White);
        pen.Soft(Paths.Oval(box.MidX, box.MidY, 176, 176), SKColors.White, 30);
    }

    private static void PaintRug(Pen pen, SKRect box) => pen.At(box.MidX, box.MidY, 0, 1, () => ParcelScenery.Rug(pen));

    /// <summary>
    /// White as well, because Shine tints it with the light of the parcel.
    /// </summary>
    private static void PaintPool(Pen pen, SKRect box) => pen.At(box.MidX, box.MidY, 0, 1, .46f, () =>
        pen.Soft(Paths.Oval(0, 0, 400, 400), SKColors.White, 60));

    private static void PaintDust(Pen pen, SKRect box)
    {
        // Repeats the five puffs for each side of the parcel, with x multiplied by the side.
        foreach (var side in Paths.Sides)
        {
            foreach (var (x, y, radius) in new[] { (330f, 30f, 58f), (395, 6, 46), (440, 44, 34), (478, 0, 16), (250, 86, 40) })
                pen.Oval(box.MidX + side * x, box.MidY + y, radius, radius * .85f, Theme.Paper);
        }
    }

    /// <summary>
    /// Backdrop and rug take the same colour, so the room changes as a whole; the parcel gets its
    /// own.
    /// </summary>
    private void TintScene(SKColor room, SKColor box, float seconds)
    {
        page.TintTo(room, seconds).InRealTime();
        rug.TintTo(room, seconds).InRealTime();
        parcel.TintTo(box, seconds).InRealTime();
    }

    /// <summary>
    /// Both animations start from the current value, so frequent calls during a pull continue
    /// smoothly from where the tape is.
    /// </summary>
    private void MoveTape(float peel, float angle, float seconds)
    {
        parcel.Animate("Peel", seconds, () => parcel.Peel, peel, value => parcel.Peel = value).InRealTime();
        parcel.Animate("PullAngle", seconds, () => parcel.PullAngle, angle, value => parcel.PullAngle = value).InRealTime();
    }

    /// <summary>All appears together with the room: the rug would lie on the shop.</summary>
    protected override void Draw(Painter painter)
    {
        // Until the backdrop has its picture, the whole stage is drawn unseen but still drawn, so
        // its other pictures can be prepared.
        if (!page.HasPicture)
            painter.Opacity *= Canvas.Unseen;
        base.Draw(painter);
    }

    /// <summary>
    /// The backdrop, repainted when the season view reports winter or its end. The name passed to
    /// Change contains the flag, so the two pictures have different names.
    /// </summary>
    private sealed class Counter : Drawing
    {
        public Counter()
            : base("Backdrop of the counter", Paint(isWinter: false))
        {
            StretchesEdges = true;
            Components = [new SeasonalView(isWinter => Change($"Backdrop of the counter {isWinter}", Paint(isWinter)))];
        }

        /// <summary>
        /// The origin is moved to the middle of the box, so the area starts at minus half its size.
        /// It reaches 8 beyond each edge: a box 1080 wide is painted from -548 to 548.
        /// </summary>
        private static PaintSurface Paint(bool isWinter) => (pen, box) => pen.At(box.MidX, box.MidY, 0, 1, () =>
            ShopCounter.Draw(new(pen.Canvas), SKRect.Create(-box.MidX - 8, -box.MidY - 8, box.Width + 16, box.Height + 16), isWinter));
    }
}
