using Gallery;

namespace Shared;

/// <summary>The rest stop with one guest at work, one asleep, and a free room.</summary>
sealed class OperationExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Of("operations", operations =>
        {
            operations[1].Start();
            operations[1].Stop();
            operations[0].Start();
        }, RewardId.VaultCardFlashTrap, RewardId.VaultCardSpaceInvaders);
        yield return Of("operations-ready", _ => { }, RewardId.VaultCardSpaceInvaders);
        yield return WindowExhibit.Of<CallBackPopup>();
    }

    static Exhibit Of(string name, Action<TimedOperation[]> live, params RewardId[] cards) => new WindowExhibit(typeof(RestStop), name, level =>
    {
        // There are no operations on the first level.
        level.Get<GameStats>().SetLevelNumber(1);
        foreach (var card in cards)
            level.Get<RewardService>().ApplyRewardImmediate(new(card, RewardType.VaultCard, 1));
        live([.. level.All<TimedOperation>().OrderBy(operation => operation.Plan.Name)]);
        // It is furnished for those who live there by now.
        level.Get<MUI>().ShowWindowByFade<RestStop>();
    });
}
