/*
 * Builds the moving elements of each commercial as an array whose order is the painting order, so
 * moving an entry changes what covers what. Movement comes from AdCast's Along, Moved and Stream,
 * whose functions work out the whole placement from the seconds since the start and keep no state
 * between frames. Along sets position and angle anew each time, so an At before it would be lost.
 * Extras at the sides are wrapped in WideWindowOnly, while the main group has to work without
 * them.
 */
using Art;
using Engine;
using static System.MathF;
using static Brambleway.AdCast;
using Breed = Brambleway.BreedScriptableDictionary.Key;
using Wear = Brambleway.Costume.Id;
using Word = Vesk.Localize.Language.Id;

namespace Brambleway;

/// <summary>The animated foreground of each commercial, from back to front.</summary>
public static class AdScenes
{
    /// <summary>Degrees in a second, against the clock: the corgi runs to the left.</summary>
    private const float WheelSpeed = 220;

    /// <summary>
    /// The fish and its splash both take the time modulo this value, which keeps them in step. The
    /// second splash ends after 1.8 seconds, so a shorter period would cut it off.
    /// </summary>
    private const float LeapSeconds = 2.6f;

    /// <summary>The distances of the reeds from the middle, on both sides of the boat.</summary>
    private static readonly int[] ReedPlaces = [1300, 1480, 2100];

    /// <summary>
    /// Hop(t * .6f) peaks every 1.67 seconds, first at about .83. The power of 24 flattens all but
    /// the peak, so the animal rests at 90 and briefly jumps to 54. The power of 12 is wider, so
    /// the shaking starts before the jump and outlasts it.
    /// </summary>
    public static Element[] Box(AdSpot spot) =>
    [
        Logo(spot.Brand, 170, 900, BoxPoster.Gold, BoxPoster.Velvet.Shade(.6f), new() { Spacing = 22 }).At(0, -750),
        Leaning(Role(spot.Breed, Pose.Peek, Wear.PrinceCrown), 620, Part(BoxPoster.Flaps), Part(BoxPoster.Box, 380))
            .Along(t => (0, 90 - 36 * Pow(Hop(t * .6f), 24), 2 * Sin(t * 20) * Pow(Hop(t * .6f), 12))),
        new WideWindowOnly(
            Star(new(Breed.Milo, Pose.Sit) { Facing = Facing.Right, Mood = Mood.Love }, 350).At(-715, 880),
            Star(new(Breed.Cream, Pose.Sit) { Mood = Mood.Love }, 330).At(715, 880)),
        Slogan(spot.Slogan, 630, 140, BoxPoster.Gold).At(0, 617),
        Sticker(Word.AdNoteBox, BoxPoster.Gold, 24, -10).At(392, -440),
    ];

    /// <summary>
    /// The ball sits in a group of its own because the two turn differently: the inner part spins
    /// by 70 degrees a second, while the outer group keeps the stretch at a fixed tilt of 24
    /// degrees. On a single element the stretch would spin along.
    /// </summary>
    public static Element[] Ball(AdSpot spot) =>
    [
        Logo(spot.Brand, 180, 940, Tone.White, default, new() { Arch = 50, Hop = 16, Spacing = 0, Colors = [Tone.Sun, Tone.White] }).At(0, -770),
        Group(Part(BallPoster.Ball, 270).Along(t => (0, 0, 70 * t))).Moved((ball, time) =>
            ball.At(-110, -260 + 24 * Sin(time * 3), 24).Scale = new(.94f, 1.08f)),
        Star(new(spot.Breed, Pose.Reach) { Mood = Mood.Eager }, 540, AnimalPart.WithoutShadow)
            .Along(t => (200, 556 - 110 * Hop(t * 1.3f + .4f), 0)),
        new WideWindowOnly(
            Star(new(Breed.Corgi, Pose.Cheer) { Facing = Facing.Right, Mood = Mood.Happy }, 400).At(-1010, 640),
            Star(new(Breed.Nugget, Pose.Sit) { Mood = Mood.Eager }, 380).At(960, 650),
            Star(new(Breed.Marshmallow, Pose.Cheer) { Mood = Mood.Happy }, 360).At(1270, 680)),
        Group(Part(BallPoster.Caption), Slogan(spot.Slogan, 880, 150, BallPoster.Navy)).At(0, 684, 2),
        Sticker(Word.AdNoteBall, Tone.White, 18, -12).At(388, -470),
    ];

    /// <summary>
    /// The alarm rings in bursts: Hop(t * .5f) swells and fades over two seconds and scales both
    /// the quick hops and the shaking. It is still at 0 and 2 seconds and wildest at 1.
    /// </summary>
    public static Element[] Nap(AdSpot spot) =>
    [
        Logo(spot.Brand, 116, 760, Tone.Cream, default).At(0, -802),
        Star(new(spot.Breed, Pose.Sleep), 600).At(-90, 92),
        new WideWindowOnly(
            Star(new(Breed.Cheese, Pose.Sleep), 440).At(-NapPoster.NeighbourAt - 50, 276),
            Star(new(Breed.Hamsta, Pose.Sleep), 440).At(NapPoster.NeighbourAt - 50, 276)),
        Part(NapPoster.Alarm, 190).Along(t => (318, 84 - 10 * Hop(t * 9) * Hop(t * .5f), 7 * Sin(t * 40) * Hop(t * .5f))),
        Slogan(spot.Slogan, 740, 150, NapPoster.Dusk).At(0, 620),
        Sticker(Word.AdNoteNap, Tone.Pink, 10, -9).At(395, -470),
    ];

    /// <summary>
    /// Adding or subtracting the side shifts the phase, so the lanterns of a pair don't swing in
    /// step. The counter is painted over the neighbours wherever they overlap, but behind the
    /// washing animal.
    /// </summary>
    public static Element[] Market(AdSpot spot) =>
    [
        Logo(spot.Brand, 124, 760, Tone.White, Tone.Hex("F0569B")).At(0, -812, 2),
        .. Paths.Sides.Select(side => Part(MarketPoster.Lantern, 330).Along(t => (side * 360, -436, 7 * Sin(t * 2 + side)))),
        new WideWindowOnly([
            .. Paths.Sides.Select(side => Part(MarketPoster.Lantern, 330).Along(t => (side * 665, -560, 6 * Sin(t * 2 - side)))),
            Star(Role(Breed.Chou, Pose.Offer), 430).At(-MarketPoster.NeighbourAt, 352),
            Star(Role(Breed.Dexter, Pose.Wave), 400).At(MarketPoster.NeighbourAt, 352)]),
        Part(MarketPoster.Counter).At(0, 260),
        Star(Role(spot.Breed, Pose.Wash, Wear.NeswboyCap), 540).At(-20, 276),
        Slogan(spot.Slogan, 780, 200, Tone.Cream).At(0, 596),
    ];

    /// <summary>
    /// Two beats a second drive the scene. The half step in Leo's hop puts him at the top when
    /// Brandy is at the bottom, and the guitarist's full sway takes two beats. The crowds at the
    /// sides repeat the middle one at steps of 1204; they share its sideways sway, which keeps the
    /// distances constant, but hop .2 of a beat apart per step.
    /// </summary>
    public static Element[] Band(AdSpot spot) =>
    [
        Logo(spot.Brand, 124, 720, Tone.Red, default, new() { Hop = 7, Spacing = 0, Colors = [Tone.Red, BandPoster.Plum] }).At(0, -755),
        .. Paths.Sides.SelectMany(side => Stream(3, 2.4f, new(side * 330, -150), new(side * 300, -560), () => new Icon(Icons.Music, 110))),
        Star(Role(Breed.Brandy, Pose.Drum), 350).Along(t => (-385, 250 - 14 * Hop(t * 2), 0)),
        Star(new(Breed.Leo, Pose.Trumpet), 310).Along(t => (385, 240 - 14 * Hop(t * 2 + .5f), 0)),
        Star(Role(spot.Breed, Pose.Guitar, Wear.PinkSunglasses), 570).Along(t => (0, 390, 4 * Sin(t * 2 * PI))),
        new WideWindowOnly([
            .. Paths.Sides.Select(side => Leaning(
                Role(side < 0 ? Breed.Molly : Breed.Goldie, Pose.Peek), 400, Group(), Part(BandPoster.Balcony, 370)).At(side * BandPoster.BoxAt, 80)),
            .. Paths.Sides.Select(side => Part(BandPoster.Balcony, 370).At(side * (BandPoster.BoxAt + BandPoster.BoxDistance), 80)),
            .. Paths.Sides.SelectMany(side => Enumerable.Range(1, 2).Select(i =>
                Part(BandPoster.Crowd, 680).Along(t => (side * i * 1204 + 14 * Sin(t * PI), 590 - 16 * Hop(t * 2 + .2f * i), 0))))]),
        Part(BandPoster.Crowd, 680).Along(t => (14 * Sin(t * PI), 590 - 16 * Hop(t * 2), 0)),
        Group(Part(BandPoster.Ticket, 500), Slogan(spot.Slogan, 710, 190, BandPoster.Plum).At(-90, 0)).At(0, 668, -2),
    ];

    /// <summary>
    /// The x of -100 moves only the bather; bottle and tub stay at the group's place. Five bubbles
    /// in four seconds means that one leaves every .8 seconds on the left, against one a second on
    /// the right.
    /// </summary>
    public static Element[] Wash(AdSpot spot) =>
    [
        Logo(spot.Brand, 136, 740, WashPoster.Deep, default, new() { Hop = 9, Spacing = 0 }).At(0, -745),
        Leaning(Bather(spot.Breed), 620, Part(WashPoster.Bottle, 660), Part(WashPoster.Tub), x: -100).At(0, 270),
        Part(WashPoster.Splash, 150).Moved((splash, time) => splash.At(-170, -250, 20).Scale = new(.7f + .4f * Hop(time * 3))),
        Part(WashPoster.Duck, 160).Along(t => (330, 262, 8 * Sin(t * 3))),
        new WideWindowOnly(
            Star(new(Breed.Buddy, Pose.Sit) { Facing = Facing.Right, Mood = Mood.Eager }, 400).At(-800, 850),
            Star(new(Breed.BonBon, Pose.Sit) { Mood = Mood.Eager }, 420).At(780, 850),
            Star(new(Breed.Pink, Pose.Sit) { Mood = Mood.Calm }, 380).At(1500, 830)),
        .. Stream(5, 4, new(-470, 200), new(-430, -560), () => Part(WashPoster.Bubble, 70)),
        .. Stream(3, 3, new(270, -320), new(60, -560), () => Part(WashPoster.Bubble, 70)),
        Slogan(spot.Slogan, 740, 210, Tone.Hex("1F5F66")).At(0, 520),
    ];

    /// <summary>
    /// Sweat follows the wheel in the list and so flies in front of it, one drop every .3 seconds.
    /// </summary>
    public static Element[] Gym(AdSpot spot) =>
    [
        Logo(spot.Brand, 170, 940, GymPoster.Lime, default).At(-30, -760, 8),
        new WideWindowOnly(SmallWheel(Breed.Hamsta, -1), SmallWheel(Breed.Wegie, 1)),
        .. Wheel(spot.Breed),
        .. Stream(3, .9f, new(0, 70), new(230, -80), () => Part(GymPoster.Sweat, 50)),
        new Label("Distance", "0 km", 70) { Width = 200, Height = 100, Color = GymPoster.Lime }.At(410, -400),
        Slogan(spot.Slogan, 780, 160, Tone.White).At(0, 712),
    ];

    /// <summary>
    /// Eight clouds at steps of 650 fill the loop of 5200 evenly. The last starts at 4850 - 2600 =
    /// 2250 and after five seconds jumps from 2600 to -2600. Heights cycle through 230, 40 and
    /// -150. The balloon needs bounds of its own, as it reaches up to 1330, beyond the square of a
    /// Part, and its group carries animal, basket and brand along in one sway.
    /// </summary>
    public static Element[] Airline(AdSpot spot) =>
    [
        .. Enumerable.Range(0, 8).Select(i => Part(AirlinePoster.Cloud, 190).Along(t =>
            ((300 + i * 650 + t * 70) % 5200 - 2600, 230 - i % 3 * 190, 0))),
        Group(
            new PosterSprite(AirlinePoster.Balloon, new(-520, -1330, 520, 30)),
            Star(Role(spot.Breed, Pose.Wave, Wear.RedScarf), 500).At(0, 76),
            Part(AirlinePoster.Basket, 340),
            Logo(spot.Brand, 136, 860, Tone.Cream, default, new() { Arch = -30, Spacing = 2 }).At(0, -878))
            .Along(t => (20 * Sin(t * 1.1f), 318 + 12 * Sin(t * 1.7f), 1.5f * Cos(t * 1.1f))),
        Group(Part(AirlinePoster.BoardingPass, 500), Slogan(spot.Slogan, 710, 190, AirlinePoster.Teal.Shade(.4f)).At(-90, 0)).At(0, 672, 2),
    ];

    /// <summary>
    /// The animal's own prop is off because the snack is a separate part: as the edge in Leaning,
    /// it lies between the back and the front layer of the animal.
    /// </summary>
    public static Element[] Farm(AdSpot spot) =>
    [
        Logo(spot.Brand, 112, 700, Tone.Cream, default).At(0, -797),
        Part(FarmPoster.Harvest, 680).Along(t => (0, 390, Sin(t * 3))),
        Part(FarmPoster.Crate, 490).At(0, 390),
        Leaning(new(spot.Breed, Pose.Nibble) { Prop = Prop.None }, 680, Group(), Part(FarmPoster.Snack, 330).At(-98, -238, 8)).At(20, 404),
        .. Stream(3, 1.1f, new(-146, 170), new(-196, 420), () => Part(FarmPoster.Crumb, 30)),
        new WideWindowOnly(
            Star(new(Breed.Pokey, Pose.Nibble) { Facing = Facing.Right, Prop = Prop.Carrot }, 380).At(-960, 640),
            Star(new(Breed.Lovey, Pose.Nibble) { Prop = Prop.Carrot }, 400).At(970, 620),
            Star(new(Breed.Hamsta, Pose.Dig) { Mood = Mood.Happy }, 330).At(1380, 800)),
        Slogan(spot.Slogan, 680, 180, FarmPoster.Green.Shade(.4f)).At(0, 606),
        Sticker(Word.AdNoteCarrots, Tone.Sun, 20, -10).At(-385, -480),
    ];

    /// <summary>
    /// The waves come after boat, fish and splash, so they are painted over whatever dips below the
    /// water line. In the boat the rod is the edge of Leaning and lies under the animal's front
    /// layer. Neighbouring waves use the same sway as the middle ones, so no gap opens between
    /// them. A negative x scale mirrors the reeds on the left and the shoal that swims to the
    /// right.
    /// </summary>
    public static Element[] Cruise(AdSpot spot) =>
    [
        Logo(spot.Brand, 116, 790, Tone.White, default).At(0, -772),
        .. Stream(4, 3, new(400, -340), new(470, -600), () => Part(CruisePoster.Smoke, 70)),
        Group(Part(CruisePoster.Deck, 700), Leaning(Angler(spot.Breed), 500, Part(CruisePoster.Hull, 700), Part(CruisePoster.Rod)).At(-40, 10))
            .Along(t => (0, 170 + 8 * Sin(t * 2.4f), 1.4f * Cos(t * 2.4f))),
        Part(CruisePoster.Reeds).Along(t => (-510, 490, 2 * Sin(t * 2))),
        Part(CruisePoster.Splash, 150).Moved((splash, time) => MoveSplash(splash, time % LeapSeconds)),
        Part(CruisePoster.Fish, 150).Moved((fish, time) => MoveFish(fish, time % LeapSeconds)),
        new WideWindowOnly([
            .. Paths.Sides.SelectMany(side => ReedPlaces.Select((x, i) =>
                Part(CruisePoster.Reeds).Moved((reeds, t) =>
                    reeds.At(side * x, 490 - i * 30, 2 * Sin(t * 2 + i)).Scale = new(side, side < 0 ? 1 : .85f)))),
            Part(CruisePoster.Lilies, 420).Along(t => (-860 + 8 * Sin(t), 350, 0)),
            Part(CruisePoster.Lilies, 420).Along(t => (950 + 8 * Sin(t + 1), 320, 0)),
            .. Paths.Sides.SelectMany(side => Enumerable.Range(1, 2).Select(i =>
                new PosterSprite(CruisePoster.Waves, new(-610, -30, 610, 780))
                    .Along(t => (side * i * CruisePoster.Distance + 36 * Sin(t * 1.6f), 460, 0)))),
            Part(CruisePoster.Shoal, 220).Along(t => (-960 - 40 * t, 790 + 10 * Sin(t * 1.4f), 0)),
            Part(CruisePoster.Shoal, 220).Moved((shoal, t) => shoal.At(1180 + 34 * t, 760 + 10 * Sin(t * 1.3f + 1)).Scale = new(-1, 1)),
            Part(WashPoster.Duck, 160).Along(t => (-1180 + 30 * t, 470 + 6 * Sin(t * 2.4f), 3 * Sin(t * 2)))]),
        new PosterSprite(CruisePoster.Waves, new(-610, -30, 610, 780)).Along(t => (36 * Sin(t * 1.6f), 460, 0)),
        Group(Part(CruisePoster.Board, 470), Slogan(spot.Slogan, 690, 180, CruisePoster.Navy.Shade(.35f)).At(0, 0))
            .Along(t => (-20, 640 + 5 * Sin(t * 1.6f), .8f * Cos(t * 1.3f))),
    ];

    /// <summary>
    /// Rungs and back rim come before the runner and the front rim after it, which puts the animal
    /// inside the wheel. The 18 rungs at 20 degrees close the circle. Their angle falls with time
    /// while the rims' rotation rises, yet both turn the same way: MoveRung measures with y
    /// downwards, a rotation against the clock.
    /// </summary>
    private static Element[] Wheel(Breed runner) =>
    [
        Part(GymPoster.Band, 470).At(0, 20),
        .. Enumerable.Range(0, 18).Select(i => Part(GymPoster.Rung, 120).Moved((rung, time) => MoveRung(rung, i * 20 - time * WheelSpeed))),
        Part(GymPoster.Back, 350).Along(t => (0, 20 - GymPoster.BackRise, WheelSpeed * t)),
        Part(GymPoster.Shade, 400).At(0, 20),
        Part(GymPoster.Speed, 300).Along(t => (0, 20, 5 * Sin(t * 16))),
        Star(new(runner, Pose.Run) { Mood = Mood.Happy }, 430, AnimalPart.WithoutShadow)
            .Along(t => (-6 + 14 * Sin(t * 3), 384 - 12 * Hop(t * 5), 0)),
        Part(GymPoster.Front, 470).Along(t => (0, 20, WheelSpeed * t)),
    ];

    private static Element SmallWheel(Breed runner, int side)
    {
        // Scaling shrinks the wheel towards its group's origin, so this shift keeps the height 566
        // where it was. At a size of .5, for example, the shift is 283, and a point at 566 lands
        // at 283 + 283 = 566.
        var wheel = Group(Wheel(runner)).At(side * GymPoster.NeighbourAt, 566 * (1 - GymPoster.NeighbourSize));
        wheel.Scale = new(GymPoster.NeighbourSize);
        return wheel;
    }

    /// <summary>
    /// The cap is a costume of the poster and not a Costume.Id, so Role can't put it on.
    /// </summary>
    private static Actor Bather(Breed breed) =>
        new(breed, Pose.Peek) { Facing = Facing.Front, Mood = Mood.Happy, Costumes = [WashPoster.Cap] };

    /// <summary>Places a rung between the two rims; 0 degrees are on the right.</summary>
    private static void MoveRung(Element rung, float degrees)
    {
        var (sin, cos) = SinCos(float.DegreesToRadians(degrees));
        var (x, y) = (GymPoster.FrontRadius * cos, GymPoster.FrontRadius * sin);
        // The way from the rung's foot on the front rim to its end on the back rim, which is
        // smaller or larger by its own radius and lies higher by BackRise.
        var (toX, toY) = (GymPoster.BackRadius * cos - x, GymPoster.BackRadius * sin - GymPoster.BackRise - y);
        // An unturned rung points up, so the angle is taken from the upward direction: a way
        // straight up gives 0, one to the right gives -90.
        rung.At(x, 20 + y).Rotation = -float.RadiansToDegrees(Atan2(toX, -toY));
        // The scale is 1 for a length of 100; a way of 150 stretches the rung to 1.5.
        rung.Scale = new(1, Sqrt(toX * toX + toY * toY) / 100);
    }

    /// <summary>Out of the water before the bow to the left, and after a second back into it.</summary>
    private static void MoveFish(Element fish, float seconds)
    {
        // Share 0 to 1 is the visible arc, from .4 to 1.4 seconds. Outside it the parabola runs on
        // downwards, so the fish starts at a height of about 1053 and the restart of the loop
        // happens deep under water.
        var share = seconds - .4f;
        // The top is at share .5, with a height of 560 - 220 = 340 and the fish level. It crosses
        // the water line at 460 near x -353 and -427, which is where MoveSplash puts its splashes;
        // a change here has to be matched there.
        fish.At(-340 - 100 * share, 560 - 880 * share * (1 - share), -50 + 100 * share).Scale = new(.66f);
    }

    private static void MoveSplash(Element splash, float seconds)
    {
        var isDiving = seconds > 1.2f;
        var since = seconds - (isDiving ? 1.2f : .4f);
        // Each splash swells and shrinks within .6 seconds, largest after .3. Before, between and
        // after the two the size is 0, and the .01 added below keeps the scale from being zero.
        var size = since is > 0 and < .6f ? 1.2f * Sin(since / .6f * PI) : 0;
        splash.At(isDiving ? -428 : -354, 460).Scale = new(size + .01f);
    }

    private static Actor Angler(Breed breed)
    {
        // Role makes the animal face the front, so the facing is set after it. The rod is drawn by
        // the poster, hence no prop.
        var actor = Role(breed, Pose.Fish, Wear.BlueStripeTee);
        actor.Facing = Facing.Left;
        actor.Prop = Prop.None;
        return actor;
    }
}
