namespace Game.Tests;

public class DoubleConverterTests
{
    [Theory]
    [InlineData(0, "0.00")]
    [InlineData(.5, "0.00")]
    [InlineData(.6, "1")]
    [InlineData(2.5, "2")]
    [InlineData(99.5, "100")]
    [InlineData(999.6, "999")]
    [InlineData(1000, "1K")]
    [InlineData(1010, "1.01K")]
    [InlineData(1234, "1.23K")]
    [InlineData(12_345, "12.3K")]
    [InlineData(999_999, "999K")]
    [InlineData(123_456_789, "123M")]
    [InlineData(1e12, "1T")]
    [InlineData(1e15, "1aa")]
    [InlineData(1.23e168, "1.23bz")]
    [InlineData(9.99e170, "999bz")]
    [InlineData(1e171, "1e171")]
    public void Amounts_have_three_digits_and_a_suffix(double amount, string text) => Assert.Equal(text, amount.ToPrettyString());

    [Fact]
    public void Decimals_and_rounding_are_shown_on_request()
    {
        Assert.Equal(["1.14", "4.33", "56.7", "10"], new[] { 1.15, 4.35, 56.78, 10 }.Select(amount => amount.ToPrettyString(showSmallWhenHundred: true)));
        Assert.Equal(["1K", "1M", "1.24K"], new[] { 999.6, 999_999, 1235 }.Select(amount => amount.ToPrettyString(round: true)));
        Assert.Equal("0", 0d.ToPrettyString(showSmallAmounts: false));
        Assert.Equal("2", 2.9.ToPrettyString(floor: true));
        Assert.Equal(["7", "4.30K", "43.0M", "430T"], new[] { 7, 4300, 43e6, 430e12 }.Select(amount => amount.ToPrettyString(keepsZeros: true)));
    }

    [Theory]
    [InlineData("1.23M", 1.23e6)]
    [InlineData("12.3k", 12_300)]
    [InlineData("1,5K", 15_000)]
    [InlineData("2.5AA", 2.5e15)]
    [InlineData("7q", 7)]
    [InlineData("", 0)]
    [InlineData("K", 0)]
    public void Texts_read_back_as_amounts(string text, double amount) => Assert.Equal(amount, DoubleConverter.PrettyStringToDouble(text), amount * 1e-12);

    [Fact]
    public void An_amount_of_any_size_survives_a_save()
    {
        for (var amount = 1.23; amount < 1e305; amount *= 10)
            Assert.Equal(DoubleConverter.GetRightRounded(amount), DoubleConverter.PrettyStringToDouble(amount.ToPrettyString()), amount * 1e-12);
    }
}
