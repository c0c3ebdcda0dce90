using R3;

namespace Game;

/// <summary>Leads the player out of a finished level: what is still to be done, the rewards, and the next place.</summary>
public sealed class LevelUpPresenter(
    QueuedEventsController queue, MUI ui, IEnumerable<ILevelUpCondition> conditions, IEnumerable<IExtraRewards> extras, GameStats stats,
    LevelUpService levelUp, LevelExit exit, TipController tips, RewardService rewards,
    RewardPresenter rewardShow, GameBalanceService balance, MRemoteConfig remote, MSceneLoader scenes, MVibration vibration,
    MAudio audio, Linker level) : IQueuedEventsHolder, IMainButton
{
    static readonly Logger Log = Logger.For<LevelUpPresenter>();
    static readonly QueuedEventType Turn = new(Urgency.Page);

    readonly ILevelUpCondition[] _conditions = [.. conditions.Where(condition => condition.IsAsked)];
    bool _isLeaving;

    /// <summary>Whether the player can move on to the next level.</summary>
    public ReadOnlyReactiveProperty<bool> CanLevelUp => exit.IsOpen;

    public KitButton Button { get; private set; }

    public void OnAwake() =>
        exit.Follow(Observable.CombineLatest(_conditions.Select(condition => condition.Progress)).Select(all => all.All(progress => progress.IsMet)));

    public KitButton Build(Kit kit)
    {
        var badge = kit.Badge(size: 66).At(Corner.TopRight, Corner.Center, -16, -16);
        var padlock = kit.AnimatableLock(74).At(Corner.TopRight, Corner.Center, -16, -16);
        padlock.Node.ActiveSelf = false;
        Button = kit.MainButton(Icon.Up, "level_up").With(badge, padlock);
        level.Own(CanLevelUp.Subscribe(canLevelUp => (badge.Text, Button.Look) = canLevelUp ? ("!", Look.Orange) : ("", Look.Quiet)));
        level.Own(exit.IsKept.Subscribe(isKept =>
        {
            if (isKept)
                padlock.Show();
            else if (padlock.Node.ActiveSelf)
                padlock.AnimateUnlock();
        }));
        Button.Clicked += Open;
        return Button;
    }

    public void Open()
    {
        if (exit.IsKept.CurrentValue)
            tips.ShowTip("level_up_wait", Button.Rect);
        else if (!queue.HoldsEvent(Turn, includeCurrent: true))
            queue.AddEvent(new(Turn, OpenPopup, this));
    }

    /// <summary>Shows the next stop without leading the player there.</summary>
    public LevelUpPopup Show() => ui.ShowModeledWindowByFade<LevelUpPopup, LevelUpPopupModel>(
        new(stats.LevelNumber, _conditions, GetRewards(), IsBrief: !remote.GetBooleanValue(RemoteConfigNames.NewLevelTransitionUi)));

    /// <summary>Leads the player to the next stop, if he closes the popup to go there.</summary>
    public async Task Follow(LevelUpPopup popup, CancellationToken token)
    {
        await Wait.Until(() => popup.IsLeft, token);
        if (!popup.HasChosenToLeave)
            await popup.WaitClosed(token);
        if (popup.HasChosenToLeave && CanLevelUp.CurrentValue)
            await LevelUp();
    }

    /// <summary>Moves the player to any level, without the rewards for finishing this one.</summary>
    public void LoadNewLevel(int number, StateName state)
    {
        vibration.PlayVibro(VibroEvent.GameScreenButton);
        PrefsManager.Together(() =>
        {
            stats.SetNextStateNumber((int)state);
            levelUp.OnLevelUppedTo(number);
        });
        scenes.LoadNextCoreLevel();
    }

    /// <summary>Once the level is done and its last reward has been seen, the button calls for the player.</summary>
    public async Task CallOn()
    {
        var quests = ui.GetWindow<GameScreen>().LevelQuestViewContainer;
        if (CanLevelUp.CurrentValue)
            quests.SetMapCompletedTransition(Button);
        else
        {
            await Wait.Until(() => CanLevelUp.CurrentValue && quests.RewardContainer.AllClaimed && !queue.HasCurrentEvent, level.Token);
            await quests.AnimateMapTransition(Button, level.Token);
        }

        Button.Stirring(Bounce.Invitation);
    }

    Task OpenPopup(CancellationToken token) => Follow(Show(), token);

    /// <summary>The rewards that the popup promises, and that the player then gets. Those that are blocked at the moment are left out.</summary>
    IReadOnlyList<Reward> GetRewards() =>
    [
        .. rewards.ReplaceAll(new Reward[]
        {
            ManagersActivator.Activated
                ? new(RewardIdHelper.Chests[ManagersRewardConfig.LevelUpChestType], RewardType.Chest, 1, RewardSource.LevelUp,
                    new Dictionary<string, int> { [LootBoxProvider.OverrideGivenLevel] = stats.LevelNumber })
                : new(RewardId.CurrencyGem, RewardType.Currency, Gifts.LevelUpGems, RewardSource.LevelUp),
            new(RewardId.CurrencyHammer, RewardType.Currency, balance.BalanceConfig.LevelUpHammerAmount, RewardSource.LevelCompletion),
        }.Concat(extras.SelectMany(extra => extra.GetRewards(RewardSource.LevelUp)))).Where(reward => !rewards.IsRewardBlocked(reward)),
    ];

    /// <summary>The new level and its rewards are saved together, before they are shown. Whatever goes wrong afterwards, the player gets to the new level.</summary>
    internal async Task LevelUp()
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        vibration.PlayVibro(HapticType.Success);
        audio.Play(Effects.LevelUp);
        try
        {
            await PrefsManager.Together(() =>
            {
                var given = GetRewards();
                foreach (var condition in _conditions)
                    condition.Pay();
                levelUp.LevelUp();
                return rewardShow.Show("level_up_rewards", given, endsLevel: true);
            });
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
