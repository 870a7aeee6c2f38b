using Engine;
using Vesk.Localize;

namespace Vesk.Effect;

/// <summary>Writes an exclamation in the player's language each time that it is shown.</summary>
public sealed class PraiseWord(Praise praise) : Component
{
    [Inject] private readonly Language language = null!;

    protected override void Enabled() => ((Label)Object).Text = praise.In(language.SelectedLanguage);
}
