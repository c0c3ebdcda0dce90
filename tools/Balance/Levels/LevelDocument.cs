using Game;

namespace Balance;

/// <summary>A level's numbers as the game reads them.</summary>
static class LevelDocument
{
    const int StepRewardSeconds = 60, RenovationTime = 4;

    /// <param name="secondsOfIncome">Saved in the document for the next run; the game doesn't read it.</param>
    /// <param name="priceFactor">By how much all prices are multiplied, from another document. The start money has to suffice for them.</param>
    /// <param name="firstPriceFactor">The same in the first round. There, upgrades cost what the model says, so it is taken out of their prices.</param>
    public static object Of(LevelNumbers level, double secondsOfIncome, double priceFactor, double firstPriceFactor)
    {
        var (stations, model) = (level.Stations, level.Model);
        var renovated = Enumerable.Range(0, level.RenovationLevel > 0 ? stations.Count : 0).ToList();
        var stars = LevelNumbers.StarLevels.Where(star => star <= level.Target.Cap).ToList();
        var quests = new QuestNumbers(level);
        return new
        {
            _secondsOfIncome = secondsOfIncome,
            _fileStructureVersion = 2,
            _loopIndex = level.Target.Round,
            _configLevelIndex = level.Target.Index,
            _startMoney = Money(level.GetStartMoney(priceFactor)),
            _starLevels = stars,
            _levelStars = level.Steps.Select(step => step.Stars),
            _stages = level.Stages,
            _buildingUnlockData = level.Steps.Select(step =>
                new { step.MaxLevel, NewStations = step.Stations.Select(station => stations[station]), RewardSecsOfIncome = StepRewardSeconds }),
            _stationDurations = Document.Pairs(stations.Select((type, station) => (type, level.GetServiceTime(station)))),
            _unlockPrices = model.UnlockPrices.Select(Money),
            _unlockableObjectPrices = level.LandmarkPrices.Select(Money),
            _profitSteps = stations.Select((_, station) => level.GetProfitStep(station)),
            _autoMultipliers = new { List = stations.Select(_ => new { List = LevelNumbers.StarFactors.Take(1 + stars.Count) }) },
            _renovationLevels = renovated.Select(_ => level.RenovationLevel),
            _renovationPrices = model.RenovationPrices.Select(Money),
            _renovationDurations = renovated.Select(_ => RenovationTime),
            _earlyCorePriceCoefficients = level.EarlyPrices.Numbers,
            _earlyLateLevel = LevelNumbers.Border,
            _lateCorePriceCoefficients = level.LatePrices.Numbers,
            _level1CoefficientThresholds = level.IsVeryFirst ? FirstMinutes.ManagerLevels : [],
            _level1SoftnessMin = level.GetSoftness(1),
            _level1SoftnessMax = 1,
            _level1SoftnessMaxLevel = level.SoftLevels,
            _levelUpgrades = level.Offers.Select(offer => new
            {
                offer.Type,
                CostStr = offer.Gems > 0 ? $"{offer.Gems}" : (offer.Price!.Value / firstPriceFactor).ToPrettyString(showSmallWhenHundred: true, round: true),
                IsGems = offer.Gems > 0,
                offer.Value,
                Par0 = offer.Type >= LevelUpgradeType.buy_station_employee ? $"{stations[offer.Station]}" : null,
                Par1 = offer.Type == LevelUpgradeType.change_st_profit ? "False" : null,
                Par2 = offer.Type == LevelUpgradeType.change_st_speed ? "False" : null,
            }),
            _levelQuests = quests.Rows,
            _levelQuestsRewards = quests.QuestRewards,
            _questChain = quests.Links,
            _chapterRewards = quests.ChapterRewards,
        };
    }

    static string Money(double amount) => amount.ToPrettyString();
}
