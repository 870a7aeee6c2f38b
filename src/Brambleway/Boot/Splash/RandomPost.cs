using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shows what the animals of the park have posted, one after the other, from a random one on.</summary>
/// <param name="postsIn">Those of winter, or those of summer.</param>
public sealed class RandomPost(
    Func<bool, RandomPost.Post[]> postsIn, Image profileImage, Label nameText, Image contentImage, Label lineText)
    : Component
{
    private const float ShowNextInterval = 3.5f;
    private const float FadeSeconds = .3f;

    [Inject] private readonly Random random = null!;
    [Inject] private readonly SpriteCache spriteCache = null!;
    [Inject] private readonly Season season = null!;

    private Post[] posts = [];
    private int index;
    private Routine? showNext;

    protected override void Enabled() => StartRoutine(ref showNext, ShowInTurn());

    private IEnumerable<Wait> ShowInTurn()
    {
        // The season is known from the first frame on.
        yield return Wait.NextFrame;
        posts = postsIn(season.IsWinter);
        Show(random.Next(posts.Length));
        while (true)
        {
            yield return Wait.RealSeconds(ShowNextInterval);
            Show((index + 1) % posts.Length);
            contentImage.Opacity = 0;
            contentImage.FadeTo(1, FadeSeconds).InRealTime();
        }
    }

    /// <summary>The next post's picture is painted in advance, so that no post appears empty.</summary>
    private void Show(int shown)
    {
        index = shown;
        var post = posts[shown];
        profileImage.Sprite = post.Profile;
        nameText.Text = post.Name.Text();
        contentImage.Sprite = post.Content;
        contentImage.Opacity = 1;
        lineText.Text = post.Line.Text();
        var next = posts[(shown + 1) % posts.Length];
        spriteCache.Request(next.Profile);
        spriteCache.Request(next.Content);
    }

    public sealed record Post(Sprite Profile, Language.Id Name, Sprite Content, Language.Id Line);
}
