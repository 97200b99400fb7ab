namespace Playhouse.Core;

/// <summary>
/// Named stores of settings and progress that outlive the run, each in a file of its own. Without a store's name, the
/// operations mean the store "defaults".
/// </summary>
public static partial class Prefs
{
    private static readonly PerRun<Dictionary<(string? Id, bool Temporary), Data>> _stores = new(() => []);

    public static Data defaultPrefs => Load("defaults");

    /// <summary>All who name the same store get the same object.</summary>
    /// <param name="temporary">In the cache folder, for what can be made again.</param>
    public static Data Load(string? id, bool temporary = false)
    {
        if (!_stores.Value.TryGetValue((id, temporary), out var store))
            _stores.Value.Add((id, temporary), store = new Data(id, temporary));
        return store;
    }

    /// <summary>A file that holds a single value and no store. Null when there is none, an error when it is of another type.</summary>
    public static T? Load<T>(string? id, bool temporary = false) =>
        Decode(Read(id, temporary), id, temporary) is { } value ? (T)value : default;

    /// <summary>False when it could not be written; the log says why.</summary>
    public static bool Save(string? id, object? o, bool temporary = false) => Write(id, BinMsg.Encode(o), temporary);

    /// <param name="force">Even when nothing has changed.</param>
    public static void Save(bool force = false)
    {
        if (force)
            defaultPrefs.Touch();
        defaultPrefs.Save();
    }

    public static object? Get(string key) => defaultPrefs[key];

    public static T? Get<T>(string key) => defaultPrefs.Get<T>(key);

    public static T Get<T>(string key, T defaultValue) => defaultPrefs.Get(key, defaultValue);

    public static void Set(string key, object? value) => defaultPrefs.Set(key, value);

    public static bool HasKey(string key) => defaultPrefs.HasKey(key);

    public static void DeleteKey(string key) => defaultPrefs.DeleteKey(key);

    public static void DeleteAll() => defaultPrefs.DeleteAll();

    /// <summary>Null, and a line in the log, for an id that would lead out of the folder.</summary>
    public static string? GetPath(string? id, bool temporary = false) =>
        Folders.Below(temporary ? Folders.Cache : Folders.Data, $"prefs-{id}.txt");

    public static byte[]? Read(string? id, bool temporary = false) =>
        PathOf(id, temporary) is { } path ? SafeFile.Read(path) : null;

    /// <summary>False when it could not be written. Without an id there is nothing to write.</summary>
    public static bool Write(string? id, byte[] bytes, bool temporary = false) =>
        string.IsNullOrEmpty(id) || GetPath(id, temporary) is { } path && SafeFile.Write(path, bytes);

    /// <summary>Deletes the file, and forgets the store.</summary>
    public static void Remove(string? id, bool temporary = false)
    {
        if (PathOf(id, temporary) is { } path)
            SafeFile.Delete(path);
        _stores.Value.Remove((id, temporary));
    }

    /// <summary>Null for what is damaged. The file is kept under another name, since the next save would replace it.</summary>
    private static object? Decode(byte[]? content, string? id, bool temporary)
    {
        try
        {
            return BinMsg.Decode(content);
        }
        catch (ArgumentException error)
        {
            SafeFile.SetAside(GetPath(id, temporary)!, error.Message);
            return null;
        }
    }

    private static string? PathOf(string? id, bool temporary) => string.IsNullOrEmpty(id) ? null : GetPath(id, temporary);
}
