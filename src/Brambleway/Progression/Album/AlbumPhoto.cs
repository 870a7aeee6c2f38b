using Art;
using Engine;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>A snapshot of a breed with a white border, slightly tilted under a piece of tape.</summary>
public sealed class AlbumPhoto : Touchable
{
    public const float PhotoWidth = 470;

    private const float Border = 20;
    private const float PictureHeight = 350;
    private const float Unit = 2.1f;

    private readonly Snapshot snapshot = new() { Pin = new(.5f, 1, 0, -Border) };
    private readonly Label questionMark = CostumePictures.QuestionMark(130);

    /// <summary>The caption is the white space below the picture; the number chooses the tape and the tilt.</summary>
    public AlbumPhoto(string name, float captionHeight, int number)
        : base(name)
    {
        Width = PhotoWidth;
        Height = Border + PictureHeight + captionHeight;
        Rotation = number * 7 % 9 / 2f - 2;
        Add(new Drawing("PhotoPaper", (pen, box) => pen.Slab(box, 14, Tone.White, lip: 3, line: 2.5f, shadow: .25f)));
        Add(snapshot);
        snapshot.Add(questionMark);
        Add(new Drawing($"Tape {number % 5}", 160, 48, (pen, box) => AlbumBook.Tape(pen, box, number))
        {
            Pin = new(.5f, 1, number % 3 * 30 - 30, 22),
            Rotation = number % 4 * 3 - 4,
        });
    }

    public bool IsKnown => !questionMark.Active;

    public void Show(Key breed, bool isKnown, IReadOnlyList<Costume.Id>? worn)
    {
        questionMark.Active = !isKnown;
        snapshot.Show(breed, isKnown, worn?.Select(id => $"{id}").ToArray() ?? []);
    }

    private sealed class Snapshot() : Drawing(nameof(Snapshot), PhotoWidth - 2 * Border, PictureHeight, (_, _) => { })
    {
        public void Show(Key breed, bool isKnown, string[] worn) => Change($"Snapshot {breed} {isKnown} {string.Join(' ', worn)}", (pen, box) =>
        {
            var (figure, number) = (Breeds.Get($"{breed}"), (int)breed);
            using var frame = Bodies.Round(box, 10);
            AlbumBook.Backdrop(pen, box, number, corner: 10);
            if (!isKnown)
                pen.Fill(frame, Theme.Paper.Opacity(.3f));
            if (isKnown)
                AlbumBook.Model(pen, box, figure, number, [.. worn.Select(Costumes.Find).OfType<Art.Costume>()]);
            else
                pen.At(box.MidX, box.Bottom - 34, 0, Unit, () => Stills.Silhouette(figure).Draw(pen));
        });
    }
}
