namespace Engine;

/// <summary>Parts of a shader that only some uses pay for. Each defines its own name, in capitals, while compiling.</summary>
[Flags]
enum ShaderVariant
{
    /// <summary>Softer and richer, for pixels that are drawn once and kept.</summary>
    Fine = 1,

    Texture = 2,

    /// <summary>Cut off at the edges of a box.</summary>
    Clip = 4,

    /// <summary>Cut out by a shape.</summary>
    Mask = 8,

    /// <summary>Lit from behind along the edge.</summary>
    Rim = 16,

    Fog = 32,

    /// <summary>Lit by lamps and signs.</summary>
    Glow = 64,

    /// <summary>Lacquer and polished metal mirror a studio.</summary>
    Studio = 128,

    /// <summary>Lamps light what is near them.</summary>
    Lamps = 256,

    /// <summary>Drawn with a <see cref="GpuBrush"/>.</summary>
    Samples = 512,
}
