using Brambleway;
using Engine;

namespace Vesk.Engage;

/// <summary>Opens our photo page or our tag, without a reward.</summary>
public sealed class Instagram : Component
{
    [Inject] private readonly LinkSettings settings = null!;
    [Inject] private readonly ILinks links = null!;

    /// <summary>The web address of a tag on the photo network, up to its name.</summary>
    public string PhotoTags { get; set; } = "";

    public string HashTag { get; set; } = "";

    public void OpenPage()
    {
        if (settings.Page != "")
            links.Open(settings.PageAddress);
    }

    public void OpenHashTag()
    {
        if (HashTag != "")
            links.Open(PhotoTags + Uri.EscapeDataString(HashTag));
    }
}
