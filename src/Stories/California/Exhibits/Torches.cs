namespace Stories;

/// <summary>Torches for those who hold still.</summary>
static class Torches
{
    public static Node Lit() => FilmSet.Make("torch", Torch.Lit);
    public static Node Out() => FilmSet.Make("foamed torch", Torch.Out);
}
