namespace Brambleway;

public sealed partial class BreedScriptableDictionary
{
    /// <summary>The numbers are stored.</summary>
    public enum Key
    {
        Corgi = 1, Cheese, Wegie, Milo, Tom, Skipy, Curry, DoDo, Buddy, Nugget, Goldie, Tabby, CoCo, PiBi, Brandy, BonBon,
        Leo, Chou, Molly, JinDo, Dinky, Peanut, ShaSha, Pepper, Oreo, Toffee, Dexter, Marshmallow, MungChi, Loutie,
        TicTacToe, Prince, BeBe, Milky, Puggy, Yogy, ChuChu, Santa, Hush, Snow, Pink, Cream, Oddie, PomPom, Chilla, Babara,
        Sonny, Vanilla, Pokey, Hamsta, Lovey, Quokky, Coonie,
    }

    public enum Species
    {
        Cat = 0,
        Dog = 1,
    }
}
