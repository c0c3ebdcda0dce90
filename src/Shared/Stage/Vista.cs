using System.Numerics;

namespace Shared;

/// <summary>
/// A part of the level as a camera sees it. Places are metres to the right of its middle and towards the camera, so that a scene is laid
/// out like its picture.
/// </summary>
public sealed class Vista(Stage stage, Vector3 middle, float yaw)
{
    public Vector3 At(float x, float z, float height = 0) => middle + Vector3.Transform(new(x, height, z), Rotations.Yaw(yaw));

    /// <param name="turn">Degrees: 0 looks away from the camera, 180 into it.</param>
    public Pose Mark(float x, float z, float turn = 180) => new(At(x, z), Rotations.Yaw(yaw + turn));

    /// <inheritdoc cref="Stage.Offstage"/>
    public Pose Offstage(float x, float z, float turn = 180) => stage.Offstage(Mark(x, z, turn));

    /// <summary>Something to look at for a camera that takes a <see cref="Shot"/>.</summary>
    public Transform Point(float x, float z, float height) => stage.Point(At(x, z, height));

    public SceneShot Shot(float distance, float pitch, float aside = 0) => new(distance, pitch, yaw + aside);

    /// <param name="turn">As things are built, 0 looks into the camera.</param>
    public Node Put(Node thing, float x, float z, float turn = 0, float size = 1, float height = 0) =>
        stage.Put(thing, new(At(x, z, height), Rotations.Yaw(yaw + turn)), size);
}
