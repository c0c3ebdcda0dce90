using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lets the player tap a business itself, not only the button over it.</summary>
sealed class LotTaps(ICurrentLevel current, UIBuildingWindowProvider windows)
{
    /// <summary>As high as a house.</summary>
    const float Height = 4;

    public void OnAwake()
    {
        foreach (var building in current.Level.Node.All<BuildingComponent>().ToArray())
        {
            var tapped = new MouseClickableObject(RaycastPriority.Upgrade);
            tapped.PointerUpped += () => windows.Toggle(building);
            building.Node.Add(new Node("tap")
            {
                new BoxCollider { Center = new(0, Height / 2, (Lot.Front - Lot.Back) / 2), Size = new(Lot.Width, Height, Lot.Front + Lot.Back) }, tapped,
            });
        }
    }
}
