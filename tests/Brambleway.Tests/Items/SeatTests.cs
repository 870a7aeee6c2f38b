/*
 * Checks how furniture takes animals as guests: whom it admits, how guest and piece are drawn
 * together, and what is left when they part. Place opens the park on its first call, connects the
 * log to the attach and detach streams, and binds a record from the Gardener to an object from the
 * pools. The tests then seat animals through ScenePlayer and read the result from the piece, its
 * pictures or the log. Look turns the state of a piece into one string, so that a reused object
 * can be compared with its first appearance.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using SkiaSharp;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway.Tests;

/// <summary>Animals find their seats.</summary>
public sealed class SeatTests : IDisposable
{
    private readonly ScenePlayer play = new();
    /// <summary>
    /// Notices in the order of their arrival, "+Tom" for an animal that was seated and "-Tom" for
    /// one that left. It stays empty until Place has opened the park.
    /// </summary>
    private readonly List<string> log = [];

    /// <summary>
    /// The rows for the stool and the ball differ in the breed, those for the tent in the level:
    /// the same Goldie is refused at level 1 and admitted at level 2.
    /// </summary>
    [Theory]
    [InlineData(Furniture.Id.GreenMat, Breed.Goldie, 1, true)]
    [InlineData(Furniture.Id.WoodenStool, Breed.Tom, 1, true)]
    [InlineData(Furniture.Id.WoodenStool, Breed.Corgi, 1, false)]
    [InlineData(Furniture.Id.TennisBall, Breed.Skipy, 1, true)]
    [InlineData(Furniture.Id.TennisBall, Breed.Corgi, 1, false)]
    [InlineData(Furniture.Id.Tent, Breed.Goldie, 1, false)]
    [InlineData(Furniture.Id.Tent, Breed.Goldie, 2, true)]
    public void A_seat_accepts_only_the_animals_that_its_rule_allows(Furniture.Id id, Breed breed, int level, bool isAdmitted)
    {
        var seat = Place(id);
        var pet = play.Application.GivePet(breed, level);
        // Takes the pet off whatever seat it may have, so that the answer below depends on the
        // rule of this piece.
        play.Get<PetAttacher>().Detach(pet);
        Assert.Equal(isAdmitted, seat.IsAttachable(pet));
        // Seating is tried for refused animals too: the count must then stay at 0, so the rule has
        // to hold in the act and not just in the question.
        play.Seat(breed, seat, level);
        Assert.Equal(isAdmitted ? 1 : 0, seat.NumOfAttached);

        // The seat is emptied first, so that the refusal that follows comes from the missing
        // delivery and not from an occupied seat.
        seat.DetachAll();
        seat.IsDelivered = false;
        Assert.False(seat.IsAttachable(pet));
    }

    [Fact]
    public void Guests_sit_between_the_back_and_the_front_and_turn_with_their_seat()
    {
        var box = Place(Furniture.Id.Box);
        var pet = play.Seat(Breed.Tom, box)!;
        // Starts from a hunger other than 0, so that the 0 after the box is put away shows a
        // change. Clearing the log drops the notice of the seating.
        pet.SetHunger(2);
        log.Clear();
        play.Wait(seconds: .1);
        Assert.Equal(0, box.SlotIndexOf(pet.Data));

        var front = box.Object.Find("SortingGroup/Front").Get<Picture>();
        Assert.NotNull(front.Sprite);
        // Both ends of the range count, so the guest is drawn at order 1 or higher and at least
        // one below the front picture.
        Assert.InRange(pet.Object.Find("SortingGroup").Get<SortingGroup>().Order, 1, front.Order - 1);

        // Measured relative to the box, whose flip mirrors the guest's offset: .3 to the right has
        // to become .3 to the left.
        var place = pet.Object.WorldPosition - box.Object.WorldPosition;
        box.Flip();
        Assert.Equal(-place.X, pet.Object.WorldPosition.X - box.Object.WorldPosition.X, .01);

        // Putting the box away has to send the guest off by itself; the single "-Tom" shows that
        // this happens once.
        box.DropToOldBox();
        Assert.Equal(["-Tom"], log);
        Assert.Equal(0, pet.Hunger);
        Assert.Null(front.Sprite);
    }

    [Fact]
    public void A_machine_works_and_a_chair_rocks_only_for_guests()
    {
        var machine = Place(Furniture.Id.VendingMachine);
        // The sprite without a guest serves as the reference twice: it must change when the guest
        // sits down and return when the guest leaves.
        var asleep = machine.TouchSelectableSpriteRenderer.Sprite;
        var pet = play.Seat(Breed.Corgi, machine)!;
        Assert.NotEqual(asleep, machine.TouchSelectableSpriteRenderer.Sprite);
        machine.Detach(pet);
        Assert.Equal(asleep, machine.TouchSelectableSpriteRenderer.Sprite);

        var chair = Place(Furniture.Id.RockingChair);
        var rocker = chair.Object.Find("SortingGroup");
        play.Seat(Breed.Corgi, chair);
        play.Wait(seconds: .5);
        Assert.NotEqual(0, rocker.Rotation);
        chair.Detach(pet);
        play.Wait(seconds: .5);
        Assert.Equal(0, rocker.Rotation);
    }

    /// <summary>The second seat of the tub is turned and mirrored.</summary>
    [Theory]
    [InlineData(Furniture.Id.HotTub, "Lv. 1")]
    [InlineData(Furniture.Id.YellowSofa, "Lv. 2")]
    public void In_the_editor_an_upright_mark_tells_the_level_for_each_seat(Furniture.Id id, string level)
    {
        var piece = Place(id);
        play.Get<BaseEditor>().Open();
        piece.ForceSelect();
        play.Wait(seconds: .5);
        foreach (var seat in piece.Slots)
        {
            var mark = seat.SlotTrans.Find("AttachableMark");
            Assert.Equal(level, ((Label)mark.Find("Level/LevelText")).Text);
            // TransformNormal leaves out the translation, so only turn, mirroring and scale of the
            // mark remain. An upright mark keeps (1, 0); one mirrored along with its seat would
            // give (-1, 0), a distance of 2 against the permitted .01.
            var right = Vector2.TransformNormal(Vector2.UnitX, mark.ToWorld);
            Assert.InRange(Vector2.Distance(Vector2.UnitX, right), 0, .01f);
        }
    }

    [Fact]
    public void A_piece_stays_in_sight_while_its_occupied_look_is_being_painted()
    {
        var salon = Place(Furniture.Id.HairSalon);
        play.Get<MainCamera>().Camera.Object.WorldPosition = salon.Object.WorldPosition;
        play.Paint();
        var empty = ColorOfCushion();
        using var mayPaint = new ManualResetEventSlim();
        var paint = play.Stage.SpriteCache.Paint;
        // Holds back each painting requested from here on until mayPaint is set. This thread sets
        // it only after the step and the photograph, so the painting has to run on another thread,
        // or the test would hang.
        play.Stage.SpriteCache.Paint = (name, scale, draw) =>
        {
            mayPaint.Wait();
            return paint(name, scale, draw);
        };
        play.Seat(Breed.CoCo, salon, level: 2);
        play.Step();
        var meanwhile = ColorOfCushion();
        // Released before the assertion, so that a failure does not leave a painter waiting on the
        // event.
        mayPaint.Set();
        // Compares the green channel alone, with a margin of 9 out of 255. The cast to float
        // selects the overload of Equal that takes a tolerance.
        Assert.Equal(empty.Green, (float)meanwhile.Green, tolerance: 9);

        SKColor ColorOfCushion()
        {
            var pixel = play.PixelOf(salon.GetTouchCollider());
            using var photo = play.Stage.Photograph(SKRectI.Create((int)pixel.X, (int)pixel.Y, 1, 1), Layer.World);
            using var picture = SKBitmap.FromImage(photo);
            return picture.GetPixel(0, 0);
        }
    }

    /// <summary>An object that comes back from the pool keeps nothing of its earlier state.</summary>
    [Fact]
    public void Pooled_objects_keep_no_earlier_state()
    {
        var fresh = Place(Furniture.Id.VendingMachine);
        var before = Look(fresh);
        // From here to the sorter lock, the piece is changed in many ways at once. The NotEqual
        // below proves that Look notices such changes, without which the equality at the end would
        // mean little.
        fresh.ForceSelect();
        fresh.Flip();
        play.Seat(Breed.Corgi, fresh);
        fresh.IsMute = true;
        fresh.PlayNotEditableAnim(0);
        fresh.FadeOut(0);
        fresh.LockSpriteSorterUntilTranslate();
        play.Wait(seconds: .1);
        Assert.NotEqual(before, Look(fresh));
        // Cell and record are fetched before the piece goes back to the pool. The record is later
        // reset and given the same cell, so a difference in the final comparison can only stem
        // from the object.
        var place = fresh.WorldCellIndex;
        var record = fresh.Data;
        fresh.DropToOldBox();
        Assert.False(fresh.Object.IsActive);
        play.Wait(seconds: .1);

        var next = (AttachableFurnitureGameObject)play.Get<Pools>().Spawn(Furniture.Id.VendingMachine)!;
        record.Reset();
        record.WorldCellIndex = place;
        next.SetData(record);
        play.Wait(seconds: .1);
        // The comparison says something about reuse only if the pool really hands out the same
        // object again.
        Assert.Same(fresh, next);
        Assert.Equal(before, Look(next));
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Puts a piece at cell 16, 16 and returns its object. It suits furniture with seats only, as
    /// the cast throws for an object of another type.
    /// </summary>
    private AttachableFurnitureGameObject Place(Furniture.Id id)
    {
        // The park is opened once per test, however many pieces are placed. Subscribing again with
        // the second piece would enter each notice in the log twice.
        if (play.Stage.Find("Park") == null)
        {
            PlayScene.Open(play.Application);
            play.Get<AttachableFurnitureGameObject.AttachCompleteSubject>().Stream.Subscribe(seated => log.Add($"+{seated.PetGO.Breed}"));
            play.Get<AttachableFurnitureGameObject.DetachCompleteSubject>().Stream.Subscribe(left => log.Add($"-{left.PetData.Breed}"));
            play.Wait(seconds: 1.5);
        }
        var record = new Gardener(play.Application).Put(id, 16, 16);
        var placed = (AttachableFurnitureGameObject)play.Get<Pools>().Spawn(id)!;
        placed.SetData(record);
        play.Wait(seconds: .1);
        return placed;
    }

    /// <summary>An object's visible and touchable state.</summary>
    private static string Look(AttachableFurnitureGameObject thing) => string.Join('\n',
    [
        $"{thing.IsFlipped} {thing.IsLock} {thing.IsMute} {thing.IsSelected()} {thing.NumOfAttached} {thing.Object.Scale}",
        $"{thing.IsLockSpriteSorterUntilTranslate()}",
        .. thing.Object.GetBelow<Picture>(alsoInactive: true)
            .Select(picture => $"{picture.Object.Name} {picture.Sprite?.Name} {picture.Tint} {picture.Object.Position} {picture.Object.Rotation}"),
    ]);
}
