namespace LiveOps;

/// <summary>Finds the experiments for which a rule asks whether the player is outside them.</summary>
public sealed class CommonFilterRepository
{
    /// <summary>"experiment#none" stands for a player in no variant of it.</summary>
    const string DeniedEnding = "#none";

    readonly OfferSettingsRepository _offers;
    readonly EventSettingsRepository _events;
    IReadOnlyList<(string Experiment, string FilterValue)>? _denied;

    public CommonFilterRepository(OfferSettingsRepository offers, EventSettingsRepository events)
    {
        (_offers, _events) = (offers, events);
        offers.DataChanged += () => _denied = null;
        events.DataChanged += () => _denied = null;
    }

    public IReadOnlyList<(string Experiment, string FilterValue)> GetDeniedExperiments() => _denied ??= FindDeniedExperiments();

    static bool IsDeniedExperimentFilter(string? value) => value?.EndsWith(DeniedEnding, StringComparison.OrdinalIgnoreCase) ?? false;

    (string, string)[] FindDeniedExperiments()
    {
        var groups = _offers.Offers.SelectMany(offer => (offer.OrFilters ?? []).Concat(offer.PopupRepeatTriggers ?? []))
            .Concat(_events.Events.SelectMany(settings => settings.OrFilters ?? []));
        var values = groups.SelectMany(group => group.String ?? [])
            .Where(filter => filter.Type == FilterType.JoinedExperiment)
            .SelectMany(filter => (filter.List ?? []).Append(filter.Value));
        return [.. values.Where(IsDeniedExperimentFilter).Distinct().Select(value => (value[..^DeniedEnding.Length], value))];
    }
}
