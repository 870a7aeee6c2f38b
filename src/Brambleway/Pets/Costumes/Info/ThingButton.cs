using Art;
using Engine;
using Vesk.UI;

namespace Brambleway;

/// <summary>A small tile with a thing in colour, or its silhouette under a question mark or a lock. A tap opens its info.</summary>
public abstract class ThingButton(string name) : UpdatableUIView
{
    private readonly Well ground = new("Ground");
    private readonly Label questionMark = CostumePictures.QuestionMark(FontSize.Body);
    private readonly Icon padlock = new(Icons.Lock, 48) { Name = "Lock" };
    private readonly Layers picture = new("Image") { Inset = 7 };

    public abstract Ownership Ownership { get; }

    public Touchable Build(float size)
    {
        questionMark.Pin = padlock.Pin = new(1, 0, -4, -2);
        return new(name)
        {
            Width = size,
            Height = size,
            Clicked = ShowInfo,
            Components = [this],
            Children = [ground, picture, questionMark, padlock],
        };
    }

    public override void UpdateView()
    {
        var ownership = Ownership;
        ground.Color = ownership == Ownership.Own ? Theme.Lawn : Theme.Hollow;
        picture.Silhouette = ownership == Ownership.Own ? default : CostumePictures.UnknownColor;
        (questionMark.Active, padlock.Active) = (ownership == Ownership.Unknown, ownership == Ownership.Locked);
        base.UpdateView();
    }

    protected abstract Element BuildPicture();

    protected abstract void ShowInfo();

    protected override void Created() => picture.Add(BuildPicture());
}
