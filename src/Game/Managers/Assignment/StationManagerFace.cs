using R3;

namespace Game;

/// <summary>
/// The round picture of a station's main manager, or the place for one. It shows whether he collects the income, and an arrow says
/// that somebody could start there or that a renovation has changed the job.
/// </summary>
public sealed class StationManagerFace(StationId station) : ManagerFace
{
    StationCrews _crews;
    MLevelStats _levelStats;
    Image _plus, _auto;

    void Construct(StationCrews crews, MLevelStats levelStats) => (_crews, _levelStats) = (crews, levelStats);

    internal override void Build(Kit kit)
    {
        base.Build(kit);
        this.With(
            _plus = kit.Medallion(Tones.Green, 46, kit.Icon(Icon.Plus, 32)).At(Corner.BottomRight, 8, -6),
            _auto = kit.Icon(Icon.Auto, 66).At(Corner.BottomRight, 20, -14));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Own(_crews.Changed.Prepend(Unit.Default).Subscribe(_ => UpdateAutoVisual()));
    }

    void UpdateAutoVisual()
    {
        var crew = _crews.Of(station);
        Show(crew.Main?.Config, _crews.HasAvailableManagers(station) || _levelStats.Stats.GetStat(station).RenovationVisited.Value);
        (_plus.Node.ActiveSelf, _auto.Node.ActiveSelf) = (crew.Main is null, crew is { Main: not null, IsAutomated: true });
    }
}

partial class Kit
{
    public StationManagerFace StationManagerFace(StationId station)
    {
        var face = Make("manager", new StationManagerFace(station));
        face.Build(this);
        return face;
    }
}
