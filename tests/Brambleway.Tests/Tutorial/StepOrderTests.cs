/*
 * Compares the order of step changes and game events with a stored list for each sequence.
 * OpenScene puts a Recorder into the scene, which subscribes to the subjects and notes each event
 * with the number of its frame. The novice then plays the sequence, with detours in the first
 * tutorial, and the frames in which a step changed are compared line by line. The recorder exists
 * only once the scene has been built, so it can be read only after Begin.
 */
using System.Text.RegularExpressions;
using Engine;
using Player;
using R3;
using Vesk.Event;
using Vesk.Tutorial;
using Vesk.UI;
using Sequence = Vesk.Tutorial.TutorialManager.Sequence;
using Step = Vesk.Tutorial.TutorialManager.Tutorial;

namespace Brambleway.Tests;

/// <summary>
/// Publishing is synchronous, so some listeners ask for the step while an event is published. They depend on whether it has changed
/// by then.
/// </summary>
public sealed class StepOrderTests : TutorialTest
{
    private Recorder recorder = null!;

    [Theory]
    [InlineData(Sequence.Welcome)]
    [InlineData(Sequence.MoreContentDev1)]
    [InlineData(Sequence.InstallMoreFurniture)]
    [InlineData(Sequence.SnowingCandy)]
    [InlineData(Sequence.BestFriendCoupon)]
    [InlineData(Sequence.Furball)]
    public void Each_step_changes_before_or_after_the_same_events(Sequence sequence)
    {
        // The lists lie beside the test assembly, one for each sequence, so a new case in the
        // theory needs its own text file there.
        var stored = File.ReadAllLines(Path.Combine(AppContext.BaseDirectory, "Tutorial", "StepOrder", $"{sequence}.txt"));
        Novice.Pours.Enqueue(LetGo.AboveTheBand);
        Begin(sequence);
        var detours = sequence == Sequence.Welcome ? Detours() : [];

        Novice.FollowUntil(() =>
        {
            // Remove both finds the detour and takes it out, so each runs once. The detour leads
            // back to an earlier step, and the same step comes round again; without the removal
            // the novice would go in circles.
            if (Novice.Guide.IsPressing && detours.Remove(Novice.Current, out var detour))
                detour();
            return Tutorials.IsDoneTutorialSequence(sequence);
        });

        // Shows that each detour was really taken, since one whose step never came up while the
        // finger was pressing would still be here.
        Assert.Empty(detours);
        Assert.Equal(stored, recorder.Lines.Select(WithoutPrize));
    }

    /// <summary>Chance decides whether a special box holds an animal or a piece of furniture.</summary>
    private static string WithoutPrize(string line) => Regex.Replace(line, " > Overlay.Show (Pet|Furniture)BoxPopUp.*", "");

    /// <summary>Between the interface, which listens to most events, and the opening.</summary>
    protected override void OpenScene()
    {
        var scene = PlayScene.Build(Play.Application);
        scene.Root.Add(new SceneObject("Recorder") { Components = [recorder = new()] });
        // The recorder has just been added as the last child. With six children it moves from
        // index 5 to 4, so the child that was last now follows it. This has to happen before the
        // scene is shown.
        scene.Root.Children[^1].SiblingIndex = scene.Root.Children.Count - 2;
        scene.Show();
    }

    /// <summary>What sends the first tutorial back a step.</summary>
    private Dictionary<Step, Action> Detours() => new()
    {
        [Step.ClickPlaceButton] = () => Play.Tap("OldBox"),
        [Step.ClickBenchButton] = Play.Stage.Input.PressBack,
        [Step.AddSprinkleToCone] = () => Play.Tap("Cabinet/SprinklesDrawer"),
        [Step.AddDogSnackToCone] = () => Play.Tap("Cabinet/SprinklesDrawer"),
    };

    /// <summary>Writes a line for each frame in which a step changes.</summary>
    private sealed class Recorder : Component
    {
        private readonly List<(long Frame, string Entry, bool IsStep)> entries = [];

        /// <summary>
        /// Grouping keeps the order in which entries were noted. A frame with an Overlay.Hide entry
        /// followed by a step gives one line with the two joined by " &gt; ", while a frame with
        /// events but no step gives none.
        /// </summary>
        public IEnumerable<string> Lines => entries.GroupBy(entry => entry.Frame)
            .Where(frame => frame.Any(entry => entry.IsStep))
            .Select(frame => string.Join(" > ", frame.Select(entry => entry.Entry)));

        protected override void Created()
        {
            // Only these entries are marked as steps. The end of a sequence, noted below,
            // therefore shows up only if a step changes in the same frame.
            Own(Get<TutorialManager.ChangeSubject>().Stream.Subscribe(step => Note($"{step}", isStep: true)));
            Own(Get<TutorialManager.DoneSubject>().Stream.Subscribe(sequence => Note($"{sequence} is done")));
            Hear<Overlay.ShowSubject, Overlay.ShowSubject.Event>(shown => shown.Obj.GetType().Name);
            Hear<Overlay.HideSubject, Overlay.HideSubject.Event>(hidden => hidden.Obj.GetType().Name);
            Hear<World.TransitSubject, World.TransitSubject.Event>();
            Hear<Areas.MoveSubject, Areas.MoveSubject.Event>();
            Hear<ContextMenus.ContextMenuChangeSubject, ContextMenu?>(menu => menu?.Object.Name);
            Hear<SelectSubject, SelectSubject.Event>(selected => selected.Obj.Name);
            Hear<DeselectSubject, DeselectSubject.Event>(deselected => deselected.Obj.Name);
            Hear<BaseEditor.TransitSubject, BaseEditor.TransitSubject.Event>();
            Hear<BaseEditor.TabChangeSubject, EditorTab?>(tab => tab?.GetType().Name);
            Hear<Furniture.CreateSubject, Furniture.CreateSubject.Event>();
            Hear<Shop.OpenSubject, Shop.OpenSubject.Event>();
            Hear<Shop.CloseSubject, Shop.CloseSubject.Event>();
            Hear<IGuest.TakingOrderSubject, IGuest.TakingOrderSubject.Event>();
            Hear<Kitchen.TransitSubject, Kitchen.TransitSubject.Event>();
            Hear<Kitchen.TransitCompleteSubject, Kitchen.TransitCompleteSubject.Event>();
            Hear<Kitchen.ScrollViewSnapCompleteSubject, Station>(station => $"{station}");
            Hear<ConeStand.ConeSelectedSubject, ConeStand.ConeSelectedSubject.Event>();
            Hear<IceCreamMachineHolder.HoldIceCreamSubject, IceCreamMachineHolder.HoldIceCreamSubject.Event>();
            Hear<IceCreamMachineHandle.RotateHandleEndSubject, IceCreamMachineHandle.RotateHandleEndSubject.Event>();
            Hear<TrashCan.PutTrashSubject, TrashCan.PutTrashSubject.Event>();
            // When no drawer is open the text is empty, and the trimming in Hear leaves the bare
            // name of the event.
            Hear<ToppingDrawers.OpenedToppingDrawerChangeSubject, ToppingDrawer?>(drawer => $"{drawer?.Topping}");
            Hear<IceCreamMaker.AddToppingSubject, IceCreamMaker.AddToppingSubject.Event>();
            Hear<Paw.TakeIceCreamSubject, Paw.TakeIceCreamSubject.Event>();
            Hear<CostumeShop.OpenSubject, CostumeShop.OpenSubject.Event>();
            Hear<CostumeShop.CloseSubject, CostumeShop.CloseSubject.Event>();
            Hear<DropDownMenu.OpenSubject, DropDownMenu.OpenSubject.Event>();
            Hear<Closet.OpenSubject, Closet.OpenSubject.Event>();
            Hear<CostumeElement.ClickSubject, CostumeElement>();
        }

        private T Get<T>() => Object.Scene!.Container.Get<T>();

        private void Hear<TSubject, TEvent>(Func<TEvent, string?>? describe = null)
            where TSubject : Vesk.Event.Subject<TEvent>
        {
            // Overlay.ShowSubject becomes "Overlay.Show". A subject that is not nested has no
            // declaring type, so SelectSubject first gives ".Select" and then loses its dot. The
            // split cuts the arity mark from the name of a generic declaring type. The stored
            // lists contain these names, so renaming a subject changes them.
            var name = $"{typeof(TSubject).DeclaringType?.Name.Split('`')[0]}.{typeof(TSubject).Name}".Replace("Subject", "").TrimStart('.');
            Own(Get<TSubject>().Stream.Subscribe(happened => Note($"{name} {describe?.Invoke(happened)}".TrimEnd())));
        }

        private void Note(string entry, bool isStep = false) => entries.Add((Stage.Clocks.Frames.GetFrameCount(), entry, isStep));
    }
}
