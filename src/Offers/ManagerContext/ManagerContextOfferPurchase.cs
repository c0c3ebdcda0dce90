using R3;

namespace Offers;

/// <summary>Sells what the station lacks: a new manager comes, rises to his level at once, and takes the main place at the station.</summary>
public sealed class ManagerContextOfferPurchase(
    ManagerContextOfferService offer, MManagers managers, StationCrews crews, IManagerLevelCurve curve, GameStats stats, MAnalytics analytics, MUI ui,
    IEnumerable<IGivenCardsScreen> given, Linker level)
{
    const string Cause = "manager_context_offer";

    readonly Subject<Unit> _done = new();

    /// <summary>Fires when the player has seen what he got.</summary>
    public Observable<Unit> Done => _done;

    /// <summary>False when the gems don't suffice; then nothing has changed.</summary>
    public bool TryPurchase(ManagerContextOfferEntry entry)
    {
        var before = entry.Card is { } known ? new ManagerCard(known.Config, known.Duplicates, known.Level) : null;
        var purpose = new Purpose(Cause, entry.Card is null ? $"{Cause}_epic" : $"{Cause}_upgrade", entry.Manager.ID) { Amount = entry.Target - entry.Level };
        var raised = stats.Get(RewardId.CurrencyGem).TryPay(entry.GemPrice, purpose, () =>
        {
            offer.Tell("purchase", entry.Station, entry);
            // The offer ends first, or its service would take the manager's rise for the player's own doing.
            offer.Complete();
            var card = entry.Card ?? managers.Inventory.AddCard(entry.Manager, 1, new(Cause));
            while (card.Level < entry.Target)
            {
                managers.Inventory.LevelUpManagerForFree(card);
                analytics.OnManagerUpgraded(card, curve.GetManagerProfitMultiplier(card));
            }
            GiveMainPlace(card, entry.Station);
            PrefsManager.ForceSave();
            return card;
        });
        if (raised is null)
            return false;
        Show(before, raised).Detach();
        return true;
    }

    /// <summary>The other managers move back a place, and the last goes home if there is none left.</summary>
    void GiveMainPlace(ManagerCard card, StationId station)
    {
        var crew = managers.GetAssigned(station);
        foreach (var member in crew)
            managers.Recall(member);
        foreach (var member in crew.Where(member => member != card).Prepend(card).Take(crews.Places))
            managers.Assign(member, station);
    }

    async Task Show(ManagerCard? before, ManagerCard card)
    {
        if (before is not null)
            await ui.ShowModeledWindowByFade<ManagerLevelUpAnimationScreen, ManagerLevelUpCardScreenModel>(new(before, card)).WaitClosed(level.Token);
        else
            foreach (var screen in given)
                await screen.Show([new(card, 1, IsNew: true)], level.Token);
        _done.OnNext(default);
    }
}
