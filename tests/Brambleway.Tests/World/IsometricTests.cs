/*
 * Checks a grid that names the same cell in two ways, by world column and row and by an isometric
 * pair. Tables pin single conversions and ties, then a sweep sends a whole square of cells there
 * and back. The tests share no changing state; they only query one grid.
 */
using System.Numerics;
using Vesk.Isometric;
using Vesk.Serializable;

namespace Brambleway.Tests;

public sealed class IsometricTests
{
    private const float HalfHeight = Isometric.CellHeight / 2;

    private readonly Isometric grid = new();

    /// <summary>
    /// The isometric numbers add up to the world row. Their difference is twice the column in even
    /// rows and one nearer to zero in odd ones: (-3, -5) gives -5 + 0 = -5 and -5 - 0 = 2 * -3 + 1.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(1, 1, 1, 0)]
    [InlineData(-1, 1, 0, 1)]
    [InlineData(0, 2, 1, 1)]
    [InlineData(1, 2, 2, 0)]
    [InlineData(1, -2, 0, -2)]
    [InlineData(-3, -5, -5, 0)]
    public void A_world_cell_names_an_isometric_one(int x, int y, int isoX, int isoY)
    {
        Assert.Equal(new Vector2Int(isoX, isoY), grid.ConvertToIsometricCell((x, y)));
        Assert.Equal(new Vector2Int(x, y), grid.ConvertToWorldCell((isoX, isoY)));
    }

    /// <summary>
    /// Odd rows have their middles at half columns, so x = 0 is a tie there and goes left, to
    /// column -1. Half a row up still counts as row 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(0, 1, -1, 1)]
    [InlineData(.3f, 1, 1, 1)]
    [InlineData(-.3f, 1, -1, 1)]
    [InlineData(.5f, 0, 0, 0)]
    [InlineData(.51f, 0, 1, 0)]
    [InlineData(-1.7f, 0, -2, 0)]
    [InlineData(0, .5f, 0, 0)]
    [InlineData(0, .51f, -1, 1)]
    [InlineData(0, -1.51f, 0, -2)]
    public void The_nearest_cell_lies_in_the_nearest_row(float x, float halfRows, int cellX, int cellY) =>
        Assert.Equal(new Vector2Int(cellX, cellY), grid.GetNearWorldCell(new(x, halfRows * HalfHeight)));

    [Fact]
    public void Every_cell_is_its_own_nearest_and_the_way_back_leads_to_it()
    {
        // Starting from isometric pairs yields valid world cells only; counting world columns
        // would also meet column 0 in odd rows.
        for (var x = -40; x <= 40; x++)
        {
            for (var y = -40; y <= 40; y++)
            {
                var cell = grid.ConvertToWorldCell((x, y));
                Assert.True(grid.IsValidWorldCell(cell));
                Assert.Equal(new Vector2Int(x, y), grid.ConvertToIsometricCell(cell));
                Assert.Equal(cell, grid.GetNearWorldCell(grid.GetWorldCellPosition(cell)));
            }
        }
    }

    [Fact]
    public void Odd_rows_have_no_column_in_the_middle()
    {
        Assert.False(grid.IsValidWorldCell((0, 1)));
        Assert.Equal(new Vector2(.5f, HalfHeight), grid.GetWorldCellPosition((0, 1)));
        Assert.Equal(new Vector2Int(1, 0), grid.ConvertToIsometricCell((0, 1)));
    }
}
