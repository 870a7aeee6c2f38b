using System.Numerics;
using Art;
using Engine;
using SkiaSharp;

namespace Brambleway;

/// <summary>Pictures of a costume for the interface; each is as large as its box allows.</summary>
public static class CostumePictures
{
    private const float SmallDetail = 2.5f;

    public static readonly SKColor UnknownColor = Tone.Hex("A992AB");

    /// <summary>The detail is the number of design units that are painted for one drawing unit.</summary>
    public static Photo Alone(CostumeScriptableDictionary.Value costume, float detail = SmallDetail) =>
        new($"Costume/{costume.Id}/{detail}", scale => DisplayOf(costume).RenderAlone(scale * detail));

    public static Photo OnFigure(CostumeScriptableDictionary.Value costume) =>
        new($"Costume/{costume.Id}/Figure", scale => DisplayOf(costume).RenderOnFigure(scale * 2));

    public static Drawing OnPodium(CostumeScriptableDictionary.Value costume)
    {
        var figure = OnFigure(costume);
        figure.Inset = new(Gaps.S, ShowCase.PodiumHeight - 8, Gaps.S, 14);
        return new($"Podium {costume.Grade}", (pen, box) => ShowCase.Podium(pen, box, costume.Grade.Color)) { Children = [figure] };
    }

    public static Drawing OnDoily(CostumeScriptableDictionary.Value costume, Photo picture, Vector2 margin)
    {
        picture.Inset = new(margin.X, margin.Y);
        return new($"Doily {costume.Grade}", (pen, box) => ShowCase.Doily(pen, box, costume.Grade.Color)) { Children = [picture] };
    }

    public static bool IsGarment(CostumeScriptableDictionary.Value costume) => DisplayOf(costume).IsGarment;

    /// <summary>The mark on everything that the player does not have yet.</summary>
    public static Label QuestionMark(float size = FontSize.Shout) => new("Question", "?", size) { Color = Theme.Paper, Rim = Theme.Hint };

    private static CostumeDisplay DisplayOf(CostumeScriptableDictionary.Value costume) =>
        new(Costumes.Get($"{costume.Id}"), Breeds.Get($"{costume.Breed}"));
}
