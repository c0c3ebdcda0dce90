namespace Art;

/// <summary>Makes people who can do everything that people do.</summary>
public static class People
{
    /// <summary>Metres a second at which feet don't slide while "WalkSpeed" is 1.</summary>
    public static float WalkingSpeed => Move.Walking.Speed;

    /// <summary>The same for whoever runs.</summary>
    public static float RunningSpeed => Move.Running.Speed;

    /// <summary>All that a person can be asked to do.</summary>
    public static AnimatorController Controller => PersonController.Shared;

    /// <summary>For the level: cheap to draw by the dozen.</summary>
    /// <param name="hasMoods">For the few whom a scene's camera comes close to.</param>
    public static Node Make(PersonLook look, bool hasMoods = false)
    {
        var person = hasMoods
            ? MakeCloseUp(look)
            : new Node(look.Name) { new Animator(PersonController.Shared), new Figure(look, fine: false).Build(), new ToolBelt() };
        person.Add(new GroundShadow { Box = new(new(-.3f, 0, -.26f), new(.3f, 1.55f, .26f)) });
        person.Transform.LocalScale = new(Physique.Scale);
        return person;
    }

    /// <summary>For dialogues and portraits: with a face that has moods, blinks and speaks.</summary>
    public static Node MakeCloseUp(PersonLook look) => new(look.Name)
    {
        new Animator(PersonController.Shared), new Figure(look, fine: true).Build(),
        new FaceEmotionController(), new BlinkController(), new SpeakController(), new ToolBelt(),
    };
}
