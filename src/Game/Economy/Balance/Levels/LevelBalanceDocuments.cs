namespace Game;

/// <summary>Finds the documents of one level where they may be: with a server, in the save, or beside the game.</summary>
/// <param name="number">The player's level, counted from 0 over all rounds of the campaign.</param>
/// <param name="managersLevel">The same for managers: <see cref="GameStats.ManagersLevel"/>.</param>
sealed class LevelBalanceDocuments(int number, int managersLevel, IReadOnlyList<StationId> stations, MRemoteConfig remote)
{
    /// <summary>The last round that has documents of its own.</summary>
    const int LastLoop = 1;

    const int PackagedVersion = 1;

    /// <summary>The document of the first level for players who meet their managers there.</summary>
    const string Onboarding = "manager_onboarding_balance";

    const string Managers = "manager_level_balance", Coefficients = "money_price_coefficients", Corrupted = "corrupted_level_balances";

    /// <summary>The server's documents, which are saved with the level. Null when there are none.</summary>
    public LevelBalance? Sent() =>
        (IsOnboarding ? Sent($"{Onboarding}_version", Onboarding) : null)
            ?? Sent(RemoteConfigNames.LevelBalanceVersion, Newest(name => remote.GetDocument(name).Length > 0));

    /// <summary>The documents that the level began with. Null when they are missing or known to be corrupted.</summary>
    public LevelBalance? Kept()
    {
        var version = PrefsManager.GetInt(PrefKeys.LevelBalanceVersionKey);
        if (version <= 0 || IsCorrupted(version))
            return null;
        var text = PrefsManager.GetString(PrefKeys.LevelBalanceKey);
        var level = Read(text);
        // A level that began before the managers' numbers were reworked takes the new ones from the server, once.
        if (!PrefsManager.GetBool(PrefKeys.ManagersRebalanceSnapshotRetaken) && remote.GetDocument(Managers).Length > 0 && remote.GetDocument(Coefficients).Length > 0)
            return Keep(With(ReadManagers(remote.GetDocument(Managers)), ReadMoneyCoefficient(remote.GetDocument(Coefficients))));
        return With(
            PrefsManager.GetRecord<ManagerLevelBalanceConfig>(PrefKeys.ManagerBalanceKey) is var managers && managers.IsCompleteFor(stations)
                ? managers : ReadManagers(""),
            PrefsManager.GetFloat(PrefKeys.MoneyPurchaseCoefficientKey) is > 0 and var coefficient ? coefficient : ReadMoneyCoefficient(""));

        // Earlier versions multiplied all prices but those of upgrades. Where one has begun the level, the upgrades' factor is missing or another level's.
        LevelBalance With(ManagerLevelBalanceConfig managers, float coefficient) => new(version, level, managers, coefficient)
        {
            UpgradeCoefficient = text.Length == 0 || PrefsManager.GetFloat(PrefKeys.UpgradePurchaseCoefficientKey) == coefficient ? coefficient : 1,
        };
    }

    /// <summary>The documents that came with the game. They are saved as well, because the next version may bring other numbers.</summary>
    public LevelBalance Packaged() => Keep(new(PackagedVersion, Read(""), ReadManagers(""), ReadMoneyCoefficient("")));

    /// <summary>The managers' numbers of any level, as they came with the game.</summary>
    public static ManagerLevelBalanceConfig PackagedManagersOf(int number) =>
        Of(Records.FromText<ListWrapper<ListWrapper<ManagerLevelBalanceConfig>>>(BalanceDocument.Packaged(Managers)), number);

    /// <summary>The document of a level in the first round of the campaign, as it came with the game.</summary>
    public static CoreLevelBalanceConfig PackagedLevelOf(int index) =>
        CoreLevelBalanceConfig.Read($"core_level_balance_0_{index}", "", [.. Campaign.Level(index).Plots.Select(plot => plot.Business)]);

    bool IsOnboarding => number == 0 && ManagersActivator.IsNewManagerOnboardingFlow;

    LevelBalance? Sent(string versionKey, string levelName) =>
        int.TryParse(remote.GetDocument(versionKey), out var version) && version > 0 && !IsCorrupted(version)
            ? Keep(new(version, Read(remote.GetDocument(levelName)), ReadManagers(remote.GetDocument(Managers)),
                ReadMoneyCoefficient(remote.GetDocument(Coefficients))))
            : null;

    /// <summary>Saves all documents of the level, also those that the server didn't send: none may change while the level is played.</summary>
    static LevelBalance Keep(LevelBalance balance)
    {
        PrefsManager.Together(() =>
        {
            PrefsManager.SetRecord(PrefKeys.LevelBalanceKey, balance.Level);
            PrefsManager.SetRecord(PrefKeys.ManagerBalanceKey, balance.Managers);
            PrefsManager.SetFloat(PrefKeys.MoneyPurchaseCoefficientKey, balance.MoneyCoefficient);
            PrefsManager.SetFloat(PrefKeys.UpgradePurchaseCoefficientKey, balance.UpgradeCoefficient);
            PrefsManager.SetBool(PrefKeys.ManagersRebalanceSnapshotRetaken, true);
        });
        return balance;
    }

    CoreLevelBalanceConfig Read(string text) => CoreLevelBalanceConfig.Read(
        IsOnboarding ? Onboarding : Newest(name => BalanceDocument.Packaged(name).Length > 0), text, stations);

    ManagerLevelBalanceConfig ReadManagers(string text) => Of(BalanceDocument.Read<ListWrapper<ListWrapper<ManagerLevelBalanceConfig>>>(Managers, text,
        (loops, report) => report.Require(Of(loops, managersLevel).IsCompleteFor(stations), "a station is missing")), managersLevel);

    float ReadMoneyCoefficient(string text)
    {
        return Find(BalanceDocument.Read<ListWrapper<float>>(Coefficients, text, (levels, report) => report.Require(Find(levels) > 0, "a level is for free")));

        float Find(ListWrapper<float> levels) => levels.List[Math.Min(number, levels.List.Count - 1)];
    }

    bool IsCorrupted(int version) =>
        BalanceDocument.ReadSent<ListWrapper<int>>(Corrupted, remote.GetDocument(Corrupted), static (_, _) => { })?.List.Contains(version) == true;

    /// <summary>
    /// The document of the player's round, or of the latest round before it that has one. Beyond the first level, only players who collect cars get
    /// documents of later rounds: those reckon with the income of cars.
    /// </summary>
    string Newest(Predicate<string> isThere)
    {
        var loop = number % Campaign.Levels.Count == 0 || new CollectionChoice().IsCars ? Math.Min(number / Campaign.Levels.Count, LastLoop) : 0;
        while (loop > 0 && !isThere(LevelName(loop)))
            loop--;
        return LevelName(loop);
    }

    string LevelName(int loop) => $"core_level_balance_{loop}_{number % Campaign.Levels.Count}";

    /// <summary>The managers' numbers of a level. Rounds beyond the last one described use those of the last.</summary>
    static ManagerLevelBalanceConfig Of(ListWrapper<ListWrapper<ManagerLevelBalanceConfig>> loops, int number) =>
        loops.List[Math.Min(number / Campaign.Levels.Count, loops.List.Count - 1)].List[number % Campaign.Levels.Count];
}
