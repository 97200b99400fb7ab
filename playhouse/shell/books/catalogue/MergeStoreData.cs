using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>After an update, adds the books of the new version to the catalogue that a server sent before.</summary>
public sealed class MergeStoreData : Component
{
    protected override void OnWake() => ListenUntilDestroyed(Signals.Get<AppUpdateSignal>(), Convert);

    public void Convert()
    {
        // Until a server has sent one the shipped one counts. Stored, it would hide those of later versions.
        if (!KelvoServerPrefs.HasSavedStoreData)
            return;
        Log.Info("Merge Data");
        if (KelvoServerPrefs.ShippedStoreData is not { } shipped || KelvoServerPrefs.LastStoreData is not { } saved)
            return;
        // Where both know a book, the server has the last word, as long as there is one.
        KelvoServerPrefs.LastStoreData = KelvoServerPrefs.Configuration.HasServer ? Merge(saved, shipped) : Merge(shipped, saved);
    }

    /// <summary>Adds what is missing. What is there stays as it is.</summary>
    public static T[] Merge<T>(T[] current, IEnumerable<T> incoming) where T : BaseModel
    {
        var known = current.OfType<T>().Select(model => model.ID).ToHashSet();
        return [.. current, .. incoming.OfType<T>().Where(model => !known.Contains(model.ID))];
    }

    private static StoreData Merge(StoreData current, StoreData incoming)
    {
        current.Projects = Merge(current.Projects ?? [], incoming.Projects ?? []);
        current.StoreCollections = Merge(current.StoreCollections ?? [], incoming.StoreCollections ?? []);
        foreach (var shelf in current.StoreCollections.OfType<StoreCollection>())
            if (incoming.StoreCollections?.FirstOrDefault(other => other?.ID == shelf.ID) is { } same)
                shelf.Projects = Merge(shelf.Projects ?? [], same.Projects ?? []);
        return current;
    }
}
