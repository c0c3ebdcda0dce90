using LiveOps;

namespace Backend.Tests;

public sealed class OfferTests
{
    readonly TestGame _game = new();

    [Fact]
    public void An_offer_comes_by_its_rule_is_bought_once_and_rests_when_sold_out()
    {
        using var world = new World();
        world.Documents["EventOffer"] = """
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
        var client = world.Start(_game);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, ["Core"]);
        Assert.Null(Find());
        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        var offer = Find()!;
        Assert.True(offer.IsPopupPending);
        Assert.Equal(TimeSpan.FromHours(10), offer.TimeRemaining);

        client.Offer.HandlePopupShown(offer);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, ["Core"]);
        Assert.True(offer.IsPopupPending);

        // The store may report a purchase again after a restart.
        Assert.True(client.Offer.HandleBought(offer.BundleStates[0], "t1"));
        client = world.Start(_game);
        Assert.False(client.Offer.HandleBought(Find()!.BundleStates[0], "t1"));
        Assert.False(Find()!.BundleStates[0].CanBuy);
        Assert.False(client.Offer.HandleAdWatched(Find()!.BundleStates[1]));
        Assert.True(client.Offer.HandleAdWatched(Find()!.BundleStates[1]));
        Assert.Null(Find());

        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        Assert.Null(Find());
        world.Skip(TimeSpan.FromDays(1));
        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        Assert.NotNull(Find());

        OfferState? Find() => client.Offer.GetActiveOffers("Core").FirstOrDefault(state => state.Id == "level");
    }

    [Theory]
    [InlineData("SkipNew", 0, "first")]
    [InlineData("EvictOld", 0, "second")]
    [InlineData("EvictByPriority", 1, "second")]
    [InlineData("EvictByPriority", 0, "first")]
    public void In_a_full_group_one_has_to_go(string behaviour, int priority, string staying)
    {
        using var world = new World();
        world.Documents["EventOffer"] = $$"""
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
        var client = world.Start(_game);
        client.Trigger.TryTrigger(TriggerType.GameLevelStarted, ["Core"]);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, ["Core"]);
        var ours = client.Offer.GetActiveOffers("Core").Where(offer => offer.Group.Id is "shop" or "street");
        Assert.Equal(staying, Assert.Single(ours).Id);
    }

    [Fact]
    public void The_piggy_bank_fills_is_bought_and_grows()
    {
        using var world = new World();
        var client = world.StartAfter(_game, days: 9);
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        var piggy = client.PiggyOffer.GetState()!;
        client.PiggyOffer.AddGems(100);
        Assert.False(piggy.BundleState.CanBuy);
        client.PiggyOffer.AddGems(250);
        Assert.True(piggy.BundleState.CanBuy);
        Assert.Equal(300, client.PiggyOffer.GetStateDetail()!.Payout);

        Assert.True(client.Offer.HandleBought(piggy.BundleState, "t1"));
        Assert.Equal((2, 50), (piggy.Level, piggy.Amount));
        client.Trigger.SaveState();
        client = world.Start(_game);
        Assert.Equal((2, 50), (client.PiggyOffer.GetState()!.Level, client.PiggyOffer.GetState()!.Amount));

        // Forty come in while the player pays for three hundred, and the store reports the payment twice.
        client.PiggyOffer.AddGems(290);
        client.PiggyOffer.HandleBought("t2", paidGems: 300);
        client.PiggyOffer.HandleBought("t2", paidGems: 300);
        Assert.Equal((3, 40), (client.PiggyOffer.GetState()!.Level, client.PiggyOffer.GetState()!.Amount));

        // Killed after the backend has heard of a payment, and before the save has it.
        client.PiggyOffer.AddGems(1000);
        var saved = _game.States.ToDictionary();
        client.PiggyOffer.HandleBought("t3", paidGems: 700);
        world.Play(minutes: 1);
        foreach (var (key, state) in saved)
            _game.States[key] = state;
        client = world.Start(_game);
        client.PiggyOffer.HandleBought("t3", paidGems: 700);
        Assert.Equal((4, 340), (client.PiggyOffer.GetState()!.Level, client.PiggyOffer.GetState()!.Amount));
    }

    [Fact]
    public void A_climb_needs_its_currency_and_rests_after_a_round()
    {
        using var world = new World();
        var client = world.StartAfter(_game, days: 4);
        _game.Playing.Add("BBQ Season");
        client.Trigger.TryTrigger(TriggerType.SessionStarted, _game.Playing);
        client.BbqOffer.AddCurrency("BBQ Season", 60);
        Assert.Equal(new(0, 2, 8, 44), client.BbqOffer.CalculateLevelDetail("BBQ Season"));

        var climb = client.BbqOffer.GetStateDetail("BBQ Season")!.OfferState;
        for (var level = 1; level <= 20; level++)
        {
            client.BbqOffer.AddCurrency("BBQ Season", climb.BundleState.Bundle.RequiredCurrency);
            Assert.True(climb.BundleState.CanBuy);
            client.Offer.HandleBought(climb.BundleState, null);
        }
        Assert.Equal((21, 15), (climb.Level, climb.BundleState.Bundle.Level));
        client.BbqOffer.AddCurrency("BBQ Season", 1000);
        Assert.False(climb.BundleState.CanBuy);
        world.Skip(TimeSpan.FromHours(8));
        client.BbqOffer.AddCurrency("BBQ Season", 1000);
        Assert.Equal((1060, true), (climb.Amount, climb.BundleState.CanBuy));
    }

    static string Sale(string id, string trigger) => $$"""
        "Id": "{{id}}", "IsEnabled": true, "LifetimeBehaviour": "Endless", "Bundles": [{ "Id": "{{id}}", "Cost": {} }],
        "OrFilters": [{
          "Integer": [{ "Type": "{{trigger}}", "Condition": "GreaterOrEqual", "Value": 1 }],
          "StringHash": [{ "Type": "ActiveGroup", "Condition": "NotInList", "ListStr": ["street"] }]
        }]
        """;
}
