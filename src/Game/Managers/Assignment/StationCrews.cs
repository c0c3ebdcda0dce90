using R3;

namespace Game;

/// <summary>The player's choice of who works where: how many places a station has, who could take one, and who makes room for him.</summary>
public sealed class StationCrews(
    MManagers managers, ManagerAutomation automation, IManagerLevelCurve curve, IManagerCurrencyProvider currency, MLevelStats levelStats, GameStats stats,
    ManagerOnboardingState onboarding, MAnalytics analytics)
{
    /// <summary>The main one, and one more with each further state.</summary>
    public const int MostPlaces = 3;

    public int Places => currency.AllowMultipleManagers ? Math.Min(MostPlaces, stats.ManagersLevel / Campaign.LevelsInState + 1) : 1;

    /// <summary>Whether stations show the places of their managers yet.</summary>
    public bool IsRevealed => ManagersActivator.IsLevel1Onboarding ? onboarding.SlotRevealed.CurrentValue : ManagersActivator.Activated;

    /// <summary>Fires after anything that changes who works where, how well, or who could.</summary>
    public Observable<Unit> Changed => Observable.Merge([
        onboarding.SlotRevealed.Skip(1).AsUnitObservable(), managers.Inventory.CollectionUpdated,
        .. levelStats.Stats.Stations.Values.Select(stat => Observable.Merge(
            stat.AssignedManagers.Changes.Any, stat.Renovated.Skip(1).AsUnitObservable(), stat.RenovationVisited.Skip(1).AsUnitObservable(),
            stat.AutoCollect.Skip(1).AsUnitObservable()))]);

    /// <summary>The state in which a place opens.</summary>
    public static StateName StateOf(int place) => Campaign.State(place * Campaign.LevelsInState);

    public StationCrew Of(StationId station) => new(
        managers.GetAssigned(station), automation.GetAssignedCardGuaranteeingAutomatisation(station), levelStats.Stats.GetStat(station).AutoCollect.Value,
        automation.GetRequirement(station), managers.Inventory.GetTotalMultiplier(station));

    /// <summary>All of its trade, the best first.</summary>
    public IEnumerable<ManagerCard> Candidates(StationId station) => managers.Inventory.GetCorrectTypeCards(ManagersConfig.GetCorrespondingType(station.Type))
        .OrderByDescending(card => (card.CanAutomate(automation.GetRequirement(station)), card.Config.Rarity, card.Level));

    /// <summary>Nobody collects the income, and the manager could from the main place, but stands behind somebody there, or would.</summary>
    public bool NeedsMainPlace(ManagerCard card, StationCrew crew) => !crew.IsAutomated && card.CanAutomate(crew.Requirement) && card.Config.Rarity <= ManagerRarity.Epic
        && (crew.Managers.Contains(card) || crew.Managers.Count > 0 && crew.Managers.Count < Places);

    /// <summary>The station has a free place, and the player somebody for it who works nowhere.</summary>
    public bool HasAvailableManagers(StationId station) =>
        managers.GetAssigned(station).Count < Places && Candidates(station).Any(card => managers.GetStationOf(card) is null);

    public void Assign(ManagerCard card, StationId station)
    {
        var crew = Of(station);
        if (crew.Managers.Contains(card))
            return;
        managers.Assign(card, station, insteadOf: crew.Managers.Count < Places ? null : WhoMakesRoom(crew, card));
        // For players who met their managers on the second level, this is the cue for the lesson on free chests.
        if (station.Type == StationType.PawnShop && card.Config.ID == ManagersConfig.LilyCardID && !ManagersActivator.IsNewManagerOnboardingFlow)
            PrefsManager.SetBool(PrefKeys.ManagerLilyAssignedToPawnShop, true);
        PrefsManager.ForceSave();
        crew = Of(station);
        analytics.OnManagerAssignment(station.Type, card, crew.Managers.ToList().IndexOf(card), card.CanAutomate(crew.Requirement),
            crew.Multiplier, curve.GetManagerProfitMultiplier(card));
    }

    public void Recall(ManagerCard card)
    {
        managers.Recall(card);
        PrefsManager.ForceSave();
    }

    /// <summary>Sends home managers for whom the station has no place, as there may be in a save from another version.</summary>
    public void Trim(StationId station)
    {
        foreach (var card in managers.GetAssigned(station).Skip(Places))
            Recall(card);
    }

    /// <summary>Whoever can collect takes the main place if nobody does from there. Otherwise the weakest goes, but never the one who collects.</summary>
    ManagerCard WhoMakesRoom(StationCrew crew, ManagerCard newcomer) =>
        crew.Managers.Count == 1 || crew.Automating is null && newcomer.CanAutomate(crew.Requirement)
            ? crew.Managers[0]
            : crew.Managers.Where(card => card != crew.Automating).MinBy(card => curve.GetManagerProfitMultiplier(card))!;
}

/// <summary>Who works at a station at this moment, and what comes of it.</summary>
/// <param name="Automating">Collects its income, if anybody does.</param>
/// <param name="HasTill">The station collects by itself, whoever works there.</param>
public sealed record StationCrew(
    IReadOnlyList<ManagerCard> Managers, ManagerCard? Automating, bool HasTill, AutomationRequirement Requirement, float Multiplier)
{
    public bool IsAutomated => HasTill || Automating is not null;

    /// <summary>Whose face stands for the station.</summary>
    public ManagerCard? Main => Automating ?? Managers.FirstOrDefault();
}
