namespace Events;

static class Stroll
{
    /// <summary>Ends on arrival. Whoever is sent elsewhere meanwhile goes there, and arrives there.</summary>
    public static Task StrollTo(this SceneCharacter person, Pose place, CancellationToken token) =>
        person.CharacterInfo.GoTo(place.Position, place.Position + place.Forward, token);
}
