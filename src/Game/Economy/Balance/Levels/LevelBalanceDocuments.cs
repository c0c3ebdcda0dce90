using System.Text.Json;
using Engine;

namespace Game;

/// <summary>Finds the documents of one level where they may be: with a server, in the save, or beside the game.</summary>
/// <param name="number">The player's level, counted from 0 through all rounds.</param>
sealed class LevelBalanceDocuments(int number, IReadOnlyList<StationId> stations, MRemoteConfig remote)
{
    /// <summary>The last round that has documents of its own.</summary>
    const int LastLoop = 1;

    const int PackagedVersion = 1;

    /// <summary>The first level, for players who meet their managers there.</summary>
    const string Onboarding = "manager_onboarding_balance";

    static readonly Logger Log = Logger.For<LevelBalanceDocuments>();

    /// <summary>What a server has sent, kept from now on. Null when it has sent nothing, or something that is no good.</summary>
    public LevelBalance? Sent()
    {
        Forget();
        return (IsOnboarding ? Sent($"{Onboarding}_version", _ => Onboarding) : null) ?? Sent(RemoteConfigNames.LevelBalanceVersion, LevelName);
    }

    /// <summary>What the level began with.</summary>
    public LevelBalance? Kept()
    {
        var version = PrefsManager.GetInt(PrefKeys.LevelBalanceVersionKey);
        return version <= 0 || IsCorrupted(version) ? null : Read(version,
            PrefsManager.GetString(PrefKeys.LevelBalanceKey),
            () => PrefsManager.HasKey(PrefKeys.ManagerBalanceKey)
                ? PrefsManager.GetRecord<ManagerLevelBalanceConfig>(PrefKeys.ManagerBalanceKey)
                : PackagedManagers,
            () => PrefsManager.GetFloat(PrefKeys.MoneyPurchaseCoefficientKey, PackagedMoneyCoefficient));
    }

    /// <summary>What came with the game. It is kept as well: the next version may bring other numbers.</summary>
    public LevelBalance Packaged()
    {
        var (text, managers, coefficient) = (PackagedLevel, PackagedManagers.For(stations), PackagedMoneyCoefficient);
        Keep(text, managers, coefficient);
        return new(PackagedVersion, CoreLevelBalanceConfig.Read(text, stations), managers, coefficient);
    }

    /// <summary>What the stations of any level ask of managers, as it came with the game.</summary>
    public static ManagerLevelBalanceConfig PackagedManagersOf(int number) => ManagersOf(BalanceDocument.Packaged("manager_level_balance"), number);

    /// <summary>Of the first round.</summary>
    public static CoreLevelBalanceConfig PackagedLevelOf(int index) =>
        CoreLevelBalanceConfig.Read(BalanceDocument.Packaged($"core_level_balance_0_{index}"), [.. Campaign.Level(index).Plots.Select(plot => plot.Business)]);

    bool IsOnboarding => number == 0 && ManagersActivator.IsNewManagerOnboardingFlow;
    string PackagedLevel => IsOnboarding ? BalanceDocument.Packaged(Onboarding) : Newest(loop => BalanceDocument.Packaged(LevelName(loop)));
    ManagerLevelBalanceConfig PackagedManagers => PackagedManagersOf(number);
    float PackagedMoneyCoefficient => MoneyCoefficientOf(BalanceDocument.Packaged("money_price_coefficients"));

    LevelBalance? Sent(string versionKey, Func<int, string> levelName)
    {
        if (!int.TryParse(remote.GetDocument(versionKey), out var version) || version <= 0 || IsCorrupted(version))
            return null;
        var level = Newest(loop => remote.GetDocument(levelName(loop)));
        var (managers, coefficients) = (remote.GetDocument("manager_level_balance"), remote.GetDocument("money_price_coefficients"));
        var sent = Read(version, level,
            () => managers.Length > 0 ? ManagersOf(managers, number) : PackagedManagers,
            () => coefficients.Length > 0 ? MoneyCoefficientOf(coefficients) : PackagedMoneyCoefficient);
        if (sent is not null)
            Keep(level.Length > 0 ? level : PackagedLevel, sent.Managers, sent.MoneyCoefficient);
        return sent;
    }

    static void Keep(string level, ManagerLevelBalanceConfig managers, float coefficient) => PrefsManager.Together(() =>
    {
        PrefsManager.SetString(PrefKeys.LevelBalanceKey, level);
        PrefsManager.SetRecord(PrefKeys.ManagerBalanceKey, managers);
        PrefsManager.SetFloat(PrefKeys.MoneyPurchaseCoefficientKey, coefficient);
    });

    /// <param name="level">When empty, the one that came with the game.</param>
    LevelBalance? Read(int version, string level, Func<ManagerLevelBalanceConfig> managers, Func<float> moneyCoefficient)
    {
        try
        {
            return new(version, CoreLevelBalanceConfig.Read(level.Length > 0 ? level : PackagedLevel, stations), managers().For(stations), moneyCoefficient());
        }
        catch (Exception error)
        {
            Log.Error(error, $"Balance {version} of level {number} is no good");
            return null;
        }
    }

    static void Forget() => PrefsManager.Together(() =>
    {
        PrefsManager.DeleteKey(PrefKeys.LevelBalanceKey);
        PrefsManager.DeleteKey(PrefKeys.ManagerBalanceKey);
        PrefsManager.DeleteKey(PrefKeys.MoneyPurchaseCoefficientKey);
    });

    bool IsCorrupted(int version)
    {
        try
        {
            return Records.FromText<ListWrapper<int>>(remote.GetDocument("corrupted_level_balances")).List.Contains(version);
        }
        catch (JsonException error)
        {
            Log.Error(error, "The list of corrupted balances can't be read");
            return false;
        }
    }

    string LevelName(int loop) => $"core_level_balance_{loop}_{number % Campaign.Levels.Count}";

    /// <summary>The document of the player's round, or of the last one before it that has one.</summary>
    string Newest(Func<int, string> document)
    {
        var loop = Math.Min(number / Campaign.Levels.Count, LastLoop);
        while (loop > 0 && document(loop).Length == 0)
            loop--;
        return document(loop);
    }

    /// <summary>Later rounds go on with the managers of the last one described.</summary>
    static ManagerLevelBalanceConfig ManagersOf(string text, int number)
    {
        var loops = Records.FromText<ListWrapper<ListWrapper<ManagerLevelBalanceConfig>>>(text).List;
        return loops[Math.Min(number / Campaign.Levels.Count, loops.Count - 1)].List[number % Campaign.Levels.Count];
    }

    float MoneyCoefficientOf(string text)
    {
        var coefficients = Records.FromText<ListWrapper<float>>(text).List;
        var coefficient = coefficients[Math.Min(number, coefficients.Count - 1)];
        return coefficient > 0 ? coefficient : throw new InvalidDataException($"The money coefficient is {coefficient}");
    }
}
