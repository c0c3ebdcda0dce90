namespace Shared;

// What a script is written in.
partial class StoryScene
{
    static readonly Sprite[] PhoneSprites = [Icon.Phone, Icon.Bell];

    Stage? _stage;

    /// <summary>The stage, which is there from now on. It goes with the scene, and the scene with it: without its people, the script would wait for ever.</summary>
    protected Stage Enter()
    {
        if (_stage is { IsOver: false })
            return _stage;
        var stage = Enter(new Stage(studio, Business.Site));
        Linger(stage);
        return stage;
    }

    /// <summary>A stage with more on it than people and cars.</summary>
    protected T Enter<T>(T stage) where T : Stage
    {
        var run = Run;
        run.Hold(stage);
        stage.Lost += run.Dispose;
        _stage = stage;
        return stage;
    }

    /// <summary>A car comes like any customer, is served, and waits at its place for the scene.</summary>
    /// <param name="load">What is done to it as it sets off.</param>
    /// <param name="isAlone">Nobody else comes, and those who were there have left.</param>
    protected async Task<TrafficCar> Receive(CarKind kind, CancellationToken token, Action<TrafficCar>? load = null, bool isAlone = true)
    {
        var business = Business;
        if (isAlone)
            Run.Hold(Forecourt.Close(business));
        var car = Forecourt.Invite(kind, business);
        load?.Invoke(car);
        Run.Undo(car.ReturnMotion);
        Run.Take(car.LockMotionFromStation, car.UnlockMotionFromStation);
        await car.OnServedAsync(token);
        if (isAlone)
            await Forecourt.Empty(business, guests: 1, token);
        return car;
    }

    /// <summary>
    /// Takes all traffic out of the picture until the scene is over. It can't vanish before the player's eyes, so such a scene begins with a
    /// cut, and ends with one.
    /// </summary>
    protected void ClearRoad()
    {
        Run.Hold(Forecourt.HideTraffic());
        // What drivers think of goes with them.
        foreach (var thought in studio.Current.Level.Node.Children.Where(thing => thing.Name == "effect").ToArray())
            thought.Destroy();
        _endsWithCut = true;
    }

    /// <summary>As <see cref="ClearRoad"/>, for what stands in the level.</summary>
    /// <param name="isInTheWay">Asked about each sight and each lot.</param>
    protected void Clear(Func<Node, bool> isInTheWay)
    {
        foreach (var thing in studio.Current.Level.Node.Children.Where(thing => thing.ActiveSelf && isInTheWay(thing)).ToArray())
            Run.Take(() => thing.ActiveSelf = false, () => thing.ActiveSelf = true);
        _endsWithCut = true;
    }

    /// <summary>June's workers aren't seen in this scene. As they can't vanish before the player's eyes, it needs a <see cref="ClearRoad"/>, too.</summary>
    protected void HideCrew()
    {
        Run.Hold(Forecourt.BreakWork(Business, out _));
        foreach (var worker in Business.UniqueEmployees)
            Run.Take(() => worker.Node.ActiveSelf = false, () => worker.Node.ActiveSelf = true);
    }

    /// <inheritdoc cref="MCamera.SetSceneCamera"/>
    protected void Film(Transform target, SceneShot shot, float seconds = 2) => studio.Camera.SetSceneCamera(target, ShowsAll ? shot with { ShowsAll = true } : shot, seconds);

    /// <summary>In a bubble over the head, for as long as it takes to read.</summary>
    protected Task Say(SceneCharacter speaker, string key, CancellationToken token) => studio.Bubbles.SayAsync(speaker.DialoguePoint, key, token);

    /// <summary>A dialogue as a part of the scene: a skip ends only the talk.</summary>
    protected Task Talk(string id, params DialogueLine[] lines) => Talk(Model(id, lines));

    /// <inheritdoc cref="Talk(string, DialogueLine[])"/>
    protected async Task Talk(PlayerDialogueScreenModel talk)
    {
        var token = Run.Token;
        await Run.Phase(phase => Play(talk, phase), skip: () => { });
        await Wait.Seconds(.4, token);
    }

    /// <summary>Those of the speakers who stand on the stage act their lines there, too.</summary>
    private protected Task Play(PlayerDialogueScreenModel talk, CancellationToken token) =>
        studio.Dialogue.PlayAsync(talk, token, [.. _stage?.Actors.Where(person => talk.Lines.Any(line => line.Speaker.DialoguePlayerType == person.Speaker)) ?? []]);

    protected PlayerDialogueScreenModel Model(string id, params DialogueLine[] lines) =>
        new(id, lines) { AppearDelay = .1f, SkipButtonHolder = studio.Ui.GetWindow<SkipTutorialWindow>() };

    /// <summary>The thing itself, for a line that is about it.</summary>
    protected Sprite Picture(Trinket thing) => studio.Portraits.Of(thing);

    /// <summary>Shows a card between two parts of the scene.</summary>
    /// <param name="change">Happens behind it.</param>
    protected async Task Show(TitleCard card, Action change, CancellationToken token)
    {
        await studio.Ui.GetWindow<TutorialFader>().WaitClosed(token);
        var fader = studio.Ui.GetWindow<TutorialFader>();
        fader.OpenByFade(card);
        try
        {
            await fader.ArriveAsync(token);
            change();
        }
        finally
        {
            fader.CloseByFade();
        }
    }

    /// <summary>It rings until she takes it.</summary>
    /// <param name="halfSeconds">For which she lets it.</param>
    protected async Task Ring(Hero hero, CancellationToken token, SoundRecipe? tone = null, int halfSeconds = 6)
    {
        using var bubble = studio.Bubbles.Show(hero.DialoguePoint, new(Icon: PhoneSprites[0]));
        hero.Feel(Mood.Surprised);
        for (var ring = 0; ring < halfSeconds; ring++)
        {
            bubble?.ChangeIcon(PhoneSprites[ring % PhoneSprites.Length]);
            if (ring % 3 == 0 && ring < halfSeconds - 2)
                studio.Sounds.Play(tone ?? Effects.Ring, hero.Transform.Position);
            if (ring == halfSeconds - 2)
                hero.PickUpPhone(true);
            await Wait.Seconds(.5, token);
        }
    }

    /// <summary>June and Lily come out of the shop for a quiet word, south of the lot, where no car comes.</summary>
    protected async Task Meet(Stage stage, CancellationToken token)
    {
        const float ground = Lot.Front + 2.6f;
        Film(stage.Point(.1f, ground - .6f, 2.7f), new(17, 12, -5));
        await Task.WhenAll(stage.Hero.RunFromTo(stage.Door, stage.Mark(-.85f, ground, .5f, ground + 1.6f), token), Follow());

        async Task Follow()
        {
            await Wait.Seconds(.7, token);
            await stage.Girl.RunFromTo(stage.Door, stage.Mark(.85f, ground, -.5f, ground + 1.6f), token);
        }
    }
}
