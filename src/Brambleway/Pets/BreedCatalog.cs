/*
 * Holds the rows from which BreedScriptableDictionary builds its table. Each row runs the Value
 * constructor, which derives the name, voice, area, costumes and favourite furniture from the few
 * arguments given here, so initialising this class also reads CostumeCatalog and
 * FurnitureCatalog.Rows. The source decides where a breed turns up: seven sources map to a
 * wildlife area, and the others leave the area null. Rows of the two boxes are picked by source
 * and grade when a draw is prepared. Size is an alias because Key already means the breed.
 */
using static Brambleway.BreedScriptableDictionary;
using static Brambleway.BreedScriptableDictionary.Species;
using static Brambleway.Grade;
using Size = Brambleway.SizeScriptableDictionary.Key;

namespace Brambleway;

/// <summary>All breeds. Those of a wildlife area stand in the order of its slots. Wegie has no row and never appears.</summary>
internal static class BreedCatalog
{
    /// <summary>
    /// Order matters within an area, because OrderIceCreams counts the area's rows before a breed
    /// and uses that count as the index of its favourite recipe. Nugget is the fourth Fountain row,
    /// so it gets recipe 3, and swapping two rows swaps their favourites. A row added to an area
    /// needs a recipe at the same place in the area's array, or the lookup throws. Rows without a
    /// friendship get 1. Box draws weigh each breed 10, so the three normal SpecialBox breeds,
    /// Sonny, Lovey and Chilla, have equal chances, and a further row lowers them all.
    /// </summary>
    public static readonly Value[] Rows =
    [
        new(Key.Goldie,      Dog, Normal, Source.WindBlowBench,     Size.Regular,    patience: 140, friendship: 1),
        new(Key.Cheese,      Cat, Normal, Source.WindBlowBench,     Size.Small,      patience: 130, friendship: 10),

        new(Key.Tabby,       Cat, Normal, Source.DogStatue,         Size.Medium,     patience: 120, friendship: 15),
        new(Key.Milo,        Dog, Normal, Source.DogStatue,         Size.Regular,    patience: 120, friendship: 10),
        new(Key.Tom,         Cat, Rare,   Source.DogStatue,         Size.Small,      patience: 110, friendship: 20),
        new(Key.Skipy,       Dog, Normal, Source.DogStatue,         Size.Small,      patience: 100, friendship: 15),

        new(Key.Curry,       Cat, Unique, Source.Fountain,          Size.Large,      patience: 100, friendship: 30),
        new(Key.DoDo,        Dog, Normal, Source.Fountain,          Size.Medium,     patience: 120, friendship: 10),
        new(Key.Buddy,       Dog, Rare,   Source.Fountain,          Size.Regular,    patience: 110, friendship: 20),
        new(Key.Nugget,      Cat, Rare,   Source.Fountain,          Size.ExtraSmall, patience: 120, friendship: 15),

        new(Key.CoCo,        Dog, Rare,   Source.Gazebo,            Size.Large,      patience: 100, friendship: 40),
        new(Key.PiBi,        Dog, Normal, Source.Gazebo,            Size.ExtraSmall, patience: 100, friendship: 20),
        new(Key.Brandy,      Dog, Normal, Source.Gazebo,            Size.Medium,     patience: 130, friendship: 30),
        new(Key.BonBon,      Cat, Unique, Source.Gazebo,            Size.Small,      patience: 90,  friendship: 55),

        new(Key.JinDo,       Dog, Normal, Source.Pond,              Size.Regular,    patience: 120, friendship: 40),
        new(Key.Leo,         Cat, Unique, Source.Pond,              Size.Tower,      patience: 100, friendship: 120),
        new(Key.Chou,        Cat, Rare,   Source.Pond,              Size.Large,      patience: 110, friendship: 90),
        new(Key.Molly,       Dog, Normal, Source.Pond,              Size.Medium,     patience: 100, friendship: 70),

        new(Key.Dinky,       Dog, Normal, Source.Busking,           Size.Large,      patience: 100, friendship: 90),
        new(Key.Peanut,      Dog, Normal, Source.Busking,           Size.ExtraSmall, patience: 90,  friendship: 70),
        new(Key.ShaSha,      Dog, Rare,   Source.Busking,           Size.Regular,    patience: 110, friendship: 120),
        new(Key.Pepper,      Dog, Unique, Source.Busking,           Size.Medium,     patience: 100, friendship: 160),

        new(Key.Oreo,        Dog, Rare,   Source.Lake,              Size.Regular,    patience: 100, friendship: 120),
        new(Key.Toffee,      Cat, Rare,   Source.Lake,              Size.Small,      patience: 90,  friendship: 140),
        new(Key.Corgi,       Dog, Unique, Source.Lake,              Size.Large,      patience: 100, friendship: 200),
        new(Key.Marshmallow, Dog, Normal, Source.Lake,              Size.Medium,     patience: 110, friendship: 80),
        new(Key.Dexter,      Dog, Normal, Source.Lake,              Size.Tower,      patience: 100, friendship: 100),

        new(Key.BeBe,        Dog, Normal, Source.DailyReward,       Size.Small,      patience: 110),
        new(Key.Milky,       Cat, Rare,   Source.DailyReward,       Size.Regular,    patience: 120),
        new(Key.Puggy,       Dog, Unique, Source.DailyReward,       Size.Large,      patience: 110),

        new(Key.MungChi,     Dog, Rare,   Source.DecorPointsReward, Size.Large,      patience: 130),
        new(Key.Loutie,      Cat, Rare,   Source.DecorPointsReward, Size.Small,      patience: 110),
        new(Key.TicTacToe,   Cat, Rare,   Source.DecorPointsReward, Size.Regular,    patience: 100),
        new(Key.Yogy,        Dog, Unique, Source.DecorPointsReward, Size.ExtraSmall, patience: 100),
        new(Key.Prince,      Dog, Unique, Source.DecorPointsReward, Size.Medium,     patience: 90),

        new(Key.ChuChu,      Dog, Normal, Source.ChristmasBox,      Size.Small,      patience: 110),
        new(Key.PomPom,      Dog, Normal, Source.ChristmasBox,      Size.ExtraSmall, patience: 100),
        new(Key.Cream,       Cat, Normal, Source.ChristmasBox,      Size.Regular,    patience: 130),
        new(Key.Hush,        Dog, Rare,   Source.ChristmasBox,      Size.Large,      patience: 100),
        new(Key.Snow,        Dog, Rare,   Source.ChristmasBox,      Size.Medium,     patience: 120),
        new(Key.Pink,        Cat, Rare,   Source.ChristmasBox,      Size.Small,      patience: 100),
        new(Key.Oddie,       Cat, Unique, Source.ChristmasBox,      Size.Regular,    patience: 100),
        new(Key.Santa,       Dog, Unique, Source.ChristmasBox,      Size.Tower,      patience: 130),

        new(Key.Sonny,       Dog, Normal, Source.SpecialBox,        Size.Regular,    patience: 100),
        new(Key.Lovey,       Cat, Normal, Source.SpecialBox,        Size.Small,      patience: 110),
        new(Key.Chilla,      Cat, Normal, Source.SpecialBox,        Size.ExtraSmall, patience: 100),
        new(Key.Pokey,       Dog, Rare,   Source.SpecialBox,        Size.ExtraSmall, patience: 120),
        new(Key.Coonie,      Cat, Rare,   Source.SpecialBox,        Size.Medium,     patience: 100),
        new(Key.Vanilla,     Cat, Rare,   Source.SpecialBox,        Size.Small,      patience: 110),
        new(Key.Hamsta,      Cat, Unique, Source.SpecialBox,        Size.Tower,      patience: 110),
        new(Key.Babara,      Dog, Unique, Source.SpecialBox,        Size.Large,      patience: 140),
        new(Key.Quokky,      Dog, Unique, Source.SpecialBox,        Size.Regular,    patience: 120),
    ];
}
