using System.Globalization;

namespace Game;

/// <summary>How much a reward is worth here and now.</summary>
public sealed partial class Reward
{
    /// <summary>Amounts that miss a whole number by less than this, because of a factor, are rounded to it.</summary>
    const double Hair = .001;

    /// <summary>Sums up to here are shown and paid in whole numbers.</summary>
    static readonly SafeDouble LargestWhole = 1000.AsSafeDouble();

    bool IsMoneySecondsReward => ID is RewardId.OrderMoneySeconds or RewardId.OrderMoneySecondsMid or RewardId.OrderMoneySecondsBig;

    /// <summary>What the player gets on the running level, with all that his cards and boosters add.</summary>
    public SafeDouble GetAmount(float multiplier = 1)
    {
        if (_hasFixedAmount)
            return (_fixedAmount * multiplier).AsSafeDouble();
        var amount = GetRawAmount() * (RewardWorth.Current?.GetFactor(this) ?? 1).AsSafeDouble() * multiplier.AsSafeDouble();
        if (IsMoneySecondsReward)
            return SafeDouble.Max(amount, RewardWorth.Current?.LeastMoney ?? SafeDouble.Zero);
        // Three hammers times five thirds are five, and not 4.99.
        var whole = SafeDouble.Round(amount);
        return !Type.IsMoney && Math.Abs(whole.GetValue() - amount.GetValue()) < Hair ? whole : amount;
    }

    /// <summary>A hair is added before the fraction is cut off: 2.9999999 counts as 3.</summary>
    public int GetIntAmount(float multiplier = 1) => (int)Math.Floor((int)Math.Floor(GetAmount().GetValue() + Hair) * multiplier + Hair);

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

    static SafeDouble Round(SafeDouble money) => money <= LargestWhole ? SafeDouble.Round(money) : money;
}
