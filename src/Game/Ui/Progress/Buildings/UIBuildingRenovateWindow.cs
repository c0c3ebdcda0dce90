using Engine;

namespace Game;

/// <summary>Offers a business that has got old a second youth, and the income that its last star has promised.</summary>
public sealed class UIBuildingRenovateWindow : UIBuildingStepWindow
{
    IIncomeValueCalculator _incomes;
    RewardSounds _sounds;
    MVibration _vibration;

    public override WindowType WindowType => WindowType.BuildingRenovateWindow;
    protected override SafeDouble Cost => Building.RenovationCost;
    protected override string SpendSource => "station_renovation";

    void Construct(IIncomeValueCalculator incomes, RewardSounds sounds, MVibration vibration) => (_incomes, _sounds, _vibration) = (incomes, sounds, vibration);

    protected override Node Build(Kit kit) => Build(kit, "renovate", kit.Building(Model, BuildingLook.Renovated, 520),
        kit.Chip(Icon.Profit, $"x{_incomes.GetAutoMultiplierForLevel(Building.StationIndex, Building.CurrentLvl):0.##}"));

    protected override void Take()
    {
        Component.Renovate();
        _sounds.Play(Effects.Build);
        _vibration.PlayVibro(HapticType.Success);
    }
}
