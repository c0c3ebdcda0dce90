using Engine;

namespace Game;

/// <summary>What visitors of a level pay with.</summary>
/// <param name="Coin">Hangs in the pins over their cars.</param>
/// <param name="Sign">Stands before every amount.</param>
public sealed record LocalMoney(Sprite Coin, string Sign = "")
{
    public static readonly LocalMoney Dollars = new(Icon.Coin, "$") { Purse = Icon.Money };

    /// <summary>Stands for all that the player has.</summary>
    public Sprite Purse { get => field ?? Coin; init; }

    /// <summary>How a reward looks where this is the money.</summary>
    public RewardLook LookOf(Reward reward) =>
        RewardLooks.Of(reward) is var look && reward.Type.IsMoney ? look with { Icon = Purse, FlyingIcon = Coin, Prefix = Sign } : look;

    public string Write(SafeDouble amount) => Sign + amount.ToPrettyString();
}
