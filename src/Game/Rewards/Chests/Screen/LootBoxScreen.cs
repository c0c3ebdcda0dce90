using Engine;

namespace Game;

/// <summary>A chest is opened: a tap for the lid, one for each further card, and then all of it at a glance. It only shows; <see cref="LootBoxOpener"/> gives.</summary>
public sealed partial class LootBoxScreen : ModeledWindow<LootBoxScreenModel>
{
    const float FastestSpeed = 8;

    /// <summary>So few cards come together by themselves, after a last look at each.</summary>
    const int FewCards = 2;
    const double LastLook = .9;

    readonly Signal _summaryShown = new(), _lootBoxOpened = new();
    MAudio _audio;
    MVibration _vibration;
    Tween? _currentTween;
    int _nextLootIndex;

    public enum HandleState { UnlockBox, ShowNextLootUI, CloseWindow }

    public override bool IsFullScreen => true;
    public override float CoverDelay => .25f;

    /// <summary>What the next tap does.</summary>
    public HandleState State { get; private set; }

    /// <summary>Something is moving: a tap only makes it faster.</summary>
    public bool IsBusy => _currentTween is { IsActive: true };

    /// <summary>The whole screen.</summary>
    public Button ClickHandler => _tap;
    public Button SkipButton => _skip;

    int Count => Model.LootData.Count;

    void Construct(MAudio audio, MVibration vibration) => (_audio, _vibration) = (audio, vibration);

    /// <summary>The next of several chests comes onto the same stage.</summary>
    public void Show(LootBoxScreenModel model)
    {
        if (!IsOpened.CurrentValue)
        {
            OpenByFade(model);
            return;
        }
        Model = model;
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
        _tap.Clicked += HandleClick;
        _skip.Clicked += Skip;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Begin(isFirst: true);
    }

    protected override void OnClosed()
    {
        Clear();
        _summaryShown.Fire();
        _lootBoxOpened.Fire();
    }

    /// <summary>No fade: a chest that is given in that moment would come onto a stage that is going.</summary>
    public override void CloseByFade()
    {
        if (IsOpened.CurrentValue)
            Close();
    }

    void Begin(bool isFirst)
    {
        Clear();
        (State, _nextLootIndex) = (HandleState.UnlockBox, 0);
        Dress();
        _audio.PlaySound(AudioEvent.ChestAppeared);
        Play(Appear(isFirst).OnComplete(() =>
        {
            _skip.Node.ActiveSelf = Model.AllowSkip && Count > 1;
            if (Model.AnimationMode.OpensItself)
                HandleClick();
        }));
    }

    void HandleClick()
    {
        if (IsBusy)
            _currentTween!.Speed = Math.Min(_currentTween.Speed * 2, FastestSpeed);
        else if (State == HandleState.UnlockBox)
        {
            State = HandleState.ShowNextLootUI;
            ShowNext(Unlock());
        }
        else if (State == HandleState.CloseWindow)
            _lootBoxOpened.Fire();
        else if (_nextLootIndex < Count)
            ShowNext(new());
        else
            ShowAllLoot();
    }

    void ShowNext(Sequence motion)
    {
        motion.Append(Reveal(_nextLootIndex++));
        if (_nextLootIndex == Count && Count <= FewCards)
            motion.Interval(LastLook).OnComplete(ShowAllLoot);
        Play(motion);
    }

    void Skip()
    {
        if (State == HandleState.CloseWindow)
            return;
        _currentTween?.Kill();
        ShowAllLoot();
    }

    void ShowAllLoot()
    {
        State = HandleState.CloseWindow;
        _skip.Node.ActiveSelf = false;
        Play(Summary().OnComplete(_summaryShown.Fire));
    }

    void Play(Sequence motion) => _currentTween = motion.Unscaled().Link(Node);
}
