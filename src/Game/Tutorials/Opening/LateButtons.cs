using R3;
using static Game.GameScreenScrollElementType;

namespace Game;

/// <summary>Six buttons of the main screen that each level after the first has only from its first business on. Before, there is but one thing to do.</summary>
public sealed class LateButtons(
    GameStats stats, MLevelStats level, ICurrentLevel current, MUI ui, UpgradeMenuButton upgrades, ManagersButton managers, Linker scene)
{
    /// <summary>Fires once when they come, or at once if they are there.</summary>
    public Observable<Unit> Shown => stats.LevelNumber == 0 ? Observable.ReturnUnit()
        : level.Stats.GetStat(current.Level.Sites[0].Plot.Business).UpgradedLevelNumber.Where(reached => reached > 0).Take(1).AsUnitObservable();

    public void OnAwake()
    {
        var screen = ui.GetWindow<GameScreen>();
        var withheld = new[] { LevelEvents, IncomeOffer, Vault, Autopark }.Select(type => screen.ColumnOf(type).Withhold(type)).ToArray();
        ShowTabs(false);
        scene.Own(Shown.Subscribe(_ =>
        {
            Disposable.Combine(withheld).Dispose();
            ShowTabs(true);
        }));
    }

    void ShowTabs(bool areShown) => upgrades.Tab.Node.ActiveSelf = managers.Tab.Node.ActiveSelf = areShown;
}
