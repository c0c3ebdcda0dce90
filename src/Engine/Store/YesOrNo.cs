namespace Engine;

/// <summary>A yes or no in a store, which keeps it as 1 or 0.</summary>
public static class YesOrNo
{
    extension(IKeyValueStore store)
    {
        /// <summary>Any other number, such as the step of a lesson in an old save, counts as the opposite of the fallback.</summary>
        public bool GetBool(string key, bool fallback = false) => fallback ? store.GetInt(key, 1) == 1 : store.GetInt(key) != 0;

        public void SetBool(string key, bool value) => store.SetInt(key, value ? 1 : 0);
    }
}
