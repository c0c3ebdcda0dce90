namespace Game;

/// <summary>What the player sees from the start of the program to the first level.</summary>
sealed partial class BootstrapScreen : SceneFader
{
    const int Phrases = 18, Hints = 8;

    /// <summary>Seconds: enough to read the hint, and the least that the car needs to be seen arriving.</summary>
    const double ShortestStay = 1.7, LastStretch = .25;

    readonly double _since = Clock.RealTime;
    CarLoadingBar _bar;
    Label _phrase, _version;

    protected override float FadeInTime => 0;
    protected override float FadeOutTime => .2f;

    /// <summary>Shows the version and the player's experiments, so that a picture of this screen tells our support which game it is.</summary>
    public void SetVersion(string version) => _version.Text = $"v{version}";

    /// <summary>Offers help to players whose game goes no further.</summary>
    /// <param name="support">As <see cref="SupportMail.TryReport"/>.</param>
    public void OfferSupport(Func<string, bool> support) => Node.Add(SupportButton(new(), support));

    public override void OnProgressUpdated(float progress) => _bar.OnProgressUpdated(progress);
    public override Task AnimateLeftParts(CancellationToken token) =>
        _bar.ArriveIn(Math.Max(LastStretch, _since + ShortestStay - Clock.RealTime), token);

    protected override void OnStart() => ChangePhrase().Detach();

    async Task ChangePhrase()
    {
        while (true)
        {
            _phrase.Text = $"loader_phrase_{Runtime.Current.Random.Range(0, Phrases)}".Localized() + "...";
            await Wait.UnscaledSeconds(1, Token);
        }
    }
}
