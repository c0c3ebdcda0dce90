namespace LiveOps;

/// <summary>The piggy bank, as the game sees it.</summary>
public interface IPiggyOfferService
{
    /// <summary>It has begun, ended, got gems or grown.</summary>
    event Action Changed;

    /// <summary>Null while the player has none.</summary>
    PiggyStateDetail? GetStateDetail();

    void AddGems(int gems);

    /// <summary>Takes over a piggy bank from before there were offers.</summary>
    void MigrateProgress(int level, int gems);

    /// <summary>The player has bought the piggy bank and broken it. Gems that came in while he was paying stay in the next one.</summary>
    void HandleBought(string transactionId, int paidGems);
}

/// <param name="Bundles">One for each level.</param>
/// <param name="Gems">May be more than a purchase gives.</param>
/// <param name="EndTime">Universal time.</param>
public sealed record PiggyStateDetail(IReadOnlyList<Bundle> Bundles, int Level, int Gems, bool CanBuy, DateTime EndTime)
{
    public Bundle Bundle => Bundles.First(bundle => bundle.Level == Level);
    public int MaxLevel => Bundles.Max(bundle => bundle.Level);

    /// <summary>What a purchase would give now.</summary>
    public int Payout => Math.Min(Gems, Bundle.MaxGems);
}
