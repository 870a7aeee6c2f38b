/*
 * A row of portrait, name, heart and friendship bar on a plate that it paints itself. The
 * constructor adds the children once, and Show only replaces their contents, so one tag can serve
 * one animal after another.
 */
using Art;
using Engine;

namespace Brambleway;

/// <summary>The face and the name of the selected animal, and how far its friendship has come.</summary>
public sealed class GuestTag : Row
{
    private const float PortraitSize = 84;

    private readonly Surface surface;
    private readonly Image portrait = new("Portrait") { Width = PortraitSize, Height = PortraitSize };
    private readonly Label name = new("Name", size: FontSize.Label) { IsPlain = true, Wraps = false };
    /// <summary>
    /// Empty until the first Show supplies the share and the words.
    /// </summary>
    private readonly Progress friendship = new(0, Theme.Love, thick: 50) { Width = 220, HasInkWords = true };

    public GuestTag()
        : base(nameof(GuestTag))
    {
        surface = new(this);
        surface.Set("GuestTag", (pen, box) => pen.Slab(box, 44, Theme.Paper, 7, 4, .25f));
        Wide = false;
        Tall = false;
        Height = 88;
        Gap = Gaps.S;
        Pad = new(Gaps.M, 7, Gaps.M, 0);
        Add(portrait);
        Add(name);
        Add(new Icon(Icons.Heart, 52));
        Add(friendship);
    }

    /// <summary>
    /// The tag must be in a scene by now, since the portrait comes from the sprite cache of its
    /// stage. The share is a fraction, where 1 fills the bar.
    /// </summary>
    public void Show(BreedScriptableDictionary.Key breed, string animal, float share, string words)
    {
        portrait.Sprite = Scene!.Stage.SpriteCache.Thumbnail(breed, PortraitSize, Mood.Happy);
        name.Text = animal;
        friendship.Value = share;
        friendship.Words = words;
    }

    protected override void Draw(Painter painter) => surface.Draw(painter);
}
