namespace LiveOps;

/// <summary>Keeps the player's offers with the saved game, tied to the offers of the balance.</summary>
public sealed class OfferStateRepository
{
    readonly OfferSettingsRepository _settings;
    readonly BackendTimeRepository _time;
    readonly StoredState<OfferStateContainer> _stored;

    public OfferStateRepository(
        OfferSettingsRepository settings, BackendTimeRepository time, IClientStateStorage storage)
    {
        (_settings, _time) = (settings, time);
        _stored = new(storage.GetOfferState, storage.SetOfferState);
        settings.DataChanged += Attach;
    }

    public event Action? Loaded;

    /// <summary>Null until it was read.</summary>
    public OfferStateContainer? Container => _stored.Data;

    public void Load()
    {
        if (Container is not null || !_stored.Load())
            return;
        Attach();
        Loaded.RaiseSafely();
    }

    public void Save() => _stored.Save();

    /// <summary>An offer that the balance no longer has ends without a word.</summary>
    void Attach()
    {
        foreach (var offers in new[] { Container?.Offers, Container?.EndedOffers })
            offers?.RemoveAll(state =>
                {
                    if (_settings.GetOffer(state.IdHash) is not { } offer || _settings.GetGroup(offer.GroupIdHash) is not { } group)
                        return true;
                    state.Attach(offer, group, _time);
                    return false;
                });
    }
}
