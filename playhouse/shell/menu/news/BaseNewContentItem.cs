using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Something that wears a badge from the version that brought it until the child has been there.</summary>
public abstract class BaseNewContentItem : Component
{
    internal bool isNewForCurrentVersion;
    internal NewContentData newContentData = new();
    internal NewContentItemView view = null!;

    public bool IsInitialized { get; private set; }

    public bool IsNew => newContentData.IsNew;

    public GamesType GameType => newContentData._gameType;

    protected sealed override void OnStart()
    {
        if (!IsInitialized)
            Initialize();
        OnStarted();
    }

    /// <summary>Finds out whether it is new, and shows that. It does so by itself as it starts, unless somebody asked before.</summary>
    public void Initialize()
    {
        SetAssetName();
        InitializeData();
        view.UpdateState(IsNew);
        OnInitialized();
        IsInitialized = true;
    }

    /// <summary>Whether any version of the app has shown it on this device, new or not.</summary>
    public bool WasEverShown()
    {
        SetAssetName();
        return NewContentPreferences.WasEverShown(newContentData);
    }

    /// <summary>It is never new again; its badge stays until the scene goes.</summary>
    public virtual void OnEntered()
    {
        newContentData.IsNew = false;
        foreach (var version in Core.UserPreferences.AppAllVersions)
            NewContentPreferences.SetNewContentItemState(newContentData, version);
    }

    protected virtual void OnStarted() { }

    protected virtual void OnInitialized() { }

    protected abstract void SetAssetName();

    /// <summary>What was new in an earlier version and never entered stays new.</summary>
    protected virtual bool GetInitialState() => isNewForCurrentVersion
        || Core.UserPreferences.AppAllVersions.SkipLast(1)
            .Any(version => NewContentPreferences.GetNewContentItemState(newContentData, version));

    protected void InitializeData()
    {
        var version = ThisDevice.AppVersion;
        newContentData.IsNew = NewContentPreferences.GetItemInitialStateSaved(newContentData, version)
            ? NewContentPreferences.GetNewContentItemState(newContentData, version)
            : GetInitialState();
        NewContentPreferences.SetNewContentItemState(newContentData, version);
        NewContentPreferences.SetItemInitialStateSaved(newContentData, version, true);
    }
}
