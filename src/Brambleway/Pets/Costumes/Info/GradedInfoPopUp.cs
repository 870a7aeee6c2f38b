/*
 * Gives the breed and costume pop-ups a common layout. A subclass looks up its subject and calls
 * Fill, which stacks the picture, adds the grade tag, the details and the source line, and hands
 * them all to the inherited Fill with the colour of the grade.
 */
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The frame of the pop-ups about a breed and a costume: name, picture and grade above, the source below.</summary>
public abstract class GradedInfoPopUp : InfoPopUp
{
    private const float PictureHeight = 640;

    [Inject] private readonly InfoPopUpSorter sorter = null!;

    /// <summary>Empty for a source that has no words.</summary>
    public static string SourceText(Source source) => string.Join(", ", AllWordsOf(source).Select(word => word.Text()));

    /// <summary>
    /// An override must call this one, or the pop-up is not added to the sorter.
    /// </summary>
    protected override void Created()
    {
        base.Created();
        sorter.Add(this);
    }

    protected void Fill(string name, Grade grade, Element ground, Element picture, bool isKnown, Source source, params Element[] details)
    {
        var questionMark = CostumePictures.QuestionMark(150);
        questionMark.Pin = new(.8f, .7f);
        // Later children lie on top: first the ground, then the rays of a Unique grade, the
        // picture, and last the question mark. Keep this order, or the rays would cover the animal
        // or costume.
        var stage = new Layers("Picture") { Height = PictureHeight, Children = [ground] };
        if (grade == Grade.Unique)
            stage.Add(new Rays(Theme.Paper, PictureHeight));
        stage.Add(picture);
        if (!isKnown)
            stage.Add(questionMark);
        var from = SourceLine(SourceText(source));
        // A source without words would leave an empty line, so the line is hidden.
        from.Active = AllWordsOf(source).Length > 0;
        Fill(name, grade.Color, [stage, GradeTag.Build(grade), .. details, from]);
    }

    /// <summary>
    /// Sources without a case here fall through to the inherited WordsOf. SourceText and the check
    /// in Fill both use this method, so text and visibility agree.
    /// </summary>
    private static Language.Id[] AllWordsOf(Source source) => source switch
    {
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
        _ => WordsOf(source),
    };
}
