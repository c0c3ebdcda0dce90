using LiveOps;

namespace Game;

/// <summary>Keeps what the live-ops client wants to remember of the player, as texts that only the client reads.</summary>
public sealed class ClientStateStorage : IClientStateStorage, IFeatureStateStorage, IExternalPaymentStorage
{
    public string GetOfferState() => PrefsManager.GetString(PrefKeys.OfferStateStorage);
    public void SetOfferState(string state) => PrefsManager.SetString(PrefKeys.OfferStateStorage, state);

    public string GetMailboxState() => PrefsManager.GetString(PrefKeys.MailboxStateStorage);
    public void SetMailboxState(string state) => PrefsManager.SetString(PrefKeys.MailboxStateStorage, state);

    public string GetEventState() => PrefsManager.GetString(PrefKeys.EventStateKey);
    public void SetEventState(string state) => PrefsManager.SetString(PrefKeys.EventStateKey, state);

    public bool TrySave(Action write)
    {
        PrefsManager.Together(write);
        return PrefsManager.TrySave();
    }

    public string GetExperimentState() => PrefsManager.GetString(PrefKeys.FeatureStateStorage);
    public void SetExperimentState(string state) => PrefsManager.SetString(PrefKeys.FeatureStateStorage, state);

    public string GetExternalPaymentState() => PrefsManager.GetString(PrefKeys.ExternalPaymentStateStorage);
    public void SetExternalPaymentState(string state) => PrefsManager.SetString(PrefKeys.ExternalPaymentStateStorage, state);
}
