using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>The events' machines: one that swallows things, and one with reels. A normal run has tokens for thirty turns.</summary>
static class MachineNumbers
{
    const int CommercialTokens = 15, SmallPack = 200, BigPack = 750, Turn = 10;

    /// <summary>
    /// The floors of the machine that swallows things, by the number of things that it has swallowed. Each has so many of five things (small
    /// money, big money, a gem, several gems, an upgrade), and says what they are worth: money in percent of what the investor pays.
    /// </summary>
    static readonly (int From, int[] Things, int SmallMoney, int BigMoney, int Gems)[] Floors =
        [(0, [16, 6, 3, 1, 2], 10, 40, 3), (20, [22, 8, 4, 2, 3], 15, 50, 3), (50, [36, 12, 6, 2, 4], 20, 60, 4), (100, [40, 14, 6, 2, 4], 25, 75, 4)];

    /// <summary>Turns at which the reels begin to pay more, and what one, two and three equal pictures pay at first.</summary>
    static readonly int[] ReelStages = [0, 10, 30, 60], ReelMoney = [5, 20, 80], ReelGems = [1, 3, 15];

    static readonly (SpinningSlotMachineItemType Picture, int Weight)[] Pictures =
        [(SpinningSlotMachineItemType.Soft, 70), (SpinningSlotMachineItemType.Hard, 10), (SpinningSlotMachineItemType.GlobalUpgrade, 20)];

    public static object Suction => new
    {
        _slotMRolls = Floors.Select(floor => floor.From),
        _setups = Floors.Select((floor, index) => new
        {
            _l = index + 1, _s = floor.Things.Select((count, thing) => new { _t = (SlotMachineItemType)thing, _c = count, _l = index + 1 }),
        }),
        _slotRws = Document.Pairs(Floors.Select((floor, index) => (index + 1, new
        {
            _t = Enum.GetValues<SlotMachineItemType>(),
            _r = new[] { Money(floor.SmallMoney), Money(floor.BigMoney), Gems(1), Gems(floor.Gems), Of(RewardId.GlobalUpgradeRandom, RewardType.GlobalUpgrade, "1") },
        }))),
        _slMRw = CommercialTokens, _lwV = SmallPack, _hgV = BigPack,
    };

    public static object Reels => new
    {
        _w = Document.Pairs(Pictures),
        _ttl = Pictures.Sum(picture => picture.Weight),
        _rLvl = ReelStages,
        _rPr = Turn,
        _r = from stage in Enumerable.Range(0, ReelStages.Length) from equal in Enumerable.Range(1, 3)
             from row in new[]
             {
                 new { L = stage, D = equal, R = ReelMoney[equal - 1] + 5 * stage, I = SpinningSlotMachineItemType.Soft },
                 new { L = stage, D = equal, R = ReelGems[equal - 1], I = SpinningSlotMachineItemType.Hard },
             }
             select row,
        _tkns = CommercialTokens, _lw = SmallPack, _hgh = BigPack,
    };

    static object Money(int percent) => Of(RewardId.LevelEventInvestorMoneyPercent, RewardType.LevelEventInvestorMoney, $"{percent}");
}
