namespace Game;

/// <summary>Puts something beside the investor's money, now and then.</summary>
public interface IInvestorGift
{
    /// <summary>Asked once for each of his offers.</summary>
    InvestorGift? Roll();
}

/// <param name="IsSurprise">He doesn't mention it before the player has accepted.</param>
public sealed record InvestorGift(Reward Reward, bool IsSurprise);
