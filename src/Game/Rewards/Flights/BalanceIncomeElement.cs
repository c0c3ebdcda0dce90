using System.Globalization;
using Engine;
using R3;

namespace Game;

/// <summary>Makes a panel show what the player has of a currency. The number runs after the balance and always ends at it.</summary>
public sealed class BalanceIncomeElement(RewardId currency, CurrencyPanel panel) : Component
{
    const float RollDuration = .4f;

    /// <summary>From here on there is no room for all digits.</summary>
    const double Long = 1e5;

    BalanceUIController _panels;
    Observable<double> _balance;
    IDisposable? _following;
    ParticleSystem? _splash;
    double _shown;

    public RewardId Currency => currency;

    /// <summary>Where icons land.</summary>
    public Rect Target => panel.Target;

    void Construct(BalanceUIController panels, GameStats stats, MLevelStats level) => (_panels, _balance) = (panels, currency == RewardId.Money
        ? level.Stats.Money.Select(money => money.GetValue())
        : stats.Get(currency).Balance.Select(amount => (double)amount));

    /// <summary>Something has landed.</summary>
    public void Punch()
    {
        panel.Punch();
        if (_splash is null)
        {
            _splash = Glints.Splash();
            var node = Node.Ui("splash");
            node.Add(_splash);
            Target.Node.Add(node);
        }
        _splash.Emit(3);
    }

    protected override void OnEnable()
    {
        _panels.Add(this);
        _following = new CompositeDisposable(_balance.Take(1).Subscribe(Show), _balance.Skip(1).Subscribe(RollTo));
    }

    protected override void OnDisable()
    {
        _panels.Remove(this);
        _following?.Dispose();
        Runtime.Current.Tweens.Kill(this);
    }

    void RollTo(double balance)
    {
        Runtime.Current.Tweens.Kill(this);
        Tween.To(this, () => _shown, Show, balance, RollDuration).Unscaled();
    }

    void Show(double amount)
    {
        _shown = amount;
        panel.Text = currency == RewardId.Money ? "$" + amount.ToPrettyString(floor: true)
            : amount < Long ? Math.Round(amount).ToString("N0", CultureInfo.InvariantCulture)
            : amount.ToPrettyString();
    }
}

partial class Kit
{
    /// <summary>What the player has of a currency, kept up to date.</summary>
    public CurrencyPanel Balance(RewardId currency, bool canBuy = true, float width = 414)
    {
        var panel = CurrencyPanel(RewardLooks.Of(currency, currency == RewardId.Money ? RewardType.Money : RewardType.Currency).Icon, canBuy: canBuy, width: width);
        panel.Node.Add(new BalanceIncomeElement(currency, panel));
        return panel;
    }

    /// <summary>The panels that these rewards fly to, as many as fit side by side.</summary>
    public Node[] Purse(IEnumerable<Reward> rewards) =>
    [
        .. rewards.Where(reward => reward.Type.IsMoney || reward.Type == RewardType.Currency)
            .Select(reward => reward.Type.IsMoney ? RewardId.Money : reward.ID).Distinct().Take(4)
            .Select(currency => Balance(currency, canBuy: false, width: 262).Node),
    ];
}
