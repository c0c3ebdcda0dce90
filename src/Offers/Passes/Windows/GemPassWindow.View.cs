using System.Numerics;

namespace Offers;

partial class GemPassWindow
{
    const uint Navy = 0x123C8A;
    const float SceneTop = 330, SceneHeight = 1420, Metre = 200;

    ModelView _street;
    Node _dials;

    protected override Node Build(Kit kit)
    {
        var turner = People.MakeCloseUp(Cast.Turner);
        turner.Transform.SetPose(new(-.56f, 0, -1.7f), Rotations.Yaw(166));
        turner.Transform.LocalScale = new(2.15f);
        turner.Require<FaceEmotionController>().SetEmotionImmediate(Cast.Turner.Mood.Id);
        var scene = new Node("kerb")
        {
            PayingMeter.Pavement.Placed(), PayingMeter.Blue.Placed(-2.08f, 0, -.1f, .86f, 8), PayingMeter.Golden.Placed(1.56f, 0, 0, 1.08f, -6),
            PayingMeter.HeapOf(.7f).Placed(-2.08f, 0, .62f), PayingMeter.HeapOf(1.38f).Placed(1.56f, 0, .5f, 1.05f), turner,
        };
        _street = kit.Stage(scene, Poster.Width, SceneHeight, new(0, 2.6f, 0), Poster.Width / Metre, 9, 0, 14, Noon).Posing(turner, "Thinking").At(Corner.Top, 0, -SceneTop);
        return kit.Poster(new("gem_pass_title", "gem_pass_joke", Navy), MainStreet.Picture,
            _street, _dials = Node.Ui("dials").Sized(Poster.Width, SceneTop + SceneHeight).At(Corner.Top), kit.Effect(Ambience.Twinkles(new(1000, 500))).At(Corner.Top, 0, -1100).Free(),
            kit.PassCard(_passes.GemWeek, isBest: false).At(Corner.BottomLeft, 36, 60),
            kit.PassCard(_passes.GemMonth, isBest: true).At(Corner.BottomRight, -36, 60));
    }

    /// <summary>The ring fills up, day by day.</summary>
    void ShowDials()
    {
        var kit = new Kit();
        _dials.DestroyChildren();
        foreach (var (pass, x, scale, size) in new[] { (_passes.GemWeek, -2.08f, .86f, 300f), (_passes.GemMonth, 1.56f, 1.08f, 380f) })
        {
            var place = _street.Seen(new Vector3(x, 0, 0) + PayingMeter.Face * scale);
            _dials.Add(PassDial.Build(kit, pass, pass.IsRunning ? Math.Max(0, pass.Days - pass.DaysLeft.CurrentValue) : 0, size)
                .At(Corner.Top, Corner.Center, place.X, -(SceneTop + SceneHeight / 2 - place.Y)));
        }
    }

    internal static Lighting Noon => Lighting.Display with
    {
        ToSun = new(-.5f, .9f, .9f), Sun = new Vector3(1, .95f, .82f) * 2.9f, Sky = new Vector3(.66f, .82f, 1) * .9f, Bounce = new Vector3(1, .86f, .7f) * .5f,
        Surfaces = new(.9f), Rim = .6f,
    };
}
