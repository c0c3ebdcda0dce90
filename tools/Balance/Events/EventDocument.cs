using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>The numbers of an event's level as the game reads them, with those of its managers, shop, pass and places.</summary>
static class EventDocument
{
    const int PaidFactor = 7, ManagerLevels = 10;

    /// <summary>What the chests cost in gems, and what the event's currency costs in three sizes.</summary>
    static readonly (string Chest, int Gems)[] Chests = [("common", 30), ("rare", 90), ("epic", 250)];

    static readonly (int Gems, int Amount)[] Currency = [(20, 120), (60, 400), (150, 1100)];

    /// <summary>How much faster all businesses work. If they grew as much as profits do, a service would soon be too short to be seen.</summary>
    static readonly double[] Speeds = [1.25, 1.4, 1.55, 1.7, 1.85, 2, 2.15, 2.3, 2.4, 2.5];

    public static object Of(EventNumbers level)
    {
        var (target, quests) = (level.Target, new EventQuests(level));
        return new
        {
            _paces = level.Paces,
            _cfV = 1,
            _cdV = 0,

            _stM = level.StartMoney,
            _mxB = EventNumbers.Cap,
            _initSt = EventNumbers.StarLevels,
            _stages = EventNumbers.Stages,
            _durs = Document.Pairs(target.Stations.Select(station => (station, EventNumbers.Service))),
            _unlockPrices = target.Stations.Select((_, station) => level.GetOpeningPrice(station).ToPrettyString()),
            _a = EventNumbers.Prices.A, _b = EventNumbers.Prices.B, _c = EventNumbers.Prices.C,
            _addC = level.PriceFactors,
            _starMult = EventNumbers.Stages,
            _balP = level.ProfitSteps.Select(profit => new { _s = profit, _m = EventNumbers.StarFactors }),
            _minInvstr = level.LeastInvestment,
            _lvlUpg = EventOffers.Of(level),

            _manPrKeys = target.Managers.Select(manager => manager.FirstStationType),
            _manPrValues = target.Managers.Select(manager => new
            {
                List = manager == target.Managers[^1] ? Speeds
                    // The manager who works at all businesses has the profits of a common one. With those of an epic one, finding him early would decide
                    // the event.
                    : CardNumbers.GetProfits(manager == target.Managers[^2] ? ManagerRarity.Common : manager.Rarity).Take(ManagerLevels),
            }),
            _aut = target.Stations.Select(station => new { _st = station, _lr = 1, _rr = ManagerRarity.Common, _lrr = 1, _rrr = ManagerRarity.Common }),
            _manPric = ByRarity(rarity => new { List = CardNumbers.GetBourbon(rarity).Take(ManagerLevels).Select(price => price / 2) }),
            _manDupl = ByRarity(rarity => new { List = CardNumbers.GetDuplicates(rarity).Take(ManagerLevels) }),
            _miss = ByRarity(rarity => CardNumbers.GetGems(rarity) / 2),
            _evCPr = .17,
            _chests = Document.Pairs(Chests.Select(offer => (Chest(RewardIdHelper.Chests[target.Chest(offer.Chest)]), offer.Gems))),
            _cShPr = Currency.Select(offer => new { x = offer.Gems, y = offer.Amount }),
            _stDel = 300,
            _inv = new[] { new { _g = 20, _a = 3, _c = 10 }, new { _g = 30, _a = 7, _c = 10 }, new { _g = 45, _a = 7, _c = 10 } },

            _lQs = quests.Rows,
            _lQrews = quests.Rewards,
            _qRews = quests.Chests,
            _bpTiers = level.PassSteps.Select((income, index) => new
            {
                _req = income, _rew = new[] { EventRewards.Free(index + 1, level.PassIncome.Count), EventRewards.Paid(index + 1, level.PassIncome.Count, PaidFactor) },
            }),
            _lRws = EventRewards.OfPlaces,
        };
    }

    static IEnumerable<object> ByRarity<T>(Func<ManagerRarity, T> number) =>
        Document.Pairs(Enum.GetValues<ManagerRarity>().Select(rarity => (rarity, number(rarity))));
}
