using R3;

namespace Events;

/// <summary>The machine of an event from close by, with all that it takes to play it.</summary>
public sealed partial class MachineScreen : Window
{
    /// <summary>Minutes until there is another commercial for tokens.</summary>
    const int Pause = 15;

    const string SmallPack = "offer_99", LargePack = "offer_299", Source = "lte_slotmachine", OfferName = "slotmachine_offer";

    LevelEvent _event;
    EventMachine _machine;
    RewardService _rewards;
    FairClock _time;
    TipController _tips;
    MUI _ui;
    MAudio _audio;
    Linker _level;
    bool _isPlaying;

    public override string WindowType => _event.Machine!.HasReels ? "StarCitySlotMachineWindow" : "SlotMachineScreen";
    public override bool IsFullScreen => true;
    public override bool Temporary => true;

    /// <summary>A lesson points at this button.</summary>
    public KitButton PlayButton => _play;

    /// <summary>The part of the machine that the lesson speaks about.</summary>
    public Node Sight => _sight;

    void Construct(LevelEvents events, MachineDoor door, RewardService rewards, FairClock time, TipController tips, MUI ui, MAudio audio, Linker level) =>
        (_event, _machine, _rewards, _time, _tips, _ui, _audio, _level) = (events.Here!, door.Machine!, rewards, time, tips, ui, audio, level);

    protected override void OnAwakeInner()
    {
        _play.Clicked += () => PlayAsync().Detach();
        _stage.Won += (prize, share) =>
        {
            if (prize.CanBeAppliedSimultaneously)
                ScoreOf(prize).Show(prize, share);
        };
        _video.Initialize(Look.Commercial);
        _video.Earned += () =>
        {
            _time.Begin(MachineKeys.Commercial);
            Give(_machine.Refills.Commercial);
            ShowPause();
        };
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _stage.Rest();
        foreach (var score in _scores)
            score.Node.ActiveSelf = false;
        ShowPause();
        Refresh();
    }

    protected override void SubscribeEvents() => WhileOpen(_machine.Tokens.Balance.Subscribe(_ => Refresh()));

    async Task PlayAsync()
    {
        if (_isPlaying)
            return;
        if (_machine.Play() is not { } turn)
        {
            _stage.Refuse();
            _tips.ShowTip("machine_missing".Localized(_machine.Price - _machine.Tokens.CurrentAmount), _play.Rect);
            return;
        }
        _isPlaying = true;
        foreach (var score in _scores)
            score.Node.ActiveSelf = false;
        Refresh();
        try
        {
            await new Turn(token => Act(turn, token), turn.Prizes) { From = place => ScoreOf(turn.Prizes[place]).Node, Source = SourceId, BeginsWithShows = true }
                .PlayAsync(_rewards, _level, OpenToken);
        }
        finally
        {
            _isPlaying = false;
            if (this.Exists())
                Refresh();
        }
    }

    async Task Act(MachineTurn turn, CancellationToken token)
    {
        await _stage.Play(turn, token);
        if (turn.Prizes.Count > 0)
            _audio.Play(_event.Machine!.Tune);
    }

    void Give(int tokens) =>
        _rewards.ApplyRewardsSimultaneously([new(_event.Machine!.Token, RewardType.Currency, tokens, RewardSource.SlotMachine)], _ => _video.Button, sourceType: SourceId).Detach();

    /// <summary>Tells the machines of all events apart in the log.</summary>
    string SourceId => $"slot_machine_{_event.ExternalId}";

    /// <summary>Money stands at one place, and all else at the other.</summary>
    MachineScore ScoreOf(Reward prize) => _scores[prize.Type.IsMoney ? 0 : 1];

    void ShowPause()
    {
        _video.Unlock();
        if (_time.GetLeft(MachineKeys.Commercial, TimeSpan.FromMinutes(Pause)) is { TotalSeconds: > 0 and var seconds })
            _video.SetCooldown(seconds);
        else
            _video.PingAdViewInteraction();
    }
}
