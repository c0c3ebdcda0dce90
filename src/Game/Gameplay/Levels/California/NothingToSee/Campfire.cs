namespace Game;

/// <summary>A fire in the dark woods. It is cold until the player buys it, for somebody has forgotten the matches.</summary>
static class Campfire
{
    public static readonly Prop Cold = new("cold fire", mesh =>
    {
        Timber.Logs(3, 2.4f).AddTo(mesh, 0, 0, 20, .8f);
        mesh.Person(Friends.Member(1), Move.Sit, -2.2f, .4f, 110, -.3f).Person(Friends.Member(3), Move.Think, 2, 1, 240);
    });

    public static readonly Prop Lit = new("bonfire", mesh =>
    {
        Camp.Fire.AddTo(mesh, 0, 0, 0, 1.9f);
        foreach (var (x, turn) in new[] { (-4.2f, 80), (4.2f, 100) })
            Timber.Logs(1, 3).AddTo(mesh, x, 0, turn);
    })
    {
        Life = () =>
        [
            Fx.Smoke(Color.Hex(0xE8E0E0), .9f).Always().At(0, 2.4f),
            .. Enumerable.Range(0, 4).Select(i => new Prop("dancer",
                mesh => mesh.Person(Friends.Member(i), i % 2 == 0 ? Move.HandsUp : Move.Cheer, 0, 0, 90))
                .Moving().Circling(new(2.9f, 2.3f), 13, i * 90)),
        ],
    };
}
