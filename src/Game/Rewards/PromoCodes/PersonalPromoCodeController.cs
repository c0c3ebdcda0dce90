namespace Game;

/// <summary>The codes that our support has made for this player alone.</summary>
public sealed class PersonalPromoCodeController(MRemoteConfig remote) : IPromoCodeController
{
    static readonly Logger Log = Logger.For<PersonalPromoCodeController>();

    readonly Dictionary<string, PromoData> _promos = [];
    readonly HashSet<string> _used = [.. PrefsManager.GetString(PrefKeys.PersonalUsedPromo).Split(';', StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>The server's text is "player;code;amount;player;code;amount". After a mistake in it, the codes before that still hold.</summary>
    public void OnAwake()
    {
        try
        {
            foreach (var entry in remote.GetStringValue(RemoteConfigNames.PersonalPromos).Split(';').Chunk(3))
                if (entry is [var player, var code, var amount] && player == $"{PrefsManager.UserId}")
                    _promos.Add(code, new(code, int.Parse(amount)));
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            Log.Error("can't parse personal promos, because of " + error.Message);
        }
    }

    public PromoData? GetPromo(string code) => _promos.GetValueOrDefault(code);

    public bool IsUsed(PromoData promo) => _used.Contains(promo.Promo);

    public void Use(PromoData promo)
    {
        _used.Add(promo.Promo);
        PrefsManager.SetString(PrefKeys.PersonalUsedPromo, string.Join(';', _used));
    }
}
