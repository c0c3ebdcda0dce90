using LiveOps;

namespace Offers;

/// <summary>Tells the event log of each piggy bank once that it is there, that it is full and that it was seen.</summary>
public sealed class PiggyBankAnalytics(MAnalytics analytics)
{
    readonly Data _sent = PrefsManager.GetRecord<Data>(PiggyKeys.PiggyBankAnalytics);

    public void OnActive(PiggyStateDetail piggy) => Once(ref _sent.ActiveSended, "piggy_bank_active", piggy);

    public void OnFilled(PiggyStateDetail piggy)
    {
        if (piggy.Gems >= piggy.Bundle.MaxGems)
            Once(ref _sent.FullSended, "piggy_bank_full", piggy, ("collected_amount", piggy.Gems), ("type", "max"));
        if (piggy.Gems >= piggy.Bundle.MinGems)
            Once(ref _sent.FullMinSended, "piggy_bank_full", piggy, ("collected_amount", piggy.Gems), ("type", "min"));
    }

    public void TrySendOpenedEvent(PiggyStateDetail piggy)
    {
        if (piggy.CanBuy)
            Once(ref _sent.OpenedSended, "piggy_bank_opened", piggy, ("collected_amount", piggy.Gems));
    }

    public void OnPurchased(int purchased, int level, int collected)
    {
        analytics.Send("piggy_bank_purchase", ("piggy_bank_level", level), ("purchased_amount", purchased), ("current_gems_amount", collected));
        _sent.FullSended = _sent.FullMinSended = _sent.OpenedSended = false;
        PrefsManager.SetRecord(PiggyKeys.PiggyBankAnalytics, _sent);
    }

    void Once(ref bool wasSent, string name, PiggyStateDetail piggy, params (string, object?)[] more)
    {
        if (wasSent)
            return;
        wasSent = true;
        analytics.Send(name, [("piggy_bank_level", piggy.Level), ("current_gems_amount", piggy.Gems), .. more]);
        PrefsManager.SetRecord(PiggyKeys.PiggyBankAnalytics, _sent);
    }

    sealed class Data
    {
        public bool ActiveSended, FullSended, OpenedSended, FullMinSended;
    }
}
