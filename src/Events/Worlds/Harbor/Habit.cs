namespace Events;

/// <summary>What somebody does all night.</summary>
/// <param name="movement">A trigger of the animator.</param>
sealed class Habit(string movement) : Component
{
    protected override void OnStart() => Node.Require<Animator>().SetTrigger(movement);

    public static Node Of(PersonLook look, string movement)
    {
        var person = People.Make(look);
        person.Add(new Habit(movement));
        return person;
    }
}
