namespace Brambleway;

/// <summary>Every URL that the game opens. They ship empty, which shows a card in the game instead.</summary>
public sealed class LinkSettings
{
    public string Store { get; set; } = "";

    public string Invitation { get; set; } = "";

    public string PopUp { get; set; } = "";

    /// <summary>The web address of a profile on the photo network, up to its name.</summary>
    public string PhotoProfiles { get; set; } = "";

    public string Page { get; set; } = "";

    public int RewardCloverAmount { get; set; } = 20;

    public string PageAddress => PhotoProfiles + Uri.EscapeDataString(Page);
}
