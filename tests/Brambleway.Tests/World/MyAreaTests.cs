/*
 * Checks the yards that make up the player's park: their layout, the ground on which things may
 * stand, and the buying of yards. Layout comes from the fixed list of yards, while ownership and
 * prices belong to the running game, which each test starts afresh. Contracting a yard changes the
 * owned ground, the next price and the state of its ring together.
 */
using Engine;
using Player;
using R3;

namespace Brambleway.Tests;

public sealed class MyAreaTests : IDisposable
{
    private readonly ScenePlayer play = new();

    private MyArea Park => play.Application.Get<MyArea>();

    [Fact]
    public void Yards_lie_in_rings_without_gaps()
    {
        // The rings form a square of 7 by 7: ring n adds 8n yards, and 1 + 8 + 16 + 24 = 49.
        Assert.Equal([1, 8, 16, 24], Yard.All.GroupBy(yard => yard.Ring).Select(ring => ring.Count()));
        Assert.All(Yard.All, yard => Assert.Equal(yard.Id, Park.WhereIs(yard.Center)));
        Assert.Equal(49, Yard.All.Select(yard => yard.Center).Distinct().Count());
        Assert.Equal(new Area(-13.5f, -13.5f, 12.5f, 12.5f), Yard.Of(MyArea.Id.Default).Cells);
        // One yard in the middle, four sides of 9 and four of 3 make 49 again, listed in the order
        // of the enum.
        Assert.Equal(
            [1, 9, 9, 9, 9, 3, 3, 3, 3],
            Enum.GetValues<Yard.Side>().Select(side => Yard.All.Count(yard => yard.Direction == side)));
    }

    [Fact]
    public void Things_may_stand_across_yards_that_the_player_owns()
    {
        var right = Yard.All.Single(yard => yard.Ring == 1 && yard.Direction == Yard.Side.Right);
        var across = new Area(11, 0, 14, 2);
        Assert.True(Park.ContractedContains(new(10, 0, 12.4f, 2)));
        // The first yard ends at 12.5, and that edge itself is already outside.
        Assert.False(Park.ContractedContains(new(10, 0, 12.5f, 2)));
        Assert.False(Park.ContractedContains(across));

        Park.Contract(right.Id);
        Assert.True(Park.ContractedContains(across));
        // Reaches up to 14, above the top of both owned yards.
        Assert.False(Park.ContractedContains(new(11, 12, 14, 14)));
    }

    [Fact]
    public void Prices_follow_the_number_of_yards_and_a_ring_ends_with_its_last_one()
    {
        using var errors = new ExpectedErrors("Check Price setting");
        var sold = new List<MyArea.Id>();
        using var listening = play.Application.Get<MyArea.ContractCompleteSubject>().Stream.Subscribe(sale => sold.Add(sale.Id));

        Assert.Equal((1500, 1050, 30), (Park.GetOriginPrice(), Park.GetDiscountedPrice(), Park.GetDiscountPercentage()));
        Assert.True(play.Application.Get<CoinPersistence>().IsEnough(Park.GetOriginPrice()));
        for (var i = 8; i > 0; i--)
        {
            Assert.False(Park.IsRingBought(1));
            Park.Contract((MyArea.Id)i);
            // The second contract for the same yard must change nothing, which is why 8 sales are
            // counted below and not 16.
            Park.Contract((MyArea.Id)i);
        }

        Assert.True(Park.IsRingBought(1));
        Assert.Equal(8, sold.Count);
        // The yard owned from the start is not counted.
        Assert.Equal(8, Park.GetOwnNum());
        Assert.Equal(4700, Park.GetOriginPrice());
        foreach (var yard in Yard.All)
            Park.Contract(yard.Id);
        Assert.True(Park.IsAllContract());
        // With no yard left to sell, the price is the largest integer.
        Assert.Equal(int.MaxValue, Park.GetOriginPrice());
    }

    public void Dispose() => play.Dispose();
}
