/*
 * Builds the dialog bodies that LocalLinks opens for an empty address or a shared text. Build
 * chooses between the thanks and the photo page, which both go through Card for their frame and Ok
 * button, while Share has two buttons that take turns. The cards do not open or close themselves:
 * the caller passes in what closing and copying do. The photo page is made of Snapshots rows,
 * whose prints are painted by Snapshot.Paint.
 */
using Art;
using Engine;
using SkiaSharp;
using Vesk.Localize;

namespace Brambleway;

/// <summary>The cards that stand for the photo page, the store page and the share sheet.</summary>
public static class LinkCards
{
    public static DialogBody Build(LinkTarget target, Action close) => target == LinkTarget.Store ? Thanks(close) : PhotoPage(close);

    /// <summary>Nothing is copied before the player asks for it.</summary>
    public static DialogBody Share(string message, Action copy, Action close)
    {
        // The note and the Ok button are part of the dialog from the start but inactive. Copy then
        // swaps them in for the copy button.
        var copied = new Fact(LinkSigns.Copied, Language.Id.ShareCopied) { Active = false };
        var ok = Windows.OnlyAnswer("Ok", Language.Id.Ok.Text(), Theme.Pay, close);
        // Copy uses this variable, so it needs a value before Copy can be passed as an action. The
        // real button is in place before anyone can click it.
        Button button = null!;
        button = Windows.OnlyAnswer("Copy", Language.Id.CopyInvitation.Text(), Theme.Pay, Copy);
        ok.Active = false;
        return Windows.Dialog(
            "Container",
            Language.Id.InviteFriends.Text(),
            Theme.Love,
            close,
            guest: null,
            new Vignette(ParkIllustrations.Invitation),
            new Label("Text", message, FontSize.Label) { IsPlain = true },
            copied,
            button,
            ok);

        void Copy()
        {
            // Runs before the card changes, so that an exception here does not leave the card
            // claiming that the text was copied.
            copy();
            button.Active = false;
            copied.Active = ok.Active = true;
        }
    }

    private static DialogBody Thanks(Action close) => Card(
        Language.Id.Thanks,
        close,
        new Vignette(ParkIllustrations.Thanks),
        Words(Language.Id.StorePageText));

    /// <summary>In a wide window, four of the photos stand on the left.</summary>
    private static DialogBody PhotoPage(Action close)
    {
        // The rows start at tapes 0, 2 and 4, and the second print of each takes the next, so the
        // six photos use 0 to 5.
        var page = Card(
            Language.Id.PhotoPage,
            close,
            Snapshots(
                tilt: 2,
                tape: 0,
                new(Places.Gazebo, new(0, 34), 1.12f, 520, "BonBon", "CoCo"),
                new(Places.Fountain, new(150, 114), 1.3f, 360, "DoDo")),
            Snapshots(
                tilt: -2,
                tape: 2,
                new(Places.Pond, new(-40, -186), 1.3f, 360, "JinDo"),
                new(Places.Busking, new(0, 76), 1.1f, 520, "Peanut", "Dinky", "Pepper")),
            Snapshots(
                tilt: 2,
                tape: 4,
                new(Places.DogStatue, new(164, 346), 1.5f, 440, "Tabby"),
                new(Places.WindBlowBench, new(-50, 116), 1.3f, 440, "Goldie")),
            Words(Language.Id.PhotoPageText));
        // The first two rows, with two photos each, form the left part; the third row and the
        // words remain for the other.
        page.LeftPart = 2;
        page.WideWidth = 1960;
        return page;
    }

    /// <summary>
    /// Adds the Ok button after the given content, so callers pass just what stands above it.
    /// </summary>
    private static DialogBody Card(Language.Id title, Action close, params Element[] content) => Windows.Dialog(
        "Container",
        title.Text(),
        Theme.Love,
        close,
        guest: null,
        [.. content, Windows.OnlyAnswer("Ok", Language.Id.Ok.Text(), Theme.Pay, close)]);

    private static Label Words(Language.Id words) => new("Words", words.Text(), FontSize.Label);

    /// <summary>The second photo has the next one of the album's tapes.</summary>
    private static Row Snapshots(float tilt, int tape, Snapshot left, Snapshot right) =>
        new("Snapshots") { Wide = false, Gap = Gaps.M, Children = [Print(left, tilt, tape), Print(right, -tilt, tape + 1)] };

    /// <summary>
    /// The first breed gives the caption, so a snapshot needs at least one. The children turn with
    /// the print, which keeps the caption on its paper.
    /// </summary>
    private static Drawing Print(Snapshot shot, float tilt, int tape) => new(
        $"Snapshot {shot.Place.Name}", shot.Width, 326, (pen, box) => shot.Paint(pen, box, tape))
    {
        Rotation = tilt,
        Children =
        [
            new Label("Name", Language.IdOf(shot.Breeds[0]).Text(), FontSize.Small)
            {
                // Starts to the right of the heart that Paint draws at 42. Its middle is 12 + 24 =
                // 36 above the lower edge, level with the heart at 35.
                Pin = new(0, 0, 72, 12),
                Width = 260,
                Height = 48,
                Align = 0,
                Wraps = false,
            },
        ],
    };

    /// <summary>A photo of a wild place around a point; its caption names the first animal.</summary>
    private sealed record Snapshot(Place Place, SKPoint Focus, float Zoom, float Width, params string[] Breeds)
    {
        /// <summary>
        /// Paints from back to front: shadow, paper, photo, heart and tape. The tape comes last
        /// because it lies over the paper's upper edge, starting 12 above it.
        /// </summary>
        public void Paint(Pen pen, SKRect box, int tape)
        {
            using var paper = Bodies.Round(box, 10);
            // Leaves a margin of 14 at the top and sides and a broader strip below for the
            // caption: at a height of 326 the photo is 248 high, and 64 remain.
            using var photo = Paths.Rect(14, 14, box.Width - 28, box.Height - 78, 6);
            pen.At(2, 6, 0, 1, () => pen.Soft(paper, Theme.Text.Opacity(.3f), 4));
            pen.Shape(paper, SKColors.White, 3, .2f);
            // The clip keeps the scene off the white margin, and the origin moves to the middle of
            // the photo before the place is drawn.
            pen.Inside(photo, () => pen.At(box.MidX, photo.Bounds.MidY, 0, 1, () => Place.DrawSnapshot(pen, Focus, Zoom, Breeds)));
            pen.At(42, box.Bottom - 35, 0, .38f, () => Icons.Heart(pen));
            pen.At(box.Right - 120, -12, 6, .62f, () => AlbumBook.Tape(pen, new(0, 0, 160, 48), tape));
        }
    }
}
