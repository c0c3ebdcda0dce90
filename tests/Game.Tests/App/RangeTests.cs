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
}
