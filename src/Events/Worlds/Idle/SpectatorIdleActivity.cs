namespace Events;

/// <summary>There is something to see, and everybody finds a place for it.</summary>
/// <param name="entrance">From where they come.</param>
sealed class SpectatorIdleActivity(StationType business, IReadOnlyList<PersonLook> spectators, Pose entrance, IReadOnlyList<Pose> seats)
    : LevelEventIdleActivity(business)
{
    /// <summary>Seconds until the next one sees it in another way.</summary>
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
