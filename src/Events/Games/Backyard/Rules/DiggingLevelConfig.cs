using static Events.DiggingModeType;

namespace Events;

/// <summary>A bed of the garden, as the document describes it.</summary>
public sealed class DiggingLevelConfig
{
    readonly int _mode = 0, _fieldSize = 0, _strongCellAmount = 0;
    readonly List<DigUpRewardConfig> _rewards = [];
    readonly RewardData _mainReward = new();
    [NotSaved] IReadOnlyList<Treasure>? _items;

    public DiggingModeType Mode => (DiggingModeType)_mode;

    /// <summary>The number of cells along each edge.</summary>
    public int FieldSize => _fieldSize;

    /// <summary>The number of cells that take two hits.</summary>
    public int StrongCellAmount => _strongCellAmount;

    /// <summary>All that lies in the bed, the largest first. Fields are saved in this order.</summary>
    public IReadOnlyList<Treasure> Items => _items ??= [.. _rewards.Select(item => item.ToItem()).OrderByDescending(item => item.Relic.Size.Area)];

    /// <summary>The chest beside the bed.</summary>
    public Reward? MainReward => HasMainReward ? _mainReward.ToReward(RewardSource.VictorBackyardDigging) : null;

    /// <summary>Whether the bed brings one of Victor's chests. Beds of presents don't.</summary>
    public bool HasChest => Mode != Bonus;

    internal IEnumerable<RewardData> AllRewards => _rewards.Select(item => item.Reward).Concat(HasMainReward ? [_mainReward] : []);

    bool HasMainReward => _mainReward.Par0.Length > 0;

    /// <summary>Whether the thing is needed to finish the bed.</summary>
    public bool IsWanted(Treasure item) => Mode switch
    {
        SingleReward => item.Reward.Type == RewardType.Chest,
        DetailedReward => item.Reward.Type == RewardType.DiggingDetail,
        _ => true,
    };

    internal string? GetProblem(int leastSide, int mostSide)
    {
        if (Mode is not (SingleReward or DetailedReward or Bonus))
            return $"there is no mode {_mode}";
        if (_fieldSize < leastSide || _fieldSize > mostSide || _strongCellAmount < 0 || _strongCellAmount > _fieldSize * _fieldSize)
            return $"it has {_fieldSize} cells a side, and {_strongCellAmount} strong ones";
        if (!Items.Any(IsWanted) || Mode == SingleReward && Items.Count(IsWanted) != 1)
            return "nobody could say when it is done";
        if (Mode == DetailedReward != (MainReward?.Type == RewardType.Chest))
            return "only what asks for keys has a chest beside it";
        if (Items.Any(item => item.Reward.Type == RewardType.DiggingDetail && !Relic.Golden.Contains(item.Relic)))
            return "there is no such key";
        return Items.Sum(item => item.Relic.Size.Area) <= _fieldSize * _fieldSize ? null : "not everything fits into it";
    }
}

/// <summary>Something in the ground, and its reward.</summary>
public sealed record Treasure(Relic Relic, Reward Reward);

/// <summary>Something in the ground, as the document describes it.</summary>
public sealed class DigUpRewardConfig
{
    readonly RewardData _reward = new();
    readonly int _sizeX = 1, _sizeY = 1;

    public RewardData Reward => _reward;

    internal Treasure ToItem()
    {
        var (reward, size) = (_reward.ToReward(RewardSource.VictorBackyardDigging), new Cell(Math.Max(1, _sizeX), Math.Max(1, _sizeY)));
        return new(reward.Type == RewardType.DiggingDetail ? new(reward.ID, size) : new(reward.ID, size, RewardLooks.Of(reward).Icon), reward);
    }
}
