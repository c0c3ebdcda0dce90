namespace Stories;

/// <summary>
/// A state as a model, with a photograph wherever a clue was found, and June on her way to the next. Beside it hangs a portrait of the state's
/// owner, who has an answer to every tap.
/// </summary>
public sealed partial class EvidenceMap : ClueBoard
{
    const int Phrases = 5;

    /// <summary>One of the Friends, with Conrad's scarf: his face isn't known yet.</summary>
    static readonly PersonLook Friend = Friends.Member(0) with { Name = "friend-of-the-road", Neckwear = Neckwear.Scarf };

    Portraits _portraits;
    MAudio _audio;
    int _looks;

    public override string WindowType => "OregonMapWindow";

    public override Node? FirstPaying => _points.Index().Where(point => Evidence.GetGemsLeft(point.Index) > 0).Select(point => point.Item.Button.Node).FirstOrDefault();

    void Construct(Portraits portraits, MAudio audio) => (_portraits, _audio) = (portraits, audio);

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        _portrait.Sprite = _portraits.Of(IsForSale ? Cast.Sabrina : Friend);
        _portraitTap.Clicked += () =>
        {
            Look();
            TryFindCode();
        };
        foreach (var (step, point) in _points.Index())
            point.Button.Clicked += () => Touch(step, () =>
            {
                point.Stir();
                if (step < Evidence.Found)
                    Say("speaker_Girl", Art.Look.Red, $"{Evidence.Case.State}MapUnlockedPhrase{step}");
                else
                    Say("speaker_Hero", Art.Look.Orange, $"{Evidence.Case.State}MapPhrase{Any(Phrases)}");
            });
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _looks = 0;
        Look();
        Enter(OpenToken).Detach();
    }

    private protected override void Refresh()
    {
        base.Refresh();
        _land.DestroyChildren();
        _land.Add(StateModel.Make(State, Evidence.Found));
        foreach (var (step, point) in _points.Index())
            point.Show(step, Evidence.Found, Evidence.GetGemsLeft(step));
        _next.SetText(Evidence.Found == Evidence.Case.Clues.Count && !Evidence.Ready.Any() ? "evidence_all_found" : Next.Text);
        RewardsButton.Node.ActiveSelf = !Evidence.IsPlanDue;
        _next.Node.Parent!.ActiveSelf = !Evidence.IsPlanDue && _next.Text.Length > 0;
        Drive(Evidence.Found - .45f);
    }

    /// <summary>The photographs pop up along the road. Then June drives on to the next question mark.</summary>
    async Task Enter(CancellationToken token)
    {
        Drive(Evidence.Found - 1);
        var found = _points.Take(Evidence.Found).ToArray();
        var entrance = new Sequence(this).Unscaled().Call(.5, OfferPlan);
        foreach (var (i, point) in found.Index())
            _ = entrance.Insert(.3 + i * .09, point.Enter());
        await entrance.Wait(token);
        _audio.Play(Effects.Card);
        found.LastOrDefault()?.Stir();
        await Tween.Between(Evidence.Found - 1, Evidence.Found - .45f, 1.4f, Drive, _car).Ease(Ease.InOutSine).Unscaled().Wait(token);
    }

    void Drive(float t)
    {
        var (here, ahead) = (State.Road(t, .02f, .08f), State.Road(t + .05f, .02f, .08f));
        _car.Transform.LocalPosition = here;
        _car.Transform.LocalRotation = Rotations.Yaw(float.RadiansToDegrees(MathF.Atan2(ahead.X - here.X, here.Z - ahead.Z)));
    }

    /// <summary>The owner says something. Sabrina adds two dollars for each look to the bill; the Friends ask for nothing.</summary>
    void Look()
    {
        _price.Text = IsForSale ? $"${++_looks * 2}" : "$0";
        Say(IsForSale ? "speaker_Sabrina" : "speaker_Friend", Art.Look.Green, $"{(IsForSale ? "Sabrina" : "Conrad")}MapPhrase{Any(Phrases)}");
    }

    void Say(string speaker, Look look, string line)
    {
        _plate.Show(speaker, look);
        _words.SetText(line);
    }
}
