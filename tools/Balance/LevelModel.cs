using Game;

namespace Balance;

/// <summary>
/// A small model of a level's economy: the player always buys what is cheapest, and waits when he has to. The robot plays
/// the same on the real level.
/// </summary>
sealed class LevelModel(LevelNumbers level)
{
    readonly Station[] _stations = [.. Enumerable.Range(0, level.Stations.Count).Select(_ => new Station())];
    float _allProfit = 1;
    int _visitors = 1, _stars, _step;

    /// <summary>How the level stood after each purchase.</summary>
    public List<Moment> Moments { get; } = [];

    /// <summary>Of the last purchase, in seconds of income.</summary>
    public double Time => Moments[^1].Time;


    /// <summary>The part of that time which had passed when the stations were half way.</summary>
    public double FirstHalfShare => Moments.First(moment => 2 * moment.Levels.Sum() >= Moments[^1].Levels.Sum()).Time / Time;

    public int MaxLevel => level.Steps[_step].MaxLevel;

    /// <summary>Plays until all stations are as far as they go. Upgrades without a price get one on the way.</summary>
    public LevelModel Play()
    {
        var (time, money) = (0.0, level.StartMoney);
        SetPrices();
        while (_stations.Any(station => station.Level < level.Steps[^1].MaxLevel) && Cheapest() is var (price, buy))
        {
            if (price > money)
                time += (price - money) / Income();
            money = Math.Max(0, money - price);
            buy();
            Moments.Add(new(time, Income(), [.. _stations.Select(station => station.Level)], [.. _stations.Select(station => station.Workers)]));
            SetPrices();
        }
        return this;
    }

    (double Price, Action Buy)? Cheapest()
    {
        (double Price, Action Buy)? best = null;
        for (var i = 0; i < _stations.Length; i++)
        {
            var (index, station) = (i, _stations[i]);
            if (station.Level == 0 && CanOpen(index))
                Offer(station.UnlockPrice ??= level.GetUnlockPrice(index, Income()), () => Upgrade(index));
            else if (MustRenovate(station))
                Offer(station.RenovationPrice ??= LevelNumbers.Readable(LevelNumbers.RenovationSeconds * Income()), () => station.IsRenovated = true);
            else if (station.Level > 0 && station.Level < MaxLevel)
                Offer(level.GetUpgradePrice(station.Level), () => Upgrade(index));
        }
        foreach (var offer in level.Offers.Where(offer => !offer.IsBought && offer.Price is not null && _stations[offer.Station].Level >= offer.AtLevel))
            Offer(offer.Price!.Value, () => Buy(offer));
        return best;

        void Offer(double price, Action buy)
        {
            if (best is null || price < best.Value.Price)
                best = (price, buy);
        }
    }

    bool CanOpen(int station) => level.Steps.FindIndex(step => step.Stations.Contains(station)) <= _step && _stations[0].Level >= level.GetOpeningLevel(station);

    bool MustRenovate(Station station) => station.Level == level.RenovationLevel && station.Level > 0 && !station.IsRenovated;

    public double RenovationPrice(int station) => _stations[station].RenovationPrice ?? 0;

    void Upgrade(int index)
    {
        var station = _stations[index];
        if (station.Level == 0)
            level.UnlockPrices[index] = station.UnlockPrice!.Value;
        station.Level++;
        if (!LevelNumbers.StarLevels.Contains(station.Level))
            return;
        _stars++;
        while (_step + 1 < level.Steps.Count && level.Steps[_step + 1].Stars <= _stars)
            _step++;
    }

    void Buy(Offer offer)
    {
        offer.IsBought = true;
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

    /// <summary>None is cheaper than the first level of a station, so that the first worker stays the cheapest thing of all.</summary>
    void SetPrices()
    {
        foreach (var offer in level.Offers)
            if (offer is { Price: null, Gems: 0 } && _stations[offer.Station].Level >= offer.AtLevel)
                offer.Price = Math.Max(level.GetUpgradePrice(1), LevelNumbers.Readable(offer.Seconds * Income()));
    }

    double Income()
    {
        var open = Math.Max(1, _stations.Count(station => station.Level > 0));
        var sum = 0.0;
        foreach (var station in _stations.Where(station => station.Level > 0))
        {
            var busy = Math.Min((double)_visitors / open, Math.Min(station.Workers, LevelNumbers.Stages.Count(stage => stage <= station.Level)));
            // What the last star promises comes with the renovation.
            var profit = level.GetProfit(station.Level) / (MustRenovate(station) ? level.GetStarFactor(station.Level) : 1);
            sum += profit * station.Profit * _allProfit * busy / (LevelNumbers.ServiceTime / station.Speed + LevelNumbers.ChangeOfCars);
        }
        return Math.Max(sum, level.GetProfit(1) / (LevelNumbers.ServiceTime + LevelNumbers.ChangeOfCars));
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
