namespace Game;

/// <summary>An animal that trots to where a scene sends it, its legs as quick as it is.</summary>
public sealed class AnimalAI(NavAgent agent, Animator animator) : Component
{
    const float Speed = 3;

    /// <param name="figure">Its animator knows the number "Speed", in metres per second.</param>
    public static AnimalAI Make(Node figure)
    {
        var agent = new NavAgent { Speed = Speed, Acceleration = 4 * Speed };
        var animal = new AnimalAI(agent, figure.Require<Animator>());
        figure.Add(agent);
        figure.Add(animal);
        return animal;
    }

    /// <summary>Ends when it is there.</summary>
    public Task Move(System.Numerics.Vector3 waypoint) => agent.Walk(waypoint, Token);

    protected override void OnUpdate() => animator.SetFloat("Speed", agent.Velocity.Length());
}
