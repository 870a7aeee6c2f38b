/*
 * Turns a costume's table row into pictures for the interface. DisplayOf joins the costume's
 * drawing with that of its breed, and Alone and OnFigure wrap the result in a Photo whose callback
 * renders it at the scale that it is given. OnPodium and OnDoily put a photo on a ground coloured
 * by the grade, while Fitting sets a framed photo beside a live Actor in the costume.
 */
using System.Numerics;
using Art;
using Engine;

namespace Brambleway;

/// <summary>Pictures of a costume for the interface; each is as large as its box allows.</summary>
public static class CostumePictures
{
    /// <summary>The size is the longer side at which it is shown.</summary>
    public static Photo Alone(CostumeScriptableDictionary.Value costume, float size = 200) =>
        new($"Costume/{costume.Id}/{size}", scale => DisplayOf(costume).RenderAlone(scale * size));

    public static Photo OnFigure(CostumeScriptableDictionary.Value costume, float size = 240) =>
        new($"Costume/{costume.Id}/Figure/{size}", scale => Finish.Fit(DisplayOf(costume).Wearer((int)costume.Id).Render, scale * size));

    public static Drawing OnPodium(CostumeScriptableDictionary.Value costume)
    {
        var figure = OnFigure(costume);
        figure.Mode = ImageMode.Standing;
        // The lower inset is 12 less than the podium's height, so that the figure overlaps the
        // podium and does not float above it. Grades other than Normal keep 42 free at the top
        // instead of 20.
        figure.Inset = new(Gaps.S, CostumeBackgrounds.PodiumHeight - 12, Gaps.S, costume.Grade == Grade.Normal ? 20 : 42);
        return new($"Podium {costume.Grade}", (pen, box) => CostumeBackgrounds.Podium(pen, box, costume.Grade.Color)) { Children = [figure] };
    }

    public static Drawing OnDoily(CostumeScriptableDictionary.Value costume, Photo picture, Vector2 margin)
    {
        // Changes the caller's photo: its inset is overwritten and it becomes a child of the
        // drawing, so pass one that is not shown elsewhere.
        picture.Inset = new(margin.X, margin.Y);
        return new($"Doily {costume.Grade}", (pen, box) => CostumeBackgrounds.Doily(pen, box, costume.Grade.Color)) { Children = [picture] };
    }

    /// <summary>The costume in a frame, beside its breed wearing it.</summary>
    public static Layers Fitting(CostumeScriptableDictionary.Value costume)
    {
        const float framed = 170;
        var wearer = new Actor(costume.Breed) { IsCloseUp = true };
        // Also chooses the pose: Model if the costume is shown upright, otherwise Sit.
        wearer.Present(costume.Id);
        return new("Fitting")
        {
            Children =
            [
                new Layers("Frame")
                {
                    Pin = new(.5f, .5f, CostumeBackgrounds.FrameX, CostumeBackgrounds.FrameY),
                    Width = framed,
                    Height = framed,
                    Children = [Alone(costume, framed)],
                },
                new AnimalImage(wearer, height: 400) { Pin = new(.5f, 0, CostumeBackgrounds.WearerX, 54) },
            ],
        };
    }

    public static WardrobeHook HookOf(CostumeScriptableDictionary.Value costume) => DisplayOf(costume).Hook;

    /// <summary>The mark on everything that the player does not have yet.</summary>
    public static Label QuestionMark(float size = FontSize.Shout) => new("Question", "?", size) { Color = Theme.Paper, Rim = Theme.Hint };

    /// <summary>
    /// Both drawings are looked up by the name of the id, so renaming an id means renaming its
    /// drawing too.
    /// </summary>
    private static CostumeDisplay DisplayOf(CostumeScriptableDictionary.Value costume) =>
        new(Costumes.Get($"{costume.Id}"), Breeds.Get($"{costume.Breed}"));
}
