using System.Numerics;

namespace Game;

/// <summary>Offers a business that has got old a second youth, and the income that its last star has promised.</summary>
public sealed class UIBuildingRenovateWindow : UIBuildingStepWindow
{
    static readonly Vector3 OverRoof = new(0, 7, 0);

    IIncomeValueCalculator _incomes;
    ManagerAutomation _automation;
    MAudio _audio;
    MVibration _vibration;

    public override string WindowType => "BuildingRenovateWindow";
    protected override SafeDouble Cost => Building.RenovationCost;
    protected override string SpendSource => "station_renovation";

    string Multiplier => "x" + _incomes.GetAutoMultiplierForLevel(Building.StationIndex, Building.CurrentLvl).AmountText();

    void Construct(IIncomeValueCalculator incomes, ManagerAutomation automation, MAudio audio, MVibration vibration) =>
        (_incomes, _automation, _audio, _vibration) = (incomes, automation, audio, vibration);

    protected override Node Build(Kit kit)
    {
        var warning = kit.Paragraph("auto_needs_more", 540);
        warning.Node.ActiveSelf = _automation.IsLostByRenovating(Component.Station);
        return Build(kit, "renovate", BuildingLook.Renovated,
            kit.Row(20, kit.Text("Profit", Letters.Caption(40, Letters.LightBrown)), kit.Chip(Icon.Profit, Multiplier)), warning);
    }

    protected override void Take()
    {
        Component.Renovate();
        var (lot, badge) = (Component.Node, Multiplier);
        Tween.After(Building.RenovationDuration + 1, () => IncomeParticle.Play(lot, badge, lot.Transform.Position + OverRoof)).Link(lot);
        Tween.After(Building.RenovationDuration + .4, () => _audio.PlayWorldSound(AudioEvent.NewBuildingInstalled)).Link(lot);
        _audio.Play(Effects.Purchase);
        _vibration.PlayVibro(HapticType.Success);
    }
}
