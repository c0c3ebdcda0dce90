using LiveOps;

namespace Backend.Tests;

public sealed class OfferTests : IAsyncDisposable
{
    readonly World _world = new();
    readonly TestGame _game = new();

    [Fact]
    public async Task An_offer_comes_by_its_rule_is_bought_once_and_rests_when_sold_out()
    {
        _world.Documents["EventOffer"] = """
            {
              "OfferGroups": [{ "Id": "shop", "EventExternalId": "Core", "MaxOffers": 1 }],
              "Offers": [{
                "Id": "level", "IsEnabled": true, "Group": "shop", "Duration": "10:00:00", "Cooldown": "1.00:00:00",
                "OrFilters": [{ "Integer": [{ "Type": "TriggerGameLevelStarted", "Condition": "GreaterOrEqual", "Value": 2 }] }],
                "PopupRepeatTriggers": [{ "Integer": [{ "Type": "TriggerSessionStarted", "Condition": "Equal", "Value": 1 }] }],
                "Bundles": [
                  { "Id": "paid", "MultiBuyCount": 1, "Cost": { "Items": [{ "Type": "RealCurrency", "Count": 299, "ProductId": "p" }] } },
                  { "Id": "watched", "MultiBuyCount": 1, "Cost": { "Items": [{ "Type": "Ad", "Count": 2 }] } }
                ]
              }]
            }
            """;
        var client = await _world.StartAsync(_game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, ["Core"]);
        Assert.Null(Find());
        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        var offer = Find()!;
        Assert.True(offer.IsPopupPending);
        Assert.Equal(TimeSpan.FromHours(10), offer.TimeRemaining);

        offer.IsPopupPending = false;
        client.Trigger.TryTrigger(TriggerType.SessionStarted, ["Core"]);
        Assert.True(offer.IsPopupPending);

        // The store may report a purchase again after a restart.
        Assert.True(client.Offer.HandleBought(offer.BundleStates[0], "t1"));
        client = await _world.StartAsync(_game);
        Assert.False(client.Offer.HandleBought(Find()!.BundleStates[0], "t1"));
        Assert.False(Find()!.BundleStates[0].CanBuy);
        Assert.False(client.Offer.HandleAdWatched(Find()!.BundleStates[1]));
        Assert.True(client.Offer.HandleAdWatched(Find()!.BundleStates[1]));
        Assert.Null(Find());

        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        Assert.Null(Find());
        _world.Clock.Advance(TimeSpan.FromDays(1));
        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        Assert.NotNull(Find());

        OfferState? Find() => client.Offer.GetActiveOffers("Core").FirstOrDefault(state => state.Id == "level");
    }

    [Theory]
    [InlineData("SkipNew", 0, "first")]
    [InlineData("EvictOld", 0, "second")]
    [InlineData("EvictByPriority", 1, "second")]
    [InlineData("EvictByPriority", 0, "first")]
    public async Task In_a_full_group_one_has_to_go(string behaviour, int priority, string staying)
    {
        _world.Documents["EventOffer"] = $$"""
            {
              "OfferGroups": [
                { "Id": "shop", "EventExternalId": "Core", "MaxOffers": 1, "OverflowBehaviour": "{{behaviour}}" },
                { "Id": "street", "EventExternalId": "Core", "MaxOffers": 1 }
              ],
              "Offers": [
                { {{Sale("first", "TriggerGameLevelStarted")}}, "Group": "shop" },
                { {{Sale("second", "TriggerSessionStarted")}}, "Group": "shop", "Priority": {{priority}} },
                {
                  "Id": "shut out", "IsEnabled": true, "Group": "street", "LifetimeBehaviour": "Endless",
                  "Bundles": [{ "Id": "shut out", "Cost": {} }],
                  "OrFilters": [{ "StringHash": [{ "Type": "ActiveGroup", "Condition": "NotInList", "ListStr": ["shop"] }] }]
                }
              ]
            }
            """;
        var client = await _world.StartAsync(_game);
        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, ["Core"]);
        var ours = client.Offer.GetActiveOffers("Core").Where(offer => offer.Group.Id is "shop" or "street");
        Assert.Equal(staying, Assert.Single(ours).Id);
    }

    static string Sale(string id, string trigger) => $$"""
        "Id": "{{id}}", "IsEnabled": true, "LifetimeBehaviour": "Endless", "Bundles": [{ "Id": "{{id}}", "Cost": {} }],
        "OrFilters": [{
          "Integer": [{ "Type": "{{trigger}}", "Condition": "GreaterOrEqual", "Value": 1 }],
          "StringHash": [{ "Type": "ActiveGroup", "Condition": "NotInList", "ListStr": ["street"] }]
        }]
        """;

    public ValueTask DisposeAsync() => _world.DisposeAsync();
}
