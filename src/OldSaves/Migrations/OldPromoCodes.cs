namespace OldSaves;

/// <summary>Earlier versions had a key for each promo code that the player had used or found.</summary>
static class OldPromoCodes
{
    const string Used = "PROMO_CODE_USED_", Received = "PROMO_CODE_RECIEVED_";

    /// <param name="known">All codes that exist. They are looked up one by one, because the store can't list its keys.</param>
    public static void Migrate(IReadOnlyList<PromoData> known) => PrefsManager.Together(() =>
    {
        Move(Used, PrefKeys.PromoUsedKey);
        Move(Received, PrefKeys.PromoReceivedKey);

        void Move(string former, string key)
        {
            string[] codes = [.. known.Select(promo => promo.Promo).Where(code => PrefsManager.Device.Has(former + code))];
            if (codes.Length == 0)
                return;
            PrefsManager.SetRecord(key, new ListWrapper<string>([.. PrefsManager.GetRecord<ListWrapper<string>>(key).List, .. codes]));
            foreach (var code in codes)
                PrefsManager.Device.Delete(former + code);
        }
    });
}
