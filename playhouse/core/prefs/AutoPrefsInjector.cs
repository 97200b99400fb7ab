namespace Playhouse.Core;

/// <summary>
/// Values by name that outlive the run, in one enciphered file that a worker writes anew after each change. They are read when
/// somebody first asks for one.
/// </summary>
public sealed class AutoPrefsInjector : IDisposable
{
    private const string SavesDataFile = "SavedPrefsData.dat";

    private Dictionary<string, object?>? _savedPrefs;
    private bool _hasChanged;
    private bool _hasReportedSalt;

    public AutoPrefsInjector() => Task.Run(CryptographyUtils.WarmUp);

    private Dictionary<string, object?> SavedPrefs => _savedPrefs ??= LoadData(SavesDataFile) ?? new(100);

    /// <summary>Null for a name that was never saved.</summary>
    public object? GetSavedData(string fieldId) => SavedPrefs.GetValueOrDefault(fieldId);

    /// <summary>Sets a value and saves the file. When the disk refuses, the value is kept, and the next save tries again.</summary>
    /// <typeparam name="T">Bool, int, float or a queue of ints.</typeparam>
    public void SavePrefData<T>(string fieldId, T value)
    {
        if (!AutoPrefsFormat.Holds(value))
        {
            var kind = value!.GetType();
            throw new ArgumentException($"\"{fieldId}\" is not saved: it is of {kind}, not a bool, int, float or queue of ints");
        }
        SavedPrefs[fieldId] = value;
        _hasChanged = true;
        Save();
    }

    /// <summary>Null when there is no such file, or none that can be read: that one is set aside, unless the salt is at fault.</summary>
    public Dictionary<string, object?>? LoadData(string fileName)
    {
        var path = PathOf(fileName);
        if (!CheckSalt() || SafeFile.Read(path) is not { } content)
            return null;
        try
        {
            return AutoPrefsFormat.Decode(CryptographyUtils.Decrypt(content, AppSettings.AutoSavePassword));
        }
        catch (Exception error)
        {
            Log.Error("[AutoPrefs] Reseted " + fileName, error);
            SafeFile.SetAside(path, error.Message);
            return null;
        }
    }

    /// <summary>False, and a line in the log, when the disk is full or refuses or the salt is bad. The file stays as it was.</summary>
    public bool SaveData(string fileName, Dictionary<string, object?> value) =>
        CheckSalt() && Encipher(value)() is { } content && SafeFile.Write(PathOf(fileName), content);

    public void Dispose() => Save();

    /// <summary>A run that has changed nothing leaves the file alone: it may be one that can't be read just now.</summary>
    internal void Save()
    {
        if (_hasChanged && CheckSalt())
            SafeFile.Save(PathOf(SavesDataFile), () => Encipher(SavedPrefs));
    }

    /// <summary>For a worker. Null when there is no room for it on the disk.</summary>
    private static Func<byte[]?> Encipher(Dictionary<string, object?> value)
    {
        var (prefs, free) = (AutoPrefsFormat.Copy(value), ThisDevice.FreeDiskMiB * 1024L);
        var encrypt = CryptographyUtils.EncryptorForWorker(AppSettings.AutoSavePassword);
        return () =>
        {
            var content = encrypt(AutoPrefsFormat.Encode(prefs));
            var needed = content.Length / 1024;
            if (free >= needed)
                return content;
            Log.Warn($"[AutoPrefsInjector] Available disk space {free} Kb, need for write {needed}Kb");
            return null;
        };
    }

    private bool CheckSalt()
    {
        if (CryptographyUtils.HasValidSalt)
            return true;
        if (!_hasReportedSalt)
            Log.Error($"\"auto-save-salt\" in settings.txt must be pairs of hex digits: until it is, {SavesDataFile} is left alone");
        _hasReportedSalt = true;
        return false;
    }

    private static string PathOf(string fileName) => Path.Combine(Folders.Data, fileName);
}
