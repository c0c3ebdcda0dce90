using System.Globalization;

namespace Game;

/// <summary>Something that the player is given: what it is, how much of it, and where it comes from. It never changes.</summary>
public sealed partial class Reward : IEquatable<Reward>
{
    const string Bought = "bought", Factor = "factor";

    RewardId _id;
    RewardType _type;
    string _amount;
    string _source;
    double _fixedAmount;
    bool _hasFixedAmount;
    Dictionary<string, int> _args = [];

    /// <param name="amount">A whole number, a decimal one, or money as players read it.</param>
    /// <param name="args">Details for the provider, such as the level that a chest was earned on.</param>
    public Reward(RewardId id, RewardType type, string amount, RewardSource? source = null, IReadOnlyDictionary<string, int>? args = null) =>
        (_id, _type, _amount, _source, _args) = (id, type, amount, (source ?? RewardSource.None).Value, args?.ToDictionary() ?? []);

    public Reward(RewardId id, RewardType type, int amount, RewardSource? source = null, IReadOnlyDictionary<string, int>? args = null)
        : this(id, type, amount.ToString(CultureInfo.InvariantCulture), source, args) { }

    public Reward(RewardId id, RewardType type, SafeDouble amount, RewardSource? source = null, IReadOnlyDictionary<string, int>? args = null)
        : this(id, type, amount.ToString(), source, args) { }

    Reward() => (_amount, _source) = ("", RewardSource.None.Value);

    /// <summary>Stands in for a reward of a kind that is no more. Nobody gives it.</summary>
    public static Reward Obsolete => new();

    /// <summary>Something that a feature switches on, and that isn't counted.</summary>
    public static Reward CreateProgressReward(RewardId id) => new(id, RewardType.Progress, 0);

    /// <summary>An amount that neither the level nor the player's cards change. A gem booster does.</summary>
    public static Reward CreateFixedAmount(RewardId id, RewardType type, double amount, RewardSource source) =>
        new(id, type, amount.AsSafeDouble(), source) { _fixedAmount = amount, _hasFixedAmount = true };

    public RewardId ID => _id;
    public RewardType Type => _type;
    public string Amount => _amount;
    public RewardSource Source => new(_source);

    internal bool HasFixedAmount => _hasFixedAmount;

    /// <summary>The player has paid for it.</summary>
    public bool IsBought => _args.ContainsKey(Bought);

    /// <summary>Flies to its counter beside others. The rest take the screen, one after the other.</summary>
    public bool CanBeAppliedSimultaneously =>
        ID is not (RewardId.ProgressNoAds or RewardId.ProgressBigBossBonus)
        && Type is not (RewardType.Chest or RewardType.Manager or RewardType.ManagerRandom or RewardType.GlobalUpgrade
            or RewardType.VaultCard or RewardType.AutoparkCar);

    /// <summary>Lists of rewards show it.</summary>
    public bool HasPreview => ID switch
    {
        RewardId.ProgressNoAds or RewardId.ProgressCardMadnessShield or RewardId.ProgressCardMadnessNewChance => true,
        RewardId.ProgressBigBossBonus => false,
        _ => Type is not (RewardType.Frame or RewardType.Progress),
    };

    public string Description => Type == RewardType.Chest || ID == RewardId.AutoparkChest ? "x" + Amount : Amount;

    public Reward WithSource(RewardSource source) => Copy(copy => copy._source = source.Value);
    public Reward AsBought() => Copy(copy => copy._args = new(_args) { [Bought] = 1 });

    /// <summary>As it is shown before its day: a booster that runs now will be over by then.</summary>
    public Reward ForLater() => WithFactor(1);

    /// <summary>As the player reads it now, even if a booster begins or ends before it comes.</summary>
    public Reward AsRead() => ID == RewardId.CurrencyGem ? WithFactor((int)(RewardWorth.Current?.GetFactor(this) ?? 1)) : this;

    public Reward WithAmount(int amount) => Copy(copy => (copy._amount, copy._fixedAmount) = (amount.ToString(CultureInfo.InvariantCulture), amount));
    public Reward WithAmount(SafeDouble amount) => Copy(copy => (copy._amount, copy._fixedAmount) = (amount.ToPrettyString(), amount.GetValue()));

    /// <summary>Another reward in place of this one. It keeps the source, so that whatever makes rewards from there larger still holds.</summary>
    public Reward TurnedInto(RewardId id, RewardType type, int amount) => Copy(copy => (copy._id, copy._type) = (id, type)).WithAmount(amount);

    /// <summary>Both are the same thing, so one card can show them.</summary>
    public bool CanMerge(Reward other) => Type != RewardType.Frame && ID == other.ID && _args.Count == other._args.Count && _args.All(other._args.Contains);

    /// <summary>This reward with the other's amount added.</summary>
    public Reward MergedWith(Reward other) =>
        int.TryParse(Amount, CultureInfo.InvariantCulture, out var mine) && int.TryParse(other.Amount, CultureInfo.InvariantCulture, out var others)
            ? WithAmount(mine + others)
            : WithAmount((DoubleConverter.PrettyStringToDouble(Amount) + DoubleConverter.PrettyStringToDouble(other.Amount)).AsSafeDouble());

    public bool TryGetArg(string name, out int value) => _args.TryGetValue(name, out value);

    /// <summary>Where it came from makes no difference.</summary>
    public bool Equals(Reward? other) => other is not null && (ID, Type, Amount) == (other.ID, other.Type, other.Amount);

    public override bool Equals(object? other) => Equals(other as Reward);
    public override int GetHashCode() => HashCode.Combine(ID, Type, Amount);
    public override string ToString() => $"{ID} x {Amount} from {_source}";

    Reward WithFactor(int factor) => Copy(copy => copy._args = new(_args) { [Factor] = factor });

    Reward Copy(Action<Reward> change)
    {
        var copy = (Reward)MemberwiseClone();
        change(copy);
        return copy;
    }
}
