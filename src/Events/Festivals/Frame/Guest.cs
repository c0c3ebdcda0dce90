namespace Events;

/// <summary>Somebody on the stage of a festival, who cheers with the player.</summary>
sealed class Guest
{
    readonly Animator _body;

    /// <param name="habit">What he does all evening: a trigger of a person's animator.</param>
    /// <param name="isEating">He eats a sausage from a fork instead.</param>
    public Guest(PersonLook look, Emotion mood, string habit = "Idle", bool isEating = false)
    {
        Person = new(look.Name) { new Animator(People.Controller), new Figure(look, fine: true).Build(), new FaceEmotionController(), new BlinkController() };
        Person.Require<FaceEmotionController>().SetEmotionImmediate(mood.Id);
        _body = Person.Require<Animator>();
        Person.Add(new Habit(isEating ? "EatPie" : habit, 6));
        if (isEating)
            Person.Find(Physique.Hand(-1))!.Add(Stages.Model("sausage fork", Fork).Placed().At(0, -.06f, .02f).Turned(0, -70));
    }

    public Node Person { get; }

    public void Hop() => _body.SetTrigger("Cheer");
    public void Serve() => _body.SetTrigger("Serve");

    static void Fork(MeshBuilder mesh)
    {
        mesh.Tube([new(0, -.12f, 0), new(0, .24f, 0)], .015f, Finish.Satin(0xDCE4F2), sides: 8);
        using (mesh.At(0, .33f, .02f, roll: 74))
            GrillModel.Sausage(mesh, default, .42f, 0);
    }
}
