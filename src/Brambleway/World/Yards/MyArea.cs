using System.Numerics;
using Engine;
using Vesk.Analysis;
using Vesk.Event;
using Vesk.Persistence;

namespace Brambleway;

/// <summary>
/// The player's park: a yard from the start and 48 to buy. What the next one costs depends on how many were bought, not on
/// which one it is.
/// </summary>
public sealed class MyArea(
    MyArea.Persistence persistence,
    MyArea.Settings settings,
    MyArea.ContractCompleteSubject contractCompleteSubject,
    Analytics analytics)
{
    private const int BuyableAreas = 48;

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

    /// <summary>Whether a point of the isometric grid lies in an owned yard.</summary>
    public bool IsOwn(Vector2 isometric) => Yard.At(isometric) is { } yard && IsOwn(yard.Id);

    /// <summary>The yard at a point of the isometric grid.</summary>
    public Id WhereIs(Vector2 isometric)
    {
        if (Yard.At(isometric) is { } yard)
            return yard.Id;
        Logger.Error($"There is no id for isoPoint {isometric}", nameof(MyArea));
        return Id.Default;
    }

    /// <summary>Whether the four corners lie in owned yards, be it in different ones.</summary>
    public bool ContractedContains(in Area cells) => CornersOf(cells).All(IsOwn);

    /// <summary>Marks a yard as bought; the caller takes the payment.</summary>
    public void Contract(Id id)
    {
        if (IsOwn(id))
            return;
        persistence.SetOwn(id);
        analytics.LogEvent("contract_buyable_area", ("area_id", id.ToString()));
        contractCompleteSubject.Publish(new(id));
    }

    /// <summary>How many yards were bought.</summary>
    public int GetOwnNum() => persistence.Available.Count;

    public bool IsAllContract() => GetOwnNum() == BuyableAreas;

    /// <summary>Whether a ring is complete; the next one is for sale then.</summary>
    public bool IsRingBought(int ring) => Yard.All.All(yard => yard.Ring != ring || IsOwn(yard.Id));

    /// <summary>The ring whose yards are for sale; the last one when all are bought.</summary>
    public int GetFrontierRing()
    {
        if (!IsRingBought(1))
            return 1;
        return IsRingBought(2) ? 3 : 2;
    }

    /// <summary>Coins for the next yard.</summary>
    public int GetOriginPrice()
    {
        var bought = GetOwnNum();
        if (settings.Price.Count == BuyableAreas && bought < BuyableAreas)
            return settings.Price[bought];
        Logger.Error("Check Price setting", nameof(MyArea));
        return int.MaxValue;
    }

    /// <summary>The share of the next yard's price that an advertisement saves.</summary>
    public float GetDiscountRate()
    {
        var bought = GetOwnNum();
        if (settings.DiscountRate.Count == BuyableAreas && bought < BuyableAreas)
            return settings.DiscountRate[bought];

        Logger.Error("Check Discount setting", nameof(MyArea));
        return 0;
    }

    /// <summary>Coins for the next yard after an advertisement.</summary>
    public int GetDiscountedPrice() => Discount.Rounded(GetOriginPrice(), GetDiscountRate());

    public int GetDiscountPercentage() => (int)MathF.Round(GetDiscountRate() * 100);

    /// <summary>Prices and discounts, both by the number of yards already bought.</summary>
    public sealed record Settings(IReadOnlyList<int> Price, IReadOnlyList<float> DiscountRate)
    {
        /// <summary>The purse of a new player just covers the first yard; each one costs 400 more than the last.</summary>
        public static readonly Settings Default = new(
            [.. Enumerable.Range(0, BuyableAreas).Select(bought => 1500 + 400 * bought)],
            DiscountRate: [.. Enumerable.Repeat(.3f, BuyableAreas)]);
    }

    public sealed class Persistence() : EnumOwnPersistence<Id>("IsOwnMyArea");

    /// <summary>A yard was bought.</summary>
    public sealed class ContractCompleteSubject : Subject<ContractCompleteSubject.Event>
    {
        public readonly record struct Event(Id Id);
    }
}
