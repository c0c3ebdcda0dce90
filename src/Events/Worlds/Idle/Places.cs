namespace Events;

/// <summary>Places that people change, none for two of them as long as there are enough.</summary>
sealed class Places(IEnumerable<Pose> places)
{
    readonly Pose[] _places = [.. places];
    readonly Dictionary<SceneCharacter, Pose> _taken = [];

    /// <summary>Any free place. The one that he has is free, too.</summary>
    public Pose Take(SceneCharacter person)
    {
        _taken.Remove(person);
        var free = _places.Where(place => !_taken.ContainsValue(place)).ToList();
        return _taken[person] = (free.Count > 0 ? free : [.. _places]).RandomElement();
    }
}
