using Brambleway;
using Engine;

namespace Vesk.UI;

/// <summary>Makes its button open a URL.</summary>
public sealed class GoLink(string link) : Component
{
    [Inject] private readonly ILinks links = null!;

    protected override void Created() => ((Touchable)Object).Clicked = () => links.Open(link);
}
