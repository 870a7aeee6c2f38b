using Engine;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Shows what the animals of the park have posted, one after the other.</summary>
public sealed class RandomPost(RandomPost.Post[] posts, Image profileImage, Label nameText, Image contentImage, Label lineText)
    : Component
{
    private const float ShowNextInterval = 3.5f;
    private const float FadeSeconds = .3f;

    [Inject] private readonly Random random = null!;
    [Inject] private readonly SpriteCache spriteCache = null!;

    private int index;
    private Routine? showNext;

    /// <summary>Its picture comes with its card.</summary>
    public void ShowRandomPost() => Show(random.Next(posts.Length));

    protected override void Enabled() => StartRoutine(ref showNext, ShowNextInTurn());

    private IEnumerable<Wait> ShowNextInTurn()
    {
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
