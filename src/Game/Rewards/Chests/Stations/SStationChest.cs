using Engine;
using R3;

namespace Game;

/// <summary>Every business that is built or renovated brings a chest, which waits over it for a tap.</summary>
public sealed class SStationChest : BaseSystem
{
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
    public Reward? GetStationUnlockReward(WaystallBuilding business) => !StationGivesChestOnUnlock ? null : (business.Station.Type switch
    {
        _ when business.Building.Stat.Renovated.Value => ManagersRewardConfig.RenovationChestType,
        StationType.PawnShop when _stats.LevelNumber == 1 => ManagersRewardConfig.LillyTutorialChestType,
        // For those who meet their managers only now.
        StationType.GasStation when !ManagersActivator.IsNewManagerOnboardingFlow && _stats.ManagersLevel == 1
            && PrefsManager.GetInt(PrefKeys.ManagerChestTutorialEnded) != 1 =>
            ManagersRewardConfig.FirstBoxTutorialChestTypeNew,
        _ => ManagersRewardConfig.StationBuiltChestType,
    }).AsReward(RewardSource.StationBuilt);

    void AddStationChest(WaystallBuilding business)
    {
        if (!StationGivesChestOnUnlock)
            return;
        var stat = business.Building.Stat;
        var chest = _chests[business.Station.Type] = BuildingChestUI.Make(new(), business.Site);
        business.Node.Add(chest.Node);
        chest.Button.Clicked += () => OnChestClicked(business);
        Lifetime.Own(Observable.CombineLatest(stat.UpgradedLevelNumber, stat.ChestCollected, stat.Renovated, (level, isCollected, _) => level > 0 && !isCollected)
            .Subscribe(isWaiting =>
            {
                if (isWaiting)
                    chest.AnimateShowing(RewardLooks.Of(GetStationUnlockReward(business)!).Icon);
                else
                    chest.AnimateHiding();
            }));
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
