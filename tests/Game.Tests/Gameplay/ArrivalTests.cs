using System.Numerics;

namespace Game.Tests;

public sealed class ArrivalTests : IDisposable
{
    const float Wait = 1;

    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>Every place from the second state on has an opening of its own.</summary>
    public static TheoryData<int> Places => [.. Enumerable.Range(Campaign.LevelsInState, Campaign.Levels.Count - Campaign.LevelsInState)];

    [Theory, MemberData(nameof(Places))]
    public void All_that_arrives_is_soon_where_the_plan_says(int place)
    {
        var things = Enter(place, out var level);
        Arrival.PlayAll(level, Wait);
        Assert.Contains(things, thing => !IsInPlace(thing));

        Play(Wait + 4);
        Assert.All(things, thing => Assert.True(IsInPlace(thing), thing.Node.Name));
        Assert.Equal(0, _game.Tweens.Count);
    }

    [Fact]
    public void A_tap_puts_everything_in_its_place_but_not_while_the_sign_hides_it()
    {
        var things = Enter(16, out var level);
        var hand = new Hand();
        _game.Input.Source = hand;
        Arrival.PlayAll(level, Wait);
        Tap();
        Assert.Contains(things, thing => !IsInPlace(thing));

        Play(Wait);
        Tap();
        Assert.All(things, thing => Assert.True(IsInPlace(thing), thing.Node.Name));

        void Tap()
        {
            hand.Press(new(10, 10));
            _game.Step(.02);
            hand.Release();
            _game.Step(.02);
        }
    }

    (Node Node, Matrix4x4 Place)[] Enter(int place, out Level level)
    {
        level = LevelBuilder.Build(Campaign.Levels[place]);
        _game.Scenes.Active.Add(level.Node);
        _game.Step();
        return [.. level.Node.All<Arrival>().Select(thing => (thing.Node, thing.Transform.WorldMatrix))];
    }

    void Play(float seconds)
    {
        for (var time = 0f; time < seconds; time += .05f)
            _game.Step(.05);
    }

    static bool IsInPlace((Node Node, Matrix4x4 Place) thing) => thing.Node.ActiveSelf && new[] { Vector3.Zero, Vector3.One }
        .All(point => Vector3.Distance(Vector3.Transform(point, thing.Place), Vector3.Transform(point, thing.Node.Transform.WorldMatrix)) < .001f);
}
