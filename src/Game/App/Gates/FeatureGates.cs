using System.Text.Json;
using R3;

namespace Game;

/// <summary>
/// Knows from when each feature is there. The numbers are remote values: that of "daily-challenge" is "daily_challenge_from", a
/// <see cref="FeatureOpening"/>. What has opened once stays open, whatever becomes of the numbers.
/// </summary>
public sealed class FeatureGates(
    MRemoteConfig remote, GameStats stats, MLevelStats level, ILevelFacts facts, LevelKeys keys, Visits visits, MAnalytics analytics, CollectionChoice collection,
    Linker scene)
{
    static readonly Logger Log = Logger.For<FeatureGates>();

    readonly Dictionary<string, FeatureGate> _gates = [];
    readonly Known _known = PrefsManager.GetRecord<Known>(PrefKeys.KnownFeatures);

    /// <param name="feature">In small letters, with hyphens. It is saved, and stands in the log of events.</param>
    public FeatureGate Of(string feature)
    {
        if (_gates.TryGetValue(feature, out var known))
            return known;
        var opening = Read(feature.Replace('-', '_') + "_from");
        // The level of an event has other businesses.
        var business = opening is { BusinessLevel: > 0 } && keys.IsCore && opening.Level == stats.LevelNumber ? Find(opening) : null;
        var gate = _gates[feature] = new(feature, opening, business, _known.States.GetValueOrDefault(feature), () => collection.Allows(feature));
        if (opening is not null && stats.LevelNumber >= opening.Level)
        {
            if (stats.LevelNumber > opening.Level || opening.BusinessLevel == 0)
                gate.Open();
            else if (business is null || opening.SeenFrom == 0)
                gate.Announce();
        }
        scene.Own(gate.State.Subscribe(state => Remember(feature, state)));
        scene.Own(collection.Kind.Subscribe(_ => gate.CloseIfForbidden()));
        if (business is { } awaited)
        {
            var upgrades = level.IsLoaded.Where(isLoaded => isLoaded).SelectMany(_ => level.Stats.GetStat(awaited).UpgradedLevelNumber);
            scene.Own(upgrades.Where(reached => reached >= opening!.SeenFrom).Take(1).Subscribe(_ => gate.Announce()));
            scene.Own(upgrades.Where(reached => reached >= opening!.BusinessLevel).Take(1).Subscribe(_ => gate.Open()));
        }
        return gate;
    }

    FeatureOpening? Read(string key)
    {
        try
        {
            return remote.GetFeatureFlagString(key) is { Length: > 0 } text ? Json.FromText<FeatureOpening>(text) : null;
        }
        catch (JsonException error)
        {
            // What can't be read opens nothing, because a feature that has opened never closes again.
            Log.Error(error, key);
            return null;
        }
    }

    StationId? Find(FeatureOpening opening) =>
        facts.Stations.Cast<StationId?>().Where((station, place) => opening.Type is { } type ? station!.Value.Type == type : place == opening.Business).FirstOrDefault();

    void Remember(string feature, GateState state)
    {
        if (state <= _known.States.GetValueOrDefault(feature))
            return;
        _known.States[feature] = state;
        PrefsManager.SetRecord(PrefKeys.KnownFeatures, _known);
        if (state == GateState.Open)
            analytics.OnFirst(feature, visits.Day, visits.Number, visits.Minutes, stats.LevelNumber);
    }

    sealed class Known
    {
        public Dictionary<string, GateState> States = [];
    }
}
