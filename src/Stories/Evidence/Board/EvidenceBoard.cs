namespace Stories;

/// <summary>Nevada's clues, on the board where customers used to complain. Clues that are new since the last visit drop onto it.</summary>
public sealed partial class EvidenceBoard : ClueBoard
{
    const int Phrases = 4;

    MAudio _audio;

    public override string WindowType => "EvidenceScreen";

    public override Node? FirstPaying => Enumerable.Range(0, Shown).Where(step => step < _notes.Length && Evidence.GetGemsLeft(step) > 0).Select(step => _notes[step].Button.Node).FirstOrDefault();

    /// <summary>How many things have already dropped onto the board before the player's eyes.</summary>
    static int Revealed
    {
        get => PrefsManager.GetInt(PrefKeys.EvidenceCollectedRewards);
        set => PrefsManager.SetInt(PrefKeys.EvidenceCollectedRewards, value);
    }

    /// <summary>Things that hang on the board. A plan that was broken off is taken down again.</summary>
    int Shown => Math.Min(Revealed, Evidence.Found);

    bool IsPlanDrawn => Shown > _notes.Length;

    void Construct(MAudio audio) => _audio = audio;

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        _victorTap.Clicked += () =>
        {
            Wobble(4);
            _speaker.Say(Cast.Crane, $"VictorEvidencePhrase{Any(Phrases)}");
        };
        _planTap.Clicked += () => _speaker.Say(Cast.June, IsPlanDrawn ? Verdict : "Prepare the plan");
        for (var i = 0; i < _notes.Length; i++)
            Listen(_notes[i].Button, i, _notes[i].Stir);
        for (var i = 0; i < _badges.Length; i++)
            Listen(_badges[i].Button, _notes.Length + i, _badges[i].Stir);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _speaker.Say(Cast.June, Verdict);
        Reveal(OpenToken).Detach();
    }

    private protected override void Refresh()
    {
        base.Refresh();
        foreach (var (i, note) in _notes.Index())
            note.Show(i < Shown, Evidence.GetGemsLeft(i));
        foreach (var (i, badge) in _badges.Index())
            badge.Show(_notes.Length + i < Shown, Evidence.GetGemsLeft(_notes.Length + i));
        _plan.Sprite = IsPlanDrawn ? Papers.Plan : Papers.Outline;
        _speaker.Next = Next.Text;
    }

    string Verdict => (Evidence.IsPlanDue, Evidence.Found) switch
    {
        (true, _) => "Time to set Him Up!",
        (_, var found) when found == Evidence.Case.Clues.Count => "evidence_closed",
        (_, var found) when found > _notes.Length => "clue_plan_line",
        (_, var found) when found >= _notes.Length => "Get revenge on Victor",
        _ => "Collect five evidence to stop Victor",
    };

    void Listen(Button button, int step, Action stir) => button.Clicked += () => Touch(step, () =>
    {
        stir();
        if (step < Shown)
            _speaker.Say(Cast.Lily, $"ActiveEvidencePhrase{Any(Phrases)}");
        else if (step < _notes.Length)
            _speaker.Say(Cast.June, "evidence_missing", Next.LevelOf(step));
        else
            _speaker.Say(Cast.June, "Prepare the plan");
    });

    /// <summary>
    /// Lets new things drop onto the board, one after the other. Each is saved as it falls, so that the next visit goes on with the following
    /// one.
    /// </summary>
    async Task Reveal(CancellationToken token)
    {
        await Wait.UnscaledSeconds(.7, token);
        while (Revealed < Evidence.Found)
        {
            var step = Revealed++;
            if (step < _notes.Length)
            {
                await _notes[step].Reveal(Evidence.GetGemsLeft(step), _audio, token);
                Wobble(-3);
            }
            else
                await _badges[step - _notes.Length].Reveal(Evidence.GetGemsLeft(step), _audio, token);
        }
        Refresh();
        OfferPlan();
    }

    void Wobble(float degrees)
    {
        _victor.Transform.KillTweens();
        _victor.Rect.LocalRotation = System.Numerics.Quaternion.Identity;
        _ = _victor.PunchRotation(new(0, 0, degrees), .8f, 4).Unscaled().Link(_victor.Node);
    }
}
