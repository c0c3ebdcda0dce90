namespace Shared;

// The commands in which scripts are written.
partial class StoryScene
{
    static readonly Sprite[] PhoneSprites = [Icon.Phone, Icon.Bell];

    Stage? _stage;

    /// <summary>
    /// Sets up the stage, if it isn't there yet. It goes with the scene. If something destroys the stage, the scene ends, too: without its
    /// people, the script would wait for ever.
    /// </summary>
    protected Stage Enter()
    {
        if (_stage is { IsOver: false })
            return _stage;
        var stage = Enter(new Stage(studio, Business.Site));
        Linger(stage);
        return stage;
    }

    /// <summary>Sets up a stage that has more on it than people and cars.</summary>
    protected T Enter<T>(T stage) where T : Stage
    {
        var run = Run;
        run.Hold(stage);
        stage.Lost += run.Dispose;
        _stage = stage;
        return stage;
    }

    /// <summary>Lets a car come like any customer. It is served, and waits at its place for the scene.</summary>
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
    /// Takes all traffic out of the picture until the scene is over. The player shouldn't see it vanish, so such a scene begins and ends with a
    /// cut.
    /// </summary>
    protected void ClearRoad()
    {
        Run.Hold(Forecourt.HideTraffic());
        // Thoughts over the drivers' heads vanish with them.
        foreach (var thought in studio.Current.Level.Node.Children.Where(thing => thing.Name == "effect").ToArray())
            thought.Destroy();
        _endsWithCut = true;
    }

    /// <summary>Like <see cref="ClearRoad"/>, for sights and lots of the level. With a lot go those who work there, and all that stands on its places.</summary>
    /// <param name="isInTheWay">Decides for each sight and each lot whether it vanishes.</param>
    protected void Clear(Func<Node, bool> isInTheWay)
    {
        foreach (var thing in studio.Current.Level.Node.Children.Where(thing => thing.ActiveSelf && isInTheWay(thing)).ToArray())
        {
            Hide(thing);
            if (thing.Get<BuildingView>() is not { } lot)
                continue;
            var business = BusinessAt(lot.Site.Number);
            HideCrew(business);
            foreach (var part in studio.Current.Level.Node.Children.Where(part => business.Stations.Any(station => station.CarPoint == part.Transform.LocalPosition)).ToArray())
                Hide(part);
        }
        _endsWithCut = true;
    }

    /// <summary>Hides June's workers for this scene. The player shouldn't see them vanish, so the scene needs a <see cref="ClearRoad"/>, too.</summary>
    protected void HideCrew() => HideCrew(Business);

    void HideCrew(WaystallBuilding business)
    {
        Run.Hold(Forecourt.BreakWork(business, out _));
        foreach (var worker in business.UniqueEmployees)
            Hide(worker.Node);
    }

    /// <summary>Hides something for this scene. What wasn't seen before, as a worker who is still in his box, isn't seen afterwards, either.</summary>
    void Hide(Node thing)
    {
        if (thing.ActiveSelf)
            Run.Take(() => thing.ActiveSelf = false, () => thing.ActiveSelf = true);
    }

    /// <inheritdoc cref="MCamera.SetSceneCamera"/>
    protected void Film(Transform target, SceneShot shot, float seconds = 2) => studio.Camera.SetSceneCamera(target, ShowsAll ? shot with { ShowsAll = true } : shot, seconds);

    /// <summary>Shows a line in a bubble over the speaker's head, for as long as it takes to read.</summary>
    protected Task Say(SceneCharacter speaker, string key, CancellationToken token) => studio.Bubbles.SayAsync(speaker.DialoguePoint, key, token);

    /// <summary>Plays a dialogue within the scene. A skip ends only the dialogue.</summary>
    protected Task Talk(string id, params DialogueLine[] lines) => Talk(Model(id, lines));

    /// <inheritdoc cref="Talk(string, DialogueLine[])"/>
    protected async Task Talk(PlayerDialogueScreenModel talk)
    {
        var token = Run.Token;
        await Run.Phase(phase => Play(talk, phase), skip: () => { });
        await Wait.Seconds(.4, token);
    }

    /// <summary>Plays a dialogue. Speakers who stand on the stage act their lines there, too.</summary>
    private protected Task Play(PlayerDialogueScreenModel talk, CancellationToken token) =>
        studio.Dialogue.PlayAsync(talk, token, [.. _stage?.Actors.Where(person => talk.Lines.Any(line => line.Speaker.DialoguePlayerType == person.Speaker)) ?? []]);

    protected PlayerDialogueScreenModel Model(string id, params DialogueLine[] lines) =>
        new(id, lines) { AppearDelay = .1f, SkipButtonHolder = studio.Ui.GetWindow<SkipTutorialWindow>() };

    /// <summary>A picture of a thing, for a line that is about it.</summary>
    protected Sprite Picture(Trinket thing) => studio.Portraits.Of(thing);

    /// <summary>Shows a card between two parts of the scene.</summary>
    /// <param name="change">What happens to the stage behind the card.</param>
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

    /// <summary>Lets June's phone ring until she takes it.</summary>
    /// <param name="halfSeconds">How long it rings.</param>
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
        await ComeOut(stage, stage.Mark(-.85f, ground, .5f, ground + 1.6f), stage.Mark(.85f, ground, -.5f, ground + 1.6f), token);
    }

    /// <summary>June and Lily come out of the shop, one after the other.</summary>
    protected static Task ComeOut(Stage stage, Pose june, Pose lily, CancellationToken token)
    {
        return Task.WhenAll(stage.Hero.RunFromTo(stage.Door, june, token), Follow());

        async Task Follow()
        {
            await Wait.Seconds(.7, token);
            await stage.Girl.RunFromTo(stage.Door, lily, token);
        }
    }
}
