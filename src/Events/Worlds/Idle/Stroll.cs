namespace Events;

static class Stroll
{
    /// <summary>Ends on arrival. A person who is sent elsewhere on the way goes there, and ends both walks there.</summary>
    public static Task StrollTo(this SceneCharacter person, Pose place, CancellationToken token) =>
        person.CharacterInfo.GoTo(place.Position, place.Position + place.Forward, token);
}
