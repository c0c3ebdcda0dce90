namespace Features.Tests;

/// <summary>Players who have chosen the cars, and know all about them.</summary>
static class CarCollector
{
    public static MemoryStore Save(int level = 0, string collection = """{"_ob":4}""")
    {
        var save = Newcomer.SaveOn(level);
        save.SetInt(PrefKeys.AutoparkVariant, (int)CollectionKind.Cars);
        save.SetString(AutoparkKeys.AutoparkSave, collection);
        return save;
    }

    /// <summary>Random numbers for a test: these, one after the other, and the last one for good.</summary>
    public static Func<double> Script(params double[] draws)
    {
        var next = 0;
        return () => draws[Math.Min(next++, draws.Length - 1)];
    }
}
