namespace Events;

/// <summary>People who wait one behind the other. After their turn they are the last again.</summary>
/// <param name="places">The front first.</param>
sealed class WaitingLine(IEnumerable<SceneCharacter> people, IEnumerable<Pose> places)
{
    readonly List<SceneCharacter> _people = [.. people];
    readonly Pose[] _places = [.. places];

    public SceneCharacter Next()
    {
        var next = _people[0];
        _people.RemoveAt(0);
        _people.Add(next);
        return next;
    }

    /// <summary>Everybody in the line closes up.</summary>
    public void MoveUp(CancellationToken token)
    {
        foreach (var (place, person) in _people.Where(person => person.Node.ActiveSelf).Index())
            person.StrollTo(_places[place], token).Detach();
    }
}
