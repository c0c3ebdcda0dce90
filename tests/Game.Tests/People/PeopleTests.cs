using System.Numerics;

namespace Game.Tests;

public sealed class PeopleTests : IDisposable
{
    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    Node Add(PersonLook look) => _game.Scenes.Active.Add(People.Make(look));

    [Fact]
    public void Walking_feet_dont_slide()
    {
        var person = Add(Cast.Gus);
        var feet = new[] { "left foot", "right foot" }.Select(name => person.Find(name)!.Transform).ToArray();
        person.Get<Animator>()!.SetTrigger("Walk");
        _game.Play(1);

        const float frame = 1 / 60f;
        Vector3[] Balls() => [.. feet.Select(foot => foot.ToWorld(new(0, -Physique.Ankle, -Physique.Ball)))];
        var (slips, before) = (new List<float>(), Balls());
        for (var i = 0; i < 120; i++)
        {
            person.Transform.Position += person.Transform.Forward * People.WalkingSpeed * frame;
            _game.Step(frame);
            var now = Balls();
            var standing = now[0].Y < now[1].Y ? 0 : 1;
            slips.Add(MathF.Abs(now[standing].Z - before[standing].Z) / frame);
            before = now;
        }
        slips.Sort();
        Assert.InRange(slips[slips.Count * 3 / 4], 0, .2f);
    }

    [Fact]
    public void Every_request_is_answered_by_a_movement()
    {
        var animator = Add(Cast.June).Get<Animator>()!;
        foreach (var trigger in animator.Parameters.Where(parameter => parameter.Kind == ParameterKind.Trigger))
        {
            animator.SetTrigger(trigger.Name);
            _game.Step();
            Assert.Equal(0, animator.Get(trigger.Name));
        }
    }

    [Fact]
    public void A_crowd_is_cheap_to_draw()
    {
        var people = Crowd.Drivers.Concat(Crowd.Workers(Color.White)).Select(Add).ToArray();
        var meshes = people.SelectMany(person => person.All<MeshRenderer>()).Select(part => part.Mesh).OfType<Mesh>().ToArray();

        Assert.InRange(meshes.Sum(mesh => mesh.Indices.Length / 3) / people.Length, 300, 1200);
        Assert.InRange(meshes.Distinct().Count(), 10, meshes.Length / 4);
    }
}
