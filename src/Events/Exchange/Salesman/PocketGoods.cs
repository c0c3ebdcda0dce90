namespace Events;

/// <summary>The models that look out of the pockets, so that goods are known at a glance.</summary>
static class PocketGoods
{
    /// <summary>Null for goods without a model; their icon is shown instead.</summary>
    public static Node? Of(Reward reward) => reward.ID switch
    {
        RewardId.CurrencyGem => Make("gems", mesh => mesh.Heap(default, .92f, .44f, 3, .5f)).At(-.32f, -.1f, -.8f).Scaled(.92f),
        RewardId.CurrencyHammer => Make("hammers", mesh =>
        {
            foreach (var (x, y, z, roll, turn) in new[] { (-.62f, -.25f, -.1f, 20f, 180f), (.62f, -.1f, .1f, -16, 0) })
                using (mesh.At(x, y, z, turn, roll: roll))
                    HammerWares.Hammer(mesh);
        }).At(-.6f, -.6f, -.8f).Scaled(.52f),
        RewardId.CurrencyBourbon => Make("bottle", BourbonWares.One.Build).At(-.32f, -.5f, -.8f).Scaled(.76f),
        RewardId.MoneyBoosterX2For10 => Make("nitro", NitroWares.All[OfferMultiplierType.x2_10].Build).At(0, -.5f, -.8f).Scaled(.56f),
        _ => BaseLootBoxConfig.Find(reward) is { } chest ? Make(chest.Look.Model.Name, chest.Look.Model.BuildClosed).At(0, -.25f, -.95f).Turned(-14, 12).Scaled(.45f) : null,
    };

    static Node Make(string name, Action<MeshBuilder> build) => Stages.Model($"pocket {name}", build).Placed();
}
