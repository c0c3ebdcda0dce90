using System.Numerics;

namespace Events;

/// <summary>When the player first comes into the world of an event, its hosts say where he is, and what to do. Each is seen where he lives.</summary>
sealed class WorldOpening(Studio studio, LevelEvents events) : Episode(studio, OpeningKeys.Shown, default, Turn)
{
    /// <summary>Right after the sign with the name of the place.</summary>
    static readonly QueuedEventType Turn = new(997);

    public override bool IsEvidence => false;

    IReadOnlyList<OpeningLine> Lines => events.Here?.Opening ?? [];

    public override void Subscribe()
    {
        if (Lines is not [])
            CreateEvent();
    }

    protected override async Task Act(CancellationToken token)
    {
        // First one sees what goes on there.
        Look(Lines[0] with { Distance = Lines[0].Distance * 2 });
        await Wait.Seconds(3.2, token);
        Look(Lines[0]);
        await Wait.Seconds(.8, token);
        await Talk("opening", token, [.. Lines.Select((line, number) =>
            new DialogueLine(new(number % 2 == 0 ? DialogueAlign.Left : DialogueAlign.Right, line.Speaker), $"{events.Here!.Look.NameKey}_opening_{number + 1}", line.Mood)
            {
                Interlude = number + 1 < Lines.Count ? stop => Turn(Lines[number + 1], stop) : null,
            })]);

        async Task Turn(OpeningLine next, CancellationToken stop)
        {
            Look(next);
            await Studio.Camera.WaitForBlend(stop);
        }
    }

    void Look(OpeningLine line)
    {
        var level = Studio.Current.Level.Node;
        var place = level.SelfAndDescendants().FirstOrDefault(thing => thing.Name == line.Sight)?.Transform.Position ?? Business.Site.At(0, 0);
        var point = new Node("sight");
        level.Add(point);
        point.Transform.Position = place + Vector3.UnitY * 1.4f;
        Run.Undo(point.Destroy);
        Film(point.Transform, new(line.Distance, 16, -8));
    }
}

static class OpeningKeys
{
    [IntPrefKey("LteFtueNarrEvt"), LevelEventPrefKey] public const string Shown = "LteFtueNarrativeShownEventId";
}

/// <summary>Apart from the worlds themselves, for games without lessons.</summary>
sealed class OpeningsModule : ITutorialModule
{
    public void EventLevel(ScopeBuilder services) => services.Scene<WorldOpening>();
}
