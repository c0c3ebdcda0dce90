namespace Game;

/// <summary>The way to a feature's page, in the bar along the lower edge. The feature registers it with the level's services.</summary>
public interface IBottomTab
{
    BottomPlace Place { get; }

    /// <summary>The window that the tab opens.</summary>
    Type Page { get; }

    /// <summary>Called once, when the main screen is built. The feature keeps the tab for its badge.</summary>
    BottomTab Build(Kit kit);
}

/// <summary>The places in the bar, from left to right. The main button stands between the second and the third.</summary>
public enum BottomPlace { Shop, Upgrades, Managers, Map }

/// <summary>The large button in the middle of the bar. One feature registers it.</summary>
public interface IMainButton
{
    /// <inheritdoc cref="IBottomTab.Build"/>
    /// <returns>Null when there is nothing for the button to do.</returns>
    KitButton? Build(Kit kit);
}
