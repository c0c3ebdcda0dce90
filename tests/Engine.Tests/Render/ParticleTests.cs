using System.Numerics;

namespace Engine.Tests;

public sealed class ParticleTests : IDisposable
{
    readonly Runtime _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Rate_bursts_delay_and_lifetime_count_exactly()
    {
        var smoke = Add(new()
        {
            Duration = 1, StartDelay = .5f, Rate = 10, Lifetime = 10, Bursts = [new(.2f, 5, Cycles: 2, Interval: .1f)],
        });
        _game.Step(.45);
        Assert.Equal(0, smoke.Count);
        _game.Step(.3);
        Assert.Equal(7, smoke.Count);
        _game.Step(5);
        Assert.Equal(20, smoke.Count);
        Assert.False(smoke.IsEmitting);
        Assert.True(smoke.IsAlive);
        _game.Step(6);
        Assert.False(smoke.IsAlive);
    }

    [Fact]
    public void A_loop_plays_on_until_it_is_stopped_with_all_below()
    {
        var fire = new ParticleSystem { Loop = true, Duration = .5f, Rate = 20, Lifetime = .4f };
        var sparks = new ParticleSystem { Loop = true, Duration = .5f, Rate = 20, Lifetime = .4f };
        _game.Scenes.Active.Add(new Node("fire") { fire, new Node("sparks") { sparks } });
        _game.Play(3);
        Assert.InRange(sparks.Count, 7, 9);

        fire.Stop();
        Assert.True(fire.IsAlive);
        _game.Play(.5);
        Assert.False(fire.IsAlive);
        Assert.Equal(0, sparks.Count);
    }

    [Fact]
    public void A_seed_repeats_the_effect()
    {
        Assert.Equal(Corners(), Corners());

        Vector3[] Corners()
        {
            var dust = Add(new() { Seed = 7, Rate = 30, StartSpeed = (1, 5), InWorldSpace = true });
            dust.Simulate(.5f);
            var batch = new QuadBatch();
            dust.Draw(batch, Lens.Default.At(new(0, 0, 50), Quaternion.Identity, 1));
            return [.. batch.Corners.ToArray().Select(corner => corner.Position)];
        }
    }

    ParticleSystem Add(ParticleSystem system)
    {
        _game.Scenes.Active.Add(new Node("effect") { system });
        return system;
    }
}
