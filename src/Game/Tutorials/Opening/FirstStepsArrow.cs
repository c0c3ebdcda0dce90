using Engine;

namespace Game;

/// <summary>On later levels an arrow shows the first steps: where the first worker is hired, without whom nothing earns, and then where upgrades are.</summary>
sealed class FirstStepsArrow(
    ICurrentLevel current, GameStats stats, MLevelQuest quests, MLevelUpgrades upgrades, UpgradeMenuButton way, MUI ui, Signpost signpost, Linker level)
{
    public async Task Watch()
    {
        if (stats.LevelNumber == 0)
            return;
        var business = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        using (signpost.PointAt(() => business.Building.IsOpen ? FindNextStep(business) : null))
            await Wait.Until(() => business.Building.Stat.EmployeeIndices.Count > 0, level.Token);
        // He is an upgrade, too, though he was hired at his door.
        using (signpost.PointAt(FindUpgrades))
            await Wait.Until(() => upgrades.CompletedAmount > 1 || ui.OpenedWindows.Any(window => window is LevelUpgradeScreen), level.Token);
    }

    /// <summary>The arrow reaches over the quests, and what can be claimed there comes first.</summary>
    Node? FindUpgrades() =>
        ui.OpenedWindows is [GameScreen] && way.Tab.CanUpgrade && !quests.QuestPresenter.ShownQuests.Any(quest => quest.IsReady) ? way.Tab.Node : null;

    Node? FindNextStep(BuildingComponent business) => ui.OpenedWindows switch
    {
        [GameScreen] => business.UI.Button?.Node,
        [.., UIBuildingWindow { IsClosing: false } window] when window.Component == business => window.BuyButton,
        _ => null,
    };
}
