using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Swaps the screens of the game: releases the one that is shown, and makes another of its template.</summary>
internal sealed class LoadContentScene : Component
{
    /// <summary>Tells when the new screen is ready to be shown.</summary>
    internal ITaskWaiter _taskWaiter = null!;

    /// <summary>Permits during a load.</summary>
    internal DefaultFilter _isLoading = new() { _permissionState = false };
    internal readonly SceneEvent _beginLoading = new();
    internal readonly SceneEvent<SceneObject> _completeLoading = new();

    /// <summary>Raised when the new screen is missing or broken; the log tells why. The listener may begin another load.</summary>
    internal readonly SceneEvent _failLoading = new();

    private TemplateInstance? _operationHandle;
    private string? _previousReference;
    private string? _currentAssetReference;
    private CancellationTokenSource? _cancelLoading;

    /// <summary>The key of the screen that is shown, or on its way.</summary>
    public string? Current => _currentAssetReference;

    protected override void OnEnable()
    {
        var channel = Bus.GetChannel<LoadChannel>();
        ListenUntilDisabled(channel.GetSignal<LoadChannel.LoadContentSignal>(), Load);
        ListenUntilDisabled(channel.GetSignal<LoadChannel.LoadPreviousContentSceneSignal>(), LoadPrevious);
        ListenUntilDisabled(channel.GetSignal<LoadChannel.CancelLoading>(), CancelLoading);
    }

    protected override void OnDestroy() => CancelLoading();

    /// <param name="reference">The key of the screen's template.</param>
    public void Load(string reference)
    {
        if (_isLoading.IsPermitted())
        {
            Log.Warn("[LoadContentScene] Loading is in progress!");
            return;
        }
        CancelLoading();
        _cancelLoading = new CancellationTokenSource();
        var cancellation = _cancelLoading.Token;
        _isLoading.SetState(true);
        _beginLoading.Raise();
        _previousReference = _currentAssetReference;
        _currentAssetReference = reference;
        Unload();
        _operationHandle = Templates.Request(reference);
        Complete(_operationHandle, cancellation).Forget();
    }

    /// <summary>Goes back to the screen before; twice, and it is this one again.</summary>
    public void LoadPrevious()
    {
        if (_previousReference != null)
            Load(_previousReference);
    }

    /// <summary>Cancels the load. A screen that has been made already stays until the next one.</summary>
    public void CancelLoading()
    {
        if (_cancelLoading == null)
            return;
        _cancelLoading.Cancel();
        EndLoading();
    }

    public void Unload() => _operationHandle.ReleaseIfValid();

    private async Task Complete(TemplateInstance handle, CancellationToken cancellation)
    {
        // What is canceled on its way is never made.
        using (cancellation.Register(handle.Release))
            await handle;
        var isReady = !cancellation.IsCancellationRequested && handle.Result is { } content && await Prepare(content);
        if (cancellation.IsCancellationRequested)
            return;
        if (isReady)
            _completeLoading.Raise(handle.Result!);
        // A listener may have canceled it and begun another.
        if (!cancellation.IsCancellationRequested)
            EndLoading();
        if (!isReady)
            _failLoading.Raise();
    }

    private async Task<bool> Prepare(SceneObject content)
    {
        content.Active = true;
        try
        {
            await _taskWaiter.WaitCompletion();
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"{content} could not be prepared: {error.Message}", error);
            return false;
        }
    }

    private void EndLoading()
    {
        _cancelLoading?.Dispose();
        _cancelLoading = null;
        _isLoading.SetState(false);
    }
}
