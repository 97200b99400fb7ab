using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>After an update without internet, adds the books of the new version to the catalogue that the server sent before.</summary>
public sealed class MergeStoreData : Component
{
    protected override void OnWake() => ListenUntilDestroyed(Signals.Get<AppUpdateSignal>(), Convert);

    public void Convert()
    {
        if (InternetChecker.Instance?.IsInternetAvailable() == true)
            return;
        Log.Info("Merge Data");
        if (KelvoServerPrefs.ShippedStoreData is not { } shipped || KelvoServerPrefs.LastStoreData is not { } saved)
            return;
        var known = saved.Projects ?? [];
        saved.Projects = Merge(known, shipped.Projects ?? []);
        // Without a server's answer the shipped one counts. Stored, it would hide those of later versions.
        if (saved.Projects.Length == known.Length)
            return;
        KelvoServerPrefs.LastStoreData = saved;
    }

    /// <summary>Adds what is missing. What is there stays as it is.</summary>
    public static T[] Merge<T>(T[] current, IEnumerable<T> incoming) where T : BaseModel
    {
        var known = current.OfType<T>().Select(model => model.ID).ToHashSet();
        return [.. current, .. incoming.Where(model => !known.Contains(model.ID))];
    }
}
