using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>The car wash takes off everything.</summary>
static class ShrunkenTruck
{
    /// <summary>What is left of the truck.</summary>
    const float Small = .22f;

    public static void Play(Film film)
    {
        film.Sky = new(0x3FA7F4, 0xCFF3FF);
        film.Roadside(Land.California, 14);
        film.Place(Buildings.CarWash);
        var rusty = film.Place(Cast.Rusty, 2.2f, 3.6f, 200);
        rusty.Feel(Mood.Happy);
        var truck = film.Place(Cars.Truck, 0, -12, 2, 90, Lot.Floor);
        // All dust and no colour.
        truck.Require<MeshRenderer>().Tint = Color.Hex(0x8A6F52);
        film.At(0, truck.MoveLocalXTo(-1.2f, 1.3f).Ease(Ease.OutQuad));
        film.Look(0, new(new(-.3f, 4.2f, 2), 7.2f, 0, 8));
        film.Say(.3, 1);

        var random = new Random(3);
        for (var i = 0; i < 70; i++)
        {
            var size = .45f + random.NextSingle() * .6f;
            var mesh = new MeshBuilder { CloseUp = true }.Ball(default, Vector3.One, Satin(i % 5 == 0 ? 0xD6F2FF : 0xFFFFFF), 2).Build("foam");
            var foam = film.Place(mesh, -1.4f + (random.NextSingle() - .5f) * 5.6f, 2 + (random.NextSingle() - .3f) * 2.4f, y: random.NextSingle() * 3);
            foam.Require<MeshRenderer>().Moves = true;
            foam.Transform.LocalScale = default;
            film.At(1.3 + random.NextDouble() * .7, foam.ScaleTo(size, .35f).Ease(Ease.OutBack));
            film.At(3.3 + random.NextDouble() * .8, foam.ScaleTo(0, .2f).Ease(Ease.InQuad));
        }
        film.Sound(1.3, Effects.Water);
        // It shrinks before it goes, since the foam doesn't hide all of it in a wide window.
        film.At(2.3, truck.ScaleTo(Small, .5f).Ease(Ease.InQuad));
        film.Remove(2.8, truck);
        var toy = film.Place(Cars.Truck, 0, -.1f, 3.4f, 90, Lot.Floor, Small);
        toy.ActiveSelf = false;
        film.At(2.8, () => toy.ActiveSelf = true);
        film.Hush(3.8);
        film.Look(3.9, new(new(1.1f, 1.35f, 3.4f), 3.5f, 0, 12), .6f);
        film.At(4.2, () => rusty.Feel(Mood.Surprised));
        film.At(4.2, () => rusty.Do("Surprising1"));
        film.Say(4.2, 2);
        film.At(4.4, toy.MoveLocalXTo(.9f, .9f).Ease(Ease.OutQuad));
        film.Sound(5.4, Effects.Horn);
        film.At(5.4, toy.PunchScale(.08f, .4f));
    }
}
