using System.Numerics;
using Robot;

namespace Events.Tests;

public sealed class IdleActivityTests
{
    [Theory, InlineData("tanks_playground", 8), InlineData("star_city", 5), InlineData("swamp", 4), InlineData("event_harbor", 5), InlineData("gem_quarry", 4)]
    public void People_with_time_come_once_a_business_is_open_and_everybody_has_a_turn(string world, int people)
    {
        using var errors = new ErrorLog();
        using var drill = new BusinessDrill(WorldTrafficTests.Worlds[world], dressed: true);
        drill.Game.Play(2);
        Assert.Empty(People(drill));

        drill.OpenAll(level: 1, workers: 0, visitors: 0);
        drill.Game.Play(.1);
        var (places, busy) = (People(drill).ToDictionary(person => person, person => person.Transform.Position), new HashSet<SceneCharacter>());
        for (var second = 0; second < 150; second++)
        {
            drill.Game.Play(1);
            busy.UnionWith(places.Keys.Where(person => Vector3.Distance(person.Transform.Position, places[person]) > 1));
        }

        Assert.Equal(people, busy.Count);
        Assert.Empty(errors.Errors);
    }

    [Fact]
    public void Who_gets_on_the_wheel_gets_off_again()
    {
        using var drill = new BusinessDrill(Swamp.Plan, dressed: true);
        drill.OpenAll(level: 1, workers: 0, visitors: 0);
        drill.Game.Play(1);
        var guests = People(drill);

        for (var round = 0; round < 2; round++)
        {
            Patience.Until(() => guests.All(guest => !guest.Node.ActiveSelf), () => drill.Game.Play(1), 90);
            Patience.Until(() => guests.All(guest => guest.Node.ActiveSelf), () => drill.Game.Play(1), 150);
        }
    }

    /// <summary>Models are kept for each look, as long as the game is open.</summary>
    [Fact]
    public void The_staff_of_a_world_looks_the_same_on_each_visit() =>
        Assert.All(WorldTrafficTests.Worlds.Values, world => Assert.Equal(world.Workers(Color.White), world.Workers(Color.White)));

    static SceneCharacter[] People(BusinessDrill drill) => [.. drill.Level.Node.All<SceneCharacter>()];
}
