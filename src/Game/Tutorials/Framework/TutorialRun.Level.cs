namespace Game;

// What tutorials and scenes take from the level.
partial class TutorialRun
{
    /// <summary>The player can't move the view.</summary>
    public IDisposable LockCamera()
    {
        var mover = level.Get<MCamera>().CameraMover;
        return Take(mover.Lock, mover.Unlock);
    }

    /// <summary>Nothing in the world can be tapped, and the windows at the businesses close.</summary>
    public IDisposable LockInteractive()
    {
        var tutorials = level.Get<BaseTutorialService>();
        return Take(tutorials.LockInteractive, tutorials.UnlockInteractive);
    }

    public IDisposable HideGameScreen(bool immediate = false) => Hold(Ui.GetWindow<GameScreen>().Hide(immediate));

    /// <summary>Hides the signs, bars and coins over the level.</summary>
    public IDisposable HideWorldUI()
    {
        var signs = level.Get<WorldUIService>();
        return Take(signs.DisableAllUI, signs.EnableAllUI);
    }

    public IDisposable HideInvestor()
    {
        var investor = level.Get<SInvestor>();
        return Take(investor.HideInvestorForTutorials, investor.ShowInvestorForTutorials);
    }

    /// <summary>No new visitors come. Those who would have come, come afterwards.</summary>
    public IDisposable StopSpawn()
    {
        var spawner = level.Get<SCarsSpawner>();
        return Take(spawner.StopSpawn, spawner.ResumeSpawn);
    }

    public IDisposable ShowCinemaBars() =>
        Take(() => Ui.ShowWindowByFade<CinematicEffectWindow>(), Ui.CloseWindowByFade<CinematicEffectWindow>);

    /// <summary>Shows no ads but those that the player asks for.</summary>
    public IDisposable LockInterstitials()
    {
        var ads = level.Get<MAds>();
        return Take(() => ads.IsLockedByTutorial = true, () => ads.IsLockedByTutorial = false);
    }

    /// <summary>Does something now, and its opposite when the run ends.</summary>
    public IDisposable Take(Action take, Action giveBack)
    {
        take();
        return Undo(giveBack);
    }
}
