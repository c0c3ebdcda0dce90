using System.Numerics;
using Engine;

namespace Game;

/// <summary>Offers a business that has got old a second youth, and the income that its last star has promised.</summary>
public sealed class UIBuildingRenovateWindow : UIBuildingStepWindow
{
    static readonly Vector3 OverRoof = new(0, 7, 0);

    IIncomeValueCalculator _incomes;
    RewardSounds _sounds;
    MVibration _vibration;

    public override WindowType WindowType => WindowType.BuildingRenovateWindow;
    protected override SafeDouble Cost => Building.RenovationCost;
    protected override string SpendSource => "station_renovation";

    string Multiplier => "x" + _incomes.GetAutoMultiplierForLevel(Building.StationIndex, Building.CurrentLvl).AmountText();

    void Construct(IIncomeValueCalculator incomes, RewardSounds sounds, MVibration vibration) => (_incomes, _sounds, _vibration) = (incomes, sounds, vibration);

    protected override Node Build(Kit kit) => Build(kit, "renovate", BuildingLook.Renovated, kit.Chip(Icon.Profit, Multiplier));

    protected override void Take()
    {
        Component.Renovate();
        var (lot, badge) = (Component.Node, Multiplier);
        Tween.After(Building.RenovationDuration + 1, () => IncomeParticle.Play(lot, badge, lot.Transform.Position + OverRoof)).Link(lot);
        _sounds.Play(Effects.Build);
        _vibration.PlayVibro(HapticType.Success);
    }
}
