using Engine;

namespace Game;

/// <summary>Sells an empty lot its business.</summary>
public sealed class UIBuildingUnlockWindow : UIBuildingStepWindow
{
    MAnalytics _analytics;
    MAds _ads;
    MRemoteConfig _remote;
    RewardSounds _sounds;
    MVibration _vibration;

    public override WindowType WindowType => WindowType.BuildingUnlockWindow;
    protected override SafeDouble Cost => Building.NextUpgradeCost;
    protected override string SpendSource => "station_unlock";

    void Construct(MAnalytics analytics, MAds ads, MRemoteConfig remote, RewardSounds sounds, MVibration vibration) =>
        (_analytics, _ads, _remote, _sounds, _vibration) = (analytics, ads, remote, sounds, vibration);

    protected override Node Build(Kit kit) => Build(kit, "build", kit.Building(Model, size: 520));

    protected override void Take()
    {
        Component.Unlock();
        _sounds.Play(Effects.Build);
        _vibration.PlayVibro(HapticType.Success);
        _analytics.OnStationBuilt(Component.Station.Type);
        if (_remote.GetBooleanValue(RemoteConfigNames.AdsAfterStationBuying))
            _ads.ShowInterstitialWithDelay("after_station_buying", 0).Detach();
    }
}
