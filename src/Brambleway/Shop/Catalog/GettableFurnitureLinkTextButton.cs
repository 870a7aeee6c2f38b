/*
 * Shows a translated sentence about a level as a link to the catalog. Build creates the label,
 * hands it to the component and also places it in the row, so that UpdateView writes to the label
 * on screen. Created sets the click, fits the height to the window's orientation and renews the
 * words when the language changes.
 */
using Art;
using Engine;
using Vesk.Localize;
using Vesk.UI;

namespace Brambleway;

/// <summary>Names the level up to which the boxes hold furniture; a tap opens the catalog.</summary>
public sealed class GettableFurnitureLinkTextButton(Label text, int overLevel) : UpdatableUIView
{
    public const float HeightInLandscape = 60;

    [Inject] private readonly Catalog catalog = null!;
    [Inject] private readonly Language language = null!;
    [Inject] private readonly Language.SelectedLanguageChangeSubject languageChangeSubject = null!;
    [Inject] private readonly User.LevelPersistence userLevel = null!;

    public static Touchable Build(int overLevel = 0)
    {
        var text = new Label("Words", size: FontSize.Small + 2) { Color = Theme.Go.Line(), Wraps = false };
        return new("CatalogLink")
        {
            Height = Gaps.Touch,
            Components = [new GettableFurnitureLinkTextButton(text, overLevel), new ButtonClickSoundEffector()],
            Children =
            [
                new Well { Wide = true, Tall = true, Components = [new ShownIn(landscape: false)] },
                new Row { Gap = Gaps.S, Children = [new Icon(Icons.Search, 52), text] },
            ],
        };
    }

    /// <summary>
    /// The sum is capped at the highest level: with a maximum of 50, level 48 and 5 over it give
    /// 50, not 53.
    /// </summary>
    public override void UpdateView() =>
        text.Text = language.GetTranslatedFurnitureBoxDescription(Math.Min(userLevel.Value + overLevel, userLevel.GetMax()));

    protected override void Created()
    {
        var link = (Touchable)Object;
        link.Clicked = () => catalog.Open();
        FitToWindow(() => link.Height = Stage.View.IsLandscape ? HeightInLandscape : Gaps.Touch);
        Own(languageChangeSubject.Stream.Subscribe(_ => UpdateView()));
    }
}
