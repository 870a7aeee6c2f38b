using Art;
using static Art.Pose;
using Key = Brambleway.BreedScriptableDictionary.Key;

namespace Brambleway;

/// <summary>Which poses suit a seat, and what each breed does on its own furniture.</summary>
public static class Poses
{
    /// <summary>The poses that need no more room than the one for which the seat was drawn.</summary>
    public static Pose[] OnSeat(Pose seat) => seat switch
    {
        Sit => [Sit, Groom, Lick, Read, Chat, Drink, Yawn, Scratch, Sway, Nibble, Back],
        Chat => [Chat, Sway, Lick],
        Drink => [Drink, Nibble, Chat, Lick],
        Loaf => [Loaf, Curl],
        Stand => [Stand, Sniff, Stretch, Pounce],
        Beg => [Beg, Tap, Dance, Lick],
        Sleep => [Sleep, Lie, Loaf, Sprawl],
        Curl => [Curl, Loaf, Back, Lounge, Knead],
        Sun => [Sun, Roll],
        Lean => [Lean, Watch, Soak],
        Chair => [Chair, Swing],
        _ => [seat],
    };

    /// <summary>Null for a breed without a pose of its own.</summary>
    public static (Pose Pose, Prop Prop)? Special(Key breed) => breed switch
    {
        Key.Milo or Key.Brandy => (Eat, Prop.Usual),
        Key.Tom => (Bat, Prop.Fish),
        Key.Skipy => (Pose.PlayBall, Prop.None),
        Key.Curry => (Nibble, Prop.Apple),
        Key.DoDo or Key.Nugget => (Snuggle, Prop.Usual),
        Key.Buddy or Key.Pink => (PopOut, Prop.Usual),
        Key.CoCo => (Pamper, Prop.Usual),
        Key.BonBon => (Lounge, Prop.Usual),
        Key.Leo => (Knead, Prop.Usual),
        Key.Chou => (Sprawl, Prop.Usual),
        Key.Dinky => (Dig, Prop.Usual),
        Key.Pepper => (Toast, Prop.Usual),
        Key.Oreo => (Nibble, Prop.Cake),
        Key.Toffee => (Pounce, Prop.Usual),
        Key.Marshmallow => (Roll, Prop.Usual),
        Key.MungChi => (Dizzy, Prop.Usual),
        Key.Yogy => (Lie, Prop.Usual),
        Key.ChuChu => (Nibble, Prop.Cookie),
        Key.Santa => (Drive, Prop.Usual),
        Key.Hush => (Sing, Prop.None),
        Key.Hamsta => (Run, Prop.Usual),
        Key.Snow => (Pat, Prop.Usual),
        Key.Cream => (Bat, Prop.Usual),
        Key.Oddie => (Reach, Prop.Usual),
        Key.Vanilla => (Nibble, Prop.Carrot),
        Key.Pokey => (Ride, Prop.Usual),
        Key.Lovey => (Paint, Prop.Usual),
        Key.Quokky => (Selfie, Prop.None),
        Key.Coonie => (Wash, Prop.Usual),
        _ => null,
    };
}
