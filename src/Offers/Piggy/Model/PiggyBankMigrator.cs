using LiveOps;

namespace Offers;

/// <summary>Moves the piggy bank of earlier versions into the offer, once.</summary>
static class PiggyBankMigrator
{
    public static void TryMigrate(IPiggyOfferService offer) => PrefsManager.Together(() =>
    {
        if (PrefsManager.GetBool(PiggyKeys.PiggyBankMigration))
            return;
        PrefsManager.SetBool(PiggyKeys.PiggyBankMigration, true);
        if (!PrefsManager.HasKey(PiggyKeys.PiggyBankProgress)
            || PrefsManager.GetRecord<OldPiggyBankProgressData>(PiggyKeys.PiggyBankProgress) is not { Active: true } old)
            return;
        offer.MigrateProgress(old.Level, old.LastCollectedAmount + PrefsManager.GetInt(PrefKeys.PiggyBankCashInt));
        PrefsManager.DeleteKey(PrefKeys.PiggyBankCashInt);
    });

    sealed class OldPiggyBankProgressData
    {
        public bool Active = true;
        public int Level = 1, LastCollectedAmount = 0;
    }
}
