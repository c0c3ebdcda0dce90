using Engine;
using R3;

namespace Game;

/// <summary>Leads the player out of a finished level: what is still to be done, the rewards, and the next place.</summary>
public sealed class LevelUpPresenter(
    QueuedEventsController queue, MUI ui, IEnumerable<ILevelUpCondition> conditions, GameStats stats, LevelUpService levelUp, RewardService rewards,
    RewardPresenter rewardShow, MSceneLoader scenes, MVibration vibration, Linker level) : IQueuedEventsHolder, IMainButton
{
    /// <summary>For the way.</summary>
    const int Gems = 25, Hammers = 5;

    static readonly Logger Log = Logger.For<LevelUpPresenter>();

    readonly ILevelUpCondition[] _conditions = [.. conditions];
    readonly ReactiveProperty<bool> _canLevelUp = new();
    bool _isLeaving;

    /// <summary>Nothing keeps the player here any more.</summary>
    public ReadOnlyReactiveProperty<bool> CanLevelUp => _canLevelUp;

    public void OnAwake() => level.Own(Observable.CombineLatest(_conditions.Select(condition => condition.Progress))
        .Subscribe(all => _canLevelUp.Value = all.All(progress => progress.IsMet)));

    public KitButton Build(Kit kit)
    {
        var button = kit.MainButton(Icon.Up, "level_up");
        var badge = kit.Badge(size: 66).At(Corner.TopRight, Corner.Center, -16, -16);
        button.With(badge);
        level.Own(_canLevelUp.Subscribe(canLevelUp => badge.Text = canLevelUp ? "!" : ""));
        button.Clicked += Open;
        return button;
    }

    public void Open() => queue.AddEvent(new(QueuedEventType.LevelUpContext, OpenPopup, this));

    async Task OpenPopup(CancellationToken token)
    {
        var popup = ui.ShowModeledWindowByFade<LevelUpPopup, LevelUpPopupModel>(new(stats.LevelNumber, _conditions, GetRewards()));
        await popup.WaitClosed(token);
        if (popup.HasChosenToLeave && _canLevelUp.Value)
            await LevelUp();
    }

    /// <summary>What nothing in the game gives yet isn't promised either.</summary>
    IReadOnlyList<Reward> GetRewards() =>
    [
        .. new Reward[]
        {
            new(RewardId.ChestRare, RewardType.Chest, 1, RewardSource.LevelUp),
            new(RewardId.CurrencyGem, RewardType.Currency, Gems, RewardSource.LevelUp),
            new(RewardId.CurrencyHammer, RewardType.Currency, Hammers, RewardSource.LevelCompletion),
        }.Where(reward => !rewards.IsRewardBlocked(reward)),
    ];

    /// <summary>The new level and its rewards are the player's in the same moment. Whatever happens after that, he gets there.</summary>
    async Task LevelUp()
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        vibration.PlayVibro(HapticType.Success);
        var show = Task.CompletedTask;
        PrefsManager.Together(() =>
        {
            var given = GetRewards();
            levelUp.LevelUp();
            show = rewardShow.Show("level_up_rewards", given);
        });
        try
        {
            await show;
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.Error(exception);
        }
        finally
        {
            scenes.LoadNextCoreLevel();
        }
    }
}
