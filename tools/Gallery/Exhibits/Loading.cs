namespace Gallery;

/// <summary>The screens between two levels, halfway through.</summary>
sealed class Loading : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new("loading", "boot", game =>
        {
            PrefsManager.Open(new MemoryStore(), game.Clock);
            var screen = new BootstrapScreen();
            Show(game, screen);
            screen.OfferSupport(_ => false);
        });
        foreach (var (state, level) in new[] { (StateName.Nevada, 2), (StateName.Oregon, 6), (StateName.California, 17) })
            yield return new("loading", "to-" + state.ToString().ToLowerInvariant(), game =>
            {
                var save = new MemoryStore();
                PrefsManager.Open(save, game.Clock);
                save.SetInt(PrefKeys.StateNumber, (int)state);
                save.SetInt(PrefKeys.LevelNumber, level);
                save.SetInt(PrefKeys.OverallLevelNumber, level);
                Show(game, new LevelLoadingFader(new([], []), new(game, "gallery")));
            });
        yield return new("loading", "notice", game =>
        {
            var screen = new NoticeScreen(_ => false, "");
            Show(game, screen);
            screen.Say("update_ForceUpdate", "update_open");
        });
        yield return new("loading", "failure", game => Fail(game, null));
        yield return new("loading", "third-failure", game => Fail(game, _ => false));
    }

    static void Fail(Runtime game, Func<string, bool>? support)
    {
        var screen = new DefaultLoadingFader();
        Show(game, screen);
        screen.AskToRetry(new InvalidDataException("The file balance/game_balance.json is missing or damaged."), support, default).Detach();
    }

    static void Show(Runtime game, SceneFader screen)
    {
        screen.FadeIn(default).Detach();
        screen.OnProgressUpdated(.62f);
    }
}
