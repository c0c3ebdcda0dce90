using Game;

namespace Balance;

/// <summary>
/// A small model of a level's economy: the player always buys what is cheapest, and waits when he has to. The robot plays
/// the same on the real level.
/// </summary>
sealed class LevelModel
{
    const double ChangeOfCars = 3;

    /// <summary>
    /// The level of the first station at which the second one is bought, even if the stars allow it earlier. Its price is made for that moment.
    /// </summary>
    const int OpeningLevel = 7;

    readonly LevelNumbers _level;
    readonly Station[] _stations;
    readonly List<Offer> _unsold;
    float _allProfit = 1;
    int _visitors = 1;

    /// <summary>Plays until all stations are at their highest level. Things without a price get one on the way.</summary>
    public LevelModel(LevelNumbers level)
    {
        (_level, _stations, _unsold) = (level, [.. level.Stations.Select(_ => new Station())], level.Offers.FindAll(offer => offer.Gems == 0));
        var money = level.GetStartMoney();
        while (_stations.Any(station => station.Level < level.Target.Cap))
        {
            var (price, buy) = Choices().MinBy(choice => choice.Price);
            Time += Math.Max(0, price - money) / Income();
            money = Math.Max(0, money - price);
            buy();
            Moments.Add(new(Time, Income(), [.. _stations.Select(station => station.Level)], [.. _stations.Select(station => station.Workers)]));
        }
        foreach (var offer in _unsold)
            SetPrice(offer);
    }

    /// <summary>How the level stood after each purchase.</summary>
    public List<Moment> Moments { get; } = [];

    /// <summary>The moment of the last purchase, in seconds of income.</summary>
    public double Time { get; }

    /// <summary>The part of that time after which the stations were half way.</summary>
    public double FirstHalfShare => Moments.First(moment => 2 * moment.Levels.Sum() >= Moments[^1].Levels.Sum()).Time / Time;

    public IEnumerable<double> UnlockPrices => _stations.Select(station => station.UnlockPrice).OfType<double>();
    public IEnumerable<double> RenovationPrices => _stations.Select(station => station.RenovationPrice).OfType<double>();

    IEnumerable<(double Price, Action Buy)> Choices()
    {
        var stars = _stations.Sum(station => LevelNumbers.StarLevels.Count(star => star <= station.Level));
        var steps = _level.Steps.FindAll(step => step.Stars <= stars);
        foreach (var (index, station) in _stations.Index())
            if (MustRenovate(station))
                yield return (station.RenovationPrice ??= LevelNumbers.Readable(RenovationSeconds * Income()), () => station.IsRenovated = true);
            else if (station.Level > 0 && station.Level < steps[^1].MaxLevel)
                yield return (_level.GetUpgradePrice(station.Level), () => station.Level++);
            else if (station.Level == 0 && steps.Exists(step => step.Stations.Contains(index)) && (index == 0 || _stations[0].Level >= OpeningLevel))
                yield return (station.UnlockPrice ??= _level.GetUnlockPrice(index, Income()), () => station.Level++);
        foreach (var offer in _unsold.Where(offer => _stations[offer.Station].Level >= offer.AtLevel))
            yield return (SetPrice(offer), () => Buy(offer));
    }

    /// <summary>What a renovation costs, in seconds of income. On shorter levels, the last ones come near the end, which is meant to be quick.</summary>
    double RenovationSeconds => _level.Target.Days > 4 ? 90 : 40;

    bool MustRenovate(Station station) => station.Level == _level.RenovationLevel && station.Level > 0 && !station.IsRenovated;

    /// <summary>
    /// Gives an upgrade its price. None is cheaper than a station's first level, so that the first worker stays the cheapest thing of all.
    /// </summary>
    double SetPrice(Offer offer) => offer.Price ??= Math.Max(_level.GetUpgradePrice(1), LevelNumbers.Readable(
        Math.Min(offer.Seconds * Income(), _level.GetUpgradePrice(offer.AtLevel + 10))));

    void Buy(Offer offer)
    {
        _unsold.Remove(offer);
        var station = _stations[offer.Station];
        switch (offer.Type)
        {
            case LevelUpgradeType.buy_station_employee:
                station.Workers++;
                break;
            case LevelUpgradeType.change_st_profit:
                station.Profit *= offer.Value;
                break;
            case LevelUpgradeType.change_st_speed:
                station.Speed *= offer.Value;
                break;
            case LevelUpgradeType.mult_all_profit:
                _allProfit *= offer.Value;
                break;
            case LevelUpgradeType.add_visitor:
                _visitors += (int)offer.Value;
                break;
        }
    }

    double Income()
    {
        var open = Math.Max(1, _stations.Count(station => station.Level > 0));
        var sum = 0.0;
        foreach (var (index, station) in _stations.Index())
        {
            var busy = Math.Min((double)_visitors / open, Math.Min(station.Workers, _level.Stages.Count(stage => stage <= station.Level)));
            // The income of the last star only comes with the renovation.
            var profit = _level.GetProfit(index, MustRenovate(station) ? station.Level - 1 : station.Level);
            sum += profit * station.Profit * _allProfit * busy / (_level.GetServiceTime(index) / station.Speed + ChangeOfCars);
        }
        return Math.Max(sum, _level.GetProfit(0, 1) / (_level.GetServiceTime(0) + ChangeOfCars));
    }

    sealed class Station
    {
        public int Level, Workers;
        public float Profit = 1, Speed = 1;
        public double? UnlockPrice, RenovationPrice;
        public bool IsRenovated;
    }
}

/// <param name="Income">Money a second.</param>
/// <param name="Levels">Of the stations, in build order.</param>
sealed record Moment(double Time, double Income, int[] Levels, int[] Workers);
