using F = LiveOps.FilterType;

namespace LiveOps;

public sealed partial class UserValueProvider
{
    DateTime? InstallDate => backend.InstallDateTime;

    int? InstallDays => InstallDate is { } date ? (int)(time.UtcNow - date).TotalDays : null;

    OfferStateContainer Offers => backend.Offers;

    object? Compute(FilterType type) => type switch
    {
        F.DateTime => time.UtcNow.ToSegmentationFilter(),
        F.DayOfWeek => time.UtcNow.DayOfWeek.ToSegmentationFilter(),
        F.InstallDays => InstallDays,
        F.InstallDateTime => InstallDate?.ToSegmentationFilter(),
        F.InstallDayOfWeek => InstallDate?.DayOfWeek.ToSegmentationFilter(),
        F.InstallDayRatio => GetInstallDayRatios(),
        F.Platform => (int)device.Platform,
        F.BuildVersion => VersionSerialization.ToLongBuild(device.BuildVersion),
        F.NetworkVersion => VersionSerialization.ToLongNetwork(ClientBalanceRaw.NetworkVersion),
        F.CountryCode => device.CountryCode,
        F.LoginDay => backend.LoginDay,
        F.PreviousLoginDays => backend.PreviousLoginDays,
        F.IsNewbieEventsActive => ToInt(backend.IsNewbieEventsActive),
        F.JoinedExperiment => GetJoinedExperiments(),

        F.JoinedEvent => ToHashes(backend.GetActiveEvents().Where(state => state.IsJoined).Select(state => state.ExternalId)),
        F.PlayingEvent => ToHashes(client.GetPlayingEventExternalIds()),
        F.TimeFromEventJoin => ForJoinedEvents(state => time.UtcNow - state.JoinTime!.Value),
        F.TimeToEventEnd => ForJoinedEvents(state => state.EndDate - time.UtcNow),
        F.TriggerEventOpen when client.GetTriggered(_trigger) is { } opened => (CombinedHash<int>[])[.. ForPlayingEvents(1), opened],
        F.TriggerEventOpen or F.TriggerManagerCurrencyPurchased or F.TriggerManagerUpgradedByGems => ForPlayingEvents(1),
        F.LeaderboardPlace or F.TriggerLeaderboardPlace => client.GetLeaderboardPlaces(),

        F.CooldownOfferIds => Offers.OfferCooldowns.Keys,
        F.CooldownOfferGroupIds => Offers.OfferGroupCooldowns.Keys,
        F.ActiveOfferIds => Offers.Offers.Select(state => state.IdHash).ToArray(),
        F.ActiveGroup => Offers.Offers.Select(state => state.Group.IdHash).Distinct().ToArray(),
        F.TriggerOfferExpired => Offers.LastExpiredOfferIdHashes,
        F.IsPiggyFull => ForPlayingEvents(externalId => ToInt(backend.IsPiggyFull(externalId))),

        F.AllTimeOfferPurchased => Offers.AllTimeBought.OfferIds,
        F.AllTimeBundlePurchased => Offers.AllTimeBought.BundleIds,
        F.AllTimeProductPurchased => Offers.AllTimeBought.ProductIds,
        F.AllTimeGroupPurchased => Offers.AllTimeBought.GroupIds,
        F.AllTimeBaseCostPurchased => Offers.AllTimeBought.BaseCosts,
        F.EventOfferPurchased => GetEventBought(history => history.OfferIds),
        F.EventBundlePurchased => GetEventBought(history => history.BundleIds),
        F.EventProductPurchased => GetEventBought(history => history.ProductIds),
        F.EventGroupPurchased => GetEventBought(history => history.GroupIds),
        F.EventBaseCostPurchased => GetEventBought(history => history.BaseCosts),
        F.TriggerOfferPurchased => Offers.LastBoughtBundle?.OfferState.IdHash ?? 0,
        F.TriggerBundlePurchased => Offers.LastBoughtBundle?.IdHash ?? 0,
        F.TriggerGroupPurchased => Offers.LastBoughtBundle?.OfferState.Group.IdHash ?? 0,
        F.TriggerProductPurchased => Offers.LastBoughtProduct?.ProductId?.GetDeterministicHashCode() ?? 0,
        F.TriggerBaseCostPurchased => Offers.LastBoughtProduct?.BaseCost ?? 0,
        F.LastPaymentDays => backend.LastPaymentDays,

        F.GemBalance => client.GetCurrencyBalance(ItemType.Gem),
        F.BarbecueCurrencyBalance => client.GetCurrencyBalance(ItemType.BarbecueCurrency),
        F.ManagerCurrencyBalance => client.GetManagerCurrencyBalances(),
        F.ManagerCurrencyDeficit => client.GetManagerCurrencyDeficits(),
        F.GameLevel or F.TriggerGameLevelStarted => client.GetGameLevel(),
        F.StarLevel => client.GetStarLevel(),
        F.QuestsCompleted => client.GetQuestsCompleted(),
        F.ShopUnlocked => ToInt(client.IsShopUnlocked()),
        F.IsGemPassActive => ToInt(client.IsGemPassActive()),
        F.StationState => client.GetStationLevels(),
        F.StationCount => client.GetStationCounts(),

        F.CurrencyBalance => ForItems(CurrencyMap.Data.Keys, client.GetCurrencyBalance),
        F.ManagerCardBalance => ForItems(ManagerCardMap.Data.Keys, client.GetManagerCardBalance),
        F.VaultCardBalance => ForItems(VaultCardMap.Data.Keys, client.GetVaultCardBalance),
        F.BoosterBalance => ForItems(BoosterMap.Data.Keys, client.GetBoosterBalance),
        F.TriggerCurrencySpend => ForItems(CurrencyMap.Data.Keys, client.GetCurrencySpend),
        F.TriggerCurrencyDeficit => GetCurrencyDeficits(),

        F.TriggerStationUpgrade or F.TriggerStationRenovated or F.TriggerStationBuilt or F.TriggerDrillDeficit or F.TriggerStartBlockDigging
            or F.TriggerBlockDestroyed => client.GetTriggered(_trigger),
        F.TriggerCurrencyFirstTimeReceived or F.TriggerManagerCardFirstTimeReceived or F.TriggerVaultCardFirstTimeReceived
            or F.TriggerBoosterFirstTimeReceived => client.GetFirstTimeReceived(_trigger) is { } item ? ForPlayingEvents(item) : null,
        F.TriggerSessionStarted or F.TriggerBoosterFinished => 1,

        F.LifetimeSpendSegment or F.MonthSpendSegment or F.WeekSpendSegment or F.TwoWeeksSpendSegment
            or F.ActivitySegment or F.PaymentCountSegment => backend.GetUserSegment(type),
        F.TriggerLifetimeSpendSegmentUp or F.TriggerMonthSpendSegmentUp or F.TriggerWeekSpendSegmentUp
            or F.TriggerTwoWeeksSpendSegmentUp or F.TriggerActivitySegmentUp
            or F.TriggerPaymentCountSegmentUp => backend.GetUserSegmentChange(type, 1),
        F.TriggerLifetimeSpendSegmentDown or F.TriggerMonthSpendSegmentDown or F.TriggerWeekSpendSegmentDown
            or F.TriggerTwoWeeksSpendSegmentDown or F.TriggerActivitySegmentDown => backend.GetUserSegmentChange(type, -1),
        _ => null,
    };

    static int ToInt(bool value) => value ? 1 : 0;

    static int? ToInt(bool? value) => value is { } known ? ToInt(known) : null;

    static int[] ToHashes(IEnumerable<string> ids) => [.. ids.Select(id => id.GetDeterministicHashCode())];

    /// <summary>Day 12 is a second, a third, a fourth and a sixth day.</summary>
    int[] GetInstallDayRatios()
    {
        var day = InstallDays + 1;
        return [.. InstallDayRatio.SupportedValues.Where(ratio => day > 0 && day % ratio == 0)];
    }

    /// <summary>"experiment#variant" for each the player is in, and "experiment#none" for those that some rule asks about.</summary>
    string[] GetJoinedExperiments()
    {
        var joined = features.JoinedExperiments;
        var denied = commonFilter.GetDeniedExperiments().Where(item => !joined.ContainsKey(item.Experiment));
        return [.. joined.Select(item => $"{item.Key}#{item.Value}"), .. denied.Select(item => item.FilterValue)];
    }

    CombinedHash<int>[] ForJoinedEvents(Func<EventState, TimeSpan> getSpan) =>
    [
        .. backend.GetActiveEvents().Where(state => state.JoinTime is not null)
            .Select(state => new CombinedHash<int>(state.ExternalId, Math.Max(0, getSpan(state).ToSegmentationFilter()))),
    ];

    CombinedHash<int>[] ForPlayingEvents(int value) => ForPlayingEvents(_ => value);

    CombinedHash<int>[] ForPlayingEvents(Func<string, int> getValue) =>
        [.. client.GetPlayingEventExternalIds().Select(externalId => new CombinedHash<int>(externalId, getValue(externalId)))];

    IReadOnlyList<CombinedHash<T>> GetEventBought<T>(Func<PurchaseHistory, IEnumerable<T>> select) =>
        backend.GetEventBought(client.GetPlayingEventExternalIds(), select);

    /// <summary>What the game doesn't know is left out.</summary>
    CombinedHash<int>[] ForItems<T>(IEnumerable<T> items, Func<T, int?> getAmount) where T : struct, Enum
    {
        var amounts = items.Select(item => (Id: Convert.ToInt32(item), Amount: getAmount(item))).Where(item => item.Amount >= 0).ToList();
        return
        [
            .. from externalId in client.GetPlayingEventExternalIds()
               from item in amounts
               select new CombinedHash<int>(externalId, item.Id, item.Amount!.Value),
        ];
    }

    CombinedHash<int>[] GetCurrencyDeficits() =>
    [
        .. from externalId in client.GetPlayingEventExternalIds()
           from currency in CurrencyMap.Data.Keys
           let deficit = client.GetCurrencyDeficit(currency)
           where deficit is { Last: >= 0 }
           select new CombinedHash<int>(externalId, (int)currency, deficit.Value.Last, Math.Max(0, deficit.Value.Min), Math.Max(0, deficit.Value.Max)),
    ];
}
