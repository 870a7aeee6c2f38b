/*
 * Builds animals from breeds, poses, costumes and facings and checks the puppets made of them,
 * without opening the game. A Motion goes through the Arrange helper, which gives one matrix per
 * piece in the order of Puppet.Pieces, so a piece found by its key is looked up in the matrices by
 * the same index. Swing compares two such arrangements, while Paint renders a single piece to
 * pixels for the checks on looks and bounds. The tests on blinking and allocation take their
 * motions from a Life that is advanced frame by frame.
 */
using System.Numerics;
using Art;
using SkiaSharp;

namespace Brambleway.Tests;

/// <summary>The pieces of the animals, and how they move.</summary>
public sealed class PuppetTests
{
    private static readonly Pose[] AllPoses = Enum.GetValues<Pose>();

    [Fact]
    public void Every_breed_has_finite_places_in_every_pose()
    {
        // Samples eight moments, from 0 to 7/8 of the loop. A NaN or an infinity in the scale or
        // rotation entries makes the determinant non-finite, so one number per matrix is enough to
        // look at.
        foreach (var puppet in Breeds.All.SelectMany(breed => AllPoses.Select(pose => new Animal(breed, pose).Puppet)))
        {
            var places = Enumerable.Range(0, 8).SelectMany(i => Arrange(puppet, new(Seconds: puppet.LoopSeconds * i / 8)));
            Assert.DoesNotContain(places, place => !float.IsFinite(place.GetDeterminant()));
        }
    }

    [Theory]
    [InlineData("Wegie", "PrinceCloak", "WitchHat")]
    [InlineData("Pokey", "SantaCloth", "RedScarf")]
    [InlineData("Dinky", "BlueStripeTee", "SheepHat")]
    [InlineData("Santa", "SantaCloth", "LionMane")]
    [InlineData("DoDo", "SantaShoes", "BalletSkirt")]
    public void Pieces_that_share_a_cached_picture_look_the_same_and_fit_their_bounds(string breed, params string[] costumes)
    {
        // The remainders have different periods, so poses that share a key meet under different
        // moods, facings and clothes. Pose number 5, for example, gets mood 5, facing 2, a
        // close-up and the costumes; pose number 6 gets mood 6, facing 0 and no costumes.
        var animals = AllPoses.Select((pose, i) => new Animal(Breeds.Get(breed), pose, Motion: new(Mood: (Mood)(i % 8)))
        {
            Facing = (Facing)(i % 3),
            IsCloseUp = i % 5 == 0,
            Costumes = i % 2 == 0 ? [] : [.. costumes.Select(Costumes.Get)],
        });
        foreach (var pieces in animals.SelectMany(animal => animal.Puppet.Pieces).GroupBy(piece => piece.Key))
        {
            var (pixels, reach) = Paint(pieces.First());
            Assert.True(SKRect.Inflate(pieces.First().Bounds, 2, 2).Contains(reach), $"{pieces.Key} is cut off: it reaches {reach}.");
            // Painting is slow work in bulk, so the first piece is compared with at most six
            // others from the end: in a group of ten, the fifth to the tenth. A key with a single
            // piece passes.
            Assert.True(pieces.Skip(1).TakeLast(6).All(piece => Paint(piece).Pixels.SequenceEqual(pixels)), $"{pieces.Key} has two looks.");
        }
    }

    /// <summary>
    /// Works in one direction: an Id without a drawing fails and is listed by name, while a drawing
    /// without an Id goes unnoticed here.
    /// </summary>
    [Fact]
    public void Every_costume_has_a_drawing() =>
        Assert.Empty(Enum.GetNames<Costume.Id>().Except(Costumes.All.Select(costume => costume.Key)));

    [Fact]
    public void Every_costume_shows_on_its_breed_in_each_kind_of_posture_and_is_not_cut_off()
    {
        foreach (var row in Enum.GetValues<Costume.Id>().Select(new CostumeScriptableDictionary().Get))
        {
            foreach (var pose in (Pose[])[Pose.Sit, Pose.Sleep, Pose.Stretch, Pose.Sun, Pose.Back, Pose.Window])
            {
                var puppet = new Animal(Breeds.Get($"{row.Breed}"), pose, Costumes.Get($"{row.Id}")).Puppet;
                // The slash and the trailing space enclose the whole name, so an Id that is merely
                // the beginning of a longer one does not match that one's pieces.
                var worn = puppet.Pieces.Where(piece => piece.Key.Contains($"/{row.Id} ")).ToArray();
                // Needed before the next check, because Assert.All passes on an empty array.
                Assert.True(worn.Length > 0, $"{row.Id} does not show in {pose}.");
                Assert.All(worn, piece =>
                    Assert.True(SKRect.Inflate(piece.Bounds, 2, 2).Contains(Paint(piece).Reach), $"{piece.Key} is cut off."));
            }
        }
    }

    [Fact]
    public void The_toes_of_every_breed_close_where_the_cone_is()
    {
        var hand = new Vector2(59, -32);
        foreach (var breed in Breeds.All)
        {
            var puppet = new Animal(breed, Pose.WindowReaching) { Facing = Facing.Front }.Puppet;
            // Relies on the toes being the last piece of this pose; a piece added behind them
            // would be measured in their place.
            var toes = Arrange(puppet, new(Hand: hand))[^1].Translation;
            Assert.True(Vector2.Distance(hand, toes) < 1, $"{breed.Key} closes its toes at {toes}.");
        }
    }

    [Fact]
    public void Eyes_follow_a_point_whichever_way_the_animal_faces()
    {
        foreach (var facing in Enum.GetValues<Facing>())
        {
            var puppet = new Animal(Breeds.Get("Tom"), Pose.Sit) { Facing = facing }.Puppet;
            var pupils = puppet.Pieces.Index().Single(piece => piece.Item.Key.Contains("Pupils")).Index;
            // M31 is the horizontal shift. Looking right must put the pupils more than 8 units
            // further right than looking left, also when the animal is mirrored, so the gaze must
            // not be mirrored along with it.
            Assert.True(Arrange(puppet, new(GazeX: 1))[pupils].M31 > Arrange(puppet, new(GazeX: -1))[pupils].M31 + 8, $"{facing}");
        }
    }

    [Theory]
    [InlineData("Cheese")]
    [InlineData("Milo")]
    [InlineData("Wegie")]
    public void Ears_and_tails_swing_visibly_in_every_pose(string breed)
    {
        Pose[] asleep = [Pose.Sleep, Pose.Curl, Pose.Hammock, Pose.Sprawl, Pose.Snuggle];
        foreach (var pose in AllPoses)
        {
            var puppet = new Animal(Breeds.Get(breed), pose).Puppet;
            // Poses listed as asleep are not tested with a wag. Their tail has to move by the loop
            // itself, so its middle is compared with the default motion at second 0.
            var dream = new Motion(Seconds: puppet.LoopSeconds / 2);
            Assert.True(Swing(puppet, "/Ear", new(Ear: 25)) > 6, $"The ears hardly move in {pose}.");
            Assert.True(Swing(puppet, "/Tail", asleep.Contains(pose) ? dream : new(Wag: 30)) > 6, $"The tail hardly moves in {pose}.");
        }
    }

    [Fact]
    public void Every_breed_blinks_every_few_seconds_and_no_two_in_step()
    {
        var life = new Life();
        var blinks = Enumerable.Range(1, Breeds.All.Length).ToDictionary(seed => seed, _ => new List<int>());
        for (var frame = 0; frame < 20 * 60; frame++)
        {
            life.Advance(1 / 60f);
            foreach (var (seed, frames) in blinks.Where(breed => life.MotionOf(breed.Key).Blink > 0))
            {
                // A blink lasts several frames, so a frame counts as a new blink only if it comes
                // more than 30 frames, half a second, after the last one noted. Over 1200 frames,
                // 5 to 9 blinks mean one about every 2 to 4 seconds.
                if (frames.Count == 0 || frame - frames[^1] > 30)
                    frames.Add(frame);
            }
        }
        Assert.All(blinks.Values, frames => Assert.InRange(frames.Count, 5, 9));
        Assert.Distinct(blinks.Values.Select(frames => string.Join(' ', frames)));
    }

    [Theory]
    [InlineData(Pose.Sit, Facing.Left, true)]
    [InlineData(Pose.Sit, Facing.Right, true)]
    [InlineData(Pose.Lick, Facing.Left, false)]
    [InlineData(Pose.Sleep, Facing.Left, false)]
    public void A_head_turns_to_the_other_side_unless_the_pose_holds_it(Pose pose, Facing facing, bool turns)
    {
        var puppet = new Animal(Breeds.Get("Tom"), pose) { Facing = facing }.Puppet;
        var eyes = puppet.Pieces.Index().First(piece => piece.Item.Key.Contains("Eyes Shut")).Index;
        var back = facing == Facing.Left ? 1 : -1;
        var (ahead, turned) = (Arrange(puppet, new(Blink: 1)), Arrange(puppet, new(Blink: 1, HeadTurn: back)));
        // A mirrored head changes the sign of M11. For an animal facing left, HeadTurn 1 points
        // behind it and may flip the head; -1 points where it already looks and must leave the
        // matrix exactly as it was.
        Assert.Equal(turns, MathF.Sign(ahead[eyes].M11) != MathF.Sign(turned[eyes].M11));
        Assert.Equal(ahead[eyes], Arrange(puppet, new(Blink: 1, HeadTurn: -back))[eyes]);
    }

    [Fact]
    public void Moving_allocates_nothing()
    {
        var puppet = new Animal(Breeds.Get("Goldie"), Pose.Guitar).Puppet;
        var life = new Life();
        // The array is made before the counter is read and then reused; the Arrange helper would
        // allocate a new one in each frame and fail the test.
        var places = Arrange(puppet, life.MotionOf(seed: 1));
        life.Start(Gesture.Joy);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < 100; frame++)
        {
            life.Advance(1 / 60f);
            puppet.Arrange(life.MotionOf(seed: 1), places);
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>How far the ends of such pieces move at most; infinite if there are none.</summary>
    private static float Swing(Puppet puppet, string key, Art.Motion motion)
    {
        var (from, to) = (Arrange(puppet, default), Arrange(puppet, motion));
        return puppet.Pieces.Index().Where(piece => piece.Item.Key.Contains(key)).Select(piece =>
        {
            // Measures the top middle of the bounds, since a piece that turns about its origin
            // keeps its translation. An end 20 units away, turned by 30 degrees, moves about 10.
            var end = new Vector2(piece.Item.Bounds.MidX, piece.Item.Bounds.Top);
            return Vector2.Distance(Vector2.Transform(end, from[piece.Index]), Vector2.Transform(end, to[piece.Index]));
        }).DefaultIfEmpty(float.PositiveInfinity).Max();
    }

    private static Matrix3x2[] Arrange(Puppet puppet, Art.Motion motion)
    {
        var places = new Matrix3x2[puppet.Pieces.Count];
        puppet.Arrange(motion, places);
        return places;
    }

    private static (byte[] Pixels, SKRect Reach) Paint(Piece piece)
    {
        // Ten extra units on each side let a drawing that leaves its bounds show up in the
        // picture. The reach is the picture's rectangle with the pivot at the origin; a picture
        // one pixel wide counts as its plain bounds. The pixels are copied before the image is
        // disposed.
        var (image, pivot) = (piece with { Bounds = SKRect.Inflate(piece.Bounds, 10, 10) }).Render(1);
        var reach = image.Width == 1 ? piece.Bounds : SKRect.Create(-pivot.X, -pivot.Y, image.Width, image.Height);
        using (image)
        using (var pixels = image.PeekPixels())
            return (pixels.GetPixelSpan().ToArray(), reach);
    }
}
