namespace Events;

/// <summary>People find places from which they watch something.</summary>
/// <param name="entrance">Where the people come from.</param>
sealed class SpectatorIdleActivity(StationType business, IReadOnlyList<PersonLook> spectators, Pose entrance, IReadOnlyList<Pose> seats)
    : LevelEventIdleActivity(business)
{
    /// <summary>Seconds until one of them watches with another movement.</summary>
    const float MinTime = 5, MaxTime = 15;

    protected override async Task StartIdleActivity(CancellationToken token)
    {
        var places = new Places(ToWorld(seats));
        SceneCharacter[] people = [.. spectators.Select(look => Add(look, entrance))];
        await Task.WhenAll(people.Select(Sit));
        for (var turns = new Turns(people);;)
        {
            await Wait.Seconds(Runtime.Current.Random.Range(MinTime, MaxTime), token);
            Watch(turns.Next());
        }

        async Task Sit(SceneCharacter person)
        {
            await person.StrollTo(places.Take(person), token);
            Watch(person);
        }
    }

    static void Watch(SceneCharacter person) => Act(person, "Spectate", ways: 3);
}
