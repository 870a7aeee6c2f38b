/*
 * Checks where the pointing finger and its caption appear while a novice player goes through the
 * tutorials. Finish and Reach play the steps, and Look is called on the way to measure the hand,
 * the caption and the lit target in the space of the interface. What it finds wrong goes into the
 * shared set of faults, which the tests examine at the end, so one run reports the faults of many
 * steps. Another test watches the finger frame by frame instead and notes the steps in which it
 * shows up too early.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Localize;
using Vesk.Tutorial;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

public sealed class GuidePlacementTests : TutorialTest
{
    /// <summary>
    /// A set, since Look may meet the same fault many times within a step.
    /// </summary>
    private readonly SortedSet<string> faults = [];

    private GuideBubble? Caption => Novice.Guide.Circle.Parent!.Parent!.FindActive("Description") as GuideBubble;

    /// <summary>The front one. What lies behind a dialog may be hidden.</summary>
    private SceneObject Window => Play.Get<Vesk.UI.OverlayList>().Showing is [.., var top] ? top.Object : Play.Find("Screen");

    /// <summary>The paw and the arm.</summary>
    private IEnumerable<Area> Hand
    {
        get
        {
            var mirror = Novice.Guide.Circle.Parent!.Find("Mirror");
            var space = mirror.ToWorld;
            // The pose counts its heights downwards and Area upwards, hence the minus signs.
            return ((PointingHand)mirror.Find("Finger")).Pose.Parts.Select(part => new Area(part.Left, -part.Top, part.Right, -part.Bottom).Transform(space));
        }
    }

    /// <summary>The upper halves of the animals in the park. In the kitchen, and on the map, nobody sees them.</summary>
    private IEnumerable<Area> Faces
    {
        get
        {
            // The animals are seen by the park's camera and the caption by that of the interface.
            // Their areas are carried over into the latter's space, as they could not be compared
            // otherwise. An animal whose middle lies behind the interface is left out.
            var (ui, park) = (Play.Find("UICamera").Get<Camera>(), Play.Find("MainCamera").Get<Camera>());
            return from animal in Play.Stage.Seen.OfType<AnimalView>()
                   where animal.Object.Layer == Layer.World
                   let area = ui.FromCamera(park, animal.WorldExtent)
                   where !Play.Stage.Input.IsOverInterface(ui.WorldToWindow(area.Middle))
                   select area with { Bottom = area.Middle.Y };
        }
    }

    [Theory]
    [InlineData(1600, 900, Sequence.Welcome)]
    [InlineData(1600, 900, Sequence.SnowingCandy)]
    [InlineData(1600, 900, Sequence.BestFriendCoupon)]
    [InlineData(1600, 900, Sequence.Furball)]
    [InlineData(720, 1280, Sequence.Welcome)]
    [InlineData(720, 1280, Sequence.SnowingCandy)]
    [InlineData(720, 1280, Sequence.BestFriendCoupon)]
    [InlineData(720, 1280, Sequence.Furball)]
    public void The_hand_and_its_caption_hide_nothing_of_the_target_and_are_not_cut_off(int width, int height, Sequence sequence)
    {
        Begin(sequence);

        // Its captions are the longest.
        Play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Japanese);
        Play.Stage.View.Resize(width, height);
        Novice.Pours.Enqueue(LetGo.AboveTheBand);
        // Must be set before Finish, which plays the whole sequence.
        Novice.SeesFinger = Look;

        Finish(sequence);

        Assert.Empty(faults);
    }

    /// <summary>The cards below the header are elsewhere, and with them the texts that the hand keeps clear.</summary>
    [Fact]
    public void The_paw_at_the_cross_stays_in_sight_wherever_the_list_is_scrolled()
    {
        Begin(Sequence.Furball);
        Play.Stage.View.Resize(720, 1280);
        Reach(Step.ClickBackButton);
        // The height alternates between 1279 and 1280, so each round differs from the one before
        // and the resize has an effect.
        for (var i = 0; i < 14; i++)
        {
            Play.Stage.Input.Wheel(new(360, 640), -.5f);
            Play.Wait(seconds: .5);

            // Has the hint laid out anew.
            Play.Stage.View.Resize(720, 1279 + i % 2);
            Play.Wait(seconds: .5);
            Look();
        }
        // Other faults that Look gathers here don't matter to this test.
        Assert.DoesNotContain(faults, static fault => fault.Contains("cut off", StringComparison.Ordinal));
    }

    /// <summary>A menu that slides in, or a kitchen that glides on, brings the target a moment after the step has begun.</summary>
    [Theory]
    [InlineData(540, Sequence.Welcome)]
    [InlineData(1600, Sequence.Welcome)]
    [InlineData(540, Sequence.Furball)]
    public void The_finger_does_not_flash_elsewhere_before_it_shows_the_target(int width, Sequence sequence)
    {
        Begin(sequence);
        Play.Stage.View.Resize(width, 900);
        var flashes = new List<Step>();
        var (step, wasShowing, hasPressed) = (Novice.Current, false, false);
        Play.AfterStep = () =>
        {
            var guide = Play.Get<TwoFrameFingerRotateDesGoTouchGuide>();
            // A flash is a finger that was there after the previous step of the game and is gone
            // now, although the tutorial has not moved on and nothing was pressed.
            if (step == Novice.Current && wasShowing && !guide.IsShowing && !hasPressed)
                flashes.Add(step);
            // Once pressed, the finger may vanish. The mark lasts while it stays visible within
            // the same tutorial step, so a finger that shows, presses and hides adds nothing, and
            // the next appearance starts unmarked.
            hasPressed = guide.IsPressing || (hasPressed && guide.IsShowing && step == Novice.Current);
            (step, wasShowing) = (Novice.Current, guide.IsShowing);
        };

        Finish(sequence);

        Assert.Empty(flashes);
    }

    /// <summary>
    /// The union equals the window just when the area adds nothing to it.
    /// </summary>
    private static bool IsInside(Area area, Area window) => window.Union(area) == window;

    /// <summary>
    /// The box of the written text, not of the label, which may be far larger. A text size of 40 at
    /// scale 1 gives a height of 28.
    /// </summary>
    private static Area BoundsOf(Label text) =>
        Area.Around(text.WorldArea.Middle, new Vector2(text.TextWidth, text.TextSize * .7f) * text.ToWorld.M11);

    /// <summary>
    /// Lists a parent before its children. A hidden or fully transparent element is skipped with
    /// all that it contains.
    /// </summary>
    private static IEnumerable<SceneObject> Below(SceneObject parent) => parent.Children
        .Where(child => child is Element { Active: true, Opacity: > 0 } and not GuideBubble)
        .SelectMany(child => Below(child).Prepend(child));

    private void Look()
    {
        // A box that waits to be opened has a finger of its own.
        if (Play.Get<FurnitureBoxPopUp>().IsShowing)
            return;
        var light = (Spotlight)Play.Find(nameof(Spotlight));
        var target = light.Target.Transform(light.ToWorld);
        var covers = Hand.ToList();
        // The paw comes first among the parts. The arm may reach beyond the edge.
        Check(!IsInside(covers[0], light.WorldArea), "the paw is cut off");
        if (Caption is { } caption)
        {
            covers.Add(caption.WorldArea);
            Check(!IsInside(caption.WorldArea, light.WorldArea), "the caption is cut off");
            Check(caption.WorldArea.Overlaps(target), "the caption covers the target");
            var headings = Below(Window).OfType<ShopSection>().SelectMany(section => Below(section.Heading)).OfType<Label>();
            // Headings, pictures and faces are checked in landscape. In portrait the caption may
            // cover them.
            Check(Play.Stage.View.IsLandscape && headings.Any(heading => BoundsOf(heading).Overlaps(caption.WorldArea)), "the caption covers a heading");
            var pictures = Below(Window).OfType<Card>().SelectMany(Below).OfType<Photo>();
            Check(
                Play.Stage.View.IsLandscape && pictures.Any(picture => picture.WorldArea.Overlaps(caption.WorldArea)),
                "the caption covers a picture");
            Check(Play.Stage.View.IsLandscape && Faces.Any(face => face.Overlaps(caption.WorldArea)), "the caption covers a face");
        }
        // A text belongs to the target when its middle lies within it. Neither the hand nor a
        // caption may touch it.
        foreach (var text in Below(Window).OfType<Label>().Where(text => text.Length > 0 && target.Contains(text.WorldArea.Middle)))
            Check(covers.Exists(cover => cover.Overlaps(BoundsOf(text))), $"\"{text.Text}\" is hidden");
        foreach (var lit in Lit())
            Check(!TakesClicks(lit), $"{lit.Name} is lit, but takes no click everywhere");
    }

    private IEnumerable<Element> Lit()
    {
        var hints = Play.Get<ScreenHints>();
        // A drag has no single thing to click, so it yields nothing, as does a step without a
        // hint.
        return hints.For(Novice.Current) is { IsDrag: false } hint ? hints.TargetOf(hint).Shapes.OfType<Element>() : [];
    }

    /// <summary>In its middle and near its four sides.</summary>
    private bool TakesClicks(Element lit)
    {
        var (area, camera) = (lit.WorldArea, Play.Find("UICamera").Get<Camera>());
        // The offsets are shares of the size: a button 100 wide is probed at 10, 50 and 90. At all
        // five points the area that takes the click must belong to the lit element itself, not to
        // something above it.
        Vector2[] sides = [default, new(.4f, 0), new(-.4f, 0), new(0, .4f), new(0, -.4f)];
        return Array.TrueForAll(sides, side =>
            Play.Stage.Input.AreaAt(camera.WorldToWindow(area.Middle + side * area.Size))?.Object == lit);
    }

    /// <summary>
    /// Takes the condition that is wrong, not the one that is wanted.
    /// </summary>
    private void Check(bool isFault, string what)
    {
        if (isFault)
            faults.Add($"{Novice.Current}: {what}");
    }
}
