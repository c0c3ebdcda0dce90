using System.Numerics;
using static Game.ObjectAnimation;

namespace Game.Tests;

public sealed class ObjectAnimatorTests
{
    [Fact]
    public void A_show_hides_its_things_brings_each_at_its_time_and_can_be_played_again()
    {
        using var game = new Runtime(seed: 1);
        var (house, pool, flag) = (new Node("house"), new MeshRenderer(), new Node("flag"));
        var hoist = new ClipPlayer(new Clip(new("flag"), "hoist", .5f) { ["flag"] = new() { Y = Curve.Through([(0, 0), (.5f, 2)]) } });
        Node[] things = [house, new("pool") { pool }, new("mast") { hoist, flag }];
        house.Transform.LocalPosition = new(1, 2, 3);
        game.Scenes.Active.Add(new Node("park") { things[0], things[1], things[2] });
        var show = new ObjectAnimator(FallWithBounce(house).After(.5f), MaterialFade(pool, .3f, fadesIn: true).After(.5f), AnimationClip(hoist, hides: true).After(.5f));

        for (var time = 0; time < 2; time++)
        {
            show.Play(default).Detach();
            game.Play(.25);
            for (var begun = 0; begun <= things.Length; begun++, game.Play(.5))
                Assert.Equal(things[..begun], things.Where(thing => thing.ActiveSelf));

            Assert.Equal((new Vector3(1, 2, 3), Vector3.One), (house.Transform.LocalPosition, house.Transform.LocalScale));
            Assert.Equal((1, 2), (pool.Material.GetColor("_BaseColor").A, flag.Transform.LocalPosition.Y));
        }
    }
}
