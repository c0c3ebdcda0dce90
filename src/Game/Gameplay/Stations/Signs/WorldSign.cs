using Engine;

namespace Game;

/// <summary>Lets a part of the interface stand over something on the level, turned to the camera.</summary>
public sealed class WorldSign : Component
{
    /// <summary>Metres of a canvas unit: at the usual distance, parts are as large as on the screen.</summary>
    const float Unit = 41f / 1320;

    public static WorldSign Of(string name, Node part)
    {
        var sign = new WorldSign();
        var node = Node.Ui(name);
        node.Add(new Canvas { InWorld = true });
        node.Add(sign);
        node.Add(part);
        node.Transform.LocalScale = new(Unit);
        return sign;
    }

    protected override void OnLateUpdate()
    {
        if (Runtime.Current.World.MainCamera is { } camera && Transform.Rotation != camera.Transform.Rotation)
            Transform.Rotation = camera.Transform.Rotation;
    }
}
