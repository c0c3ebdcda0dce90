using R3;

namespace Game;

/// <summary>What a player collects: the vault's cards, or cars. Everybody has one of the two, and never hears of the other.</summary>
public sealed class CollectionChoice
{
    readonly ReactiveProperty<CollectionKind> _kind = new((CollectionKind)PrefsManager.GetInt(PrefKeys.AutoparkVariant));

    public ReadOnlyReactiveProperty<CollectionKind> Kind => _kind;
    public bool IsCars => _kind.Value == CollectionKind.Cars;

    /// <summary>False for the feature of the other collection. Whoever hasn't chosen yet counts among the collectors of cards.</summary>
    public bool Allows(string feature) => feature switch
    {
        "vault" => !IsCars,
        "autopark" => IsCars,
        _ => true,
    };

    public void Decide(CollectionKind kind)
    {
        PrefsManager.SetInt(PrefKeys.AutoparkVariant, (int)kind);
        _kind.Value = kind;
    }
}

/// <summary>Saved by its number.</summary>
public enum CollectionKind { Undecided, Cars, Cards }
