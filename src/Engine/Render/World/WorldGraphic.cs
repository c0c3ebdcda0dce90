using System.Numerics;

namespace Engine;

/// <summary>Something flat in the world: a sprite, a text, particles. Solid things hide it unless its material has no depth test.</summary>
public abstract class WorldGraphic : Component, IDrawn
{
    /// <summary>Higher is drawn later. Of equal ones, the farther is drawn first.</summary>
    public int Order { get; set; }

    /// <summary>What the distance to the camera is measured to.</summary>
    internal Vector3 Center => Transform.Position;

    /// <summary>Adds what is seen now, in world space.</summary>
    protected internal abstract void Draw(QuadBatch batch, in CameraView camera);

    /// <summary>Adds what has a body and is lit.</summary>
    internal virtual void AddSolids(DrawList list) { }

    internal override void OnSwitched(bool on) => Runtime.Current.World.Graphics.Switch(this, on);
}
