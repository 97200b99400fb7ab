namespace Stage;

/// <summary>
/// Packs that don't come with the program: what they weigh, fetching and deleting them. They are fetched from
/// <see cref="HostOptions.PackSource"/> and kept in the cache folder. A label stands for several packs; a name that is no label, for
/// the pack that is called so.
/// </summary>
public static class ContentPacks
{
    private static PackStore Store => Host.Current.Content.Store;

    /// <summary>
    /// Turns each file's location into the address that it is fetched from, for locations that are known only while the game
    /// runs. Null leaves them as they are.
    /// </summary>
    public static Func<string, string>? Redirect
    {
        get => Store.Redirect;
        set => Store.Redirect = value;
    }

    /// <summary>From now on the label stands for all these packs, which are weighed, fetched and deleted as one.</summary>
    public static void Label(string label, IReadOnlyList<string> packs) => Store.Label(label, packs);

    /// <summary>All that the label stands for comes with the program.</summary>
    public static bool AreShipped(string label) => Store.PacksOf(label).All(Store.IsShipped);

    /// <summary>All that the label stands for is on this device.</summary>
    public static bool AreHere(string label) => Store.PacksOf(label).All(Store.Has);

    /// <summary>What all that the label stands for weighs, wherever it is.</summary>
    public static AsyncResult<long> Bytes(string label) => Sum(label, static _ => true);

    /// <summary>What must still be fetched; 0 when all is on this device.</summary>
    public static AsyncResult<long> MissingBytes(string label) => Sum(label, static pack => !Store.Has(pack));

    public static PackDownload Download(string label) => new(Store, label);

    /// <summary>
    /// Deletes what was fetched for a label; what comes with the program stays. False when some of it could not be deleted.
    /// </summary>
    /// <param name="inUse">Labels whose packs stay.</param>
    public static AsyncResult<bool> Clear(string label, params IEnumerable<string> inUse)
    {
        var kept = inUse.SelectMany(Store.PacksOf).ToHashSet();
        // Each one is tried, whatever happens to the one before.
        var failures = Store.PacksOf(label).Where(pack => !kept.Contains(pack)).Count(pack => !Store.Fetched.Remove(pack));
        return AsyncResult<bool>.Of(Task.FromResult(failures == 0));
    }

    /// <summary>The bytes that deleting all these labels would free.</summary>
    /// <param name="inUse">Labels whose packs stay.</param>
    public static long ClearableBytes(IEnumerable<string> labels, IEnumerable<string> inUse) =>
        labels.SelectMany(Store.PacksOf).Except(inUse.SelectMany(Store.PacksOf)).Sum(pack => Store.Fetched.Find(pack)?.Size ?? 0);

    private static AsyncResult<long> Sum(string label, Func<string, bool> counts) =>
        AsyncResult<long>.Of(InTask(() => Store.PacksOf(label).Where(counts).Sum(pack => Store.Describe(pack).Size)));

    /// <summary>Does some work whose error becomes that of the answer.</summary>
    private static Task<T> InTask<T>(Func<T> work)
    {
        try
        {
            return Task.FromResult(work());
        }
        catch (IOException error)
        {
            return Task.FromException<T>(error);
        }
    }
}
