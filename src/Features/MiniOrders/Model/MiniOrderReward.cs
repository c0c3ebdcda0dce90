namespace Features;

/// <summary>Something that companies pay with, as the balance document has it.</summary>
public sealed class MiniOrderReward
{
    public const string Money = "money";

    public string RewardType { get; private set; } = "";

    /// <summary>How much is paid in each state. States without an entry have the last one.</summary>
    public List<int> AmountsByState { get; private set; } = [];
    public float Weight { get; private set; }

    public bool IsMoney => IsCalledMoney(RewardType);

    /// <summary>The reagent, if this is one that fuel orders need.</summary>
    public OrderItemType? Reagent => Find(RewardType) is { } thing && OrderRewards.Of(thing, 1, RewardSource.MiniOrder) is { Type: var type, ID: var id } && type == Game.RewardType.Order
        ? Reagents.Rewards.KeyOf(id)
        : null;

    public int GetAmount(int state) => AmountsByState is [] ? 0 : AmountsByState[Math.Clamp(state, 0, AmountsByState.Count - 1)];

    /// <summary>Null for money.</summary>
    public static OrderRewardType? Find(string name) => IsCalledMoney(name) ? null : Enum.Parse<OrderRewardType>(name, ignoreCase: true);

    internal void Check(BalanceReport report, string list)
    {
        string[] known = ["gems", "bourbon", "hammer", "octane", "cactus", "wd", "titan", "zone_51_part"];
        report.Require(IsMoney || known.Contains(RewardType, StringComparer.OrdinalIgnoreCase), $"{list}: nobody can pay with '{RewardType}'.");
        report.Require(Weight >= 0, $"{list}: '{RewardType}' has a negative weight.");
        report.Require(IsMoney || AmountsByState.Count > 0, $"{list}: '{RewardType}' has no amounts by state.");
        report.Require(AmountsByState.All(amount => amount >= 0), $"{list}: '{RewardType}' has a negative amount.");
    }

    static bool IsCalledMoney(string name) => name.Length == 0 || name.Equals(Money, StringComparison.OrdinalIgnoreCase);
}
