namespace Art;

/// <summary>An animal that stands on (X, Y) of an illustration, at so many times its usual size.</summary>
public sealed record CastMember(Animal Animal, float X, float Y, float Size)
{
    public CastMember(string breed, Pose pose, Facing facing, float x, float y, float size, Prop prop = Prop.Usual, Mood mood = Mood.Calm)
        : this(new(Breeds.Get(breed), pose, Motion: new(Mood: mood)) { Facing = facing, Prop = prop }, x, y, size)
    {
    }

    public void Draw(Pen pen) => pen.At(X, Y, 0, Size, () =>
    {
        Animal.DrawShadow(pen);
        Animal.Draw(pen);
    });
}
