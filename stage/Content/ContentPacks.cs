namespace Stage;

/// <summary>
/// Packs that don't come with the program: what they weigh, fetching and deleting them. They are fetched from
/// <see cref="HostOptions.PackSource"/> and kept in the cache folder.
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

    /// <summary>Asks the location anew which packs it has.</summary>
    public static Answer<bool> Initialise() => Answer<bool>.Of(Store.Initialise());

    /// <summary>What must still be fetched before the pack can be loaded; 0 when it is on this device.</summary>
    public static Answer<long> MissingBytes(string pack) => Answer<long>.Of(Store.MissingBytes(pack));

    public static PackDownload Download(string pack) => new(Store, pack);

    /// <summary>Deletes a fetched pack; what comes with the program stays. False when it could not.</summary>
    public static Answer<bool> Clear(string pack) => Answer<bool>.Of(Task.FromResult(Store.Fetched.Remove(pack)));
}
