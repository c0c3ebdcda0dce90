namespace Offers.Tests;

public class RemoteSlipTests
{
    /// <summary>All remote documents that say what is sold.</summary>
    static readonly string[] Documents =
    [
        "starter_pack", "chest_starter_pack", "lvl2_manager_offer", "manager_offer", "manager_bundle_offer", "bourbon_ladder", "retention_offer", "track_queen_offer",
        "madame_bella_offer", "endless_offer", "box_offer", "offline_boost_offer", "workshop_offer", "offer_calendar", "gem_prices", "double_income_limits", "vip_tiers",
        "purchase_bonuses", "purchase_discounts", "daily_passes", "interstitial_gift",
    ];

    public static TheoryData<string, string[]> Slips => new()
    {
        { "null", Documents },
        { "[null]", Documents },
        { "{ \"Normal\": null }", Documents },
        { "\"2 gems\"", Documents },
        { "", Documents },
        { """[{ "Product": "offer_19", "Rewards": [{ "Id": "CurrencyGem", "Type": "Currency", "Amount": 5 }] }]""", ["manager_offer"] },
        { """[{ "Product": "offer_199", "Rewards": [{ "Id": "CurrencyGem", "Type": "Currency" }] }]""", ["manager_offer", "offline_boost_offer", "workshop_offer"] },
        { """[{ "Product": "offer_199", "Rewards": [{ "Id": "CurrencyGem", "Type": "Currency", "Amount": 5 }] }]""", ["manager_offer", "manager_bundle_offer", "lvl2_manager_offer"] },
        {
            """
            [{ "Product": "offer_199", "Rewards": [] }, { "Product": "offer_499", "Rewards": [{ "Id": "CurrencyGem", "Type": "Currency", "Amount": 600 }] },
            { "Product": "offer_999", "Rewards": [{ "Id": "CurrencyGem", "Type": "Currency", "Amount": 1600 }] }]
            """, ["offline_boost_offer"]
        },
        { """{ "Product": "offer_199", "Hours": 24, "Rewards": [{ "Id": "CurrencyGems", "Type": "Currency", "Amount": 5 }] }""", ["starter_pack"] },
        { """{ "Product": "offer_199", "Hours": 24, "Rewards": [] }""", ["starter_pack", "chest_starter_pack"] },
        { """{ "Min": { "Product": "offer_199", "Days": [[{ "Id": "CurrencyGem", "Type": "Currency", "Amount": 600 }], [], []] } }""", ["retention_offer"] },
    };

    [Theory, MemberData(nameof(Slips))]
    public void A_slip_in_what_a_server_sends_leaves_the_game_with_its_own_offers(string slip, string[] documents)
    {
        using var player = new Newcomer(Newcomer.SaveOn(5));
        var own = Deals(player);
        player.Serve([.. documents.Select(document => (document, (object)(slip is "null" ? null! : slip)))]);
        Assert.Equal(own, Deals(player));
    }

    static string[] Deals(Newcomer player) =>
    [
        .. player.Get<OfferTurns>().All.SelectMany(offer =>
        {
            offer.Begin();
            return offer.Deals.Select(deal => $"{offer.Name} {deal.ProductId} {string.Join(", ", offer.GetGoods(deal))} {player.Get<PriceTags>().Compare(deal)}");
        }),
    ];
}
