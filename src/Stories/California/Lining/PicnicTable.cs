using System.Numerics;

namespace Stories;

/// <summary>Sets the last picture of the story: it has stopped raining, and nobody hurries.</summary>
static class PicnicTable
{
    /// <returns>The part of the level that the camera sees.</returns>
    public static Vista Set(Stage stage)
    {
        var view = stage.Vista(12.5f, 22, yaw: 4);
        view.Put(Picnic.Stars.Standing(), 0, -130);
        view.Put(Picnic.Line.Standing(), 0, -.3f, height: 1.08f);
        foreach (var (page, x, y, roll) in Pages.All)
            view.Put(page.ToModel(), x, -.26f, height: y).Transform.LocalRotation *= Rotations.Euler(0, 0, roll);
        view.Put(Picnic.Table.ToModel(), 0, 1.15f);
        view.Put(Picnic.OpenHat.Standing(), -.16f, 1.2f, 8, .8f, 1.08f).Transform.LocalRotation *= Rotations.Euler(-17, 0);
        view.Put(Pancakes.Stack.Still.Standing(), .98f, 1.15f, size: .092f, height: 1);
        view.Put(Picnic.Scissors.Standing(), -1, 1.5f, height: 1.14f).Transform.LocalRotation *= Rotations.Euler(-80, 0, 40);
        view.Put(Picnic.Lantern.Standing(), .44f, .75f, size: 1.15f, height: 1);

        stage.Girl.Carry(null);
        stage.Girl.TeleportTo(view.Mark(-.94f, 0, 172));
        stage.Girl.Act("CoolPose");
        stage.Hero.TeleportTo(view.Mark(.98f, 0, 190));
        stage.Hero.Act("EatPie");
        // They stand as on the old photo: one digs, one points.
        var (rusty, conrad) = (stage.Add(Cast.Rusty), stage.Add(Cast.Conrad));
        rusty.TeleportTo(view.Mark(-.5f, -11, 110));
        rusty.Act("Dig");
        conrad.TeleportTo(view.Mark(.85f, -11.4f, 262));
        conrad.Act("Point");
        return view;
    }

    public static Lighting Evening(Lighting day) => day with
    {
        ToSun = new(-.7f, .62f, 1), Sun = new Vector3(1, .74f, .5f) * 2.3f, Sky = new Vector3(.5f, .46f, 1) * .8f, Bounce = new Vector3(1, .5f, .42f) * .5f, Rim = .7f,
        Haze = new Vector3(.2f, .13f, .42f), HazeAmount = .6f, HazeStart = 16, HazeEnd = 80, HazeFits = null,
        Heaven = [Color.Hex(0x24286C), Color.Hex(0x4A3488), Color.Hex(0x9A4888), Color.Hex(0xF08060), Color.Hex(0xFFB870), Color.Hex(0xFFB870)],
    };
}
