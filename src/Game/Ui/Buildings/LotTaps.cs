using R3;

namespace Game;

/// <summary>Lets the player tap a business itself, not only the button over it.</summary>
sealed class LotTaps(ICurrentLevel current, UIBuildingWindowProvider windows, SStationIncome income, Runtime game, MAudio audio, Linker level)
{
    /// <summary>Seconds after a tap in which another one is still meant for the coin that was there.</summary>
    const double Echo = .5;

    /// <summary>The height in metres up to which a business can be tapped.</summary>
    const float Height = 4;

    double _deafUntil;

    public void OnAwake()
    {
        level.Own(income.HandCollected.Subscribe(_ => _deafUntil = game.Clock.RealTime + Echo));
        foreach (var building in current.Level.Node.All<BuildingComponent>().ToArray())
        {
            var tapped = new MouseClickableObject(RaycastPriority.Upgrade);
            tapped.PointerUpped += () =>
            {
                if (game.Clock.RealTime > _deafUntil)
                {
                    audio.PlaySound(AudioEvent.ClickUI);
                    windows.Toggle(building);
                }
                else
                    _deafUntil = game.Clock.RealTime + Echo;
            };
            building.Node.Add(new Node("tap")
            {
                new BoxCollider { Center = new(0, Height / 2, (Lot.Front - Lot.Back) / 2), Size = new(Lot.Width, Height, Lot.Front + Lot.Back) }, tapped,
            });
        }
    }
}
