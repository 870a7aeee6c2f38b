/*
 * Drives a stage frame by frame and checks when routines and delayed calls of a component go on,
 * end or replace each other. Worker opens the component's routine methods to the tests and counts
 * finished routines in Done and delayed calls in Calls. Nothing here waits for real time: a test
 * starts work on the worker, runs frames and reads the counters.
 */
using Engine;
using Microsoft.Extensions.Time.Testing;
using Player;
using R3;

namespace Brambleway.Tests;

public sealed class RoutineTests : IDisposable
{
    private readonly Stage stage;
    private readonly Worker worker = new();

    public RoutineTests()
    {
        var container = new Container();
        stage = new Stage(container, new MemoryWindow(), new FakeTimeProvider());
        stage.Show(container, new SceneObject("Scene") { Children = [new("Worker") { Components = [worker] }] });
        // One frame runs before each test, so the worker already lives in a running scene when it
        // starts its first routine.
        stage.Frame();
    }

    /// <summary>Tenths of a second are inexact as floats, but are whole numbers of frames.</summary>
    public static TheoryData<Wait, int> Waits => new()
    {
        { Wait.NextFrame, 1 },
        { Wait.EndOfFrame, 1 },
        { Wait.Frames(5), 5 },
        { Wait.Seconds(.1f), 6 },
        { Wait.Seconds(.3f), 18 },
        { Wait.RealSeconds(.6f), 36 },
        { Wait.RealSeconds(7), 420 },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void A_wait_lasts_its_frames(Wait wait, int expected)
    {
        // The rounds begin at different times on the clock, so a rounding error that shows up only
        // at some start times is caught as well. At 60 frames a second .1 seconds must be 6 frames
        // in every round.
        for (var round = 0; round < 7; round++)
        {
            worker.Work(wait);
            var frames = 0;
            // Done exceeds round as soon as this round's routine has ended; the limit of 1000
            // keeps a routine that never ends from hanging the test.
            for (; worker.Done <= round && frames < 1000; frames++)
                stage.Frame();
            Assert.Equal(expected, frames);
            stage.Frame();
        }
    }

    [Fact]
    public void A_routine_that_waits_for_another_resumes_in_the_frame_in_which_that_ends()
    {
        worker.WorkAfter(Wait.Frames(3));
        Frames(2);
        Assert.Equal(0, worker.Done);
        Frames(1);
        // The third frame ends the inner routine and the outer one with it, and each adds one to
        // Done.
        Assert.Equal(2, worker.Done);
    }

    [Fact]
    public void Routines_end_with_their_component_and_calls_go_on()
    {
        worker.Work(Wait.Seconds(.5f));
        worker.CallIn(seconds: .5f);
        // Ends the running routine, while the delayed call survives. The routine started next, on
        // the inactive object, must not finish either.
        worker.Object.Active = false;
        worker.Work(Wait.NextFrame);
        Frames(60);
        Assert.Equal((0, 1), (worker.Done, worker.Calls));

        worker.Object.Active = true;
        // The condition switches the component off and then holds, yet the routine must not go on
        // to count itself.
        worker.Work(Wait.Until(worker.SwitchOff));
        worker.CallIn(seconds: .5f);
        // Replaces the call of the line before, as both name the same method, so Calls rises only
        // from 1 to 2.
        worker.CallIn(seconds: .1f);
        Frames(60);
        Assert.Equal((0, 2), (worker.Done, worker.Calls));
    }

    [Fact]
    public void Calls_to_methods_of_one_name_do_not_replace_each_other()
    {
        // Two objects with the same method: calls are told apart by object and method, so only the
        // second call to window replaces an earlier one.
        var (door, window) = (new Shutter(), new Shutter());
        worker.CallIn(door.Close, seconds: .1f);
        worker.CallIn(window.Close, seconds: .1f);
        worker.CallIn(window.Close, seconds: .2f);
        Frames(30);
        Assert.Equal((1, 1), (door.Closings, window.Closings));
    }

    [Fact]
    public void A_slot_keeps_the_routine_that_the_first_step_of_another_has_started()
    {
        worker.WorkAgainInSlot();
        // StepsInSlot has already ended here. Had its start put the finished routine into the slot
        // afterwards, the inner one would be lost and this would be false.
        Assert.True(worker.IsSlotRunning);
        Frames(3);
        Assert.Equal(1, worker.Done);
        Assert.False(worker.IsSlotRunning);
    }

    [Fact]
    public void A_failing_condition_ends_its_routine_alone()
    {
        var told = new List<string>();
        // R3 keeps this handler for the whole process, not for one stage.
        ObservableSystem.RegisterUnhandledExceptionHandler(exception => told.Add(exception.Message));
        worker.Work(Wait.Until(() => throw new InvalidOperationException("no door")));
        worker.Work(Wait.Frames(2));
        Frames(3);
        // The message is preceded by the path of the object and the name of the component.
        Assert.Equal(["Scene/Worker, Worker: no door"], told);
        Assert.Equal(1, worker.Done);
    }

    public void Dispose() => stage.Dispose();

    private void Frames(int count)
    {
        for (var i = 0; i < count; i++)
            stage.Frame();
    }

    private sealed class Shutter
    {
        public int Closings { get; private set; }

        public void Close() => Closings++;
    }

    private sealed class Worker : Component
    {
        private Routine? slot;

        public int Done { get; private set; }

        public int Calls { get; private set; }

        public bool IsSlotRunning => slot is { IsRunning: true };

        public Routine Work(Wait wait) => StartRoutine(Steps(wait));

        public void WorkAfter(Wait wait) => StartRoutine(StepsAfter(wait));

        public void WorkAgainInSlot() => StartRoutine(ref slot, StepsInSlot());

        public void CallIn(float seconds) => CallLater(Call, seconds);

        public void CallIn(Action method, float seconds) => CallLater(method, seconds);

        public bool SwitchOff()
        {
            On = false;
            return true;
        }

        private void Call() => Calls++;

        private IEnumerable<Wait> StepsAfter(Wait wait)
        {
            // A started routine can itself be yielded as a wait.
            yield return Work(wait);
            Done++;
        }

        /// <summary>Ends without a wait.</summary>
        private IEnumerable<Wait> StepsInSlot()
        {
            StartRoutine(ref slot, Steps(Wait.Frames(3)));
            yield break;
        }

        private IEnumerable<Wait> Steps(Wait wait)
        {
            yield return wait;
            // Reached only if the wait is over and the routine was not ended before.
            Done++;
        }
    }
}
