namespace Game.Tests;

public class SafeDoubleTests
{
    [Fact]
    public void What_is_not_finite_fails_at_once()
    {
        Action[] failures =
        [
            () => _ = new SafeDouble(double.NaN),
            () => _ = 1e308.AsSafeDouble() * 10.AsSafeDouble(),
            () => _ = SafeDouble.One / SafeDouble.Zero,
            () => _ = 5.AsSafeDouble().InvLerp(SafeDouble.One, SafeDouble.One),
            () => _ = SafeDouble.Pow(10, 400),
        ];
        Assert.All(failures, failure => Assert.Throws<ArgumentException>(failure));
    }

    [Theory]
    [InlineData(1234.5, "1234.5")]
    [InlineData(.1 + .2, "0.3")]
    [InlineData(1e15, "1E+15")]
    [InlineData(.00001, "1E-05")]
    public void Reads_the_same_everywhere(double value, string text) => Assert.Equal(text, value.AsSafeDouble().ToString());

    [Theory]
    [InlineData(2.9, 2)]
    [InlineData(-2.9, -2)]
    [InlineData(3e9, int.MaxValue)]
    [InlineData(-3e9, int.MinValue)]
    public void Becomes_the_nearest_whole_number_towards_nothing(double value, int whole) =>
        Assert.Equal(whole, value.AsSafeDouble().AsInt());
}
