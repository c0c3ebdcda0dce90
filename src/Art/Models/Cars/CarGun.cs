using System.Numerics;

namespace Art;

/// <summary>What a car shoots with. Turret and barrel are models of their own, since they move.</summary>
/// <param name="Ring">Where the turret sits on the car.</param>
/// <param name="Mouth">Where the barrel ends, measured from there.</param>
public sealed record CarGun(Prop Turret, Prop Barrel, Vector3 Ring, Vector3 Mouth);
