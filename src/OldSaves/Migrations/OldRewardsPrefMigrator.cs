using System.Text.RegularExpressions;

namespace OldSaves;

/// <summary>Brings rewards in saves of older versions into today's form. Each step is noted when it has worked, and tried again until then.</summary>
sealed partial class OldRewardsPrefMigrator(PrefComposer composer, GameStats stats)
{
    const int MostPiggyCash = 100_000;

    static readonly Logger Log = Logger.For<OldRewardsPrefMigrator>();

    /// <summary>The steps that are done, as they are saved. Older versions noted all at once.</summary>
    [Flags]
    enum Steps { All = 1, PiggyBank = 2, Documents = 4, Currencies = 8 }

    public void Migrate()
    {
        Run(Steps.Currencies, () => OldCurrencyKeys.Migrate(stats.CurrencyStats));
        Run(Steps.PiggyBank, MigratePiggyBank);
        Run(Steps.Documents, MigrateDocuments);
    }

    static void Run(Steps step, Action migrate) => PrefsManager.Together(() =>
    {
        var done = (Steps)PrefsManager.GetInt(PrefKeys.OldRewardsPrefMigrationStatus);
        if ((done & (step | Steps.All)) != 0)
            return;
        try
        {
            migrate();
            PrefsManager.SetInt(PrefKeys.OldRewardsPrefMigrationStatus, (int)(done | step));
        }
        catch (Exception error)
        {
            Log.Error(error, $"{step}");
        }
    });

    static void MigratePiggyBank()
    {
        if (PrefsManager.HasKey(PrefKeys.PiggyBankCash))
            PrefsManager.SetInt(PrefKeys.PiggyBankCashInt, (int)Math.Clamp(Math.Round(PrefsManager.GetDouble(PrefKeys.PiggyBankCash)), 0, MostPiggyCash));
    }

    void MigrateDocuments()
    {
        foreach (var key in composer.AllKeys.Where(key => key.Value == PrefKeyType.String).Select(key => key.Key).Where(PrefsManager.HasKey))
            PrefsManager.SetString(key, JsonRewardMigrationTool.MigrateJson(NumberedChestSource.Replace(PrefsManager.GetString(key), "\"none\"")));
    }

    /// <summary>Where an unopened chest came from, as a number. What it meant is lost, as with rewards.</summary>
    [GeneratedRegex("""(?<="LootBoxSource":)\d+""")]
    private static partial Regex NumberedChestSource { get; }
}
