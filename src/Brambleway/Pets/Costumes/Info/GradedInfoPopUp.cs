using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>The frame of the pop-ups about a breed and a costume: name, picture and grade above, the source below.</summary>
public abstract class GradedInfoPopUp : StackablePopUp
{
    private const float PictureHeight = 640;

    [Inject] private readonly InfoPopUpSorter sorter = null!;

    private DialogBody? body;

    /// <summary>Empty for a source that has no words.</summary>
    public static string SourceText(Source source) => string.Join(", ", WordsOf(source).Select(word => word.Text()));

    protected override Element Build() => new Layers("Container");

    protected override void Arrive() => body?.Open();

    protected override void Created()
    {
        base.Created();
        Background.Clicked = Hide;
        sorter.Add(this);
    }

    protected void Fill(string name, Grade grade, Element ground, Element picture, bool isKnown, Source source, params Element[] details)
    {
        picture.Silhouette = isKnown ? default : CostumePictures.UnknownColor;
        var stage = new Layers("Picture") { Height = PictureHeight, Children = [ground] };
        if (grade == Grade.Unique)
            stage.Add(new Rays(Theme.Paper, PictureHeight));
        stage.Add(picture);
        if (!isKnown)
            stage.Add(CostumePictures.QuestionMark(170));
        var place = new Label("Words", $"{Language.Id.WhereToFind.Text()}  ·  {SourceText(source)}") { Color = Theme.Hint };
        var from = new Well("Source")
        {
            Active = WordsOf(source).Length > 0,
            Children = [new Row { Gap = Gaps.S, Children = [new Icon(Icons.Map, 64), place] }],
        };
        body?.Destroy();
        body = Windows.Dialog("Body", name, grade.Color, Hide, guest: null, [stage, GradeTag.Build(grade), .. details, from]);
        Container.Add(body);
    }

    private static Language.Id[] WordsOf(Source source) => source switch
    {
        Source.PicnicBox => [Language.Id.GiftBox],
        Source.Event => [Language.Id.Event],
        Source.SilverMembershipGoldMembershipDiamondMembership => [Language.Id.Silver, Language.Id.Gold, Language.Id.DiamondMembership],
        Source.GoldMembershipDiamondMembership => [Language.Id.Gold, Language.Id.DiamondMembership],
        Source.DiamondMembership => [Language.Id.DiamondMembership],
        Source.DailyReward => [Language.Id.DailyReward],
        Source.ChristmasBox => [Language.Id.ChristmasSpecialBox],
        Source.WindBlowBench => [Language.Id.AreaWindBlowBench],
        Source.DogStatue => [Language.Id.AreaDogStatue],
        Source.Fountain => [Language.Id.AreaFountain],
        Source.Gazebo => [Language.Id.AreaGazebo],
        Source.Pond => [Language.Id.AreaPond],
        Source.Busking => [Language.Id.AreaBusking],
        Source.Lake => [Language.Id.AreaLake],
        Source.DecorPointsReward => [Language.Id.DecorPointsReward],
        Source.CostumeShop => [Language.Id.CostumeShop],
        _ => [],
    };
}
