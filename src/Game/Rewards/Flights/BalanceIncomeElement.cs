using R3;

namespace Game;

/// <summary>Makes a panel show what the player has of a currency. The number runs after the balance and always ends at it.</summary>
public sealed class BalanceIncomeElement(RewardId currency, CurrencyPanel panel) : BalanceTarget(currency, panel.Target)
{
    const float RollDuration = .4f;

    /// <summary>From here on there is no room for all digits.</summary>
    const double Long = 1e5;

    LocalMoney _money;
    Observable<double> _balance;
    IDisposable? _following;
    Tween? _hop;
    double _shown;

    void Construct(GameStats stats, MLevelStats level, LevelPlan plan)
    {
        (_money, _balance) = (plan.Money, Currency == RewardId.Money
            ? level.Stats.Money.Select(money => money.GetValue())
            : stats.Get(Currency).Balance.Select(amount => (double)amount));
        if (Currency == RewardId.Money)
            panel.Icon = _money.Purse;
    }

    protected override void Recoil() => panel.Punch();

    protected override void OnEnable()
    {
        base.OnEnable();
        _following = new CompositeDisposable(_balance.Take(1).Subscribe(Show), _balance.Skip(1).Subscribe(RollTo));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _following?.Dispose();
        Runtime.Current.Tweens.Kill(this);
    }

    void RollTo(double balance)
    {
        // Most money comes without anything that flies here. While UPGRADE is held, a hop that began anew with each price would tremble.
        if (Currency == RewardId.Money && _hop is not { IsActive: true })
            _hop = panel.Picture.PunchScale(.14f, .3f, 4).Unscaled();
        Runtime.Current.Tweens.Kill(this);
        // On its way, the number keeps its length. Where it has rested and will rest, it is written as always.
        string[] rests = [panel.Text, Write(balance)];
        Tween.To(this, () => _shown, amount => Show(amount, keepsZeros: !rests.Contains(Write(amount))), balance, RollDuration).Unscaled();
    }

    void Show(double amount) => Show(amount, keepsZeros: false);

    void Show(double amount, bool keepsZeros) => (_shown, panel.Text) = (amount, Write(amount, keepsZeros));

    string Write(double amount, bool keepsZeros = false) =>
        Currency == RewardId.Money ? _money.Write(amount.AsSafeDouble(), floor: true, keepsZeros)
        : amount < Long ? $"{amount:N0}"
        : amount.ToPrettyString(keepsZeros: keepsZeros);
}

partial class Kit
{
    /// <summary>What the player has of a currency, kept up to date. A tap tells what it is good for.</summary>
    /// <param name="isSold">Whether the shop sells it yet, where that comes later than the shop itself.</param>
    public CurrencyPanel Balance(RewardId currency, bool canBuy = true, float width = 414, Func<bool>? isSold = null)
    {
        var look = RewardLooks.Of(currency, currency == RewardId.Money ? RewardType.Money : RewardType.Currency);
        var shelf = canBuy ? ShopPlus.PlaceOf(currency) : null;
        var panel = CurrencyPanel(look.Icon, canBuy: shelf is not null, width: width);
        if (shelf is { } place)
            panel.Node.Add(new ShopPlus(panel, place, isSold));
        panel.Node.Require<Image>().Explaining(look.Name, TipDirection.Down);
        panel.Node.Add(new BalanceIncomeElement(currency, panel));
        if (currency is RewardId.Money or RewardId.CurrencyGem)
            panel.With(MultiplierBadge.Create(this, currency));
        return panel;
    }

    /// <summary>False for what a feature counts by itself, such as photos: a panel for it would always show 0.</summary>
    public static bool HasBalance(RewardId currency) => currency == RewardId.Money || CurrencyStatsData.AllCurrencyStats.ContainsKey(currency);

    /// <summary>The panels that these rewards fly to, as many as fit side by side.</summary>
    public Node[] Purse(IEnumerable<Reward> rewards) =>
    [
        .. rewards.Select(FeatureLooks.Exchange).Where(reward => reward.Type.IsMoney || reward.Type == RewardType.Currency)
            .Select(reward => reward.Type.IsMoney ? RewardId.Money : reward.ID).Where(HasBalance).Distinct().Take(4)
            .Select(currency => Balance(currency, canBuy: false, width: 262).Node),
    ];
}
