using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>What the resting world keeps from the sun and from the sky, measured again only where it changed.</summary>
sealed class Shadows(GraphicsDevice device, RestingWorld world, int size) : IDisposable
{
    readonly DrawList _casters = new();
    readonly DrawListCopy _castersCopy = new();
    SunMap? _sun;
    int _version = -1;

    public SunMap Sun => _sun ??= new(size);
    public ContactMap? Contacts { get; private set; }
    public GpuTexture? ContactTexture { get; private set; }
    public GpuTexture? GlowTexture { get; private set; }

    /// <summary>Answers where surfaces look different now, if anywhere.</summary>
    public Bounds? Update(in CameraView camera, Lighting lighting)
    {
        var changed = world.ChangedSince(_version);
        _version = world.Version;
        var fits = Sun.Fits(camera, lighting.ToSun);
        if (changed is null && fits)
            return null;

        var casters = world.Casters();
        var measuring = changed is { } place && lighting.ContactShadows ? MeasureContacts(place, casters, lighting) : null;
        if (fits && Sun.Holds(casters))
            Draw(changed!.Value);
        else
        {
            Sun.Fit(camera, lighting.ToSun, casters);
            Draw(RestingWorld.Everywhere);
        }
        if (changed is not { } area)
            return null;
        if (measuring is not null)
            Take(measuring.Value);
        return Darkened(area, lighting.ToSun);
    }

    /// <summary>Whoever asks again has everything measured anew.</summary>
    public void Forget()
    {
        _sun?.Dispose();
        ContactTexture?.Dispose();
        GlowTexture?.Dispose();
        (_sun, Contacts, ContactTexture, GlowTexture, _version) = (null, null, null, null, -1);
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
    /// Another processor looks how much light reaches each place, while this one draws what the sun sees. If none was free until then, this
    /// one does it.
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

    void Take((ContactMap.Patch Contacts, GlowMap? Glow) measured)
    {
        using var contacts = measured.Contacts;
        if (!contacts.Area.IsEmpty)
            ContactTexture!.UpdatePairs(contacts.Pairs, contacts.Area);
        if (measured.Glow is not { } glow)
            return;
        GlowTexture?.Dispose();
        GlowTexture = GpuTexture.LoadPixels(glow.Pixels, glow.Width, glow.Height);
    }

    /// <summary>The things in a box, the ground around them and the ground that their shadows reach.</summary>
    static Bounds Darkened(Bounds things, Vector3 toSun)
    {
        var shadow = -toSun * (Math.Max(0, things.Max.Y) / toSun.Y);
        var around = new Vector3(ContactMap.Reach, 0, ContactMap.Reach);
        return new Bounds(things.Min - around, things.Max + around).Union(new(things.Min + shadow, things.Max + shadow));
    }
}
