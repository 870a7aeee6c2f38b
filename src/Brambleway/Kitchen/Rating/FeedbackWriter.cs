using Vesk.Localize;
using Vesk.Tutorial;
using Vesk.Util;
using Kind = Brambleway.Evaluator.FeedBackType;

namespace Brambleway;

/// <summary>Chooses what the guest says about its ice cream.</summary>
public sealed class FeedbackWriter(
    Verdicts verdicts, OrderPad orderPad, TutorialManager tutorialManager, Language language, Random random)
{
    /// <summary>Names one of the deductions, unless the ice cream is perfect or a mess.</summary>
    public string Write(int pureRate, int adsRate, IReadOnlyList<(Kind Type, Language.Id? Name)> deductions)
    {
        if (tutorialManager.IsInSequenceProgress(TutorialManager.Sequence.Welcome))
            return verdicts.GetTutorialText(language.SelectedLanguage);
        var (type, name) = pureRate switch
        {
            Evaluator.PerfectRate => (adsRate > 0 ? Kind.OverFiveHearts : Kind.FiveHearts, null),
            >= 2 => random.GetRandomElement(deductions),
            _ => (Kind.Messy, null),
        };
        var text = verdicts.GetRandomText(type, orderPad.Guest.Species, language.SelectedLanguage, random);
        return name is { } word ? Verdicts.Insert(language.GetTranslated(word), text) : text;
    }
}
