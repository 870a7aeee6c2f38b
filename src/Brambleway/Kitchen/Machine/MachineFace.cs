/*
 * Picks a face each frame from what the machine, the holder, the maker and the size evaluator
 * report, and shakes the casing during a pour. Created prepares a sprite for each mood; Updated
 * then shows the one that Mood selects.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>The machine's face: it blinks, waits for the pull, strains and trembles as it pours, and judges the result.</summary>
public sealed class MachineFace(SceneObject casing) : Component
{
    private const float BlinkEvery = 3.4f;

    [Inject] private readonly KitchenSprites sprites = null!;
    [Inject] private readonly IceCreamMachine machine = null!;
    [Inject] private readonly IceCreamMachineHolder holder = null!;
    [Inject] private readonly IceCreamMaker maker = null!;
    [Inject] private readonly IceCreamSizeEvaluator sizeEvaluator = null!;

    private Sprite[] faces = [];
    private float time;

    /// <summary>
    /// The first matching arm wins: pouring comes before an ice cream in the making, and that
    /// before an empty hold. When none applies, a blink lasts .13 of every 3.4 seconds: a time of
    /// 3.5 leaves .1 and blinks, 3.6 leaves .2 and is calm.
    /// </summary>
    private MachineArt.Mood Mood => (machine.IsExtracting, maker.MakingIceCream != null, sizeEvaluator.LastResult) switch
    {
        (true, _, IceCreamSizeEvaluator.Result.TooMuch) => MachineArt.Mood.Worried,
        (true, _, _) => MachineArt.Mood.Straining,
        (_, true, IceCreamSizeEvaluator.Result.Pass) => MachineArt.Mood.Proud,
        (_, true, _) => MachineArt.Mood.Worried,
        _ when holder.IsHolding => MachineArt.Mood.Eager,
        _ => time % BlinkEvery < .13f ? MachineArt.Mood.Blinking : MachineArt.Mood.Calm,
    };

    /// <summary>
    /// Updated indexes this array by the mood's number, so the moods have to count up from zero
    /// without gaps.
    /// </summary>
    protected override void Created() =>
        faces = Array.ConvertAll(
            Enum.GetValues<MachineArt.Mood>(), mood => sprites.Get($"Face {mood}", MachineArt.Face(mood), false));

    protected override void Updated(float seconds)
    {
        time += seconds;
        var picture = Object.Get<Picture>();
        var face = faces[(int)Mood];
        // Compared before the sprite is replaced, so a change is punched once; a blink is left
        // out.
        if (picture.Sprite != face && Mood > MachineArt.Mood.Blinking)
            Object.Punch(.12f, .25f);
        picture.Sprite = face;
        casing.Position = new(machine.IsExtracting ? MathF.Sin(time * 62) * .022f : 0, 0);
    }
}
