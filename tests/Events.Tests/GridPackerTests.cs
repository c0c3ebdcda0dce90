namespace Events.Tests;

public sealed class GridPackerTests : IDisposable
{
    readonly Runtime _game = new(seed: 1);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Pieces_fill_a_field_to_the_last_cell_without_overlap()
    {
        Cell[] pieces = [new(3, 1), new(1, 3), new(2, 2), new(2, 1), new(1, 1), new(1, 1), new(1, 1), new(1, 1)];
        var placed = GridPacker.Pack(new(4, 4), pieces);

        var covered = placed.SelectMany(placement => placement!.Cells).ToArray();
        Assert.Equal(16, covered.Distinct().Count());
        Assert.Equal(16, covered.Length);
        Assert.All(covered, cell => Assert.True(cell is { X: >= 0 and < 4, Y: >= 0 and < 4 }));
        Assert.All(pieces.Zip(placed), pair => Assert.Equal(pair.First, pair.Second!.IsTurned ? pair.Second.Size.Turned : pair.Second.Size));
    }

    [Fact]
    public void What_has_no_room_is_left_out_and_the_rest_is_placed()
    {
        var placed = GridPacker.Pack(new(3, 3), [new(2, 2), new(2, 2), new(1, 1)]);

        Assert.Equal([true, false, true], placed.Select(placement => placement is not null));
    }

    [Fact]
    public void A_field_of_hundred_pieces_without_a_solution_ends_soon() =>
        Assert.False(GridPacker.TryPack(new(17, 17), [.. Enumerable.Repeat(new Cell(3, 3), 32)]));

    [Theory]
    [InlineData(1, 3, 2)]
    [InlineData(.5f, 2, 3)]
    public void The_smallest_field_has_the_wanted_shape(float aspect, int width, int height) =>
        Assert.Equal(new(width, height), GridPacker.GetMinFieldSize([new(2, 3)], aspect));

    [Fact]
    public void The_smallest_field_holds_all_pieces()
    {
        Cell[] pieces = [new(2, 2), new(2, 2), new(2, 2), new(2, 2)];
        Assert.Equal(new(4, 4), GridPacker.GetMinFieldSize(pieces, 1));
    }
}
