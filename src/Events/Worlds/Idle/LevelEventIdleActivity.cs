namespace Events;

/// <summary>
/// What people do beside a business once it is open, for nobody's money and as long as the level is played. They and all that stands on
/// the same node come with the business.
/// </summary>
abstract class LevelEventIdleActivity(StationType business) : Component
{
    const float UnlockTime = .6f;

    Level? _level;

    /// <summary>Without a played level, as in a picture of the place, nobody comes.</summary>
    public void Construct(ICurrentLevel current) => _level = current.Level;

    protected override void OnStart() => Begin().Detach();

    /// <summary>What the people do. It goes on for ever.</summary>
    protected abstract Task StartIdleActivity(CancellationToken token);

    /// <param name="place">Seen from the node.</param>
    protected SceneCharacter Add(PersonLook look, Pose place)
    {
        var person = SceneCharacter.MakeExtra(look);
        _level!.Node.Add(person.Node);
        person.TeleportTo(ToWorld(place));
        return person;
    }

    /// <summary>Plays a movement of which the animator has several variants.</summary>
    protected static void Act(SceneCharacter person, string movement, int ways)
    {
        person.Node.Require<Animator>().SetInt(movement + "Random", Runtime.Current.Random.Range(0, ways));
        person.Act(movement);
    }

    protected Pose ToWorld(Pose place) => new(Transform.ToWorld(place.Position), Transform.Rotation * place.Rotation);
    protected IEnumerable<Pose> ToWorld(IEnumerable<Pose> places) => places.Select(ToWorld);

    async Task Begin()
    {
        if (_level is null)
            return;
        var house = _level.Node.All<BuildingView>().First(house => house.Site.Plot.Business == business);
        if (house.Look == BuildingLook.Empty)
        {
            var things = Node.Children.ToArray();
            foreach (var thing in things)
                thing.ActiveSelf = false;
            await Wait.Until(() => house.Look > BuildingLook.Empty, Token);
            foreach (var thing in things)
                AnimateUnlock(thing);
        }
        await StartIdleActivity(Token);
    }

    static void AnimateUnlock(Node thing)
    {
        var size = thing.Transform.LocalScale;
        thing.ActiveSelf = true;
        thing.Transform.LocalScale = size * .01f;
        _ = thing.ScaleTo(size, UnlockTime).Ease(Ease.OutBack).Link(thing);
    }
}
