using R3;

namespace Game;

/// <summary>
/// The interface over the world while the player is on a level: the currencies, the buttons of all features at the sides, and the bar along the
/// lower edge.
/// </summary>
public abstract partial class GameScreen : Window
{
    const float FadeDuration = .3f;

    readonly HashSet<object> _hiders = [];
    MUI _ui;
    IReadOnlyList<ReadOnlyReactiveProperty<int>> _settingsNews;
    BottomGameScreenPanel _bottomPanel;

    public override bool AllowMultitouch => true;

    public RoundButton SettingsButton => _settingsButton;

    void Construct(MUI ui, IEnumerable<ISettingsTab> tabs, IEnumerable<ISettingsRow> rows) =>
        (_ui, _settingsNews) = (ui, [.. tabs.Select(tab => tab.News), .. rows.Select(row => row.News)]);

    /// <summary>How much of the screen is seen, from 0 to 1.</summary>
    internal float Visibility => IsOpened.CurrentValue ? _content.Alpha : 0;

    /// <summary>Whether something, such as a scene, has hidden the screen.</summary>
    public bool IsHidden => _hiders.Count > 0;

    /// <summary>Parts that are added here appear and disappear together with the screen.</summary>
    public Node Content => _content.Node;

    public LevelQuestViewContainer LevelQuestViewContainer { get; private set; }

    /// <summary>The column that a side button belongs to.</summary>
    public GameScreenScroll ColumnOf(GameScreenScrollElementType type) => GameScreenScrollData.Left.Owns(type) ? _leftScroll : _rightScroll;

    /// <summary>
    /// In a window that lies, the columns stand side by side, and an arrow to the outer one would lie on a button of the other. So that one is hidden
    /// until the result is disposed.
    /// </summary>
    internal IDisposable MakeRoomBeside(GameScreenScroll column)
    {
        if (column != _rightScroll || !Lying.IsNow)
            return Disposable.Empty;
        var inner = _leftScroll.Node.GetOrAdd<Group>();
        Fade(0);
        return Disposable.Create(() => Fade(1));

        void Fade(float alpha)
        {
            inner.KillTweens();
            _ = inner.FadeTo(alpha, FadeDuration).Unscaled();
        }
    }

    /// <summary>Takes everything off the world until the result is disposed. With several callers, the last one brings it back.</summary>
    public IDisposable Hide(bool immediate = false)
    {
        var hider = new object();
        _hiders.Add(hider);
        SetShown(false, immediate);
        return Disposable.Create(() =>
        {
            if (_hiders.Remove(hider) && _hiders.Count == 0)
                SetShown(true, immediate: false);
        });
    }

    /// <summary>Takes only the bar along the lower edge away, until the result is disposed.</summary>
    public IDisposable HideBottomPanel() => _bottomPanel.Hide();

    protected override void OnAwakeInner()
    {
        _settingsButton.Clicked += () => _ui.ShowWindowByFade<SettingsPopup>();
        Node.Parent!.Add(_bottomPanel = BottomGameScreenPanel.Create(this));
    }

    protected override void SubscribeEvents() => WhileOpen(
        Observable.Merge(_settingsNews).Subscribe(_ => _settingsButton.Badge.Count = _settingsNews.Sum(news => news.CurrentValue)));

    /// <summary>The screen is always there, so the event log needn't note that it opens.</summary>
    protected override void SendOpenedEvent() { }

    protected override Tween FadeIn() => Fade(1).From(0).Ease(Ease.InSine);
    protected override Tween FadeOut() => Fade(0).Ease(Ease.OutSine);

    void SetShown(bool isShown, bool immediate)
    {
        // A screen that isn't seen doesn't take taps.
        _content.Interactable = _content.BlocksTaps = isShown;
        if (!this.Exists())
            return;
        if (immediate)
        {
            _content.KillTweens();
            _content.Alpha = isShown ? 1 : 0;
        }
        else
            Fade(isShown ? 1 : 0).Ease(Ease.Linear);
    }

    Tween<float> Fade(float alpha)
    {
        _content.KillTweens();
        return _content.FadeTo(_hiders.Count > 0 ? 0 : alpha, FadeDuration).Unscaled();
    }
}
