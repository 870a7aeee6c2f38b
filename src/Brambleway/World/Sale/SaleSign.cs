using Engine;
using Vesk.Animation;

namespace Brambleway;

/// <summary>Stands before land that can be bought, with the price of the next yard.</summary>
public sealed class SaleSign : Clickable
{
    private const float ShowSeconds = .12f;
    private const float SmallScale = .6f;

    [Inject] private readonly AnimationPreset animationPreset = null!;

    private Picture board = null!;
    private Picture shadow = null!;
    private Label amount = null!;

    public void Show(int price)
    {
        var wasShown = !IsLock && Object.Active;
        (Object.Active, IsLock) = (true, false);
        amount.Text = $"{price:N0}";
        if (wasShown)
            return;
        Object.StopTweens();
        Object.Scale = new(SmallScale);
        Object.ScaleTo(1, ShowSeconds);
        Fade(from: 0, to: 1);
    }

    /// <summary>Cannot be touched any more, and fades.</summary>
    public void Hide()
    {
        if (!Object.Active || IsLock)
            return;
        IsLock = true;
        Object.StopTweens();
        Object.ScaleTo(SmallScale, ShowSeconds).OnEnd(() => Object.Active = false);
        Fade(from: 1, to: 0);
    }

    /// <summary>Spins away, since the land is sold.</summary>
    public void Leave()
    {
        if (!Object.Active)
            return;
        IsLock = true;
        animationPreset.HighLightAndHide(board.Object);
        shadow.FadeTo(0, .1f).After(.5f);
    }

    protected override void Created()
    {
        base.Created();
        board = Object.Find("Board").Get<Picture>();
        shadow = Object.Find("Shadow").Get<Picture>();
        amount = (Label)Object.Find("Board/Price/Amount");
    }

    private void Fade(float from, float to)
    {
        var words = (Element)amount.Parent!;
        (board.Alpha, shadow.Alpha, words.Opacity) = (from, from, from);
        board.FadeTo(to, ShowSeconds);
        shadow.FadeTo(to, ShowSeconds);
        words.FadeTo(to, ShowSeconds);
    }
}
