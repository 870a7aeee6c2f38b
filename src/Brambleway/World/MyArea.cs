using System.Numerics;
using Engine;
using Vesk.Event;
using Vesk.Persistence;
using Vesk.Test;

namespace Brambleway;

/// <summary>
/// The player's park: a yard from the start and 48 to buy. What the next one costs depends on how many were bought, not on
/// which one it is.
/// </summary>
public sealed class MyArea(
    MyArea.Persistence persistence,
    MyArea.Settings settings,
    MyArea.ContractCompleteSubject contractCompleteSubject,
    PrefsOptimizer optimizer)
{
    /// <summary>The numbers are stored. They count the yards from the middle outwards.</summary>
    public enum Id
    {
        Default,
        BuyableArea1, BuyableArea2, BuyableArea3, BuyableArea4, BuyableArea5, BuyableArea6, BuyableArea7, BuyableArea8,
        BuyableArea9, BuyableArea10, BuyableArea11, BuyableArea12, BuyableArea13, BuyableArea14, BuyableArea15,
        BuyableArea16, BuyableArea17, BuyableArea18, BuyableArea19, BuyableArea20, BuyableArea21, BuyableArea22,
        BuyableArea23, BuyableArea24, BuyableArea25, BuyableArea26, BuyableArea27, BuyableArea28, BuyableArea29,
        BuyableArea30, BuyableArea31, BuyableArea32, BuyableArea33, BuyableArea34, BuyableArea35, BuyableArea36,
        BuyableArea37, BuyableArea38, BuyableArea39, BuyableArea40, BuyableArea41, BuyableArea42, BuyableArea43,
        BuyableArea44, BuyableArea45, BuyableArea46, BuyableArea47, BuyableArea48,
    }

    public static Vector2[] CornersOf(in Area cells) =>
    [
        new(cells.Left, cells.Bottom),
        new(cells.Left, cells.Top),
        new(cells.Right, cells.Bottom),
        new(cells.Right, cells.Top),
    ];

    public bool IsOwn(Id id) => id == Id.Default || persistence.IsOwn(id);

    /// <summary>The yard at a point of the isometric grid.</summary>
    public Id WhereIs(Vector2 isometric)
    {
        if (Yard.At(isometric) is { } yard)
            return yard.Id;
        Logger.Error($"There is no id for isoPoint {isometric}", nameof(MyArea));
        return Id.Default;
    }

    /// <summary>Whether the four corners lie in owned yards, be it in different ones.</summary>
    public bool ContractedContains(in Area cells) =>
        CornersOf(cells).All(corner => Yard.At(corner) is { } yard && IsOwn(yard.Id));

    /// <summary>Buys a yard; to pay for it is the caller's business.</summary>
    public void Contract(Id id)
    {
        if (IsOwn(id))
            return;
        persistence.SetOwn(id);
        contractCompleteSubject.subject.OnNext(new(id));
        optimizer.Save();
    }

    /// <summary>How many yards were bought.</summary>
    public int GetOwnNum() => persistence.Available.Count;

    public bool IsAllContract() => GetOwnNum() == Yard.All.Count - 1;

    /// <summary>Whether a ring is complete; the next one is for sale then.</summary>
    public bool IsRingBought(int ring) => Yard.All.All(yard => yard.Ring != ring || IsOwn(yard.Id));

    public int GetOriginPrice() => NextOf(settings.Price, "Price", int.MaxValue);

    /// <summary>What an advertisement saves, as a share of the price.</summary>
    public float GetDiscountRate() => NextOf(settings.DiscountRate, "Discount", 0);

    public int GetDiscountedPrice() => (int)((1 - GetDiscountRate()) * GetOriginPrice());

    public int GetDiscountPercentage() => (int)MathF.Round(GetDiscountRate() * 100);

    private T NextOf<T>(IReadOnlyList<T> values, string name, T fallback)
    {
        var bought = GetOwnNum();
        if (values.Count == Yard.All.Count - 1 && bought < values.Count)
            return values[bought];
        Logger.Error($"Check {name} setting", nameof(MyArea));
        return fallback;
    }

    /// <summary>Prices and discounts by the number of yards already bought.</summary>
    public sealed record Settings(IReadOnlyList<int> Price, IReadOnlyList<float> DiscountRate)
    {
        private const int Yards = 48;

        /// <summary>Each yard costs an eighth more than the one before; the purse of a new player just covers the first.</summary>
        public static readonly Settings Default = new(
            [.. Enumerable.Range(0, Yards).Select(bought => (int)(1500 * MathF.Pow(1.12f, bought)) / 10 * 10)],
            [.. Enumerable.Repeat(.3f, Yards)]);

        /// <summary>Animals also order what was unlocked so many levels below the player's.</summary>
        public int RandomOrderCoverUnderLevel { get; init; } = 4;
    }

    public sealed class Persistence() : EnumOwnPersistence<Id>("IsOwnMyArea");

    /// <summary>A yard was bought.</summary>
    public sealed class ContractCompleteSubject : Subject<ContractCompleteSubject.Event>
    {
        public readonly record struct Event(Id Id);
    }
}
