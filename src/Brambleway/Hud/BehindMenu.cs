namespace Brambleway;

/// <summary>
/// Hides a piece of the HUD while the menu unfolds over it. The menu also publishes its close event when another screen hides it;
/// the piece must not come back then.
/// </summary>
public sealed class BehindMenu
{
    private bool isHidden;

    /// <summary>Adds the events of the menu to the piece's own table, which says whether it is shown after any other event.</summary>
    public bool? IsShownAfter(object happened, bool? isShown, bool comesBack = true)
    {
        if (happened is DropDownMenu.OpenSubject.Event)
            isShown = false;
        else if (happened is DropDownMenu.CloseSubject.Event && isHidden && comesBack)
            isShown = true;
        if (isShown != null)
            isHidden = happened is DropDownMenu.OpenSubject.Event;
        return isShown;
    }
}
