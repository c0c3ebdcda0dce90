namespace Game;

/// <summary>Leads the player to the windows of his managers, from wherever he is.</summary>
public sealed class ManagersScreenPresenter(MUI ui, MManagers managers, MLevelStats levelStats, Portraits portraits, Linker level)
{
    /// <summary>The faces of the player's own people are ready before he asks for them.</summary>
    public void OnAwake()
    {
        foreach (var card in managers.Inventory.Cards)
        {
            portraits.Of(card.Config);
            if (managers.GetStationOf(card) is null)
                portraits.Of(card.Config.Look, waves: true);
        }
    }

    /// <summary>The crew's page with the first manager of a trade before it; nothing if the player has none.</summary>
    public void DisplayFromQuestZoom(ManagerStationType trade)
    {
        if (managers.Inventory.GetAnyManagerByStationType(trade) is { } card)
            DisplayManagersWindow(card).Detach();
    }

    public async Task DisplayManagersWindow(ManagerCard? focus = null)
    {
        var page = ui.ShowWindowByFade<ManagersScreen>();
        await Wait.Until(() => !page.IsAwaited, level.Token);
        if (focus is not null && page.IsOpened.CurrentValue)
            page.Show(focus);
        await page.WaitClosed(level.Token);
    }

    public void DisplayAssignWindow(StationId station) => ui.ShowModeledWindowByFade<ManagersAssignScreen, StationId>(station);

    internal void ShowCard(ManagerCard card) => Show(new(card));
    internal void ShowPreview(ManagerCardConfig config, ManagerCardLead? lead) => Show(new(new(config), PreviewOnly: true, lead));

    internal void ShowCardOfPage(ManagerCard card) => Show(new(card, Lead: LeadOf(card)));

    /// <summary>From the crew's page, a card leads on to the station where the manager works, or could.</summary>
    internal ManagerCardLead? LeadOf(ManagerCard card)
    {
        var workplace = managers.GetStationOf(card);
        var station = workplace ?? FittingStation(card);
        return station is { } there && managers.Inventory is not MLevelEventManagersInventory && !ManagersActivator.AwaitsUpgradeLesson
            ? new(workplace is null ? "manager_assign" : "manager_visit", () => LeaveFor(there))
            : null;
    }

    void Show(ManagerUpgradeCardScreenModel model) => ui.ShowModeledWindowByFade<ManagerUpgradeCardScreen, ManagerUpgradeCardScreenModel>(model);

    void LeaveFor(StationId station)
    {
        ui.CloseWindowByFade<ManagersScreen>();
        DisplayAssignWindow(station);
    }

    /// <summary>The built station of the manager's trade with the fewest managers.</summary>
    StationId? FittingStation(ManagerCard card) => (
        from station in levelStats.Stats.Stations
        where station.Value.UpgradedLevelNumber.Value > 0 && card.Config.CanBeSelected(ManagersConfig.GetCorrespondingType(station.Key.Type))
        orderby station.Value.AssignedManagers.Count
        select (StationId?)station.Key).FirstOrDefault();
}
