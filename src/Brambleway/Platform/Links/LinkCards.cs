using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The cards that stand for the photo page, the store page and the share sheet.</summary>
public static class LinkCards
{
    public static DialogBody Build(LinkTarget target, Action close) => target == LinkTarget.Store ? Thanks(close) : PhotoPage(close);

    public static DialogBody Share(string message, Action close) => Card(
        Language.Id.InviteFriends,
        close,
        new Card("Message")
        {
            Pad = new(Gaps.M, Gaps.L, Gaps.M, Gaps.M),
            Gap = Gaps.M,
            Children =
            [
                new Vignette(
                    Vignettes.Picnic,
                    420,
                    Vignette.Figure(Breed.Nugget, Pose.Lick, 250, -250, prop: Prop.Cone),
                    Vignette.Figure(Breed.Tabby, Pose.Hold, 250, 250, prop: Prop.Cake),
                    Vignette.Figure(Breed.Goldie, Pose.Wave, 290, 0, y: 24)),
                new Label("Text", message, FontSize.Label) { IsPlain = true },
            ],
        },
        new Fact(Icons.Task, Language.Id.ShareCopied));

    private static DialogBody Thanks(Action close) => Card(
        Language.Id.Thanks,
        close,
        new Vignette(
            Vignettes.Hearts,
            490,
            Vignette.Figure(Breed.Cheese, Pose.Dance, 250, -260),
            Vignette.Figure(Breed.Corgi, Pose.Cheer, 250, 260),
            Vignette.Figure(Breed.Goldie, Pose.Hold, 310, 0, y: 20, Prop.Heart)),
        Words(Language.Id.StorePageText));

    private static DialogBody PhotoPage(Action close) => Card(
        Language.Id.PhotoPage,
        close,
        Snapshots((Breed.Goldie, Pose.PlayBall, Theme.Free), (Breed.Cheese, Pose.Read, Theme.Rare), (Breed.DoDo, Pose.Lick, Theme.Love)),
        Snapshots((Breed.Milo, Pose.Sleep, Theme.Unique), (Breed.Corgi, Pose.Cheer, Theme.Rare), (Breed.Tabby, Pose.Guitar, Theme.Free)),
        Words(Language.Id.PhotoPageText));

    private static DialogBody Card(Language.Id title, Action close, params Element[] content) => Windows.Dialog(
        "Container",
        title.Text(),
        Theme.Love,
        close,
        guest: null,
        [.. content, Windows.OnlyAnswer("Ok", Language.Id.Ok.Text(), Theme.Pay, close)]);

    private static Label Words(Language.Id words) => new("Words", words.Text(), FontSize.Label);

    private static Row Snapshots(params (Breed Breed, Pose Pose, SKColor Sky)[] shots) => new("Snapshots")
    {
        Wide = false,
        Gap = Gaps.M,
        Children =
        [
            .. shots.Select((shot, i) => new Drawing($"Snapshot {shot.Sky}", 284, 350, (pen, box) => PaintSnapshot(new(pen.Canvas), box, shot.Sky))
            {
                Rotation = i % 2 == 0 ? 3 : -3,
                Children =
                [
                    new AnimalImage(shot.Breed, 205, shot.Pose) { Pin = new(.5f, 0, 0, 88) },
                    new Label("Name", Language.IdOf($"{shot.Breed}").Text(), FontSize.Small)
                    {
                        Pin = new(.5f, 0, 22, 14),
                        Width = 200,
                        Height = 48,
                        Wraps = false,
                    },
                ],
            }),
        ],
    };

    private static void PaintSnapshot(PosterPen pen, SKRect box, SKColor sky)
    {
        pen.Panel(3, 3, box.Width - 6, box.Height - 6, 12, SKColors.White, depth: .2f);
        using var photo = Paths.Rect(18, 18, box.Width - 36, 262, 8);
        pen.Inside(photo, () => pen.At(box.MidX + sky.Red % 3 * 90 - 90, 280, 0, .5f, () => Vignettes.Landscape(pen, sky)));
        pen.At(42, box.Bottom - 38, 0, .38f, () => Icons.Heart(pen));
        pen.At(box.MidX, 4, -4, 1, () => pen.Bar(0, -16, 96, 32, 3, sky.Opacity(.8f)));
    }
}
