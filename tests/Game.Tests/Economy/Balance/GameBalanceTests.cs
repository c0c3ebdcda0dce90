namespace Game.Tests;

public class GameBalanceTests
{
    const string Cards = "\"_vaultBuffsData\": [";

    static GameBalanceConfig Read(string part, string instead)
    {
        var text = BalanceDocument.Packaged("game_balance");
        Assert.Contains(part, text);
        return BalanceDocument.Read<GameBalanceConfig>(text.Replace(part, instead), (config, report) => config.Check(report));
    }

    [Theory]
    [InlineData("\"_k\": \"Epic\"", "\"_k\": \"Mythic\"", "Epic managers lack a number")]
    [InlineData("\"_managerCardUpgradePrice\": [", "\"_managerCardUpgradePrice\": [{\"_k\":\"Mythic\",\"_v\":[1]},", "is there twice")]
    [InlineData("\"_k\": \"road_rare\"", "\"_k\": \"rare\"", "a chest is described twice")]
    [InlineData("{\"_xACoeffBourbon\": 36, ", "{", "the chest sub_chapter_0 would hold less than nothing")]
    [InlineData("x3_20", "x2_20", "x3_20 has no price")]
    [InlineData("\"Oregon\"", "\"Nevada\"", "the evidence of Oregon has no rewards")]
    [InlineData("\"CurrencyGem\"", "\"Marbles\"", "a reward of the evidence has the unknown id")]
    [InlineData("\"_eliteGemRewards\"", "\"_gone\"", "a clue in Oregon has no reward")]
    [InlineData("_cardAmountForEvolution", "_gone", "the vault has no levels")]
    [InlineData(Cards, Cards + """{"_id":"hat","_data":"luck;3;1;2;"},""", "the card hat ends too early")]
    [InlineData(Cards, Cards + """{"_id":"hat","_data":"luck;1;1;"},""", "the card hat has no name")]
    [InlineData(Cards, Cards + """{"_id":"hat","_data":"luck;0;"},""", "a stat of the card hat has no values")]
    [InlineData(Cards, Cards + """{"_id":"hat","_r":9,"_data":"luck;1;1;"},""", "VaultBuffRarity has no 9")]
    [InlineData(", {\"_k\": \"Unique\", \"_v\": 0}]}", "]}", "has no price")]
    public void An_incomplete_document_is_refused_with_a_reason(string part, string instead, string reason) =>
        Assert.Contains(reason, Assert.Throws<InvalidDataException>(() => Read(part, instead)).Message);

    [Fact]
    public void A_card_of_the_vault_has_its_stats_in_one_text()
    {
        var card = Read(Cards, Cards + """{"_id":"ufo","_n":"name","_d":"story","_data":"ufo_income;3;1,5;2;2,5;#;ufo_dur;2;1,1;1,2;"},""").VaultBuffs[0];
        Assert.Equal([("ufo_income", false, 2.5f), ("ufo_dur", true, 1.2f)], card.Stats.Select(stat => (stat.ID, stat.IsGolden, stat.Values[^1])));
    }

    [Fact]
    public void Lists_go_on_with_their_last_number_and_boosts_have_a_usual_one()
    {
        var balance = Read("_managerStationBoostMultipliers", "_gone");
        Assert.Equal((2, 21), (balance.GetStationBoostMultiplier(0), balance.GetStationBoostMultiplier(50)));

        balance = Read("\"_cardAmountForEvolution\": [", "\"_cardAmountForEvolution\": [0, 10, 30], \"_gone\": [");
        Assert.Equal([0, 10, 30, 30], new[] { -5, 0, 1, 9 }.Select(balance.GetCardAmountForEvolution));
    }

    [Fact]
    public void The_shop_has_each_offer_in_three_sizes()
    {
        const string sizes = """[{"_k":0,"_v":{"Price":10,"Reward":30}},{"_k":1,"_v":{"Price":40,"Reward":150}},{"_k":2,"_v":{"Price":90,"Reward":400}}]""";
        const string shop = $$"""
            {"_hammersCurrencyOfferConfig":{{sizes}},"_bourbonCurrencyOfferConfig":{{sizes}},
             "_adTicketsOfferConfig":[{"_k":0,"_v":"a"},{"_k":1,"_v":"b"},{"_k":2,"_v":"c"}],"_shopGemsForAd":[{"Gems":5,"Attempts":3,"Cooldown":60}]}
            """;

        Assert.Equal(150, CurrencyOfferConfigs.Read(shop).GetBourbon(CurrencyOfferAmountType.Mid).Reward);
        foreach (var (part, wrong) in new[] { ("\"_k\":2", "\"_k\":1"), ("\"Gems\":5", "\"Gems\":0") })
            Assert.Throws<InvalidDataException>(() => CurrencyOfferConfigs.Read(shop.Replace(part, wrong)));
    }
}
