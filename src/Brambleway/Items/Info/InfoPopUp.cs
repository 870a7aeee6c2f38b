using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>The base of the pop-ups about an item, a breed and a costume. A tap beside it closes it.</summary>
public abstract class InfoPopUp : StackablePopUp
{
    private DialogBody? body;

    protected override Element Build() => new Layers("Container");

    protected override void Arrive() => body?.Open(grows: false);

    protected override void Created()
    {
        base.Created();
        Background.Clicked = Hide;
    }

    /// <summary>Replaces the whole dialog.</summary>
    protected DialogBody Fill(string title, SKColor color, params Element[] content)
    {
        body = Windows.Dialog("Body", title, color, Hide, guest: null, content);
        Container.ReplaceChildren(body);
        return body;
    }

    protected static Row SourceLine(string places) => new("Source")
    {
        Gap = Gaps.S,
        Children = [new Icon(Icons.Map, 64), new Label("Words", $"{Language.Id.WhereToFind.Text()}  ·  {places}") { Color = Theme.Hint }],
    };

    /// <summary>The words for the sources that items have; empty for those without words.</summary>
    protected static Language.Id[] WordsOf(Source source) => source switch
    {
        Source.FurnitureBox => [Language.Id.FurnitureBox],
        Source.PicnicBox => [Language.Id.GiftBox],
        Source.Event => [Language.Id.Event],
        Source.FurnitureBoxAndPicnicBox => [Language.Id.FurnitureBox, Language.Id.GiftBox],
        Source.SilverMembershipGoldMembershipDiamondMembership => [Language.Id.Silver, Language.Id.Gold, Language.Id.DiamondMembership],
        Source.GoldMembershipDiamondMembership => [Language.Id.Gold, Language.Id.DiamondMembership],
        Source.DiamondMembership => [Language.Id.DiamondMembership],
        Source.DailyReward => [Language.Id.DailyReward],
        _ => [],
    };
}
