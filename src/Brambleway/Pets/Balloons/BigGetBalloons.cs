namespace Brambleway;

/// <summary>The large "+40" of the kitchen, for tips that are doubled or quintupled.</summary>
public sealed class BigGetBalloons : GetBalloons
{
    protected override float TextSize => FontSize.Shout;
}
