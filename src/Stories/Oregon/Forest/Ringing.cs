namespace Stories;

/// <summary>Several phones whistle the same four notes, until the result is disposed.</summary>
sealed class Ringing : IDisposable
{
    readonly List<IDisposable> _bubbles = [];

    public Ringing(Studio studio, params IReadOnlyList<SceneCharacter> people)
    {
        studio.Sounds.Play(Effects.NobodyCalls, people[0].Transform.Position);
        foreach (var person in people)
        {
            person.Act("TalkOnPhone");
            if (studio.Bubbles.Show(person.DialoguePoint, new(Icon: Icon.Phone)) is { } bubble)
                _bubbles.Add(bubble);
        }
    }

    public void Dispose() => _bubbles.ForEach(bubble => bubble.Dispose());
}
