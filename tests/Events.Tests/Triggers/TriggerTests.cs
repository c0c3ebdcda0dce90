using R3;

namespace Events.Tests;

/// <summary>Remote values define a trigger, and the player does what it asks for.</summary>
public sealed class TriggerTests
{
    static readonly Dictionary<string, Action<Newcomer>> Deeds = new()
    {
        ["commercial"] = player => player.Get<QuestEvents>().OnAdWatched(AdWatchType.RewardedWatched),
        ["skipped"] = player => player.Get<QuestEvents>().OnAdWatched(AdWatchType.RewardedSkipped),
        ["banner"] = player => player.Get<QuestEvents>().OnAdViewWatched(AdViewType.Banner),
        ["scene"] = player => player.Get<QuestEvents>().OnCutsceneFinished("girl"),
        ["second"] = player => player.Get<QuestEvents>().OnLeaderboardPlaceAchieved("StarCity", 2),
        ["tenth"] = player => player.Get<QuestEvents>().OnLeaderboardPlaceAchieved("StarCity", 10),
        ["step2"] = player => player.Get<QuestEvents>().OnBattlePassEventLevelGot(ConcreteCalendarEventType.GoldRush, 2),
        ["step3"] = player => player.Get<QuestEvents>().OnBattlePassEventLevelGot(ConcreteCalendarEventType.GoldRush, 3),
        ["step4"] = player => player.Get<QuestEvents>().OnBattlePassEventLevelGot(ConcreteCalendarEventType.GoldRush, 4),
        ["badge"] = player => player.Get<QuestEvents>().OnAchievementReceived(11),
        ["gems"] = player => player.Get<GameStats>().Get(RewardId.CurrencyGem).Spend(60),
        ["alex"] = player => player.Get<MManagersInventory>().AddCard(ManagersConfig.GetCardConfig(ManagersConfig.AlexCardID)!, 3, RewardSource.Free),
        ["raise"] = player => player.Get<MManagersInventory>().LevelUpManagerForFree(player.Get<MManagersInventory>().Cards[0]),
        ["card"] = player => player.Get<QuestEvents>().OnCardChanged(new(CardFactKind.Vault, "4010", VaultBuffRarity.Common)),
        ["recipe"] = player => player.Get<QuestEvents>().OnCardChanged(new(CardFactKind.VaultRecipe, "4023", VaultBuffRarity.Legendary)),
        ["forge"] = player => player.Get<QuestEvents>().OnCardChanged(new(CardFactKind.Vault, "4010", VaultBuffRarity.Common, 5)),
        ["pump"] = player => player.Level.SetStationLevel(StationType.GasStation, 10),
        ["restart"] = player => player.Reload(),
    };

    [Theory]
    [InlineData("AdWatchedTrigger", "\"target_count\":3,\"ad_type\":\"RewardedWatched\"", "commercial skipped commercial restart commercial", "4")]
    [InlineData("AdViewTypeTrigger", "\"ad_view_types\":[\"Banner\"],\"trigger_type\":\"Reusable\"", "commercial banner banner", "1 2")]
    [InlineData("CutsceneFinishedTrigger", "\"cutscene_id\":\"girl\"", "scene scene restart scene", "0")]
    [InlineData("TutorialCutsceneFinishedTrigger", "\"tutorial_cutscene_id\":\"boy\"", "scene", "")]
    [InlineData("EventLeaderboardPlaceTrigger", "\"mode\":\"Range\",\"min_place\":1,\"max_place\":3", "tenth second", "1")]
    [InlineData("EventLeaderboardPlaceTrigger", "\"target_place\":2,\"event_external_ids\":[\"Gold Rush\"]", "second", "")]
    [InlineData("EventLevelUpTrigger", "\"event_type\":\"GoldRush\",\"target_level\":2,\"trigger_type\":\"Reusable\"", "step2 step3 step4", "0 2")]
    [InlineData("EventLevelUpTrigger", "\"target_level\":3", "step2 step3 step4", "1")]
    [InlineData("AchievementReceivedTrigger", "\"achievement_id\":11,\"trigger_type\":\"Reusable\"", "badge badge", "0")]
    [InlineData("GemsSpentTrigger", "\"target_amount\":100,\"mode\":\"Single\"", "gems gems", "")]
    [InlineData("GemsSpentTrigger", "\"target_amount\":100,\"trigger_type\":\"Reusable\"", "gems gems gems gems", "1 3")]
    [InlineData("ManagerCardReceivedTrigger", "\"target_count\":2,\"manager_id\":null", "alex alex alex", "1")]
    [InlineData("ManagerCardReceivedByRarityTrigger", "\"rarity\":\"Mythic\"", "alex", "")]
    [InlineData("ManagerCardUpgradedTrigger", "\"target_level\":3,\"mode\":\"Reached\"", "alex raise raise", "2")]
    [InlineData("ManagerCardUpgradedByRarityTrigger", "\"target_level\":3,\"rarity\":\"Rare\"", "alex raise raise raise", "3")]
    [InlineData("VaultCardReceivedByIdTrigger", "\"card_id\":\"4010\"", "recipe forge card", "2")]
    [InlineData("VaultCardUpgradedByIdTrigger", "\"target_level\":5,\"mode\":\"Reached\"", "card forge", "1")]
    [InlineData("VaultRecipeReceivedByRarityTrigger", "\"rarity\":\"Legendary\"", "card recipe", "1")]
    [InlineData("StationUpgradeTrigger", "\"station_type\":\"GasStation\",\"target_level\":10", "pump pump", "0")]
    [InlineData("LevelUpTrigger", "\"target_level\":1", "scene", "start")]
    [InlineData("LevelCompleteTrigger", "\"target_level\":1", "scene", "")]
    [InlineData("StateChangeTrigger", "\"target_state\":1", "scene", "start")]
    [InlineData("EventDanceTrigger", "", "scene", "", 1)]
    [InlineData("Some.Other.Class, Some.Program", "", "scene", "", 1)]
    public void A_moment_comes_when_its_rule_is_met(string kind, string rule, string deeds, string moments, int errors = 0)
    {
        using var player = new Newcomer();
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(1000);
        using var log = new ErrorLog();
        player.Serve(("triggers_config", $$"""[{"$type":"Far.Away.{{kind}}, Program","id":"x"{{(rule.Length > 0 ? "," : "")}}{{rule}}}]"""));
        var seen = player.Get<TriggerService>().IsTriggered("x") ? ["start"] : new List<string>();
        foreach (var (place, deed) in deeds.Split(' ').Index())
        {
            using var noting = player.Get<TriggerService>().Activated.Subscribe(_ => seen.Add($"{place}"));
            Deeds[deed](player);
        }
        Assert.Equal((moments, errors), (string.Join(' ', seen), log.Errors.Count));
    }

    [Fact]
    public void An_event_is_entered_at_each_visit_and_not_at_each_start()
    {
        using var backend = new OwnBackend();
        const string before = """{"$type":"EventEnteredTrigger","id":"before","event_type":"CardMadness"}""";
        var server = new RemoteServer { Values = { ["triggers_config"] = $"[{before}]" } };
        using var player = backend.Open(Newcomer.SaveOn(2), server);
        player.Get<MRemoteConfig>().RefreshAsync();
        player.Reload();
        player.Begin(CardMadnessGame.Definition.ExternalId).EnterAsync().Detach();
        player.Game.Play(2);
        server.Values["triggers_config"] = $$"""[{{before}},{"$type":"EventEnteredTrigger","id":"since","event_type":"CardMadness"}]""";
        player.Get<MRemoteConfig>().RefreshAsync();
        player.Reload();
        var live = player.Begin(CardMadnessGame.Definition.ExternalId);
        Assert.True(live.IsJoined.CurrentValue);
        var triggers = player.Get<TriggerService>();
        Assert.Equal((true, false), (triggers.IsTriggered("before"), triggers.IsTriggered("since")));
        live.EnterAsync().Detach();
        Assert.True(triggers.IsTriggered("since"));
    }
}
