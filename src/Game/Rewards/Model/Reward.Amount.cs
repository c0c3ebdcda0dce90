using System.Globalization;

namespace Game;

/// <summary>How much a reward is worth here and now.</summary>
public sealed partial class Reward
{
    /// <summary>Amounts that miss a whole number by less than this, because of a factor, count as that number.</summary>
    const double Hair = .001;

    /// <summary>Sums up to here are shown and paid in whole numbers.</summary>
    static readonly SafeDouble LargestWhole = 1000.AsSafeDouble();

    bool IsMoneySecondsReward => ID is RewardId.OrderMoneySeconds or RewardId.OrderMoneySecondsMid or RewardId.OrderMoneySecondsBig;

    /// <summary>What the player gets on the running level, with all that his cards and boosters add.</summary>
    public SafeDouble GetAmount(float multiplier = 1)
    {
        var factor = TryGetArg(Factor, out var known) ? known : RewardWorth.Current?.GetFactor(this) ?? 1;
        if (HasFixedAmount)
            return (_fixedAmount * factor * multiplier).AsSafeDouble();
        var amount = GetRawAmount() * factor.AsSafeDouble();
        if (IsMoneySecondsReward)
            return SafeDouble.Max(amount * multiplier.AsSafeDouble(), RewardWorth.Current?.LeastMoney ?? SafeDouble.Zero);
        return Type.IsMoney ? amount * multiplier.AsSafeDouble() : Whole(Whole(amount) * multiplier.AsSafeDouble());
    }

    public int GetIntAmount(float multiplier = 1) => (int)Whole(Whole(GetAmount()) * multiplier.AsSafeDouble()).GetValue();

    /// <summary>What the text of the amount stands for on the running level.</summary>
    /// <exception cref="FormatException">It can't be read: <see cref="HasAmount"/> is false.</exception>
    public SafeDouble GetRawAmount()
    {
        if (IsMoneySecondsReward)
            return Round((RewardWorth.Current?.IncomePerSecond ?? SafeDouble.Zero) * Number);
        if (Type.IsInvestorMoney)
        {
            var isPercent = ID is RewardId.InvestorMoneyPercent or RewardId.LevelEventInvestorMoneyPercent;
            return Round((RewardWorth.Current?.GetInvestment(Source) ?? SafeDouble.One) * Number * (isPercent ? .01 : 1).AsSafeDouble());
        }
        return Number;
    }

    /// <summary>Whether the text of the amount is one that can be given.</summary>
    public bool HasAmount
    {
        get
        {
            try
            {
                return Number >= SafeDouble.Zero;
            }
            catch (Exception error) when (error is FormatException or ArgumentException)
            {
                return false;
            }
        }
    }

    /// <summary>A share of an income is a plain number. All else can also be written as players read it.</summary>
    SafeDouble Number => (IsMoneySecondsReward || Type.IsInvestorMoney || double.TryParse(Amount, CultureInfo.InvariantCulture, out _)
        ? double.Parse(Amount, CultureInfo.InvariantCulture) : DoubleConverter.PrettyStringToDouble(Amount)).AsSafeDouble();

    /// <summary>Nobody gets half a card. But three hammers times five thirds are five, and not four.</summary>
    static SafeDouble Whole(SafeDouble amount) => SafeDouble.Truncate(amount + Hair.AsSafeDouble());

    static SafeDouble Round(SafeDouble money) => money <= LargestWhole ? SafeDouble.Round(money) : money;
}
