using R3;

namespace Game;

/// <summary>Sells something for the level's money. The price that it shows is exactly what it takes.</summary>
public class UnlockBuyButton(KitButton button, Amount price) : Component
{
    /// <summary>The largest amount that may be missing because of rounding.</summary>
    static readonly SafeDouble Tolerance = new(1e-5);

    LevelStats _level;
    LocalMoney _money;

    /// <summary>The price is paid. The owner of the button gives what was sold.</summary>
    public event Action? Bought;

    public SafeDouble Cost
    {
        get;
        set
        {
            field = DoubleConverter.GetRightRounded(value);
            price.ShowPrice(field <= Tolerance ? null : _money.Write(field));
            if (IsRunning)
                Refresh();
        }
    }

    protected KitButton Button => button;

    bool CanPay => _level.Money.CurrentValue + Tolerance >= Cost;

    void Construct(MLevelStats level, LevelPlan plan) => (_level, _money, price.Icon) = (level.Stats, plan.Money, plan.Money.Purse);

    protected override void OnCreate()
    {
        button.Refusing(() => _level.Shortfall(Cost, _money)).Clicked += Buy;
        Own(_level.Money.Subscribe(_ => Refresh()));
    }

    void Refresh() => button.Interactable = CanPay;

    /// <summary>Money and goods change hands in one save.</summary>
    void Buy()
    {
        if (!CanPay)
            return;
        PrefsManager.Together(() =>
        {
            _level.AddMoneyAndNotify(-Cost);
            Bought?.Invoke();
        });
    }
}

/// <summary>Goes on buying, faster and faster, while a finger stays on it.</summary>
public sealed class HoldableBuyButton(KitButton button, Amount price) : UnlockBuyButton(button, price)
{
    protected override void OnCreate()
    {
        base.OnCreate();
        Button.Repeat = new();
    }

    /// <summary>Ends the purchases, even if the button is still held.</summary>
    public void Stop() => Button.StopRepeating();
}

partial class Kit
{
    /// <summary>A button with a price in the level's money. It can't be clicked while something takes the whole screen.</summary>
    public UnlockBuyButton BuyButton(string text) => Buy(text, static (button, price) => new UnlockBuyButton(button, price)).Lockable();

    /// <summary>A button with a price in the level's money that goes on buying while it is held.</summary>
    public HoldableBuyButton HoldToBuyButton(string text) => Buy(text, static (button, price) => new HoldableBuyButton(button, price));

    T Buy<T>(string text, Func<KitButton, Amount, T> make) where T : UnlockBuyButton
    {
        var price = Amount(Art.Icon.Money);
        var button = Button(Look.Green, text, price).Sized(917, 235);
        var seller = make(button, price);
        button.Node.Add(seller);
        return seller;
    }
}
