using LiveOps;

namespace Offers;

/// <summary>A piggy bank of eight levels, for looking at it without a live-ops client. The second level has no present.</summary>
sealed class SamplePiggy(DateTime end, int level = 1, int gems = 0) : IPiggyOfferService
{
    static readonly Bundle[] Levels =
    [
        .. Enum.GetValues<PiggyBundleIcon>().Select((icon, i) => new Bundle
        {
            Level = i + 1, Icon = icon, MinGems = 150 + 100 * i, MaxGems = 300 + 200 * i, Cost = new() { Items = [CostItem.ForProduct("piggy_bank_1", 2.99f)] },
            Reward = i == 1 ? null : LiveOps.Reward.Of(new ChestRewardItem { ChestType = i < 4 ? ChestType.Rare : ChestType.Epic, Count = 1 }),
        }),
    ];

    bool _hasEnded;

    public event Action? Changed;

    public PiggyStateDetail? GetStateDetail() => _hasEnded ? null : new(Levels, level, gems, gems >= Levels[level - 1].MinGems, end);

    public void AddGems(int added) => MigrateProgress(level, gems + added);

    public void HandleBought(string transactionId, int paidGems) => MigrateProgress(level + 1, gems - paidGems);

    public void MigrateProgress(int newLevel, int newGems)
    {
        (level, gems) = (newLevel, newGems);
        Changed?.Invoke();
    }

    public void End()
    {
        _hasEnded = true;
        Changed?.Invoke();
    }
}
