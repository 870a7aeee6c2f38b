using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The sign at the end of the friendship bar that names the goal.</summary>
public sealed class GoalText : Component
{
    public const string Friend = "friend";

    /// <summary>"friend", or "Lv.2" to "Lv.6". Any other text changes nothing.</summary>
    public string? Text
    {
        set
        {
            if (value is Friend or "Lv.2" or "Lv.3" or "Lv.4" or "Lv.5" or "Lv.6")
                ((Label)Object).Text = value == Friend ? Language.Id.GoalFriend.Text() : value;
        }
    }
}
