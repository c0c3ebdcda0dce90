using System.Numerics;

namespace Events;

/// <summary>
/// When the player first comes into the world of an event, somebody arrives there before his eyes, and finds out what kind of place it is.
/// The last thing that its hosts say is which business to open first, and there the view is left to the player.
/// </summary>
/// <param name="world">Whose opening it is. In any other, it doesn't play.</param>
/// <param name="id">The name by which letters can wait for it.</param>
abstract class WorldOpening(Studio studio, LevelEvents events, LevelPlan world, string id) : Episode(studio, OpeningKeys.Shown, default, Urgency.WorldOpening)
{
    /// <summary>How far out the view stands, from 0 to 1, when it is given to the player.</summary>
    const float Zoom = .12f;

    /// <summary>The view of the first business that can be opened.</summary>
    static readonly SceneShot FirstBusiness = new(44, 33);

    public sealed override bool IsEvidence => false;

    /// <summary>All openings are saved under one key, which doesn't tell whose it was.</summary>
    protected sealed override string SceneId => id;

    /// <summary>A player who leaves before the opening is over sees it again.</summary>
    protected sealed override bool CountsAtOnce => false;

    public sealed override void Subscribe()
    {
        if (events.Here?.Id != world.Id)
            return;
        Run.HideWorldUI();
        Run.HideGameScreen(immediate: true);
        Run.Undo(() => Studio.Camera.SetMainCamera(seconds: 0));
        SetStage(Enter());
        CreateEvent();
    }

    /// <summary>Called behind the loading screen. Sets the first picture, and everything that the opening will change.</summary>
    protected abstract void SetStage(Stage stage);

    /// <summary>Plays the opening from the first picture to the last word.</summary>
    protected abstract Task Arrive(Stage stage, CancellationToken token);

    protected sealed override Task Act(CancellationToken token)
    {
        ClearRoad();
        return Arrive(Enter(), token);
    }

    protected sealed override Task Curtain(CancellationToken token)
    {
        End();
        Studio.Camera.CameraMover.SetTo(Business.Site.Roadside, Zoom);
        return Task.CompletedTask;
    }

    /// <summary>One of the texts that have the name of the world, "_opening_" and a number from 1 on.</summary>
    /// <param name="then">What is seen between this line and the next.</param>
    protected DialogueLine Line(int number, PlayerDialogueConfig speaker, Emotion mood, PlayerDialogueAnimation move, Func<CancellationToken, Task>? then = null) =>
        new(speaker, $"{events.Here!.Look.NameKey}_opening_{number}", mood, move) { Interlude = then };

    /// <summary>Plays a dialogue with so little blur that one sees what happens behind the speakers.</summary>
    protected async Task Talk(CancellationToken token, params DialogueLine[] lines)
    {
        using (HideDoubles([.. lines.Select(line => line.Speaker.Appearance.Name)]))
            await Talk(Model($"{events.Here!.Look.NameKey}_opening", lines) with { Blur = .15f }, token);
    }

    /// <summary>The hosts stand in their world all the time. While one of them is large on the screen, the small figure isn't seen.</summary>
    IDisposable HideDoubles(IReadOnlyCollection<string> names)
    {
        var talk = Studio.Ui.GetWindow<PlayerDialogueScreen>();
        Node[] hosts = [.. Studio.Current.Level.Node.SelfAndDescendants().Where(thing => thing.ActiveSelf && names.Contains(thing.Name) && thing.Get<Habit>() is not null)];
        talk.Regrouped += Hide;
        return R3.Disposable.Create(() =>
        {
            talk.Regrouped -= Hide;
            Hide([]);
        });

        void Hide(IReadOnlyCollection<PlayerDialogueConfig> speakers)
        {
            foreach (var host in hosts.Where(host => host.Exists()))
                host.ActiveSelf = speakers.All(speaker => speaker.Appearance.Name != host.Name);
        }
    }

    /// <summary>A thing in the level, by its name. Without a window nothing stands there, and an empty node takes its place.</summary>
    protected Node Find(string name)
    {
        var level = Studio.Current.Level.Node;
        if (level.SelfAndDescendants().FirstOrDefault(thing => thing.Name == name) is { } found)
            return found;
        var place = new Node(name);
        level.Add(place);
        return place;
    }

    /// <summary>Turns the view to the business that the hosts would like to see opened.</summary>
    /// <param name="seconds">Seconds that the view takes. 0 is a cut, for when something stands in the way.</param>
    protected async Task ShowFirstBusiness(Stage stage, CancellationToken token, float seconds = 1.4f)
    {
        Film(stage.Point(Business.Site.At(.6f, 0, 1)), FirstBusiness.AboveTalk, seconds);
        await Studio.Camera.WaitForBlend(token);
        await Wait.Seconds(.5, token);
    }

    /// <summary>Walks straight to a place, also over ground that people usually keep off.</summary>
    protected static async Task Step(SceneCharacter person, Vector3 to, float seconds, CancellationToken token)
    {
        person.TeleportTo(Pose.Facing(person.Transform.Position, to));
        person.Act("Walk");
        await person.MoveTo(to, seconds).Ease(Ease.Linear).Link(person.Node).Wait(token);
        token.ThrowIfCancellationRequested();
    }
}

static class OpeningKeys
{
    [IntPrefKey("LteFtueNarrEvt"), LevelEventPrefKey] public const string Shown = "LteFtueNarrativeShownEventId";
}
