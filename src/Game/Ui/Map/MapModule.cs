namespace Game;

/// <summary>The map of the state, and the way to it.</summary>
sealed class MapModule : IGameModule, IBottomTab
{
    public BottomPlace Place => BottomPlace.Map;

    public Type Page => typeof(MapPopup);

    public void Core(ScopeBuilder services) => services.Instance<IBottomTab>(this);

    public BottomTab Build(Kit kit) => kit.BottomTab(Icon.Map, "map_tab");
}
