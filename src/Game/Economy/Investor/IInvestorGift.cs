namespace Game;

/// <summary>Now and then adds a gift to the investor's money.</summary>
public interface IInvestorGift
{
    /// <summary>Asked once for each offer of the investor. Null: there is no gift this time.</summary>
    InvestorGift? Roll();
}

/// <param name="IsSurprise">Whether the offer says nothing of the gift until the player has accepted.</param>
public sealed record InvestorGift(Reward Reward, bool IsSurprise);
