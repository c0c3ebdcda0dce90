namespace Game;

/// <summary>The state that the player is in, with its six stops. A tap on a stop tells what there is.</summary>
public sealed partial class MapPopup : Window
{
    GameStats _stats;
    LevelUpPresenter _levelUp;
    LevelExit _exit;
    LevelStats _level;
    int _maxStationLevel;

    public override string WindowType => "Map";
    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    /// <summary>The player has looked up something on his way out of the level, and goes on there when he closes the map.</summary>
    internal bool LeadsBack { get; set; }

    /// <summary>Where the player is, counted from 0 within the state.</summary>
    int CurrentStop => _stats.LevelNumber % Campaign.LevelsInState;

    LevelPlan PlanOf(int stop) => Campaign.Level(_stats.LevelNumber - CurrentStop + stop);

    void Construct(GameStats stats, LevelUpPresenter levelUp, LevelExit exit, MLevelStats level, LevelBalanceService balance) =>
        (_stats, _levelUp, _exit, _level, _maxStationLevel) = (stats, levelUp, exit, level.Stats, balance.BalanceConfig.MaxBuildingsLevel);

    protected override void OnOpened()
    {
        base.OnOpened();
        Pick(CurrentStop);
        Arrive();
    }

    void Pick(int stop)
    {
        var state = stop < CurrentStop ? LevelCardState.Completed
            : stop > CurrentStop ? LevelCardState.Locked
            : _exit.IsDone.CurrentValue ? LevelCardState.Claim
            : _level.LevelCompleted.CurrentValue ? LevelCardState.ClaimQuests
            : LevelCardState.InProgress;
        var progress = (float)_level.Stations.Values.Average(station => station.UpgradedLevelNumber.Value) / _maxStationLevel;
        ShowBoard(stop, new(PlanOf(stop), state, progress, _maxStationLevel));
    }

    protected override void CloseClicked()
    {
        if (LeadsBack)
            Leave();
        else
            base.CloseClicked();
    }

    void Leave()
    {
        CloseByFade();
        _levelUp.Open();
    }
}
