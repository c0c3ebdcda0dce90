namespace Game;

/// <summary>Opens what there is to buy at a business, for whoever was tapped there.</summary>
public sealed class UIBuildingWindowProvider(ICurrentLevel current, MUI ui, LevelBalanceService balance, TipController tips) : IBuildingWindows
{
    /// <summary>The business that the next window is about. Each window is made for one of them.</summary>
    internal BuildingComponent? Subject { get; private set; }

    UIBuildingWindow? Opened => ui.OpenedWindows.OfType<UIBuildingWindow>().LastOrDefault();

    /// <summary>A chest has the stage to itself, and afterwards the player is back on the road.</summary>
    public void OnAwake() => ui.WindowOpened += opened =>
    {
        if (opened is LootBoxScreen)
            Opened?.CloseByFade();
    };

    public void Toggle(BuildingComponent building, BuildingUIType type)
    {
        if (type is BuildingUIType.Hire)
            Hire(building);
        else
            Toggle(building);
    }

    /// <summary>A lot that isn't for sale yet says when it will be.</summary>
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

    /// <summary>At the bar that counts the stars, so that the player learns what it is about. Where none is, the next business goes first.</summary>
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

    /// <summary>One tap is enough. Whoever can't pay yet sees the worker among the level's upgrades.</summary>
    void Hire(BuildingComponent building)
    {
        building.BuyNextStep();
        if (building.Building.Stat.EmployeeIndices.Count == 0)
            ui.ShowWindowByFade<LevelUpgradeScreen>();
    }
}
