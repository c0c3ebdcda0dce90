namespace Game;

/// <summary>Pays a part of the level's income for the time that the player was away.</summary>
public sealed class OfflineEarning(
    OfflineEarningTimer timer, ILevelIncome income, ILevelFacts level, LevelKeys keys, MLevelStats levelStats,
    GameStats gameStats, QuestEvents questEvents, IEnumerable<IOfflineBonus> bonuses)
{
    const double FormulaMultiplier = .041;
    const float MaxTimeSeconds = 7200;
    const float MinTimeWindow = 300;

    /// <summary>Seconds of an absence that are paid at most.</summary>
    public float LongestPaidTime => bonuses.Aggregate(MaxTimeSeconds, (time, bonus) => time * bonus.Duration);

    /// <summary>
    /// The income that the player can claim when he comes back, or null. An absence that is worth nothing is forgotten. One that was offered and
    /// not claimed counts again next time.
    /// </summary>
    public OfflineIncomePopupModel? GetOffer()
    {
        var offer = new OfflineIncomePopupModel(SafeDouble.Zero, timer.UnpaidTime, LongestPaidTime);
        if (offer.OfflineSeconds > MinTimeWindow && !IsFirstVisit)
            offer = offer with { Money = Calculate(offer.PaidSeconds) };
        if (offer.Money >= SafeDouble.One)
            return offer;
        timer.ClearUnpaidTime();
        return null;
    }

    /// <summary>Adds the income to the player's money and saves it, before the screen shows anything.</summary>
    public void Claim(OfflineIncomePopupModel offer, int multiplier)
    {
        PrefsManager.Together(() =>
        {
            levelStats.Stats.AddMoney(offer.Money * multiplier.AsSafeDouble());
            levelStats.Save();
            timer.Pay(offer.OfflineSeconds);
            PrefsManager.ForceSave();
        });
        questEvents.OnOfflineIncomeClaimed(offer.PaidSeconds.AsSafeDouble());
    }

    /// <summary>On the very first level, absences are only paid once the second station stands.</summary>
    bool IsFirstVisit => keys.IsCore && gameStats.LevelNumber == 0
        && levelStats.Stats.GetStat(level.Stations[1]).UpgradedLevelNumber.Value == 0;

    SafeDouble Calculate(float seconds) =>
        income.GetIncomePerSecond() * bonuses.Aggregate(seconds * FormulaMultiplier, (worth, bonus) => worth * bonus.Income).AsSafeDouble();
}
