namespace Game;

/// <summary>
/// An arrow shows the first steps of a level: where the first worker is hired, without whom nothing earns, and once he is at his place, where
/// upgrades are. On the first level, the opening does so; players who have left in the middle of it are led to their first worker, too.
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
        await Wait.Until(() => KnowsUpgrades() || FindUpgrades() is not null, level.Token);
        using (signpost.PointAt(FindUpgrades))
            await Wait.Until(KnowsUpgrades, level.Token);
    }

    /// <summary>Whether the player has found the upgrades. The first worker is an upgrade too, though he is hired at the business.</summary>
    bool KnowsUpgrades() => upgrades.CompletedAmount > 1 || ui.Open<LevelUpgradeScreen>() is not null;

    /// <summary>The button of the upgrades, unless a quest's reward waits: that comes first.</summary>
    Node? FindUpgrades() =>
        ui.OpenedWindows is [GameScreen] && way.Tab.CanUpgrade && !quests.QuestPresenter.ShownQuests.Any(quest => quest.IsReady) ? way.Tab.Node : null;

    /// <summary>Upgrades come later: as long as nobody works there, they earn nothing. So the arrow stays at the lot, also beside its window.</summary>
    Node? FindNextStep(BuildingComponent business) => ui.OpenedWindows switch
    {
        [.., UIBuildingUnlockWindow { IsClosing: false } window] when window.Component == business => window.BuyButton,
        [GameScreen] => FindAtLot(business),
        [GameScreen, UIBuildingWindow window] when window.Component == business => FindAtLot(business),
        _ => null,
    };

    Node? FindAtLot(BuildingComponent business) => boxes.GetBoxUI(business.Station.Type)?.Center.Node ?? business.UI.Button?.Node;
}
