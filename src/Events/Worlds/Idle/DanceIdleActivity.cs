namespace Events;

/// <summary>A DJ plays, the others dance, and now and then all dancers change places.</summary>
/// <param name="places">More than there are dancers.</param>
sealed class DanceIdleActivity(StationType business, PersonLook dj, Pose desk, IReadOnlyList<PersonLook> dancers, IReadOnlyList<Pose> places)
    : LevelEventIdleActivity(business)
{
    /// <summary>Seconds in one place.</summary>
    const double Song = 20;

    protected override async Task StartIdleActivity(CancellationToken token)
    {
        Add(dj, desk).Act("DJ");
        var floor = new Places(ToWorld(places));
        SceneCharacter[] people = [.. dancers.Select((look, number) => Add(look, places[number]))];
        while (true)
        {
            foreach (var dancer in people)
                GoDancing(dancer, floor.Take(dancer), token).Detach();
            await Wait.Seconds(Song, token);
        }
    }

    static async Task GoDancing(SceneCharacter dancer, Pose place, CancellationToken token)
    {
        await dancer.StrollTo(place, token);
        Act(dancer, "Dance", ways: 3);
    }
}
