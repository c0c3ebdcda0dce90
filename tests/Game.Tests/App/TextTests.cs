using Engine;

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
        Assert.Equal(["3d", "21h", "1h", "59:59"], new[] { 300_000, 79_199, 3600, 3599 }.Select(seconds => TimeSpan.FromSeconds(seconds).FormatTimeShort()));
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
}
