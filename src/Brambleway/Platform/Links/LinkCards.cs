using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;
using Breed = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>The cards that stand for the photo page, the store page and the share sheet.</summary>
public static class LinkCards
{
    public static DialogBody Build(LinkTarget target, Action close) => target == LinkTarget.Store
        ? Card(Language.Id.GoRate, Theme.Free, close, Stars(), Words(Language.Id.StorePageText))
        : Card(
            Language.Id.PhotoPage,
            Theme.Love,
            close,
            Snapshots((Breed.Goldie, Pose.Beg, Theme.Sunny), (Breed.Cheese, Pose.Loaf, Theme.Rare), (Breed.DoDo, Pose.Sit, Theme.Love)),
            Snapshots((Breed.Milo, Pose.Sleep, Theme.Unique), (Breed.Corgi, Pose.Sit, Theme.Normal), (Breed.Tabby, Pose.Beg, Theme.Free)),
            Words(Language.Id.PhotoPageText));

    public static DialogBody Share(string message, Action close) => Card(
        Language.Id.InviteFriends,
        Theme.Love,
        close,
        Snapshots((Breed.Nugget, Pose.Sit, Theme.Rare), (Breed.Goldie, Pose.Beg, Theme.Sunny), (Breed.Tabby, Pose.Sit, Theme.Love)),
        new Card("Message") { Pad = Gaps.L, Children = [new Label("Text", message, FontSize.Label) { IsPlain = true }] },
        new Fact(Icons.Task, Language.Id.ShareCopied));

    /// <summary>Five stars in an arc.</summary>
    public static Row Stars() => new("Stars")
    {
        Wide = false,
        Gap = Gaps.S,
        Children = [.. Enumerable.Range(-2, 5).Select(i => new Icon(Icons.Star, 170 - Math.Abs(i) * 26))],
    };

    private static DialogBody Card(Language.Id title, SKColor color, Action close, params Element[] content) => Windows.Dialog(
        "Container",
        title.Text(),
        color,
        close,
        guest: null,
        [.. content, new Button("Ok", Language.Id.Ok.Text(), Theme.Pay) { Width = 440, Height = 128, Clicked = close }]);

    private static Label Words(Language.Id words) => new("Words", words.Text(), FontSize.Label);

    private static Row Snapshots(params (Breed Breed, Pose Pose, SKColor Sky)[] shots) => new("Snapshots")
    {
        Wide = false,
        Gap = Gaps.M,
        Children =
        [
            .. shots.Select((shot, i) => new Drawing($"Snapshot {shot.Sky}", 270, 310, (pen, box) => PaintSnapshot(pen, box, shot.Sky))
            {
                Rotation = i % 2 == 0 ? 3 : -3,
                Children = [new AnimalImage(shot.Breed, 200, shot.Pose) { Pin = new(.5f, 0, 0, 76) }],
            }),
        ],
    };

    private static void PaintSnapshot(Pen pen, SKRect box, SKColor sky)
    {
        var (x, y, width) = (box.Left + 18, box.Top + 18, box.Width - 36);
        pen.Panel(box.Left + 3, box.Top + 3, box.Width - 6, box.Height - 6, 12, SKColors.White, depth: .2f);
        pen.Rect(x, y, width, 232, 8, sky.Light(.55f));
        pen.Oval(x + 38, y + 38, 20, 20, SKColors.White.Opacity(.8f));
        pen.Rect(x, y + 160, width, 72, 8, Theme.Lawn);
        pen.At(x + 18, box.Bottom - 32, 0, .34f, () => Icons.Heart(pen));
        pen.Rect(x + 48, box.Bottom - 38, 120, 12, 6, Theme.Hollow);
    }
}
