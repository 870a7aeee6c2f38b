/*
 * Builds the body of the consent dialog, either for the first question or for the privacy options,
 * which differ in title, picture and last fact. It stores and closes nothing itself: an answer
 * goes to choose, and closing goes to close. The caller opens the body in a dialog and acts on
 * both.
 */
using Art;
using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Asks whether events may be written. Both answers look the same; the stored one has a seal.</summary>
public static class ConsentForm
{
    private const float HeightBesideFacts = 620;

    public static DialogBody Build(bool isOptions, bool? stored, Action<bool> choose, Action close)
    {
        var refuse = Answer("Refuse", Language.Id.ConsentRefuse, false);
        var agree = Answer("Agree", Language.Id.ConsentAgree, true);
        Label.ShareSize(refuse.Label, agree.Label);
        var picture = new Vignette(isOptions ? DiaryIllustrations.Locked : DiaryIllustrations.Writing);
        // Read before any rearrangement changes it, so that the picture can return to this height
        // when the body is no longer wide.
        var usualHeight = picture.Height;
        var body = Windows.Dialog(
            "Container",
            (isOptions ? Language.Id.PrivacyOptions : Language.Id.ConsentTitle).Text(),
            Theme.Go,
            close,
            guest: null,
            picture,
            new Label("Question", Language.Id.ConsentQuestion.Text(), FontSize.Heading),
            new Column("Facts")
            {
                Children =
                [
                    new Fact(Icons.Task, Language.Id.ConsentWhat),
                    new Fact(Icons.Home, Language.Id.ConsentWhere),
                    isOptions ? new Fact(Icons.Clock, Language.Id.ConsentNextStart) : new Fact(Icons.Gear, Language.Id.ConsentChange),
                ],
            },
            new Row("Answers")
            {
                Gap = Gaps.M,
                Height = 128,
                Children = [refuse, agree],
            });
        body.Rearranged = () => picture.Height = body.IsWide ? HeightBesideFacts : usualHeight;
        return body;

        // A stored answer of null equals neither true nor false, so no button gets a seal before
        // the first answer. With false stored, only the refusal has one.
        Button Answer(string name, Language.Id words, bool isGiven) => new(name, words.Text(), Theme.Go)
        {
            Grow = 1,
            Tall = true,
            Clicked = () => choose(isGiven),
            Children = stored == isGiven ? [new Seal()] : [],
        };
    }
}
