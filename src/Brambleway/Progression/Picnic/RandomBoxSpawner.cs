/*
 * Runs five picnic boxes, each with its own timer, chance, spot and skin. BuildAll makes one
 * spawner object per row, with the hamper as its child, so hiding the hamper leaves the spawner
 * and its timer in place. On the first frame a box returns to its saved position or is spawned
 * anew; after that, each completed timer either spawns or hides it. Taking a reward redraws the
 * box and hides it once nothing is left.
 */
using System.Numerics;
using Art;
using Engine;
using Vesk.Persistence;
using Vesk.Scheduler;
using Vesk.Serializable;
using Vesk.Touch;
using Vesk.Tutorial;
using Vesk.Util;

namespace Brambleway;

/// <summary>Refills one picnic box whenever its timer completes, and puts it into the newest area that the player owns.</summary>
public sealed class RandomBoxSpawner(
    RandomBoxSpawner.Row row, WorldRandomBox box, MemorableTimer timer, SceneObject hamper, Picture picture)
    : Component
{
    /// <summary>
    /// The row id is added, so the boxes take 801 to 805 and no two share an order.
    /// </summary>
    private const int Order = 800;

    /// <summary>How far from its own spot a box may lie.</summary>
    private const float Radius = .12f;

    private const float Cells = 1.6f;

    /// <summary>
    /// The four arrays share one index, which SkinOf takes from the length of this one, so the two
    /// lists in Hampers must match in length and order.
    /// </summary>
    private static readonly Action<Pen>[] Skins = [.. Hampers.PicnicSkins.Select(Grounded)];
    private static readonly Action<Pen>[] OpenedSkins = [.. Hampers.OpenedPicnicSkins.Select(Grounded)];
    private static readonly Action<Pen>[] FloatingSkins = [.. Hampers.PicnicSkins.Select(Afloat)];
    private static readonly Action<Pen>[] OpenedFloatingSkins = [.. Hampers.OpenedPicnicSkins.Select(Afloat)];

    /// <summary>
    /// The ids run from 1 without gaps, since id - 1 picks the spot and the skin. They are also
    /// part of the saved position's key and the timer's name, so a changed id loses the stored
    /// position.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(1, Seconds: 600,  Probability: 100),
        new(2, Seconds: 1500, Probability: 50),
        new(3, Seconds: 2100, Probability: 50),
        new(4, Seconds: 2700, Probability: 50),
        new(5, Seconds: 3300, Probability: 50),
    ];

    [Inject] private readonly Preferences preferences = null!;
    [Inject] private readonly WildlifeArea.Persistence areas = null!;
    [Inject] private readonly LevelContentsScriptableDictionary levelContentsDic = null!;
    [Inject] private readonly TutorialManager tutorialManager = null!;
    [Inject] private readonly SlotRewardAdsDialog dialog = null!;
    [Inject] private readonly Random random = null!;

    private string PositionKey => $"RandomBoxSpawnerPos{row.Id}";

    public static IEnumerable<SceneObject> BuildAll(SpriteCache spriteCache) => Rows.Select(row => Build(row, spriteCache));

    public void Spawn()
    {
        hamper.Active = true;
        box.RefillContents();
        // The areas come in level order, so the last owned one is the newest: with the bench, the
        // statue and the fountain it is the fountain. A player who owns none gets the bench.
        var area = levelContentsDic.GetContents(User.Level.Lv1, User.Level.Lv13).LastOrDefault(areas.IsOwn, WildlifeArea.Id.WindBlowBench);
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        // The square root spreads the boxes evenly over the circle. Half the radius covers a
        // quarter of its area, and a random value of .25 gives just that half, .06; without the
        // root, they would crowd the middle.
        hamper.Position = WildlifeAreaCatalog.BoxPositionOf(area, row.Id - 1) + new Vector2(cos, sin) * Radius * MathF.Sqrt(random.NextSingle());
        // Saved so that FirstFrame can put the box back on the same spot in the next session.
        preferences.Set(PositionKey, Util.SerializeObjToString(new SerializableVector3(hamper.Position)));
        // Comes after the refill and the move, because the skin depends on both the rewards and
        // the position.
        ShowSkin();
    }

    /// <summary>
    /// Only hides the box; its rewards and saved position stay until the next Spawn replaces them.
    /// </summary>
    public void Despawn() => hamper.Active = false;

    protected override void Created()
    {
        Own(timer.OnComplete.Subscribe(_ => OnTimerComplete()));
        box.OnRewardComplete += OnContentsChange;
        hamper.Get<Clickable>().OnClickComplete = () =>
        {
            if (box.IsOpenedRewardRest())
                box.Open();
        };
    }

    protected override void FirstFrame()
    {
        // Until the welcome tutorial is done, each start spawns the box afresh. Later a readable
        // saved position is used instead, and the box is not refilled.
        if (tutorialManager.IsDoneTutorialSequence(TutorialManager.Sequence.Welcome) && ReadPosition() is { } position)
            hamper.Position = position;
        else
            Spawn();
        // Needed for a restored box, which has no fitting skin yet and must be hidden if its
        // rewards are all gone.
        OnContentsChange();
    }

    /// <summary>
    /// Wraps round when there are more rows than skins; with three skins, for example, id 4 would
    /// get the first again.
    /// </summary>
    private static int SkinOf(Row row) => (row.Id - 1) % Skins.Length;

    private static SceneObject Build(Row row, SpriteCache spriteCache)
    {
        var box = new WorldRandomBox(row.Id);
        var timer = new MemorableTimer($"worldRandomBoxSpawner{row.Id}") { Time = row.Seconds };
        var picture = new Picture(SignSprites.InPark(spriteCache, Skins[SkinOf(row)], Cells)) { Order = Order + row.Id };
        var hamper = new SceneObject("RandomBox")
        {
            Components = [new Clickable()],
            Children = [new("Body") { Components = [picture, new HitArea(), new TouchSelectable()] }],
        };
        return new($"RandomBoxSpawner{row.Id}")
        {
            Components = [box, timer, new RandomBoxSpawner(row, box, timer, hamper, picture)],
            Children = [hamper],
        };
    }

    /// <summary>A shadow dark enough to be seen on grass.</summary>
    private static Action<Pen> Grounded(Action<Pen> drawHamper) => pen =>
    {
        pen.Soft(Paths.Oval(3, 41, 45, 9), Tone.Night.Opacity(.4f), 2);
        drawHamper(pen);
    };

    /// <summary>The water hides its lowest part.</summary>
    private static Action<Pen> Afloat(Action<Pen> drawHamper) => pen =>
    {
        // The clip reaches from -60 down to 38, so whatever the hamper draws below that line is
        // cut off. The ripple is drawn outside the clip and stays whole.
        const float waterline = 38;
        pen.Line(Paths.Oval(0, waterline, 44, 6), Tone.White.Opacity(.85f), 2);
        using var above = Paths.Rect(-60, -60, 120, 60 + waterline, 0);
        pen.Inside(above, () => drawHamper(pen));
    };

    /// <summary>
    /// Null stands for a missing position and for one with an infinite or NaN coordinate;
    /// FirstFrame then spawns the box anew.
    /// </summary>
    private Vector2? ReadPosition() =>
        preferences.FindRecord<SerializableVector3>(PositionKey)?.ToVector2() is { } position && float.IsFinite(position.Length()) ? position : null;

    private void OnTimerComplete()
    {
        // While the reward dialog is open, this completion is dropped, so the box is neither
        // refilled nor hidden under the player's hands.
        if (dialog.IsShowing)
            return;
        // A failed roll hides the box even if rewards are left in it. The first row, at 100,
        // spawns each time; the others do so in half of the cases.
        if (random.PercentTrue(row.Probability))
            Spawn();
        else
            Despawn();
    }

    private void OnContentsChange()
    {
        ShowSkin();
        if (!box.IsOpenedRewardRest())
            Despawn();
    }

    /// <summary>The box looks opened as soon as one of its rewards was taken.</summary>
    private void ShowSkin()
    {
        // One slot that is no longer open is enough to switch to the opened skins.
        var isWhole = box.SlotRewards.All(static slot => slot.IsOpen);
        var skins = (isWhole, WildlifeAreaCatalog.IsBoxAfloat(row.Id - 1, hamper.Position)) switch
        {
            (true, false) => Skins,
            (false, false) => OpenedSkins,
            (true, true) => FloatingSkins,
            _ => OpenedFloatingSkins,
        };
        picture.Change(SignSprites.InPark(Stage.SpriteCache, skins[SkinOf(row)], Cells));
    }

    /// <summary>The probability is the percentage of completions after which the box is there.</summary>
    public readonly record struct Row(int Id, int Seconds, int Probability);
}
