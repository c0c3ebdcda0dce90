using LiveOps;

namespace Offers;

/// <summary>What a piggy bank is dressed up as: every level is another car.</summary>
public sealed class PiggySkin(PiggySkin.Kind kind, int paint, int trim)
{
    static readonly Dictionary<PiggyBundleIcon, PiggySkin> All = new()
    {
        [PiggyBundleIcon.BlueRacing] = new(Kind.Racer, 0x2E8BFF, 0xFFFFFF),
        [PiggyBundleIcon.VioletRacing] = new(Kind.Racer, 0x7A5BE0, 0xFFC62E),
        [PiggyBundleIcon.HippyVan] = new(Kind.Van, 0x21B08A, 0xFFE07A),
        [PiggyBundleIcon.OrangeTaxi] = new(Kind.Taxi, 0xFF7A2E, 0x39404F),
        [PiggyBundleIcon.RedTaxi] = new(Kind.Taxi, 0xE8392F, 0xFFFFFF),
        [PiggyBundleIcon.YellowTaxi] = new(Kind.Taxi, 0xFFB81E, 0x39404F),
        [PiggyBundleIcon.PinkBug] = new(Kind.Bug, 0xE8448A, 0xFFFFFF),
        [PiggyBundleIcon.RedBug] = new(Kind.Bug, 0xE8392F, 0x39404F),
    };

    public enum Kind { Racer, Van, Taxi, Bug }

    public Mesh Mesh => field ??= PiggyModel.Build(kind, paint, trim);

    /// <summary>For buttons and cards.</summary>
    public Sprite Icon => field ??= PiggyIcons.PiggyCar((uint)paint);

    public static PiggySkin Of(Bundle level) => All.GetValueOrDefault(level.Icon) ?? All[PiggyBundleIcon.BlueRacing];
}
