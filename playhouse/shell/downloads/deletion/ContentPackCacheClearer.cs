using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Deletes the packs of one game, but for those that other games on this device need too.</summary>
public sealed class ContentPackCacheClearer : BaseSettingDeleteButton
{
    private static readonly PerRun<Task> _lastClearing = new(() => Task.CompletedTask);

    /// <summary>The label of the game's packs.</summary>
    internal string? _labelReference;
    internal GamesType _gamesType;

    /// <summary>Games that have the same label, and go with this one.</summary>
    internal GamesType[] _companions = [];

    /// <summary>The labels of all games that could need some of its packs.</summary>
    internal string[] _otherLabels = [];

    /// <summary>What deleting all of them frees, in MiB.</summary>
    internal static float RoomOf(IReadOnlyList<ContentPackCacheClearer> chosen)
    {
        var labels = chosen.Select(entry => entry._labelReference!).ToHashSet();
        var others = chosen.SelectMany(entry => entry._otherLabels).Distinct().Where(label => !labels.Contains(label) && IsNeeded(label));
        return ContentPacks.ClearableBytes(labels, others) / DownloadSizeGetter.BytesPerMiB;
    }

    protected override void OnSelected() => TrashButtonViewController.DeleteContentsHandle += ClearCache;

    protected override void OnUnSelected() => TrashButtonViewController.DeleteContentsHandle -= ClearCache;

    public void ClearCache() => ClearCacheByKey(_labelReference.GetRuntimeKey());

    public void ClearCacheByKey(string key)
    {
        // One after the other: of two that are deleted together, neither keeps a pack for the other.
        _lastClearing.Value = ClearAfter(_lastClearing.Value, key);
        _lastClearing.Value.Forget();
    }

    private async Task ClearAfter(Task last, string key)
    {
        await last.ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing);
        var clearing = ContentPacks.Clear(key, _otherLabels.Where(IsNeeded));
        await clearing;
        // One that has lost only a part can't be played either.
        if (!clearing.Result && ContentPacks.AreHere(key))
            return;

        UserPreferences.Instance.SetStatusOfContentPack(key, false);
        foreach (var game in (GamesType[])[_gamesType, .. _companions])
            UserPreferences.Instance.SetIsDownloadCurrentGame(game.ToString(), false);
        Signals.Get<DeleteGameSignal>().Dispatch();
        NDebug.Log($"[ContentPackCacheClearer] Clear cache {key}");
    }

    /// <summary>It is here, or on its way.</summary>
    private static bool IsNeeded(string label) => ContentPackDownloader.Instance!.GetItemState(label) != GameState.CanDownload;
}
