using Art;
using Brambleway;
using Engine;
using SkiaSharp;

namespace Vesk.UI;

/// <summary>A general question dialog: call the setters, then show it. An answer runs its callback and nothing else.</summary>
public abstract class OptionDialog<TDialog> : Dialog
    where TDialog : OptionDialog<TDialog>
{
    private const float IconHeight = 260;

    private readonly Layers titleImage = new("TitleImage") { Height = IconHeight, Active = false };
    private readonly Label detailText = new("DetailText", size: FontSize.Label);
    private readonly Column footer = new("Footer") { Active = false };

    /// <summary>An optional picture of the subject, such as an icon or a photo.</summary>
    public TDialog SetTitleImage(Element? picture)
    {
        titleImage.ReplaceChildren(picture == null ? [] : [picture]);
        titleImage.Active = picture != null;
        titleImage.Height = picture is Vignette ? picture.Height : IconHeight;
        Container.ShowsGuest = picture is not Vignette;
        Container.LeftPart = picture is Vignette ? 1 : 0;
        return (TDialog)this;
    }

    /// <summary>The words of the ribbon, for the next showing only.</summary>
    public TDialog SetTitle(string title)
    {
        Container.Title = title;
        return (TDialog)this;
    }

    public TDialog SetDetailText(string text)
    {
        detailText.Text = text;
        return (TDialog)this;
    }

    /// <summary>Something below the answers, for the next showing only.</summary>
    public TDialog SetFooter(Element? content)
    {
        footer.ReplaceChildren(content == null ? [] : [content]);
        footer.Active = content != null;
        return (TDialog)this;
    }

    public override void Hide()
    {
        footer.Active = false;
        SetTitle("");
        base.Hide();
    }

    /// <summary>The containers of the answer buttons.</summary>
    protected abstract Layers[] Places { get; }

    protected static Layers PlaceOf(string name, float share) => new(name) { Grow = share };

    protected override DialogBody Build() => Windows.Dialog(
        "Container",
        title: "",
        Theme.Go,
        Hide,
        Breeds.Get("Brandy"),
        titleImage,
        detailText,
        new Row("Answers") { Gap = Gaps.M, Height = 128, Align = .5f, Children = Places },
        footer);

    protected TDialog SetOption(Layers place, Option option)
    {
        var icon = option.Ads ? Icons.Ad : option.Icon;
        place.ReplaceChildren(new Button(place.Name, option.Text, option.Ads ? Theme.Extra : option.Color, icon)
        {
            Tall = !option.Ads,
            Wide = true,
            TextSize = option.Ads ? FontSize.Body : FontSize.Label,
            Clicked = option.OnOptionClick,
            Components = option.Ads ? [new AdsButton(option.Text)] : [],
        });
        return (TDialog)this;
    }

    /// <summary>An answer. One that plays an advertisement is small and quiet.</summary>
    public readonly record struct Option(
        string Text, Action OnOptionClick, SKColor Color, Action<Pen>? Icon = null, bool Ads = false);
}
