/*
 * Stacks white paper, a snapshot and a strip of tape into one clickable photo. The constructor
 * derives tilt and tape from the number, so a photo looks the same each time it is built; Show
 * then sets the question mark and redraws the snapshot for the breed, as a dressed model or a
 * silhouette.
 */
using Art;
using Engine;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>A snapshot of a breed with a white border, slightly tilted under a piece of tape. It fills its parent.</summary>
public sealed class AlbumPhoto : Touchable
{
    private const float Border = 20;

    private readonly Snapshot snapshot;
    private readonly Label questionMark = CostumePictures.QuestionMark(92);

    /// <summary>The caption is the white space below the picture; the number chooses the tape and the tilt.</summary>
    public AlbumPhoto(string name, float captionHeight, int number)
        : base(name)
    {
        snapshot = new() { Inset = new(Border, captionHeight, Border, Border) };
        // Gives -2 to 2 in steps of one half, and nine numbers in a row get nine different tilts:
        // 3 gives 21 % 9 = 3, so -0.5.
        Rotation = number * 7 % 9 / 2f - 2;
        Add(new Drawing("PhotoPaper", (pen, box) => pen.Slab(box, 14, Tone.White, lip: 3, line: 2.5f, shadow: .25f)));
        Add(snapshot);
        questionMark.Pin = new(.8f, .72f);
        questionMark.Rim = Tone.Lilac.Shade(.35f);
        snapshot.Add(questionMark);
        // Number 5 shifts the tape by 30 and turns it by -1, on top of the photo's own tilt.
        Add(new Drawing($"Tape {number % 5}", 160, 48, (pen, box) => AlbumBook.Tape(pen, box, number))
        {
            Pin = new(.5f, 1, number % 3 * 30 - 30, 22),
            Rotation = number % 4 * 3 - 4,
        });
    }

    /// <summary>
    /// Read back from the question mark, so it tells what the last Show set.
    /// </summary>
    public bool IsKnown => !questionMark.Active;

    public void Show(Key breed, bool isKnown, IReadOnlyList<Costume.Id>? worn)
    {
        questionMark.Active = !isKnown;
        snapshot.Show(breed, isKnown, worn?.Select(id => $"{id}").ToArray() ?? []);
    }

    private sealed class Snapshot() : Drawing(nameof(Snapshot), (_, _) => { })
    {
        public void Show(Key breed, bool isKnown, string[] worn) => Change($"Snapshot {breed} {isKnown} {string.Join(' ', worn)}", (pen, box) =>
        {
            var figure = Breeds.Get($"{breed}");
            var number = (int)breed;
            using var frame = Bodies.Round(box, 10);
            AlbumBook.Backdrop(pen, box, number, corner: 10);
            if (!isKnown)
                pen.Fill(frame, Theme.Paper.Opacity(.2f));
            // OfType drops the costumes for which Find returns null, so an id without a drawing is
            // left out.
            if (isKnown)
                AlbumBook.Model(pen, box, figure, number, [.. worn.Select(Costumes.Find).OfType<Art.Costume>()]);
            else
                pen.At(box.MidX, box.Bottom - 34, 0, AlbumBook.Enlarge(box, 2.1f), () => Stills.Silhouette(figure).Draw(pen));
        });
    }
}
