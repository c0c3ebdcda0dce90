namespace Gallery;

/// <summary>People who keep still for their portrait.</summary>
static class Film
{
    public static readonly Kit Kit = new();

    public static readonly Stance Stand = new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };

    /// <summary>Somebody in close-up, who looks to -Z.</summary>
    public static Node Posed(PersonLook look, Emotion mood, Stance stance, params (string Name, float Weight)[] more)
    {
        var emotions = new FaceEmotionController();
        var person = new Node(look.Name) { emotions, new Figure(look, fine: true).Build() };
        Actor.Play("pose", 1, true, _ => stance).Freeze(person, 0);
        foreach (var part in person.All<MeshRenderer>())
            part.Moves = false;
        emotions.SetEmotionImmediate(mood.Id);
        foreach (var face in person.All<FaceShapes>())
            foreach (var (name, weight) in more)
                face[face.IndexOf(name)] = weight;
        return person;
    }
}
