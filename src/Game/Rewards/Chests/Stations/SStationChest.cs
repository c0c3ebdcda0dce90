using R3;

namespace Game;

/// <summary>
/// Every business that is built or renovated brings a chest, which waits over it for a tap. One that is left waiting comes when the next takes
/// its place, or with the rewards of the level.
/// </summary>
public sealed class SStationChest : BaseSystem, IExtraRewards
{
    /// <summary>Seconds to look at what has been renovated.</summary>
    const float Savour = 2;

    readonly Dictionary<StationType, BuildingChestUI> _chests = [];
    readonly GameStats _stats;
    readonly RewardService _rewards;

    public SStationChest(Infos infos, Linker lifetime, GameStats stats, RewardService rewards) : base(infos, lifetime)
    {
        (_stats, _rewards) = (stats, rewards);
        Follow<WaystallBuilding>(AddStationChest);
    }

    bool StationGivesChestOnUnlock => ManagersActivator.Activated && _stats.LevelNumber != 0;

    /// <summary>The chest that waits over a business now, if one does.</summary>
    public BuildingChestUI? GetChestUI(StationType type) => _chests.GetValueOrDefault(type) is { Opened: true } chest ? chest : null;

    /// <summary>What a business brings when it is built; none on the first level.</summary>
    public Reward? GetStationUnlockReward(WaystallBuilding business) =>
        StationGivesChestOnUnlock ? GetChest(business, business.Building.Stat.Renovated.Value).AsReward(RewardSource.StationBuilt) : null;

    /// <summary>They come with the level's rewards, but whatever raises those doesn't raise them: otherwise it would pay to leave them waiting.</summary>
    IEnumerable<Reward> IExtraRewards.GetRewards(RewardSource occasion) => occasion != RewardSource.LevelUp || !StationGivesChestOnUnlock ? [] :
        Infos.Of<WaystallBuilding>().Items.Where(business => IsWaiting(business.Building.Stat))
            .Select(business => Keep(business, business.Building.Stat.Renovated.Value, RewardSource.StationLeft)).Summed();

    static bool IsWaiting(StationStat stat) => stat.UpgradedLevelNumber.Value > 0 && !stat.ChestCollected.Value;

    LootBoxType GetChest(WaystallBuilding business, bool isRenovated) => business.Station.Type switch
    {
        _ when isRenovated => ManagersRewardConfig.RenovationChestType,
        StationType.PawnShop when _stats.LevelNumber == 1 => ManagersRewardConfig.LillyTutorialChestType,
        // Players who weren't taught about managers on the first level get the chest of that lesson here.
        StationType.GasStation when !ManagersActivator.IsNewManagerOnboardingFlow && _stats.ManagersLevel == 1
            && !PrefsManager.GetBool(PrefKeys.ManagerChestTutorialEnded) =>
            ManagersRewardConfig.FirstBoxTutorialChestTypeNew,
        _ => ManagersRewardConfig.StationBuiltChestType,
    };

    /// <summary>The chest of a business, which holds the same on whatever level the player opens it.</summary>
    Reward Keep(WaystallBuilding business, bool isRenovated, RewardSource source) =>
        new(RewardIdHelper.Chests[GetChest(business, isRenovated)], RewardType.Chest, 1, source, new Dictionary<string, int>
        {
            [LootBoxProvider.OverrideGivenLevel] = _stats.ManagersLevel, [LootBoxProvider.OverrideCardsAvailableLevel] = _stats.ManagersLevel,
        });

    void AddStationChest(WaystallBuilding business)
    {
        if (!StationGivesChestOnUnlock)
            return;
        var stat = business.Building.Stat;
        var chest = _chests[business.Station.Type] = BuildingChestUI.Make(new(), business.Site);
        business.Node.Add(chest.Node);
        chest.Button.Clicked += () => OnChestClicked(business);
        Lifetime.Own(stat.Renovated.Skip(1).Where(isRenovated => isRenovated).Subscribe(_ => Replace(business).Detach()));
        Lifetime.Own(Observable.CombineLatest(stat.UpgradedLevelNumber, stat.ChestCollected, stat.Renovated, (_, _, _) => IsWaiting(stat))
            .Subscribe(isWaiting =>
            {
                if (isWaiting)
                    chest.AnimateShowing(RewardLooks.Of(GetStationUnlockReward(business)!).Icon);
                else
                    chest.AnimateHiding();
            }));
    }

    /// <summary>A renovated business has a new chest. If the player hasn't taken the old one, it is given once the scaffold is gone.</summary>
    async Task Replace(WaystallBuilding business)
    {
        var (stat, left) = (business.Building.Stat, Keep(business, isRenovated: false, RewardSource.StationBuilt));
        var isLeft = IsWaiting(stat);
        PrefsManager.Together(() =>
        {
            if (isLeft)
                _rewards.Promise([left]);
            stat.ChestCollected.Value = false;
        });
        if (!isLeft)
            return;
        await Wait.Seconds(business.Building.RenovationDuration + Savour, Lifetime.Token);
        await _rewards.ApplyRewardsSimultaneously([left], _ => null, addToCache: false);
    }

    void OnChestClicked(WaystallBuilding business) => PrefsManager.Together(() =>
    {
        var isCollected = business.Building.Stat.ChestCollected;
        if (isCollected.Value)
            return;
        isCollected.Value = true;
        _rewards.ApplyReward(GetStationUnlockReward(business)!).Detach();
    });
}
