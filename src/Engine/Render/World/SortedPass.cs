using System.Numerics;

namespace Engine;

/// <summary>Draws see-through things, the farthest first: flat pictures from one batch, and meshes in between.</summary>
sealed class SortedPass(GraphicsDevice device, ScenePass pass)
{
    readonly QuadBatch _batch = new();
    readonly DrawList _one = new();
    readonly List<(int Runs, MeshRenderer Mesh)> _meshes = [];

    public void Draw(List<Sight.SortedItem> items, in CameraView camera, Lighting lighting)
    {
        _batch.Clear();
        _batch.View = camera.ViewProjection;
        _meshes.Clear();
        foreach (var item in items)
        {
            item.Graphic?.Draw(_batch, camera);
            if (item.Mesh is null)
                continue;
            _batch.Break();
            _meshes.Add((_batch.Runs.Length, item.Mesh));
        }

        var drawn = 0;
        foreach (var (runs, mesh) in _meshes)
        {
            device.DrawInWorld(_batch, drawn, runs);
            drawn = runs;
            _one.Clear();
            _one.Add(mesh.Mesh!, mesh.Material, mesh.Transform.WorldMatrix, mesh.Tint);
            pass.Draw(_one, camera, camera.ViewProjection, lighting, fine: false);
        }
        device.DrawInWorld(_batch, drawn, _batch.Runs.Length);
    }
}
