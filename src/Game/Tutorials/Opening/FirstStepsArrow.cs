using Engine;

namespace Game;

/// <summary>
/// An arrow shows the first steps of a level: where the first worker is hired, without whom nothing earns, until he stands at his place, and
/// then where upgrades are. On the first level, the opening does so; whoever was cut off in the middle of it is led to his first worker, too.
/// </summary>
sealed class FirstStepsArrow(
    ICurrentLevel current, GameStats stats, MLevelQuest quests, MLevelUpgrades upgrades, UpgradeMenuButton way, MUI ui, Signpost signpost,
    SUnpackingV1 boxes, Linker level)
{
    public async Task Watch()
    {
        var isFirst = stats.LevelNumber == 0;
        var business = current.Level.BuildingOf(current.Level.Sites[0].Plot.Business);
        using (signpost.PointAt(() => business.Building.IsOpen || isFirst ? FindNextStep(business) : null))
            await Wait.Until(() => !business.Business.IsEligibleForNoWorkerIcon, level.Token);
        if (isFirst)
            return;
        // He is an upgrade, too, though he was hired at his door.
        using (signpost.PointAt(FindUpgrades))
            await Wait.Until(() => upgrades.CompletedAmount > 1 || ui.OpenedWindows.Any(window => window is LevelUpgradeScreen), level.Token);
    }

    /// <summary>The arrow reaches over the quests, and what can be claimed there comes first.</summary>
    Node? FindUpgrades() =>
        ui.OpenedWindows is [GameScreen] && way.Tab.CanUpgrade && !quests.QuestPresenter.ShownQuests.Any(quest => quest.IsReady) ? way.Tab.Node : null;

    Node? FindNextStep(BuildingComponent business) => ui.OpenedWindows switch
    {
        [GameScreen] => boxes.GetBoxUI(business.Station.Type)?.Center.Node ?? business.UI.Button?.Node,
        [.., UIBuildingWindow { IsClosing: false } window] when window.Component == business => window.BuyButton,
        _ => null,
    };
}
