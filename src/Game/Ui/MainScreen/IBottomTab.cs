namespace Game;

/// <summary>The way to a feature's page, in the bar along the lower edge. The feature registers it with the level's services.</summary>
public interface IBottomTab
{
    BottomPlace Place { get; }

    /// <summary>The window that the tab opens.</summary>
    Type Page { get; }

    /// <summary>Called once, with the screen. The feature keeps it for its badge.</summary>
    BottomTab Build(Kit kit);
}

/// <summary>From left to right. The main button stands behind the second.</summary>
public enum BottomPlace { Shop, Upgrades, Managers, Map }

/// <summary>The large button in the middle of the bar. One feature registers it.</summary>
public interface IMainButton
{
    /// <inheritdoc cref="IBottomTab.Build"/>
    /// <returns>None where it would lead nowhere.</returns>
    KitButton? Build(Kit kit);
}
