namespace Engine;

/// <summary>Draws see-through things in their order: flat pictures from one batch, and meshes and canvases in between.</summary>
sealed class SortedPass(GraphicsDevice device, ScenePass pass)
{
    readonly QuadBatch _batch = new();
    readonly DrawList _one = new();
    readonly List<(int Runs, SeenWorld.SortedItem Item)> _between = [];

    public void Draw(List<SeenWorld.SortedItem> items, Atlas atlas, in CameraView camera, Lighting lighting)
    {
        _batch.Clear();
        _batch.View = camera.ViewProjection;
        _between.Clear();
        foreach (var item in items)
        {
            if (item.Graphic is { } graphic)
            {
                graphic.Draw(_batch, camera);
                continue;
            }
            _batch.Break();
            _between.Add((_batch.Runs.Length, item));
        }

        var drawn = 0;
        foreach (var (runs, item) in _between)
        {
            device.DrawInWorld(_batch, drawn, runs);
            drawn = runs;
            if (item.Canvas is { } canvas)
                Draw(canvas.Paint(atlas), camera);
            else
                Draw(item.Mesh!, camera, lighting);
        }
        device.DrawInWorld(_batch, drawn, _batch.Runs.Length);
    }

    void Draw(QuadBatch canvas, in CameraView camera)
    {
        canvas.View = camera.ViewProjection;
        device.DrawInWorld(canvas, 0, canvas.Runs.Length);
    }

    void Draw(MeshRenderer mesh, in CameraView camera, Lighting lighting)
    {
        _one.Clear();
        _one.Add(mesh.Mesh!, mesh.Material, mesh.Transform.WorldMatrix, mesh.Tint);
        pass.Draw(_one, camera, camera.ViewProjection, lighting, fine: false);
    }
}
