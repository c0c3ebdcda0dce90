namespace Events;

/// <summary>Places for people who move from one to another. As long as there are enough, no two share one.</summary>
sealed class Places(IEnumerable<Pose> places)
{
    readonly Pose[] _places = [.. places];
    readonly Dictionary<SceneCharacter, Pose> _taken = [];

    /// <summary>Any free place. The one that the person leaves counts as free, too.</summary>
    public Pose Take(SceneCharacter person)
    {
        _taken.Remove(person);
        var free = _places.Where(place => !_taken.ContainsValue(place)).ToList();
        return _taken[person] = (free.Count > 0 ? free : [.. _places]).RandomElement();
    }
}
