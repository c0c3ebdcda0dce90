namespace OldSaves;

/// <summary>Brings saves of earlier versions up to date before anybody reads them.</summary>
sealed class MigrationsModule : IGameModule
{
    const string RecipesLesson = "OrdersRecipeTutorialStep", Race = "GeneralLeaderboardEventNumKey", RaceAnnounced = "GeneralLeaderboardAnnounceLastShownIndex";

    public void Root(ScopeBuilder services) => services
        .Single<OldRewardsPrefMigrator>()
        .Wake(RootStep.OldRewardsPrefMigrator, (OldRewardsPrefMigrator migrator) => migrator.Migrate())
        .Wake(RootStep.GameStats, (Scope _) =>
        {
            OldLevelStatsMigrator.TryMigrate();
            OldLevelStatsMigrator.NameLevel();
            OldQuestsMigrator.TryMigrate();
            OldGardenMigrator.TryMigrate();
            // The events' balance has another place today.
            PrefsManager.Device.Delete("LteBalanceKey");
            // The lesson about recipes had two halves. Whoever has left between them hears the second one now.
            if (PrefsManager.GetInt(RecipesLesson) == 2)
                PrefsManager.DeleteKey(RecipesLesson);
            // Nobody was told of a race once he was in it. Who has been in this one for days isn't told that it begins.
            if (Version.TryParse(PlayerVersionRecorder.LastVersion, out var last) && last < new Version(0, 8) && PrefsManager.HasKey(Race))
                PrefsManager.SetInt(RaceAnnounced, PrefsManager.GetInt(Race));
        })
        .Wake(RootStep.MoneyCorruptionChecker, (MRemoteConfig remote) =>
        {
            var promos = new AllPromoContainer(remote);
            promos.OnAwake();
            OldPromoCodes.Migrate(promos.AllPromos);
        })
        .Wake(SwitchStep.Migrations, (GameStats stats) =>
        {
            InventoryConflictFixer.FixPossibleConflicts();
            ManagerCompensator.FindFirstRound(stats);
            ManagersRebalanceMigrator.TryMigrate(Campaign.Level(stats.LevelNumber));
            OldFuelQuestsMigrator.TryMigrate(stats.LevelNumber);
            D2d7VeteransMigrator.TryMigrate();
        });
}
