namespace Game;

/// <summary>Sells the business for an empty lot.</summary>
public sealed class UIBuildingUnlockWindow : UIBuildingStepWindow
{
    MAnalytics _analytics;
    AdBreaks _ads;
    MAudio _audio;
    MVibration _vibration;
    SStationChest? _chests;

    public override string WindowType => "BuildingUnlockWindow";
    protected override SafeDouble Cost => Building.NextUpgradeCost;
    protected override string SpendSource => "station_unlock";

    void Construct(MAnalytics analytics, AdBreaks ads, MAudio audio, MVibration vibration, IEnumerable<SStationChest> chests) =>
        (_analytics, _ads, _audio, _vibration, _chests) = (analytics, ads, audio, vibration, chests.Only());

    protected override Node Build(Kit kit) => _chests?.GetStationUnlockReward(Component.Business) is { } chest
        ? Build(kit, "build", BuildingLook.Built,
            kit.Row(14, kit.Icon(RewardLooks.Of(chest).Icon, 120).Telling(chest), kit.Text("comes_with_chest", Letters.Caption(40, Letters.LightBrown))))
        : Build(kit, "build", BuildingLook.Built);

    protected override void Take()
    {
        Component.Unlock();
        _audio.Play(Effects.Build);
        _vibration.PlayVibro(HapticType.Success);
        _analytics.OnStationBuilt(Component.Station.Type);
        _ads.After(AdMoment.BusinessBuilt).Detach();
    }
}
