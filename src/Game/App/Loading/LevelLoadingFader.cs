namespace Game;

/// <summary>The way to the next level: the state on its table, and a car that picks up gems for the player while the level loads.</summary>
sealed partial class LevelLoadingFader(GameStats stats, SoundLibrary sounds, IRewardLog? log = null) : SceneFader
{
    const string Source = "level_loading";

    /// <summary>Where the gems lie along the bar.</summary>
    static readonly float[] Gems = [.25f, .5f, .75f, .97f];

    readonly List<Image> _gems = [];

    /// <summary>The models of the state, kept while they are seen. Empty in a game without a window.</summary>
    Mesh[] _models = [];
    readonly AudioSource _sound = new();
    CarLoadingBar _bar;
    int _collected;

    public override void OnProgressUpdated(float progress) => _bar.OnProgressUpdated(progress);
    public override Task AnimateLeftParts(CancellationToken token) => _bar.AnimateLeftParts(token);

    protected override void OnStart()
    {
        Node.Add(_sound);
        _bar.Moved += CollectGems;
        // The player owns the gems before they are seen, for the game may be closed on the way.
        PrefsManager.Together(() =>
        {
            var gems = stats.Get(RewardId.CurrencyGem);
            gems.Add(Gems.Length);
            log?.OnReward(Source, Source, "gems", Gems.Length, "gems", (float)gems.CurrentAmount);
            PrefsManager.ForceSave();
        });
    }

    void CollectGems()
    {
        for (; _collected < Gems.Length && _bar.T >= Gems[_collected]; _collected++)
        {
            var gem = _gems[_collected];
            gem.Sprite = Icon.Done;
            gem.PunchScale(.4f, .3f).Unscaled();
            PlayGem().Detach();
        }
    }

    async Task PlayGem()
    {
        var sound = await sounds.GetAsync(Effects.Gem);
        _sound.Pitch = sounds.PitchOf(Effects.Gem);
        _sound.PlayOnce(sound);
    }
}
