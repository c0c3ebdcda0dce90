using R3;

namespace Events;

/// <summary>The page of the visitors' pass: the saucer, and its levels, which rise towards it. On the other tab are the day's quests.</summary>
public sealed partial class UfoPassPage : GamePage
{
    public override string WindowType => "SpaceInvadersMainScreen";

    UfoPass _pass;
    ClocksService _clocks;
    TipController _tips;
    IEnumerable<IRewardVisualSource> _looks;
    MUI _ui;
    MAudio _audio;
    int _reached;

    /// <summary>How many levels the bar shows, with the part of the next one. 0 until the page is laid.</summary>
    float _way;

    void Construct(UfoPass pass, ClocksService clocks, TipController tips, IEnumerable<IRewardVisualSource> looks, MUI ui, MAudio audio) =>
        (_pass, _clocks, _tips, _looks, _ui, _audio) = (pass, clocks, tips, looks, ui, audio);

    protected override SoundRecipe Song => Songs.TaxiMeter;

    /// <summary>For lessons: the first free reward that can be taken, the first quest that is done, and the tabs.</summary>
    public Node? ReadyCell => _list.Visible
        .Where(shown => _pass.Track[new(shown.Row.Level, 0)] == TrackPlaceState.Ready)
        .OrderBy(shown => shown.Row.Level).Select(shown => shown.Row.CellOf(0)).FirstOrDefault();
    public Node? ReadyQuest => _quests.Ready;
    public BottomTab PassTab => _passTab;
    public BottomTab QuestsTab => _questsTab;
    public bool ShowsQuests => _day.ActiveSelf;

    /// <summary>Turns from the quests to the pass, and to what can be taken there.</summary>
    public void ShowPass() => Open(_passTab);

    /// <summary>Fills the page with the newest state.</summary>
    internal void Lay()
    {
        _place.DestroyChildren();
        _place.Holding(_scene = Make("scene", new UfoScene()).Fill());
        _frame.Arrange();
        _scene.Arrive();
        _audio.Play(Effects.Whoosh);
        (_reached, _way) = (_pass.Track.Reached, 0);
        _list.Fill(_pass.Track.Steps.Select(_ => UfoShelf.Height));
        // On the first visit, the lesson begins at the pass.
        Open(_pass.Quests.Ready.CurrentValue > 0 && PrefsManager.GetBool(UfoKeys.LessonEnded) ? _questsTab : _passTab);
        WhileOpen(_pass.Quests.Renewed.Prepend(Unit.Default).Subscribe(_ => _quests.Fill(_pass.Quests.All)));
        WhileOpen(_pass.Quests.Ready.Subscribe(ready => _questsTab.Badge.Count = ready));
        WhileOpen(_pass.Changed.Prepend(Unit.Default).Subscribe(_ => Refresh()));
        WhileOpen(_clocks.Seconds.Prepend(default(DateTime)).Subscribe(_ =>
        {
            _newDay.Text = _pass.Quests.Left.FormatTimeEV4Max2();
            ShowWay();
        }));
    }

    protected override void OnAwakeInner()
    {
        _levels.Add(new BalanceTarget(RewardId.CurrencySpaceInvadersToken, _level.Node.Parent!.Rect));
        _list.Shown += (shelf, row) => shelf.Show(LevelOf(row), _pass.Track);
        _claim.Clicked += ClaimAll;
        _claim.Pressed += () =>
        {
            if (!_claim.Interactable)
                ExplainClaim();
        };
        _shop.Asked += () => TakeSouvenir(_shop.Node);
        _gift.Clicked += () => TakeSouvenir(_goal.Node);
        _passTab.Clicked += () => Open(_passTab);
        _questsTab.Clicked += () => Open(_questsTab);
        _rules.Clicked += () => _ui.ShowWindowByFade<UfoRules>(WindowOpenSource.Manual);
    }

    protected override void OnClosed()
    {
        _place.DestroyChildren();
        _scene = null;
        _quests.Clear();
    }

    /// <summary>In a turned window, the list would show other levels.</summary>
    protected override void OnRectSizeChanged()
    {
        if (IsOpened.CurrentValue && !ShowsQuests)
            ShowCurrent().Detach();
    }

    /// <summary>The level of a row. The last level is at the top.</summary>
    int LevelOf(int row) => _pass.Track.Steps.Count - 1 - row;

    void Open(BottomTab tab)
    {
        _foot.Open = tab;
        (_shelves.ActiveSelf, _day.ActiveSelf) = (tab == _passTab, tab == _questsTab);
        if (tab == _passTab)
            ShowCurrent().Detach();
    }

    /// <summary>Scrolls to the first reward that can be taken, free ones before those of tickets, or else to the player's level.</summary>
    async Task ShowCurrent()
    {
        await Wait.NextFrame(OpenToken);
        _list.Center(LevelOf(_pass.Track.Ready.OrderBy(place => place.Row).Select(place => place.Step).DefaultIfEmpty(_pass.Track.Reached - 1).First()));
    }

    void Refresh()
    {
        var track = _pass.Track;
        if (track.Reached > _reached)
        {
            _scene?.Cheer();
            _audio.PlaySound(AudioEvent.BoardGameCheckpointComplete);
        }
        _reached = track.Reached;
        _scene?.Show((float)track.Reached / track.Steps.Count);
        if (_shop.Node.ActiveSelf != _pass.IsComplete)
        {
            _shop.Node.ActiveSelf = _pass.IsComplete;
            _frame.Arrange();
        }
        _list.Refresh();
        var ready = track.Ready.Count() + (_pass.CanTakeSouvenir ? 1 : 0);
        (_claim.Interactable, _passTab.Badge.Count) = (ready > 0, ready);
        foreach (var (row, (price, bought)) in _tickets.Index())
            (price.ActiveSelf, bought.ActiveSelf) = (!track.Has(row + 1), track.Has(row + 1));
        ShowWay();
    }

    /// <summary>Shows the progress to the next level, or after the last one to the next souvenir.</summary>
    void ShowWay()
    {
        var (track, price) = (_pass.Track, _pass.Numbers.LevelPrice);
        if (_pass.IsComplete)
            _shop.Show();
        _bar.Tones = _pass.IsComplete ? Tones.Gold : Tones.Green;
        (_level.Text, _next.Text, _goal.Node.ActiveSelf) = ($"{track.Reached}", _pass.IsComplete ? "" : $"{track.Reached + 1}", _pass.IsComplete);
        _far.Node.ActiveSelf = !_pass.IsComplete && track.Reached >= Far;
        _taken.Text = _pass.IsComplete && _pass.Gifts == 0 && _pass.SouvenirsRest == TimeSpan.Zero ? $"{_pass.Souvenirs}/{_pass.SouvenirsUntilRest}" : "";
        _bar.KillTweens();
        if (!_pass.IsComplete)
        {
            _bar.Set(track.Score - track.Steps[track.Reached - 1].From, price);
            GrowTo(track.Reached + _bar.Value);
        }
        else if (_pass.SouvenirsRest > TimeSpan.Zero)
            (_bar.Value, _bar.Text) = (0, "ufo_souvenirs_rest".Localized(_pass.SouvenirsRest.FormatTimeEV4Max2()));
        else if (_pass.Gifts > 0)
            (_bar.Value, _bar.Text) = (1, "ufo_album_full".Localized(_pass.Gifts));
        else
            _bar.Set(_pass.SparePhotos % price, price);
    }

    /// <summary>Lets the bar grow to where it is now, over the ends of the levels that were passed.</summary>
    void GrowTo(float way)
    {
        if (_way == 0)
            _way = way;
        if (_way == way)
            return;
        _bar.Value = _way % 1;
        Tween.To(_bar, () => _way, now => (_way, _bar.Value) = (now, now % 1), way, .5f).Unscaled();
    }

    void ClaimAll()
    {
        if (_pass.Track.Ready.Any())
            Claim(_pass.Track.Ready);
        else
            TakeSouvenir(_goal.Node);
    }

    /// <summary>Gives the next souvenir, or tells what it is, or that it needs the moon ticket.</summary>
    void TakeSouvenir(Node from)
    {
        if (_pass.CanTakeSouvenir)
            _pass.TakeSouvenir(from).Detach();
        else if (_pass.Gifts > 0 && !_pass.Track.Has(1))
            _ui.GetWindow<MoonTicketPopup>().OpenByFade();
        else
            _tips.Tell(_pass.Souvenir, _looks, from.Rect);
    }

    /// <summary>Tells why nothing can be claimed.</summary>
    void ExplainClaim()
    {
        if (_pass.IsComplete && !_pass.Track.Has(1))
            _ui.GetWindow<MoonTicketPopup>().OpenByFade();
        else
            _tips.Refuse(_pass.SouvenirsRest > TimeSpan.Zero ? "ufo_souvenirs_rest".Localized(_pass.SouvenirsRest.FormatTimeEV4Max2()) : "ufo_rule_quests", _claim.Rect);
    }

    void Pick(TrackPlace place)
    {
        if (_pass.Track[place] == TrackPlaceState.Ready)
            Claim([place]);
        else if (!_pass.Track.Has(place.Row))
            _ui.GetWindow(place.Row == 1 ? typeof(MoonTicketPopup) : typeof(SaturnTicketPopup)).OpenByFade();
        else
            _tips.Tell(_pass.Track.GetReward(place), _looks, CellOf(place)!.Rect);
    }

    void Claim(IEnumerable<TrackPlace> places)
    {
        _audio.Play(Effects.Reward);
        _pass.Claim(places, CellOf).Detach();
    }

    /// <summary>The list follows, so that the bought level is seen, and the next one can be bought.</summary>
    void BuyLevel(KitButton button)
    {
        if (_pass.BuyLevel())
            _list.Center(LevelOf(_pass.Track.Reached - 1));
        else
            _tips.ShowMissingGems(button.Rect);
    }

    Node? CellOf(TrackPlace place) => _list.Visible.Where(shown => shown.Row.Level == place.Step).Select(shown => shown.Row.CellOf(place.Row)).FirstOrDefault();
}
