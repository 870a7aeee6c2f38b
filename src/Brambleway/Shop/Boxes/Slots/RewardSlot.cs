using System.Numerics;
using Art;
using Engine;
using SkiaSharp;
using static Brambleway.SlotRewardAdsDialog;

namespace Brambleway;

/// <summary>One of the four slots of the spin.</summary>
public sealed class RewardSlot : Layers
{
    public const float SlotWidth = 200;
    public const float SlotHeight = 256;

    /// <summary>From the stop of the frame until the reward is granted.</summary>
    public const float TakeSeconds = 1;

    private const float StepSeconds = .3f;

    private static readonly SKColor OpenEffectorColor = SKColors.White.WithAlpha(0);
    private static readonly SKColor CloseEffectorColor = new(255, 244, 214, 120);

    private readonly Card ground = new("Ground") { Wide = true, Tall = true };
    private readonly Layers content = new("Content");
    private readonly Drawing effector = new("Effector", (pen, box) => pen.Fill(Bodies.Round(box, 36), SKColors.White));
    private readonly Seal check = new();
    private readonly Label prob = new("Prob") { Pin = new(.5f, 0, 0, -62), Color = Theme.Paper, Rim = Theme.Love.Line(), Wraps = false };

    public RewardSlot(int id)
        : base($"Slot{id}")
    {
        (Width, Height) = (SlotWidth, SlotHeight);
        Children = [ground, content, effector, prob];
    }

    /// <summary>The chance to show under the slot; null shows none.</summary>
    public int? Percent { set => prob.Text = value == null ? "" : $"{value} %"; }

    /// <summary>The check mark on the corner; it lies over the frame, so it is no child of the slot.</summary>
    public Element PlaceCheck()
    {
        var corner = AnchoredPosition + new Vector2(SlotWidth, SlotHeight) / 2;
        check.Name = $"Check of {Name}";
        check.Pin = new(.5f, .5f, corner.X, corner.Y);
        return check;
    }

    public void Bind(SlotReward reward, SlotRewardTable table)
    {
        var amount = table.AmountOf(reward.Id);
        var showsAmount = amount > 1 || reward.IsYarn;
        ground.Color = reward.Reflection?.Color.Light(.35f) ?? (reward.Id == RewardId.Furniture ? Theme.Lawn : Theme.Paper);
        content.ReplaceChildren(new Layers("Picture") { Inset = new(0, showsAmount ? 64 : 8, 0, 0), Children = [table.PictureOf(reward, 150)] });
        if (showsAmount)
            content.Add(new Label("Amount", $"{amount}", FontSize.Heading) { Pin = new(.5f, 0, 0, 22), Wraps = false });
        if (reward.Reflection != null)
            content.Add(new Glint(SlotWidth));
        if (reward.IsFavorite)
            content.Add(new Icon(Icons.Heart, 64) { Name = "Favorite", Pin = new(1, 1, 8, 12) });
        check.StopTweens();
        effector.Tint = reward.IsOpen ? OpenEffectorColor : CloseEffectorColor;
        check.Active = !reward.IsOpen;
    }

    /// <summary>Played when the selection frame passes over it.</summary>
    public void Hop() => content.Punch(.1f, .2f).InRealTime();

    /// <summary>Flashes, pales and gets its check mark.</summary>
    public void FocusAndClose()
    {
        this.Punch(.068f, StepSeconds).InRealTime();
        effector.Tint = OpenEffectorColor;
        effector.TintTo(SKColors.White.Opacity(.9f), StepSeconds).By(static share => MathF.Sin(share * MathF.PI)).InRealTime().OnEnd(Close);
    }

    private void Close()
    {
        effector.TintTo(CloseEffectorColor, StepSeconds).After(.4f).InRealTime();
        check.Scale = new(1);
        check.Punch(.2f, StepSeconds).After(.8f).InRealTime().OnStart(() => check.Active = true);
    }
}
