using Engine;
using Player;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway.Tests;

public sealed class LabelTests : IDisposable
{
    private readonly ScenePlayer play = new();

    [Theory]
    [InlineData("a <color=#FF0000FF>b <color=#00FF0080>c", "a b c", "- #ffff0000 #8000ff00")]
    [InlineData("a <color=#ff0000>b </color>c", "a b c", "- #ffff0000 -")]
    [InlineData("1 <b> 2 <color=red>", "1 <b> 2 <color=red>", "-")]
    public void A_colour_tag_colours_the_text_after_it(string marked, string text, string colors)
    {
        var read = Markup.Read(marked);
        var found = new List<string>();
        for (var at = 0; at < read.Text.Length;)
            found.Add(read.ColorAt(at, out at)?.ToString() ?? "-");
        Assert.Equal((text, colors), (read.Text, string.Join(' ', found)));
    }

    [Theory]
    [InlineData(SystemLanguage.English, "Nobody cuts a word", 200, 3)]
    [InlineData(SystemLanguage.English, "One\n\nthree", 600, 3)]
    [InlineData(SystemLanguage.Korean, "고양이가 왔어요", 180, 2)]
    [InlineData(SystemLanguage.Japanese, "ねこがきました。", 150, 2)]
    [InlineData(SystemLanguage.Japanese, "猫が待っています。", 260, 2)]
    [InlineData(SystemLanguage.ChineseTraditional, "貓咪正在等你喔。", 260, 2)]
    public void Lines_break_as_the_language_wants(SystemLanguage language, string text, float width, int lines)
    {
        play.Application.Get<Fonts>().Language = language;
        var label = new Label("Words", text, 36) { Width = width };
        play.Show(label);
        Assert.Equal(lines, MathF.Round(label.Height / (36 * label.LineHeight)));
    }

    [Fact]
    public void Centred_lines_have_balanced_lengths()
    {
        play.Show(new Label("Words", "The cats are helping us today", 36) { Width = 480, Height = 100 });
        play.Step();
        using var picture = play.Photograph();
        using var pixels = SKBitmap.FromImage(picture);
        var middle = pixels.Height / 2;
        Assert.InRange(Math.Abs(BeginningOfInk(0, middle) - BeginningOfInk(middle, pixels.Height)), 0, 30);

        int BeginningOfInk(int top, int bottom) => Enumerable.Range(0, pixels.Width)
            .First(x => Enumerable.Range(top, bottom - top).Any(y => pixels.GetPixel(x, y).Red < 128));
    }

    [Fact]
    public void Words_are_not_cut_to_balance_lines()
    {
        play.Application.Get<Fonts>().Language = SystemLanguage.Japanese;
        var (both, second) = (Line("猫のカチューシャ"), Line("カチューシャ"));
        play.Show(both, second);
        Assert.Equal(second.TextWidth, both.TextWidth);

        static Label Line(string text) => new(text, text) { Width = 240, Height = 100 };
    }

    [Fact]
    public void Neighbours_have_the_size_that_fits_into_the_narrower_one()
    {
        var (wide, narrow) = (Answer("Wide", 400), Answer("Narrow", 180));
        play.Show(wide, narrow);
        var full = wide.TextWidth;
        Assert.InRange(narrow.TextWidth, 0, full - 1);
        Label.ShareSize(wide, narrow);
        Assert.Equal(narrow.TextWidth, wide.TextWidth);
        narrow.Text = "No";
        Assert.Equal(full, wide.TextWidth);

        static Label Answer(string name, float width) => new(name, "Maybe later") { Width = width, Height = 60, Wraps = false };
    }

    [Fact]
    public void A_text_is_typed_whole_words_at_a_time_and_counts_without_its_marks()
    {
        var label = new Label("Words", "Hello <color=#FF0000FF>there", 36);
        play.Show(label);
        label.Type(lettersPerSecond: 10);
        play.Wait(.5);
        Assert.Equal(5, label.Shown);
        play.Wait(1);
        Assert.Equal(int.MaxValue, label.Shown);
    }

    [Fact]
    public void Localised_values_change_with_the_language()
    {
        var label = new Label("Words", "Hello");
        label.Add(new Localizer<float>(
            size => label.TextSize = size, (SystemLanguage.English, 42), (SystemLanguage.Korean, 50)));
        var greeting = new Element("Greeting");
        var flag = new Element("Flag");
        label.Add(new LocalizationActivator((SystemLanguage.English, greeting), (SystemLanguage.Korean, flag)));
        play.Show(label, greeting, flag);
        var sizes = new[] { SystemLanguage.English, SystemLanguage.Korean, SystemLanguage.Japanese }.Select(language =>
        {
            play.Application.Get<Language>().ChangeLanguage(language);
            return (label.TextSize, greeting.Active, flag.Active);
        });
        Assert.Equal([(42, true, false), (50, false, true), (42, false, false)], sizes);
    }

    [Fact]
    public void Words_change_with_the_language()
    {
        var label = new Label("Words", $"{Language.Id.Cancel.Text()} 2");
        var typed = new Label("Typed", "<word=Cancel>") { IsPlain = true };
        play.Show(label, typed);
        play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Korean);
        Assert.Equal(("취소 2", "<word=Cancel>"), (label.Words, typed.Words));
        play.Application.Get<Language>().ChangeLanguage(SystemLanguage.Spanish);
        Assert.Equal("Cancelar 2", label.Words);
    }

    /// <summary>A sign in the park shows its words through the camera of the park.</summary>
    [Fact]
    public void Text_stands_in_the_world_too()
    {
        var camera = new Camera(Layer.World);
        var sign = new Element("Sign")
        {
            Scale = new(.02f),
            Components = [new Canvas()],
            Children = [new Label("Words", "For sale", 80) { Color = SKColors.Black }],
        };
        play.Stage.Show(
            new Container(play.Application),
            new SceneObject("Park") { Children = [new SceneObject("Eye") { Components = [camera] }, sign] });
        play.Wait(.1);
        using var picture = play.Photograph();
        using var pixels = SKBitmap.FromImage(picture);
        Assert.Contains(SKColors.Black, pixels.Pixels);
    }

    public void Dispose() => play.Dispose();
}
