using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Tests;

public sealed class MeshTests
{
    [Fact]
    public void A_model_that_was_packed_away_looks_as_it_did()
    {
        var (mesh, built) = (PackedAway(), Build());
        GC.Collect();
        Assert.Equal(built.Positions, mesh.Positions);
        Assert.Equal(built.Normals, mesh.Normals);
        Assert.Equal(built.Uv, mesh.Uv);
        Assert.Equal(built.Colors, mesh.Colors);
        Assert.Equal(built.Indices, mesh.Indices);
        Assert.Equal(built.FromAfar!.Positions, mesh.FromAfar!.Positions);
    }

    /// <summary>Apart from the test, which would keep hold of what was there before.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static Mesh PackedAway() => Build().Pack();

    static Mesh Build() => new MeshBuilder().Ball(new(1, 2, 3), new Vector3(2), 0xC8303A).Box(default, Vector3.One, 0x2E8BFF)
        .Build("model", new MeshBuilder().Box(default, Vector3.One, 0x2E8BFF).Build("from afar"));
}
