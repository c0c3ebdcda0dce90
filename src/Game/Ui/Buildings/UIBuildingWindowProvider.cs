using R3;

namespace Game;

/// <summary>Opens the right window for a business that the player has tapped.</summary>
public sealed class UIBuildingWindowProvider(ICurrentLevel current, MUI ui, LevelBalanceService balance, TipController tips) : IBuildingWindows
{
    /// <summary>The business for the next window. Each window is made for one business.</summary>
    internal BuildingComponent? Subject { get; private set; }

    UIBuildingWindow? Opened => ui.OpenedWindows.OfType<UIBuildingWindow>().LastOrDefault();

    /// <summary>When a chest opens, the window of a business closes, so that the player is back on the road afterwards.</summary>
    public void OnAwake() => ui.WindowOpened.Where(opened => opened is LootBoxScreen).Subscribe(_ => Opened?.CloseByFade());

    public void Toggle(BuildingComponent building, BuildingUIType type)
    {
        if (type is BuildingUIType.Hire)
            Hire(building);
        else
            Toggle(building);
    }

    /// <summary>Opens or closes the window of a business. A lot that isn't for sale yet says when it will be.</summary>
    public void Toggle(BuildingComponent building)
    {
        if (!building.Building.IsOpen && !building.BigUnlocked.Value)
        {
            TellWhenItOpens(building);
            return;
        }
        if (Opened is { } window)
        {
            if (window.Component == building)
            {
                window.CloseByFade();
                return;
            }
            window.Close();
        }
        if (!building.Building.IsOpen)
            Show<UIBuildingUnlockWindow>(building);
        else if (building.Building.CanRenovate)
            Show<UIBuildingRenovateWindow>(building);
        else
            Show<UIBuildingUpgradeWindow>(building);
    }

    public void Show<T>(BuildingComponent building) where T : UIBuildingWindow
    {
        Subject = building;
        ui.ShowWindowByFade<T>();
    }

    /// <summary>
    /// The tip stands at the bar that counts the stars, because those open the lot. In levels without that bar, it names the business that comes first.
    /// </summary>
    void TellWhenItOpens(BuildingComponent building)
    {
        var name = NameOf(building.Station);
        if (ui.GetWindow<GameScreen>() is CoreGameScreen screen)
            tips.ShowTip("lot_opens_at".Localized(name, balance.BalanceConfig.GetUnlockStartLevelIndex(building.Station.Type) + 1), screen.LevelProgressBar.StarPoint, TipDirection.Down);
        else
            tips.ShowTip("lot_opens_after".Localized(NameOf(current.Level.Sites.Select(site => site.Plot.Business).First(IsNext)), name),
                ui.GetWindow<GameScreen>().LevelQuestViewContainer.QuestAppearPoint);

        bool IsNext(StationId station) => !current.Level.BuildingOf(station).Building.IsOpen;
    }

    static string NameOf(StationId station) => $"{station.Type}".LocalizedOrTerm();

    /// <summary>Hires a worker with a single tap. A player who can't pay sees the worker among the level's upgrades instead.</summary>
    void Hire(BuildingComponent building)
    {
        building.BuyNextStep();
        if (building.Building.Stat.EmployeeIndices.Count == 0)
            ui.ShowWindowByFade<LevelUpgradeScreen>();
    }
}
