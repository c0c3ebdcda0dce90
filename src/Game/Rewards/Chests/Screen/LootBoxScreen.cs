namespace Game;

/// <summary>A chest is opened: a tap for the lid, one for each further card, and then all of it at a glance. It only shows; <see cref="LootBoxOpener"/> gives.</summary>
public sealed partial class LootBoxScreen : StagedShow<LootBoxScreenModel>
{
    const float FastestSpeed = 8;

    readonly Signal _summaryShown = new(), _lootBoxOpened = new();
    int _nextLootIndex;
    long _leftIn = -1;

    public enum HandleState { UnlockBox, ShowNextLootUI, CloseWindow }

    public override float CoverDelay => .25f;

    /// <summary>What the next tap does.</summary>
    public HandleState State { get; private set; }

    public Button SkipButton => _skip;

    protected override bool IsOver => State == HandleState.CloseWindow;

    int Count => Model.LootData.Count;

    /// <summary>The next of several chests comes onto the same stage.</summary>
    public void Show(LootBoxScreenModel model)
    {
        if (!IsOpened.CurrentValue)
        {
            OpenByFade(model);
            return;
        }
        Model = model;
        Stop();
        Clear();
        Begin(isFirst: false);
    }

    /// <summary>Ends when all loot stands on the screen together, or the screen is gone.</summary>
    public Task OnSummaryAsync(CancellationToken token) => IsOpened.CurrentValue ? _summaryShown.Wait(token) : Task.CompletedTask;

    /// <summary>Ends when the player has seen enough of this chest, or the screen is gone.</summary>
    public Task OnLootBoxOpenedAsync(CancellationToken token) => IsOpened.CurrentValue ? _lootBoxOpened.Wait(token) : Task.CompletedTask;

    /// <summary>Where the icons of a reward fly from.</summary>
    public Node? GetStartPoint(Reward reward) => _summary.Node.All<RewardPreview>().FirstOrDefault(preview => ReferenceEquals(preview.Reward, reward))?.Node;

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        _skip.Clicked += Skip;
    }

    protected override void OnClosed()
    {
        base.OnClosed();
        _leftIn = Clock.Frame;
        _summaryShown.Fire();
        _lootBoxOpened.Fire();
    }

    /// <summary>Closes without a fade, because a chest that comes during one would appear on a fading stage.</summary>
    public override void CloseByFade()
    {
        if (IsOpened.CurrentValue)
            Close();
    }

    /// <summary>Where one chest follows another at once, the stage stands as if it had never gone.</summary>
    protected override void Begin() => Begin(isFirst: Clock.Frame != _leftIn);

    void Begin(bool isFirst)
    {
        (State, _nextLootIndex) = (HandleState.UnlockBox, 0);
        Dress();
        Audio.PlaySound(AudioEvent.ChestAppeared);
        Play(Appear(isFirst).OnComplete(() =>
        {
            _skip.Node.ActiveSelf = Model.AllowSkip && Count > 1;
            if (Model.AnimationMode.OpensItself)
                GoOn();
        }));
    }

    /// <summary>A tap makes the motion faster and doesn't skip it, so that impatient players see every card, too.</summary>
    protected override void Hurry(Tween motion) => motion.Speed = Math.Min(motion.Speed * 2, FastestSpeed);

    protected override void Leave() => _lootBoxOpened.Fire();

    protected override void ShowNext()
    {
        if (State == HandleState.UnlockBox)
        {
            State = HandleState.ShowNextLootUI;
            Play(Unlock().Append(Reveal(_nextLootIndex++)));
        }
        else if (_nextLootIndex < Count)
            Play(Reveal(_nextLootIndex++));
        else
            ShowAllLoot();
    }

    public override void Skip()
    {
        if (IsOver)
            return;
        Stop();
        ShowAllLoot();
    }

    void ShowAllLoot()
    {
        State = HandleState.CloseWindow;
        _skip.Node.ActiveSelf = false;
        Play(Summary().OnComplete(_summaryShown.Fire));
    }
}
