namespace Game;

partial class Kit
{
    /// <summary>A moving person, seen from hat to hips, who stands behind the lower edge of a window's head.</summary>
    public Node Person(PersonLook look, string gesture)
    {
        var person = People.MakeCloseUp(look);
        person.Transform.LocalRotation = Rotations.Yaw(172);
        person.Require<FaceEmotionController>().SetEmotionImmediate(look.Mood.Id);
        var view = Make(look.Name,
            new ModelView(person) { Lighting = Lighting.Portrait, Middle = new(0, 1.34f, 0), Width = 1.58f, Pitch = 3, FieldOfView = 20 });
        view.Node.Add(new Gesture(person.Require<Animator>(), gesture));
        return BehindHead(view);
    }

    /// <summary>A square picture that stands behind the line below a window's head, and breaks out of it.</summary>
    public Node BehindHead(ModelView view)
    {
        const float size = 640, belowHead = 44;
        return Node.Ui("behind the head").Sized(size, size + belowHead).With(view.Fill(new(0, 0, 0, belowHead)));
    }
}

/// <summary>Repeats a gesture from time to time.</summary>
sealed class Gesture(Animator person, string name) : Component
{
    const double Pause = 4;

    protected override void OnEnable() => Repeat().Detach();

    async Task Repeat()
    {
        await Wait.UnscaledSeconds(.4, Token);
        while (IsRunning)
        {
            person.SetTrigger(name);
            await Wait.UnscaledSeconds(Pause, Token);
        }
    }
}
