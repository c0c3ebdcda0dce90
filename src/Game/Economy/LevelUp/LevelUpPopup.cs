using R3;

namespace Game;

/// <summary>Shows the next stop on the road, what has to be done before, and the rewards for getting there.</summary>
public sealed partial class LevelUpPopup : ModeledWindow<LevelUpPopupModel>
{
    MUI _ui;
    TipController _tips;
    int _maxStationLevel;

    public override string WindowType => "LevelUpWindow";
    public override bool Temporary => true;
    public override bool IsFullScreen => true;

    /// <summary>The player has closed the popup to move on.</summary>
    public bool HasChosenToLeave { get; private set; }

    /// <summary>The signs with what has to be done, for the lesson to point at.</summary>
    public Node Conditions => _conditions.Node;

    void Construct(MUI ui, TipController tips, LevelBalanceService balance) =>
        (_ui, _tips, _maxStationLevel) = (ui, tips, balance.BalanceConfig.MaxBuildingsLevel);

    protected override void OnAwakeInner()
    {
        _leave.Clicked += Leave;
        _map.Clicked += OpenMap;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Fill();
        WhileOpen(Observable.CombineLatest(Model.Conditions.Select(condition => condition.Progress)).Subscribe(ShowProgress));
    }

    /// <summary>Whoever moves on sees the camper until the rewards cover it, and not the road once more.</summary>
    protected override Tween FadeOut() => HasChosenToLeave ? Tween.Timer(.3) : base.FadeOut();

    /// <summary>The map takes the popup's place until it is closed. Above the popup, the bar that belongs to every page couldn't be tapped.</summary>
    void OpenMap()
    {
        CloseByFade();
        _ui.ShowWindowByFade<MapPopup>().LeadsBack = true;
    }

    /// <summary>When it is too early, a tip names the first thing that is still to be done.</summary>
    void Leave()
    {
        ILevelUpCondition[] unmet = [.. Model.Conditions.Where(condition => !condition.Progress.CurrentValue.IsMet)];
        if (unmet is [var first, ..])
        {
            _tips.ShowTip(first.Text, _leave.Rect);
            if (unmet.Length == 1)
                first.ShowWay();
            return;
        }
        HasChosenToLeave = true;
        CloseByFade();
    }
}

/// <param name="Level">The player's present level, counted from 0.</param>
/// <param name="IsBrief">Whether a single sentence stands for all conditions.</param>
public sealed record LevelUpPopupModel(int Level, IReadOnlyList<ILevelUpCondition> Conditions, IReadOnlyList<Reward> Rewards, bool IsBrief = false);
