/*
 * Disturbs the tutorials with input that they did not ask for and checks that the novice still
 * reaches the end. FollowToTheEnd plays the sequence and calls the given action again and again
 * while it is in progress; both tests act only on the first visit to a step. One draws its deeds
 * from a seeded random source, the other works through resizing, minimising, back, a drag and a
 * click on each other area. Every deed is logged, and the last ten are added to the message when
 * the novice gets stuck.
 */
using System.Numerics;
using Engine;
using Player;
using Vesk.Localize;
using Vesk.UI;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>A player who does everything else first must still be led to the end.</summary>
public sealed class StrayingTests : TutorialTest
{
    private readonly List<string> deeds = [];
    /// <summary>
    /// Set from the seed before the sequence begins. Waiting times, deeds and pixels all draw from
    /// it in turn, so one more draw anywhere changes what each seed plays.
    /// </summary>
    private Random random = null!;

    [Theory]
    [InlineData(Sequence.Welcome, 0)]
    [InlineData(Sequence.Welcome, 1)]
    [InlineData(Sequence.Welcome, 5)]
    [InlineData(Sequence.Welcome, 206)]
    [InlineData(Sequence.MoreContentDev1, 0)]
    [InlineData(Sequence.InstallMoreFurniture, 0)]
    [InlineData(Sequence.SnowingCandy, 0)]
    [InlineData(Sequence.BestFriendCoupon, 1)]
    [InlineData(Sequence.Furball, 0)]
    [InlineData(Sequence.Furball, 1)]
    [InlineData(Sequence.Furball, 2029)]
    public void Stray_input_at_every_step_leads_to_no_dead_end(Sequence sequence, int seed)
    {
        random = new(seed);
        Begin(sequence);
        var visited = new HashSet<Step>();
        FollowToTheEnd(sequence, () =>
        {
            if (visited.Add(Novice.Current))
                Stray();
        });
    }

    [Theory]
    [InlineData(Sequence.Welcome)]
    [InlineData(Sequence.MoreContentDev1)]
    [InlineData(Sequence.InstallMoreFurniture)]
    [InlineData(Sequence.SnowingCandy)]
    [InlineData(Sequence.BestFriendCoupon)]
    [InlineData(Sequence.Furball)]
    public void Every_other_input_at_every_step_leads_to_no_dead_end(Sequence sequence)
    {
        Novice.Pours.Enqueue(LetGo.AboveTheBand);
        Novice.ClicksTwice = true;
        Begin(sequence);
        var visited = new HashSet<Step>();
        FollowToTheEnd(sequence, () =>
        {
            // The order of the conditions matters: a step is marked as visited only when the game
            // waits for the player. Otherwise a step first seen during a transition would be used
            // up without a deed.
            if (IsWaitingForPlayer() && visited.Add(Novice.Current))
                TryEverythingElse(Novice.Current);
        });

        // The other steps pass by themselves.
        Assert.All(StepsOf(sequence).Except(visited), step => Assert.Matches("^(Done|MoveToKitchen)", $"{step}"));
    }

    private void FollowToTheEnd(Sequence sequence, Action stray)
    {
        try
        {
            Novice.FollowUntil(() =>
            {
                if (Tutorials.IsInSequenceProgress(sequence))
                    stray();
                return Tutorials.IsDoneTutorialSequence(sequence);
            });
        }
        catch (TimeoutException failure)
        {
            Assert.Fail($"{failure.Message}\n{string.Join('\n', deeds.TakeLast(10))}");
        }
    }

    private bool IsWaitingForPlayer() =>
        Novice.Guide.IsShowing || Play.Get<NPCMessageBox>().IsShowing || Play.Get<GetItemNotifier>().IsShowing;

    /// <summary>After each action the novice closes what it opened, so that the next one starts at the same step.</summary>
    private void TryEverythingElse(Step step)
    {
        Play.Paint();
        foreach (var (name, deed) in OtherDeeds())
        {
            deeds.Add($"{step}: {name}");
            deed();
            Play.Wait(seconds: .3);
            // A deed may lead to a new step, which ends the round because the remaining deeds
            // belonged to the old one. Otherwise the novice goes on until the game waits for the
            // player again and the quit dialog, which also shows a message, is gone.
            Novice.FollowUntil(() => Novice.Current != step || (IsWaitingForPlayer() && !Play.Get<AndroidQuitDialog>().IsShowing));
            if (Novice.Current != step)
                return;
        }
    }

    /// <summary>
    /// The iterator is lazy, so each part runs only after the deeds before it. The areas to click
    /// are therefore looked up in the window as already resized.
    /// </summary>
    private IEnumerable<(string Name, Action Do)> OtherDeeds()
    {
        var isSpanish = deeds.Count % 2 == 0;
        yield return ("resized", () => Resize(isSpanish ? 420 : 900, isSpanish));
        yield return ("minimised", Minimise);
        yield return ("back", Play.Stage.Input.PressBack);
        yield return ("dragged", () => Play.Drag(PixelAt(new(.5f, .45f)), PixelAt(new(.55f, .3f))));
        // Without a finger this is null, and the filter below then leaves out the pixels that meet
        // no area.
        var asked = Novice.Guide.IsShowing ? Play.Stage.Input.AreaAt(Novice.FingerPixel) : null;
        // The centres of 18 by 32 cells, 576 pixels in all, spread evenly over the view.
        var grid = from x in Enumerable.Range(0, 18) from y in Enumerable.Range(0, 32) select PixelAt(new((x + .5f) / 18, (y + .5f) / 32));
        // Pixels are grouped by the area they meet, and the middle one of each group is clicked,
        // such as the third of five. The array fixes the targets before the first click can change
        // the screen.
        foreach (var pixels in grid.GroupBy(Play.Stage.Input.AreaAt).Where(pixels => pixels.Key != asked).DistinctBy(pixels => pixels.Key?.Object.Path).ToArray())
            yield return ($"clicked {pixels.Key?.Object.Path}", () => Play.TapAt(pixels.ElementAt(pixels.Count() / 2)));
    }

    private void Minimise()
    {
        Play.Stage.Tell(ApplicationEvent.Paused);
        Play.Calendar.Advance(TimeSpan.FromMinutes(3));
        Play.Stage.Tell(ApplicationEvent.Resumed);
    }

    private void Resize(int width, bool isSpanish)
    {
        Play.Stage.View.Resize(width, 960);
        Play.Application.Get<Language>().ChangeLanguage(isSpanish ? SystemLanguage.Spanish : SystemLanguage.Korean);
    }

    private void Stray()
    {
        Play.Paint();
        Play.Step(random.Next(2) * 30);
        for (var i = 0; i < 8; i++)
        {
            // Read before the deed, which may itself change the step.
            var step = Novice.Current;
            deeds.Add($"{step}: {Deed()}");
            // Waits 0 to 38 frames. At least one time in three it is 0, so some inputs follow each
            // other within the same frame.
            Play.Step(random.Next(3) * random.Next(20));
        }
    }

    private string Deed()
    {
        // Of 40 equal chances 3 go to back, 1 to minimising, 1 to resizing, 8 to dragging, 7 to a
        // double click and 20 to a single one.
        var kind = random.Next(40);
        var pixel = AnyTarget();
        // Looked up before the deed, since a click may remove what it hits.
        var met = Play.Stage.Input.AreaAt(pixel)?.Object.Path;
        switch (kind)
        {
            case < 3:
                Play.Stage.Input.PressBack();
                return "back";
            case 3:
                Minimise();
                return "minimised";
            case 4:
                Resize(random.Next(400, 1200), isSpanish: random.Next(2) == 0);
                return "resized";
            case < 13:
                Play.Drag(pixel, random.Next(2) == 0 ? AnyTarget() : AnyPixel(), seconds: random.NextDouble() * .5);
                return $"dragged {met}";
            default:
                for (var clicks = kind < 20 ? 2 : 1; clicks > 0; clicks--)
                    Play.TapAt(pixel);
                return $"clicked {met}";
        }
    }

    /// <summary>
    /// A share of 0 to 1 in each direction, so (.5, .5) is the middle of the view wherever its
    /// corner lies.
    /// </summary>
    private Vector2 PixelAt(Vector2 share) => Play.Stage.View.Corner + Play.Stage.View.Size * share;

    private Vector2 AnyPixel() => PixelAt(new(random.NextSingle(), random.NextSingle()));

    /// <summary>Each thing that can be clicked now is as likely as any other, whatever its size.</summary>
    private Vector2 AnyTarget()
    {
        // Of 250 random pixels the first in each area is kept. A background met 200 times counts
        // once, just like a button met once; a very small thing may be missed in a given draw.
        var targets = Enumerable.Range(0, 250).Select(_ => AnyPixel()).DistinctBy(Play.Stage.Input.AreaAt).ToArray();
        return targets[random.Next(targets.Length)];
    }
}
