using System.Numerics;
using LiveOps;

namespace Events;

/// <summary>An offer for players of a game: one of the raccoons sells it over a counter that fits the game.</summary>
public sealed class CounterPopup : OfferPopup
{
    const float Height = 690, Across = 8.6f, Ledge = -1.15f, Middle = 1.35f;

    /// <summary>Metres between two goods, which have all the room that they need, and on which more of them stand together.</summary>
    const float Apart = 3, Room = 5.1f;

    /// <summary>Masks the picture with the round corners of the frame.</summary>
    static readonly Lazy<Texture> Pane = new(() => Texture.Draw("pane", (int)Kit.PopupInside, (int)Height,
        canvas => canvas.Fill(Shape.Box(0, 0, Kit.PopupInside, Height, Surfaces.PopupRadius - Surfaces.PopupRim), 0xFFFFFF)));

    static readonly Vector3 Seller = new(-2.75f, .25f, 0);

    CounterOffers _offers;
    RaccoonHead _head;
    Node _stage;
    Label _title;

    /// <summary>Canvas units of a metre.</summary>
    static float Metre => Kit.PopupInside / Across;

    void Construct(CounterOffers offers) => _offers = offers;

    protected override Node Build(Kit kit)
    {
        _title = kit.Text("", Letters.Title(104, 0));
        var window = Node.Ui("window").Fill().With(_stage = Node.Ui("stage").Fill());
        window.Add(new Mask { Shape = Pane.Value });
        return kit.StagePopup(_title, Height, Node.Ui("stand").Fill().With(
            window, _title.Sized(640, 120).At(Corner.Top, 148, -24), kit.OfferTimer().At(Corner.TopLeft, 26, -26))).ClosedByBackdrop();
    }

    protected override void Show(Kit kit, OfferState offer)
    {
        var (stand, bundle) = (_offers.StandOf(offer), offer.BundleStates[0]);
        (_title.Text, _title.Style) = (stand.Title.Localized(), Letters.Title(104, stand.Ink));
        var (scene, rewards) = (new Node("stand") { stand.Wall(), Counter(stand), Salesman(stand) }, OffersService.GetRewards(bundle));
        var (front, from) = (Node.Ui("goods").Fill(), new Node[rewards.Length]);
        var step = rewards.Length > 2 ? Room / rewards.Length : Apart;
        var (size, width) = (Math.Min(1, step / 2.2f), Math.Min(340, step * Metre));
        for (var i = 0; i < rewards.Length; i++)
        {
            var (look, x) = (RewardLooks.Of(rewards[i]), Middle + (i - (rewards.Length - 1) / 2f) * step);
            if (StandGoods.Make(rewards[i]) is { } thing)
            {
                thing.Transform.LocalScale *= size;
                scene.Add(PutDown(thing, new(x, Ledge, .9f), i));
            }
            else
                front.Add(kit.Icon(look.Icon, 270 * size).At(Corner.Center, x * Metre, (Ledge + .95f * size) * Metre));
            front.Add(Node.Ui("tap").Sized(width, 320).At(Corner.Center, x * Metre, (Ledge + .9f) * Metre).Telling(rewards[i]));
            front.Add(from[i] = kit.AmountOf(rewards[i], Letters.Title(76 * size, 0x1B2545)).Sized(width, 90).At(Corner.Center, x * Metre, (Ledge + .02f) * Metre));
        }
        var price = kit.BundleButton(Look.Green);
        price.Bind(bundle, from);
        _stage.Add(Make("scene", new ModelView(scene) { Pitch = 3, FieldOfView = 12, Width = Across, Lighting = Lighting.Display with { Surfaces = new(.9f), Rim = .5f }, IsLively = true }).Fill(),
            front, kit.Text("game_leftovers", Letters.Outlined(42)).Sized(480, 60).At(Corner.BottomLeft, 56, 50), price.Sized(460, 128).At(Corner.BottomRight, -70, 20));
    }

    /// <summary>Drops the goods onto the counter, one after the other.</summary>
    static Node PutDown(Node thing, Vector3 place, int turn)
    {
        thing.Transform.LocalPosition = place;
        thing.MoveLocalTo(place, .3f).From(place + new Vector3(0, 3.4f, 0)).Ease(Ease.InQuad).Delay(.35f + turn * .18f).Unscaled().Link(thing);
        return thing;
    }

    /// <summary>The raccoon behind the counter, whose head comes up over its edge.</summary>
    Node Salesman(Stand stand)
    {
        var head = new Node("head") { (_head = new(default, 0)), Stages.Model($"{stand.Title} head", stand.Head).Placed() };
        head.Transform.LocalPosition = Seller;
        head.MoveLocalTo(Seller, .45f).From(Seller - new Vector3(0, 3, 0)).Ease(Ease.OutBack).Delay(.15f).Unscaled().Link(head);
        return new("salesman")
        {
            head,
            Stages.Model("salesman behind a counter", mesh =>
            {
                using (mesh.At(Seller.X, Seller.Y - .7f, -.3f, scale: 1.1f))
                    Raccoons.Body(mesh, 2.4f);
                foreach (var side in new[] { -1, 1 })
                    using (mesh.At(Seller.X + side * 1.05f, Ledge + .02f, 1.7f, scale: .85f))
                        Raccoons.Paw(mesh);
            }).Placed(),
        };
    }

    protected override void Refresh() => _head.Nod();

    static Node Counter(Stand stand) => Stages.Model($"{stand.Title} counter", mesh =>
    {
        mesh.Box(new(0, Ledge - .26f, .9f), new(10, .26f, 1.6f), stand.Board, .07f).Box(new(0, -4, .9f), new(10, 4 + Ledge - .26f, 1.3f), stand.Front);
        for (var seam = -3; seam <= 3; seam++)
            mesh.Box(new(seam * 1.45f, -4, 1.56f), new(.13f, 4 + Ledge - .26f, .06f), stand.Seams, .01f);
    }).Placed();
}
