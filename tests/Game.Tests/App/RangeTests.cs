namespace Game.Tests;

public class RangeTests
{
    [Theory]
    [InlineData(5, 0, 10, 150)]
    [InlineData(20, 0, 10, 200)]
    [InlineData(2, 10, 0, 180)]
    [InlineData(7, 3, 3, 100)]
    public void A_value_keeps_its_place_on_another_scale(float value, float min, float max, float expected) =>
        Assert.Equal(expected, value.Remap(min, max, 100, 200), 1e-3);

    [Fact]
    public void A_table_of_rounds_goes_on_in_its_last_steps() =>
        Assert.Equal([1, 1.2, 1.7, 2.2, 2.7], Enumerable.Range(0, 5).Select(cycle => Math.Round(new[] { 1.2, 1.7 }.GetCycleModifier(cycle), 6)));

    [Theory]
    [InlineData(350, 10, 20)]
    [InlineData(10, 350, 20)]
    [InlineData(725, 10, 5)]
    public void Places_on_a_ring_are_as_far_apart_as_the_shorter_way(float a, float b, float distance) =>
        Assert.Equal(distance, Ranges.GetCycledDistance(a, b, 360));
}
