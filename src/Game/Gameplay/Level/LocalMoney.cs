namespace Game;

/// <summary>What visitors of a level pay with.</summary>
/// <param name="Coin">Hangs in the pins over their cars.</param>
/// <param name="Sign">Stands before every amount.</param>
public sealed record LocalMoney(Sprite Coin, string Sign = "")
{
    public static readonly LocalMoney Dollars = new(Icon.Coin, "$") { Purse = Icon.Money, Name = "reward_money" };

    /// <summary>The key of the text that says what the money is good for.</summary>
    public string Name { get; init; } = "reward_local_money";

    /// <summary>The picture of all the money that the player has.</summary>
    public Sprite Purse { get => field ?? Coin; init; }

    /// <summary>How the money looks as a reward.</summary>
    internal RewardLook Look => new(Purse, Name) { FlyingIcon = Coin, Prefix = Sign };

    /// <summary>Only dollars have cents.</summary>
    public string Write(SafeDouble amount, bool floor = false, bool keepsZeros = false) =>
        Sign + amount.ToPrettyString(showSmallAmounts: Sign.Length > 0, floor: floor, keepsZeros: keepsZeros);
}
