namespace Game.Tests;

public class CsvParserTests
{
    sealed record Offer(ManagerRarity Rarity, int Cards, double MaxPrice);

    static CsvParser Sheet(string text) => new([.. text.Split('\n').Select(row => row.Split('|'))]);

    [Theory]
    [InlineData("Max_Price ", 2500, 1.5)]
    [InlineData("Notes", 0, 0)]
    public void Rows_are_read_until_the_first_gap_and_the_last_column_only_under_its_own_name(string header, double first, double second) => Assert.Equal(
        [new(ManagerRarity.Common, 1200, first), new Offer(ManagerRarity.Epic, 3, second)],
        Sheet($"\n|Offers\n|Rarity|Cards|{header}\n||1 200|2,5k\n|epic|3 cards|$1.5\n||\n|Rare|9|9")
            .ParseUnderTag<Offer>("Offers", ParseMode.Horizontal, includeHeader: true, lastColumnOptional: true));

    [Fact]
    public void Columns_are_records_too_and_plain_values_need_no_type_of_their_own()
    {
        var sheet = Sheet("Rolls|5|1e3||7\nFree|TRUE|");
        Assert.Equal([(5, true), (1000, false)], sheet.ParseData<(int, bool)>("Rolls", ParseMode.Vertical, (0, 1)));
        Assert.Equal([5f, 1000f], sheet.ParseData<float>("Rolls", ParseMode.Vertical, (0, 1)));
    }

    [Theory]
    [InlineData("Offer\nRare|1|1")]
    [InlineData("Offers\nRare|1|1\nEpic|1")]
    [InlineData("Offers\nShiny|1|1")]
    [InlineData("Offers\nRare|1|free")]
    public void A_sheet_with_a_mistake_gives_no_list(string text) =>
        Assert.Throws<FormatException>(() => Sheet(text).ParseUnderTag<Offer>("Offers", ParseMode.Horizontal));
}
