namespace Game;

/// <summary>The codes that hold for everybody: those that come with the game, and those that a server adds.</summary>
public sealed class AllPromoContainer(MRemoteConfig remote)
{
    static readonly Logger Log = Logger.For<AllPromoContainer>();

    readonly List<PromoData> _promos = [new("CACTUSNEEDSWATER", 30), new("PLUMWAYTEKNOBVAX", 25), new("TWILBRANKSFUDGY", 100)];

    public IReadOnlyList<PromoData> AllPromos => _promos;

    /// <summary>The server's text is "code;amount;code;amount". It can't change a code that the game knows.</summary>
    public void OnAwake()
    {
        var pieces = remote.GetStringValue(RemoteConfigNames.PromoCodeRewards).Split(';');
        if (pieces.Length % 2 != 0)
            return;
        foreach (var pair in pieces.Chunk(2))
        {
            if (!int.TryParse(pair[1], out var amount))
            {
                Log.Error("Invalid PromoCode format");
                return;
            }
            if (GetPromo(pair[0]) is null)
                _promos.Add(new(pair[0], amount));
        }
    }

    public PromoData? GetPromo(string code) => _promos.Find(promo => promo.Promo == code);
}
