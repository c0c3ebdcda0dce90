using R3;
using static Events.TriggerKind;

namespace Events;

/// <summary>
/// All kinds of triggers that remote values can use, by the names that they have there. A kind is a stream of steps: when there are as many as the
/// rule asks for, the trigger fires.
/// </summary>
sealed class TriggerKinds(
    QuestEvents facts, GameStats stats, MLevelStats level, OfflineEarningTimer absence, MIAPRewardProvider sales, MIAPManager shop, EventCalendar calendar)
{
    readonly Dictionary<string, TriggerKind> _kinds = new()
    {
        ["AchievementReceivedTrigger"] = OnceALevel(rule => facts.AchievementReceived
            .Prepend(rule.AchievementId > 0 && PrefsManager.GetRecord<EventProfile>(PrefKeys.EventProfile)._ids.Contains(rule.AchievementId) ? [rule.AchievementId] : [])
            .Where(id => rule.AchievementId < 1 || id == rule.AchievementId).Steps()),
        ["AdViewTypeTrigger"] = Always(rule => facts.AdViewWatched.Where(rule.AdViewTypes.Contains).Steps()),
        ["AdWatchedTrigger"] = Counting(rule => rule.TargetCount ?? 0,
            rule => facts.AdWatched.Where(type => rule.AdType == AdWatchType.Any || type == rule.AdType).Steps()),
        ["CutsceneFinishedTrigger"] = Always(rule => Scenes(facts, rule.CutsceneId)),
        ["TutorialCutsceneFinishedTrigger"] = Always(rule => Scenes(facts, rule.TutorialCutsceneId)),

        ["EventEnteredTrigger"] = Always(rule => EventsOf(calendar, rule)
            .Select(live => Observable.FromEvent(on => live.Entered += on, off => live.Entered -= off)).Merge().Steps()),
        ["EventEndedTrigger"] = OnceALevel(rule => EventsOf(calendar, rule)
            .Select(live => Observable.FromEvent<int>(on => live.Ended += on, off => live.Ended -= off)).Merge().Steps()),
        // A rule that can repeat means each fifth level, for example; one that fires only once means the fifth level alone.
        ["EventLevelUpTrigger"] = Always(rule => facts.BattlePassEventLevelAchieved
            .Where(reached => rule.EventType is ConcreteCalendarEventType.None || rule.EventType == reached.Event)
            .Where(reached => rule.TargetLevel > 0 && (rule.Repeat == TriggerRepeat.OneShot ? reached.Level == rule.TargetLevel : reached.Level % rule.TargetLevel == 0))
            .Steps()),
        ["EventLeaderboardPlaceTrigger"] = OnceALevel(rule => facts.LeaderboardPlaceAchieved
            .Where(result => result.Place > 0 && (rule.EventExternalIds.Count == 0 || rule.EventExternalIds.Any(id => IsAny(id, result.Event))))
            .Where(result => rule.Mode == TriggerMode.Exact ? result.Place == rule.TargetPlace : result.Place >= rule.MinPlace && result.Place <= rule.MaxPlace)
            .Steps()),

        ["GemsSpentTrigger"] = new(rule => stats.Get(RewardId.CurrencyGem).Spent
            .Where(amount => rule.Mode == TriggerMode.Cumulative || amount >= rule.TargetAmount), rule => rule.TargetAmount),
        ["InAppPurchaseTrigger"] = Counting(rule => rule.TargetCount ?? 0, rule => sales.Sold.Where(purchase => IsAny(rule.ProductId, purchase.ProductId)).Steps()),
        ["InAppRewardTypeTrigger"] = Counting(rule => rule.TargetCount ?? 1, rule => sales.Sold.Where(purchase => shop.GoodsOf(purchase).Any(rule.IsFor)).Steps()),

        ["LevelCompleteTrigger"] = OnceALevel(rule => Levels(stats).Where(number => number > (rule.TargetLevel ?? 0)).Steps()),
        ["LevelUpTrigger"] = Always(rule => rule.Repeat == TriggerRepeat.OneShot
            ? Levels(stats).Where(number => number >= (rule.TargetLevel ?? 0)).Steps()
            : Levels(stats).Skip(1).Where(number => rule.TargetLevel > 0 && number % rule.TargetLevel == 0).Steps()),
        ["StateChangeTrigger"] = Always(rule => Levels(stats).Select(_ => stats.StateNumber + 1).DistinctUntilChanged()
            .Skip(rule.Repeat == TriggerRepeat.OneShot ? 0 : 1).Where(state => state == rule.TargetState).Steps()),
        ["StationUpgradeTrigger"] = OnceALevel(rule => level.Stats.Stations.Where(station => station.Key.Type == rule.StationType)
            .Select(station => station.Value.UpgradedLevelNumber).Merge().Where(reached => reached >= (rule.TargetLevel ?? 0)).Steps()),
        ["OfflineTimeTrigger"] = OnceALevel(rule => Observable.Return(absence.OfflineTime).Where(seconds => seconds >= rule.Seconds).Steps()),

        ["ManagerCardReceivedTrigger"] = Counting(rule => rule.TargetCount ?? 1,
            rule => Received(facts, CardFactKind.Manager).Where(card => IsAny(rule.ManagerId, card.Id)).Steps()),
        ["ManagerCardReceivedByRarityTrigger"] = Counting(rule => rule.TargetCount ?? 1,
            rule => Received(facts, CardFactKind.Manager).Where(card => card.Rarity == rule.Rarity).Steps()),
        ["ManagerCardUpgradedTrigger"] = Upgraded(facts, CardFactKind.Manager, 1, (rule, card) => IsAny(rule.ManagerId, card.Id), firstLevel: 1),
        ["ManagerCardUpgradedByRarityTrigger"] = Upgraded(facts, CardFactKind.Manager, 1, (rule, card) => card.Rarity == rule.Rarity),
        ["VaultCardReceivedByIdTrigger"] = Always(rule => Received(facts, CardFactKind.Vault).Where(card => IsAny(rule.CardId, card.Id)).Steps()),
        ["VaultCardReceivedByRarityTrigger"] = Counting(rule => rule.TargetCount ?? 1,
            rule => Received(facts, CardFactKind.Vault).Where(card => card.Rarity == rule.Rarity).Steps()),
        ["VaultCardUpgradedByIdTrigger"] = Upgraded(facts, CardFactKind.Vault, 0, (rule, card) => IsAny(rule.CardId, card.Id)),
        ["VaultCardUpgradedByRarityTrigger"] = Upgraded(facts, CardFactKind.Vault, 0, (rule, card) => card.Rarity == rule.Rarity),
        ["VaultRecipeReceivedByIdTrigger"] = Always(rule => Received(facts, CardFactKind.VaultRecipe).Where(card => IsAny(rule.RecipeId, card.Id)).Steps()),
        ["VaultRecipeReceivedByRarityTrigger"] = Counting(rule => rule.TargetCount ?? 1,
            rule => Received(facts, CardFactKind.VaultRecipe).Where(card => card.Rarity == rule.Rarity).Steps()),
    };

    /// <param name="name">The kind's name, with or without the namespace and assembly that some servers add.</param>
    public TriggerKind? Find(string name) => _kinds.GetValueOrDefault(name.Split(',')[0].Split('.')[^1]);

    static Observable<int> Levels(GameStats stats) => stats.LevelIndexChanged.Prepend(Unit.Default).Select(_ => stats.LevelNumber + 1);

    static Observable<int> Scenes(QuestEvents facts, string wanted) => facts.CutsceneFinished.Where(key => IsAny(wanted, key)).Steps();

    static IEnumerable<LiveEvent> EventsOf(EventCalendar calendar, TriggerRule rule) =>
        calendar.Events.Where(live => rule.EventType == ConcreteCalendarEventType.None || live.Definition.Type == rule.EventType);

    static Observable<CardFact> Cards(QuestEvents facts, CardFactKind kind) => facts.CardChanged.Where(card => card.Kind == kind);

    static Observable<CardFact> Received(QuestEvents facts, CardFactKind kind) => Cards(facts, kind).Where(card => card.Level == 0);

    /// <summary>Fires after a number of upgrades, or when an upgrade reaches a level.</summary>
    static TriggerKind Upgraded(QuestEvents facts, CardFactKind kind, int usual, Func<TriggerRule, CardFact, bool> isMeant, int firstLevel = 0) => new(
        rule => Cards(facts, kind).Where(card => card.Level > 0 && isMeant(rule, card))
            .Where(card => rule.Mode == TriggerMode.Cumulative || card.Level + firstLevel >= (rule.TargetLevel ?? usual)).Steps(),
        rule => rule.Mode == TriggerMode.Cumulative ? rule.TargetLevel ?? usual : 1);

    static bool IsAny(string wanted, string found) => wanted.Length == 0 || wanted == found;
}
