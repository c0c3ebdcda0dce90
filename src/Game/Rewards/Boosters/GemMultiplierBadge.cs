using Engine;

namespace Game;

/// <summary>Sits on the player's gems for as long as the booster multiplies those that come.</summary>
sealed class GemMultiplierBadge(Node tag) : Component
{
    GemBooster _booster;

    public static Node Create(Kit kit)
    {
        var tag = kit.Tag($"x{GemBooster.Multiplier}", TagLook.Purple, 36, 50).At(Corner.BottomLeft, Corner.Center, 78, 6);
        var node = Node.Ui("gem multiplier").Fill().With(tag);
        node.Add(new GemMultiplierBadge(tag.Node));
        return node;
    }

    void Construct(GemBooster booster) => _booster = booster;

    protected override void OnLateUpdate() => tag.ActiveSelf = _booster.Active;
}
