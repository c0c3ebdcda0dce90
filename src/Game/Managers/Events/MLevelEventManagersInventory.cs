namespace Game;

/// <summary>What an event with a level of its own says about its managers.</summary>
/// <param name="Currency">For which they work.</param>
/// <param name="FirstManager">The trade of its first station; those of the others follow in build order.</param>
public sealed record LevelEventManagersConfig(
    ManagerContext Context, string SaveKey, ManagerResourceType Currency, ManagerStationType FirstManager, ManagerStationType ProfitManager,
    ManagerStationType SpeedManager);

/// <summary>
/// The managers of an event. They needn't be sent anywhere: whoever is found, works. Managers of the highway who are won
/// here go straight into their own collection.
/// </summary>
public sealed class MLevelEventManagersInventory(LevelEventManagersConfig config, MRemoteConfig remote, ManagersInventoryArgs args)
    : MManagersInventory(ManagersConfig.GetCardsByContext(config.Context), config.SaveKey, args)
{
    /// <summary>A station's manager counts beside the one for all stations only when he multiplies by more.</summary>
    const float LeastToCount = 1.5f;

    readonly ManagersInventoryArgs _args = args;
    readonly MManagersInventory _core = new(args);
    readonly bool _useMultiply = remote.GetBooleanValue(RemoteConfigNames.LevelEventManagersMultiply);

    public override int CollectedUniqueManagerAmount => _core.Cards.Count;
    public override bool HaveAllManagersMaxLevel => false;

    public override void Load()
    {
        base.Load();
        _core.Load();
    }

    public override ManagerCard AddCard(ManagerCardConfig card, int amount, RewardSource source) =>
        card.ManagerContext == config.Context ? base.AddCard(card, amount, source) : _core.AddCard(card, amount, source);

    public override ManagerCard? GetManagerCard(string id) => base.GetManagerCard(id) ?? _core.GetManagerCard(id);
    public override float GetManagerSpeedMultiplier() => Math.Max(1, MultiplierOf(config.SpeedManager) ?? 1);

    /// <summary>The event's own chests hold the two for all stations, and those of the stations that stand and of the next.</summary>
    public override IReadOnlyList<ManagerCardConfig> GetUnlockedOrFoundCards(int chestLevel, bool isEventBox = false)
    {
        if (!isEventBox)
            return base.GetUnlockedOrFoundCards(chestLevel);
        var built = _args.LevelStats.Stats.Stations.Values.SkipLast(1).TakeWhile(stat => stat.UpgradedLevelNumber.Value > 0).Count();
        ManagerStationType[] types = [config.ProfitManager, config.SpeedManager, .. Enumerable.Range(0, built + 1).Select(i => config.FirstManager + i)];
        return [.. types.Select(type => AllCards.First(card => card.HasStationType(type)))];
    }

    protected override float GetTotalMultiplierInner(StationId station)
    {
        var own = MultiplierOf(ManagersConfig.GetCorrespondingType(station.Type)) ?? 1;
        if (MultiplierOf(config.ProfitManager) is not { } all)
            return own;
        return own <= LeastToCount ? all : _useMultiply ? own * all : own + all;
    }

    float? MultiplierOf(ManagerStationType type) => GetAnyManagerByStationType(type) is { } card ? _args.Curve.GetManagerProfitMultiplier(card) : null;
}
