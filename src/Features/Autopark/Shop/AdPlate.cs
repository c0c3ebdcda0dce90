using R3;

namespace Features;

/// <summary>Offers something for a commercial, at the foot of the car park. When no attempts are left, it counts down to new ones.</summary>
sealed class AdPlate(AutoparkAdOffer offer, UIRewardedButton button, Game.Badge attempts) : Component
{
    AutoparkAdOffers _offers;
    AutoparkInventory _inventory;
    ClocksService _clocks;

    /// <summary>The player was paid, and has seen the show. Names the cars that he got.</summary>
    public event Action<IReadOnlyList<AutoparkCar>>? Rewarded;

    void Construct(AutoparkAdOffers offers, AutoparkInventory inventory, ClocksService clocks) => (_offers, _inventory, _clocks) = (offers, inventory, clocks);

    protected override void OnCreate()
    {
        button.Earned += () => Pay().Detach();
        Own(_clocks.Seconds.Subscribe(_ => Refresh()));
    }

    protected override void OnEnable()
    {
        Refresh();
        button.PingAdViewInteraction();
    }

    async Task Pay()
    {
        var before = _inventory.Cars.ToDictionary(car => car, CopiesOf);
        var show = _offers.Pay(offer, button.Node);
        Refresh();
        await show;
        if (this.Exists())
            Rewarded?.Invoke([.. _inventory.Cars.Where(car => CopiesOf(car) > before[car])]);

        static int CopiesOf(AutoparkCar car) => car.Duplicates + (car.IsUnlocked ? 1 : 0);
    }

    void Refresh()
    {
        var (left, wait) = _offers.GetAttempts(offer);
        attempts.Count = left;
        var reward = _offers.GetReward(offer);
        button.Initialize(offer.Placement, $"{(offer == AutoparkAdOffer.Parts ? "+" : "x")}{reward.GetIntAmount()}");
        if (left <= 0)
            button.SetCooldown(wait.TotalSeconds);
    }
}

static partial class ParkParts
{
    public static AdPlate AdPlate(this Kit kit, AutoparkAdOffer offer, string title, Node picture, Tones tones, uint dark)
    {
        var (button, attempts) = (kit.AdButton().Sized(330, 108), kit.Badge(tones: Tones.Navy));
        button.With(attempts);
        var plate = Make(title, new AdPlate(offer, button, attempts), 606, 206);
        return plate.With(kit.Surface(Surfaces.Tile(tones, dark, 40)).Fill(), picture.At(Corner.Left, Corner.Center, 124, 8),
            kit.Text(title, Letters.Value(46, dark)).Sized(330, 58).At(Corner.TopRight, -22, -16), button.Node.At(Corner.BottomRight, -20, 20));
    }
}
