namespace Events;

/// <summary>Everybody has a turn before anybody has a second one, and nobody has two in a row.</summary>
sealed class Turns(IReadOnlyList<SceneCharacter> people)
{
    readonly List<SceneCharacter> _waiting = [];
    SceneCharacter? _last;

    public SceneCharacter Next()
    {
        if (_waiting.Count == 0)
            _waiting.AddRange(people);
        var next = _waiting.FindAll(person => person != _last || _waiting.Count == 1).RandomElement()!;
        _waiting.Remove(next);
        return _last = next;
    }
}
