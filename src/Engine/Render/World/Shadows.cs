using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;

namespace Engine;

/// <summary>The shadows of the resting world, in the light of the sun and in that of the sky, measured again only where it has changed.</summary>
sealed class Shadows(GraphicsDevice device, RestingWorld world, int size) : IDisposable
{
    readonly DrawList _casters = new();
    readonly DrawListCopy _castersCopy = new();
    SunMap? _sun;
    int _version = -1, _shadowVersion = -1, _lightVersion = -1;

    public SunMap Sun => _sun ??= new(size);
    public ContactMap? Contacts { get; private set; }
    public GpuTexture? ContactTexture { get; private set; }
    public GpuTexture? GlowTexture { get; private set; }

    /// <summary>Where surfaces look different since the last <see cref="Update"/>.</summary>
    public List<Bounds> Changed { get; } = [];

    public void Update(in CameraView camera, Lighting lighting)
    {
        var changed = world.ChangedSince(_version, Changed);
        _version = world.Version;
        var fits = Sun.Fits(camera, lighting.ToSun);
        // A thing that casts no shadow changes nothing but itself, unless it lights others.
        if (fits && (changed is null || _shadowVersion == world.ShadowVersion && (lighting.Glow == 0 || _lightVersion == world.LightVersion)))
            return;

        (_shadowVersion, _lightVersion) = (world.ShadowVersion, world.LightVersion);
        var casters = world.Casters();
        var measuring = changed is { } place && lighting.ContactShadows ? MeasureContacts(place, casters, lighting) : null;
        if (fits && Sun.Holds(casters))
            Draw(changed!.Value);
        else
        {
            Sun.Fit(camera, lighting.ToSun, casters);
            Draw(RestingWorld.Everywhere);
        }
        foreach (ref var thing in CollectionsMarshal.AsSpan(Changed))
        {
            var shadow = -lighting.ToSun * (Math.Max(0, thing.Max.Y) / lighting.ToSun.Y);
            thing = thing.Union(new(thing.Min + shadow, thing.Max + shadow));
        }
        if (measuring is not null && Take(measuring.Value) is { IsEmpty: false } part)
            Changed.Add(Contacts!.Below(part, changed!.Value));
    }

    /// <summary>Frees everything. The next update measures it anew.</summary>
    public void Forget()
    {
        _sun?.Dispose();
        ContactTexture?.Dispose();
        GlowTexture?.Dispose();
        (_sun, Contacts, ContactTexture, GlowTexture, _version, _shadowVersion) = (null, null, null, null, -1, -1);
    }

    public void Dispose()
    {
        Forget();
        _castersCopy.Dispose();
    }

    void Draw(Bounds changed)
    {
        device.Finish();
        world.List(Sun.Open(changed), _casters, castersOnly: true);
        _castersCopy.Update(_casters);
        device.Program("world_depth").Set("view", Sun.Projection * Gpu.ClipSpace(false));
        foreach (var group in _casters.Groups)
        {
            if (group.Count == 0)
                continue;
            Gpu.CullBack(group.Mirrored);
            _castersCopy.Draw(group, device);
        }
        Rlgl.DisableScissorTest();
    }

    /// <summary>
    /// Measures on another processor how much light of the sky reaches each place, while this one draws what the sun sees. If no other was
    /// free until the result is needed, this one does it.
    /// </summary>
    Lazy<(ContactMap.Patch Contacts, GlowMap? Glow)> MeasureContacts(Bounds changed, Bounds casters, Lighting lighting)
    {
        if (Contacts?.Holds(casters) != true)
        {
            Contacts = new(casters);
            ContactTexture?.Dispose();
            ContactTexture = GpuTexture.EmptyPairs(Contacts.Width, Contacts.Height);
            changed = RestingWorld.Everywhere;
        }
        var map = Contacts;
        var measured = new Lazy<(ContactMap.Patch, GlowMap?)>(() => (map.Measure(world, changed), lighting.Glow > 0 ? new(map, world) : null));
        Task.Run(() => measured.Value);
        return measured;
    }

    /// <summary>Sends what was measured to the graphics card, and returns the part of the map that has changed.</summary>
    SKRectI Take((ContactMap.Patch Contacts, GlowMap? Glow) measured)
    {
        using var contacts = Contacts!.Take(measured.Contacts);
        if (!contacts.Area.IsEmpty)
            ContactTexture!.UpdatePairs(contacts.Pairs, contacts.Area);
        if (measured.Glow is { } glow)
        {
            GlowTexture?.Dispose();
            GlowTexture = GpuTexture.LoadPixels(glow.Pixels, glow.Width, glow.Height);
        }
        return contacts.Area;
    }
}
