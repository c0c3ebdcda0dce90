using R3;

namespace Stories;

/// <summary>
/// Nevada's clues, on the board where customers used to complain. What was found since the last time drops onto it now. At the end of the
/// story the plan is carried out from here.
/// </summary>
public sealed partial class EvidenceBoard : Window
{
    const int Phrases = 4;

    static readonly QueuedEventType Turn = new(25);

    Evidence _evidence;
    NextClue _next;
    PromoCodeController _promos;
    MAudio _audio;
    MUI _ui;

    public override string WindowType => "EvidenceScreen";
    public override bool IsFullScreen => true;
    public override QueuedEventType Queue => Turn;

    public Button RewardsButton => _rewards;
    public Button ExecuteButton => _execute;

    /// <summary>Things on the board whose coming has been seen.</summary>
    static int Revealed
    {
        get => PrefsManager.GetInt(PrefKeys.EvidenceCollectedRewards);
        set => PrefsManager.SetInt(PrefKeys.EvidenceCollectedRewards, value);
    }

    void Construct(Evidence evidence, NextClue next, PromoCodeController promos, MAudio audio, MUI ui) => (_evidence, _next, _promos, _audio, _ui) = (evidence, next, promos, audio, ui);

    protected override void OnAwakeInner()
    {
        _rewards.Clicked += ShowRewards;
        _execute.Clicked += CloseByFade;
        _victorTap.Clicked += () =>
        {
            _ = _victor.PunchRotation(new(0, 0, 4), .8f, 4).Unscaled().Link(_victor.Node);
            _speaker.Say(Cast.Crane, $"VictorEvidencePhrase{Any()}");
        };
        _planTap.Clicked += () => _speaker.Say(Cast.June, "Prepare the plan");
        for (var i = 0; i < _notes.Length; i++)
            Listen(_notes[i].Button, i, _notes[i].Stir);
        for (var i = 0; i < _badges.Length; i++)
            Listen(_badges[i].Button, _notes.Length + i, _badges[i].Stir);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Refresh();
        _speaker.Say(Cast.June, Verdict);
        Reveal(OpenToken).Detach();
    }

    protected override void SubscribeEvents() => WhileOpen(_evidence.Changed.Subscribe(_ => Refresh()));

    /// <summary>The plan is carried out whichever way the player leaves.</summary>
    internal override void GoBack()
    {
        if (_evidence.IsPlanDue && !IsClosing)
            CloseByFade();
        else
            base.GoBack();
    }

    string Verdict => (_evidence.IsPlanDue, _evidence.Found) switch
    {
        (true, _) => "Time to set Him Up!",
        (_, var found) when found == _evidence.Case.Clues.Count => "evidence_closed",
        (_, var found) when found >= _notes.Length => "Get revenge on Victor",
        _ => "Collect five evidence to stop Victor",
    };

    void Listen(Button button, int step, Action stir) => button.Clicked += () =>
    {
        if (step < Revealed && _evidence.GetGemsLeft(step) > 0)
        {
            ShowRewards();
            return;
        }
        stir();
        if (step < Revealed)
            _speaker.Say(Cast.Lily, $"ActiveEvidencePhrase{Any()}");
        else
            _speaker.Say(Cast.June, step < _notes.Length ? "evidence_missing" : "Prepare the plan");
        _promos.TryReceivePromoCode("PLUMWAYTEKNOBVAX", 20);
    };

    void ShowRewards() => _ui.ShowWindowByFade<RewardTrack>();

    void Refresh()
    {
        var revealed = Math.Min(Revealed, _evidence.Found);
        foreach (var (i, note) in _notes.Index())
            note.Show(i < revealed, _evidence.GetGemsLeft(i));
        foreach (var (i, badge) in _badges.Index())
            badge.Show(_notes.Length + i < revealed, _evidence.GetGemsLeft(_notes.Length + i));
        _plan.Sprite = revealed > _notes.Length ? Papers.Plan : Papers.Outline;
        _speaker.Next = _next.Text;
        _rewards.Node.All<Badge>().Single().Count = _evidence.Ready.Count();
        (_close.Node.ActiveSelf, _execute.Node.ActiveSelf) = (!_evidence.IsPlanDue, _evidence.IsPlanDue);
    }

    /// <summary>Each is noted as soon as it hangs: a board that is closed meanwhile goes on with the next one.</summary>
    async Task Reveal(CancellationToken token)
    {
        await Wait.UnscaledSeconds(.7, token);
        while (Revealed < _evidence.Found)
        {
            var step = Revealed++;
            if (step < _notes.Length)
            {
                await _notes[step].Reveal(_evidence.GetGemsLeft(step), _audio, token);
                _ = _victor.PunchRotation(new(0, 0, -3), .8f, 4).Unscaled().Link(_victor.Node);
            }
            else
                await _badges[step - _notes.Length].Reveal(_evidence.GetGemsLeft(step), _audio, token);
        }
        Refresh();
    }

    static int Any() => Runtime.Current.Random.Range(0, Phrases);
}
