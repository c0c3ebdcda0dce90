using Engine;

namespace Game;

/// <summary>What a chest costs, in gems.</summary>
public interface IChestBuyScreenModel
{
    int Price { get; }
}

/// <summary>Offers a chest for gems. The answer is no when they don't suffice; whoever asked takes them.</summary>
public abstract class BaseChestBuyScreen<TModel> : BaseChestScreen<TModel> where TModel : IChestBuyScreenModel
{
    KitButton _buy;
    BalanceProvider _gems;

    void Construct(GameStats stats) => _gems = stats.Get(RewardId.CurrencyGem);

    /// <summary>Belongs into the view.</summary>
    protected KitButton BuyButton(Kit kit)
    {
        _buy = kit.PriceButton(Look.Green, Icon.Gem, "").Sized(700, 200);
        _buy.Clicked += () => SetResult(_gems.CurrentAmount >= Model.Price);
        return _buy;
    }

    protected override void OnOpened()
    {
        _buy.Text = $"{Model.Price}";
        base.OnOpened();
    }
}
