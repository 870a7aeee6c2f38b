using Brambleway;
using Engine;

namespace Vesk.Engage;

/// <summary>Opens our photo page or our tag, without a reward.</summary>
public sealed class Instagram : Component
{
    [Inject] private readonly LinkSettings settings = null!;
    [Inject] private readonly ILinks links = null!;

    public void OpenPage()
    {
        if (settings.Page != "")
            links.Open(settings.PageAddress);
    }

    public void OpenHashTag()
    {
        if (settings.HashTag != "")
            links.Open(settings.PhotoTags + Uri.EscapeDataString(settings.HashTag));
    }
}
