namespace Events;

/// <summary>The player's result in a race that is over.</summary>
/// <param name="Claim">Asks for the prize. The answer is what to give the player now, or null when the backend hasn't answered.</param>
public sealed record FinishedRace(RaceLook Look, int Place, LeaderboardPrize Prize, Func<Task<IReadOnlyList<Reward>?>> Claim);

/// <summary>The end of a race: the player's place is the title, and his prize lies open before him.</summary>
public sealed partial class RaceResultScreen : ModeledWindow<FinishedRace>
{
    MUI _ui;
    UserProfileService _profile;
    Portraits _portraits;
    MAudio _audio;
    Linker _level;
    IReadOnlyList<Reward> _won = [];

    public override string WindowType => Model.Look.Windows.End;
    public override bool IsFullScreen => true;
    public override float CoverDelay => .2f;
    public override bool Temporary => true;

    void Construct(MUI ui, UserProfileService profile, Portraits portraits, MAudio audio, Linker level) =>
        (_ui, _profile, _portraits, _audio, _level) = (ui, profile, portraits, audio, level);

    protected override void OnAwakeInner()
    {
        _claim.Clicked += () => Claim().Detach();
        _close.Clicked += CloseByFade;
        _close.Node.ActiveSelf = false;
    }

    /// <summary>The back key claims the prize. If the backend doesn't answer, it closes the window.</summary>
    internal override void GoBack() => (_close.Node.ActiveSelf ? _close : _claim).Click();

    /// <summary>What the player has claimed here. Whoever takes it gives it; the next gets nothing, for two may have opened the same window.</summary>
    internal IReadOnlyList<Reward> TakePrize()
    {
        var prize = _won;
        _won = [];
        return prize;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Show();
    }

    async Task Claim()
    {
        _claim.Interactable = _close.Node.ActiveSelf = false;
        var prize = await _ui.Ask(Model.Claim(), answer => answer is null, _level.Token);
        if (prize is null)
        {
            // The prize isn't lost: the player can try again here, or later with the event's button.
            _claim.Interactable = _close.Node.ActiveSelf = true;
            return;
        }
        _won = prize;
        _audio.Play(Effects.Reward);
        CloseByFade();
    }
}
