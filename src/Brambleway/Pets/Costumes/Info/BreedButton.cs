/*
 * Builds a tappable row with the head of a breed, its name and a level. Build lays out the row and
 * attaches this component to it; Created fills in the name later, and a tap passes the breed to
 * BreedInfoPopUp.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>Names the breed that wears a costume, and from which level. A tap opens the breed's info.</summary>
public sealed class BreedButton(BreedScriptableDictionary.Key breed, int level) : Component
{
    private readonly Label name = new("Name") { Color = Theme.Hint, Wraps = false, Wide = true, Align = 0 };

    [Inject] private readonly BreedScriptableDictionary breedDic = null!;
    [Inject] private readonly BreedInfoPopUp breedInfoPopUp = null!;

    /// <summary>The height is that of the face; two lines of text may need more.</summary>
    public Touchable Build(float height, float textSize)
    {
        name.TextSize = textSize;
        // Fetched once, outside Render, so that rendering at another scale reuses it.
        var head = Stills.Head(Breeds.Get($"{breed}"), Mood.Calm);
        var face = new Layers("Face") { Width = height, Height = height, Children = [new Photo($"Wearer/{breed}/{height}", Render)] };
        var levelText = new Label("Level", $"Lv. {level}", textSize) { Color = Theme.Hint, Wraps = false, Wide = true, Align = 0 };
        name.LineHeight = 1.05f;
        levelText.LineHeight = 1.05f;
        // Level 0 means no requirement, and the line is hidden.
        levelText.Active = level > 0;
        var words = new Column("Words") { Wide = false, Tall = false, Children = [name, levelText] };
        // Two lines at a line height of 1.05 take 2.1 text sizes, so 2.3 leaves a little room.
        // With a height of 110, a text size of 40 needs 92 and the row stays at 110; a size of 50
        // makes it 115.
        return new(nameof(BreedButton))
        {
            Wide = true,
            Height = MathF.Max(height, 2.3f * textSize),
            Clicked = ShowBreedInfo,
            Components = [this],
            Children = [new Row { Inset = 0, Gap = height / 8, Children = [face, words] }],
        };

        (SKImage, SKPoint) Render(float scale) => Finish.Fit(head.Render, scale * height);
    }

    public void ShowBreedInfo() => breedInfoPopUp.SetBreed(breed).Show();

    /// <summary>
    /// The name waits until here because the dictionary is injected, and Build is called on a
    /// button that was only just constructed.
    /// </summary>
    protected override void Created() => name.Text = breedDic.Get(breed).Name.Text();
}
