namespace Game.Tests;

public class TextTests
{
    [Theory]
    [InlineData(-5, "0s", "")]
    [InlineData(0, "0s", "00:00")]
    [InlineData(59.9, "59s", "00:59")]
    [InlineData(3600, "1h", "60:00")]
    [InlineData(3661, "1h 1m", "61:01")]
    [InlineData(86_400, "1d", "1440:00")]
    [InlineData(93_600, "1d 2h", "1560:00")]
    public void Durations_show_the_units_that_count(double seconds, string units, string clock)
    {
        Assert.Equal(units, seconds.FormatTimeEV4Max2());
        Assert.Equal(clock, seconds.FormatTimeMMSS());
    }

    [Fact]
    public void Longer_forms_of_durations()
    {
        Assert.Equal("1d 1h 1m", 90_061d.FormatTimeEV4Max3());
        Assert.Equal(("1d 1h 1m 1s", "1h 1m 1s"), (90_061d.FormatTimeEV4(), 90_061d.FormatTimeEV3()));
        Assert.Equal(["59s", "2m", "1.4h", "1.5h", "2h"], new[] { 59.9, 150, 5399, 5400, 7200 }.Select(Durations.FormatTimeBig));
        Assert.Equal("1m 1s", 3661d.FormatTimeEV2());
        Assert.Equal(["01:02:05", "100:00:00"], new[] { 3725d, 360_000 }.Select(Durations.FormatTimeHHMMSS));
    }

    [Fact]
    public void Moments_survive_a_save_in_any_time_zone()
    {
        var india = TimeZoneInfo.CreateCustomTimeZone("India", new(5, 30, 0), null, null);
        using var game = new Runtime(new SimulatedTime(new(2025, 3, 7, 8, 0, 0, TimeSpan.Zero), india));
        var evening = new DateTime(2024, 12, 31, 23, 59, 59);

        Assert.Equal("12/31/2024 18:29:59 PM +00", evening.ParseForSaves());
        Assert.Equal(evening, evening.ParseForSaves().ParseToTime());
        Assert.Equal(new(2025, 1, 1, 12, 0, 0), "01/01/2025 14:00:00 PM +02".ParseToTimeUtc());
        Assert.Equal(game.Clock.Now, "03/07/2025 09:00:00 PM +00".ParseToTime());
        Assert.Equal(evening.Date, evening.ParseForSavesOnlyDate().ParseToTimeOnlyDate());
        Assert.Equal([31, 1], new[] { 11.99, 12 }.Select(hour => evening.Date.AddHours(hour).GetDateSnappedToDay().Day));
    }

    [Theory]
    [InlineData("one two three four five six seven", "one two three four\nfive six seven")]
    [InlineData("as short as it gets", "as short as it gets")]
    [InlineData("<color=\"very long red\">red words are the</color> best words", "<color=\"very long red\">red words are the</color> best\nwords")]
    public void Texts_break_into_even_lines_but_not_inside_tags(string text, string lines) => Assert.Equal(lines, text.WrapString());

    [Theory]
    [InlineData("GasStation", "gas_station")]
    [InlineData("myValueX", "myvalue_x")]
    [InlineData("ABC", "a_b_c")]
    public void Names_become_words(string name, string words) => Assert.Equal(words, name.ToLowerCaseWithSeparator());

    [Theory]
    [InlineData("4.99", 50, "9.99")]
    [InlineData("2.49", 50, "5.49")]
    [InlineData("4.99", 0, "4.99")]
    public void The_price_before_a_discount_ends_in_the_same_cents(string price, int discount, string before) =>
        Assert.Equal(decimal.Parse(before), decimal.Parse(price).GetUnDiscountPrice(discount));

    [Fact]
    public void Short_prices()
    {
        Assert.Equal(["$999", "$1.00K", "$1.05K", "$12.3K", "$100K", "$2M"], new[] { 999, 1005, 1050, 12_345, 100_000, 2_500_000 }.Select(Prices.ConvertPrice));
        Assert.Equal(("4.90", "199₽"), (4.9m.GetAlternativePriceString("USD"), 199m.GetAlternativePriceString("RUB")));
    }
}
