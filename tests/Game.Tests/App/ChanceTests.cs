namespace Game.Tests;

public sealed class ChanceTests : IDisposable
{
    readonly Runtime _game = new(seed: 1);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Heavier_things_are_drawn_more_often_and_weightless_ones_never()
    {
        int[] weights = [1, 0, 3];
        var drawn = Enumerable.Range(0, 4000).Select(_ => weights.GetRandomWeight(weight => weight)).CountBy(weight => weight).ToDictionary();

        Assert.DoesNotContain(0, drawn.Keys);
        Assert.InRange(drawn[3] / (double)drawn[1], 2.6, 3.4);
        Assert.Equal("a", new[] { "a", "b" }.GetRandomWeight(_ => 0));
    }

    [Fact]
    public void A_curve_says_where_numbers_fall()
    {
        var rising = new CurvedRandom(Curve.Line(0, 1));
        var drawn = Enumerable.Range(0, 4000).Select(_ => rising.Range(10, 20)).ToArray();

        Assert.All(drawn, number => Assert.InRange(number, 10, 20));
        Assert.InRange(drawn.Average(), 16.4, 16.9);
    }

    [Fact]
    public void Shuffling_keeps_everything()
    {
        var cards = Enumerable.Range(0, 52).ToList();
        cards.Shuffle();

        Assert.NotEqual(Enumerable.Range(0, 52), cards);
        Assert.Equal(Enumerable.Range(0, 52), cards.Order());
    }
}
