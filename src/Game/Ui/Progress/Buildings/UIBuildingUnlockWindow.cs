using Engine;

namespace Game;

/// <summary>Sells an empty lot its business.</summary>
public sealed partial class UIBuildingUnlockWindow : UIBuildingWindow
{
    MAnalytics _analytics;
    MAds _ads;
    MRemoteConfig _remote;
    RewardSounds _sounds;

    public override WindowType WindowType => WindowType.BuildingUnlockWindow;

    void Construct(MAnalytics analytics, MAds ads, MRemoteConfig remote, RewardSounds sounds) =>
        (_analytics, _ads, _remote, _sounds) = (analytics, ads, remote, sounds);

    protected override void OnAwakeInner()
    {
        _buy.Cost = Building.NextUpgradeCost;
        _buy.Bought += Unlock;
    }

    /// <summary>The price is paid.</summary>
    void Unlock()
    {
        Component.Unlock();
        _sounds.Play(Effects.Build);
        _analytics.OnStationBuilt(Component.Station.Type);
        if (_remote.GetBooleanValue(RemoteConfigNames.AdsAfterStationBuying))
            _ads.ShowInterstitialWithDelay("after_station_buying", 0).Detach();
        CloseByFade();
    }
}
