namespace Playhouse.Shell;

/// <summary>What is new in which version of the app. Each change is saved at once.</summary>
public static class NewContentPreferences
{
    /// <summary>Which of the new islands the wheel presented last.</summary>
    public static int LastNewContentPlatformIndex
    {
        get => Store.Get("last_new_content_platform_index", -1);
        set => Save("last_new_content_platform_index", value);
    }

    private static Prefs.Data Store => Prefs.Load(nameof(NewContentPreferences));

    /// <summary>It was decided whether this is new in that version.</summary>
    public static bool GetItemInitialStateSaved(NewContentData data, string version) => Store.Get(DecidedKey(data, version), false);

    /// <summary>It was decided in any version whether this is new there.</summary>
    public static bool WasEverShown(NewContentData data) =>
        Core.UserPreferences.AppAllVersions.Any(version => GetItemInitialStateSaved(data, version));

    public static void SetItemInitialStateSaved(NewContentData data, string version, bool value) => Save(DecidedKey(data, version), value);

    public static bool GetNewContentItemState(NewContentData data, string version) => Store.Get(NewKey(data, version), false);

    public static void SetNewContentItemState(NewContentData data, string version) => Save(NewKey(data, version), data.IsNew);

    /// <summary>A badge of this game has made its entrance in that version.</summary>
    public static bool GetItemAnimationState(NewContentData data, string version) => Store.Get(AnimatedKey(data, version), false);

    public static void SetItemAnimationState(NewContentData data, string version, bool value) => Save(AnimatedKey(data, version), value);

    private static string DecidedKey(NewContentData data, string version) =>
        $"is_new_content_initially_set{data._gameType}{data.AssetName}{version}";

    private static string NewKey(NewContentData data, string version) =>
        $"is_new_content_item_new{data._gameType}{data.AssetName}{version}";

    private static string AnimatedKey(NewContentData data, string version) => $"is_new_content_item_animated{data._gameType}{version}";

    private static void Save(string key, object value)
    {
        // Islands tell the same again whenever they come by.
        if (!value.Equals(Store[key]))
            Store.Save(key, value);
    }
}
