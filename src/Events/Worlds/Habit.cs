namespace Events;

/// <summary>What somebody who lives in one of the worlds does there all day.</summary>
/// <param name="movement">A trigger of the animator.</param>
/// <param name="pause">Seconds until he does it again. A movement that never ends needs none.</param>
sealed class Habit(string movement, float pause) : Component
{
    float _wait;

    public static Node Of(PersonLook look, string movement, float pause = float.PositiveInfinity)
    {
        var person = People.Make(look);
        person.Add(new Habit(movement, pause));
        return person;
    }

    /// <summary>Whoever was out of sight has forgotten what he did.</summary>
    protected override void OnEnable() => _wait = 0;

    protected override void OnUpdate()
    {
        if ((_wait -= Delta) > 0)
            return;
        _wait = pause;
        Node.Require<Animator>().SetTrigger(movement);
    }
}
