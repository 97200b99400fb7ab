using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Shows what is promoted under a key, once all of it is here.</summary>
public abstract class AdComponentBase : Component
{
    internal AdvertisingInternalID jsonPropertyKey;

    /// <summary>Empty until then.</summary>
    public List<AdContainer> AdContainers { get; protected set; } = [];

    protected sealed override void OnWake()
    {
        OnAwakened();
        if (jsonPropertyKey.keyName is null or AdvertisingInternalID.None)
        {
            Log.Warn("jsonPropertyKey is None key");
            return;
        }
        ListenUntilDestroyed(Signals.Get<WaitAdContainers>(), TakeContainers);
        Signals.Get<TryGetAdContainers>().Dispatch(jsonPropertyKey.keyName);
    }

    protected sealed override void OnDestroy() => OnBeginDestroy();

    public void Show() => OnShow();

    public void Hide() => OnHide();

    protected virtual void OnAwakened() { }

    /// <summary>The containers have come.</summary>
    protected virtual void OnInit() { }

    protected virtual void OnShow() { }

    protected virtual void OnHide() { }

    protected virtual void OnBeginDestroy() { }

    /// <summary>Takes what is promoted, the first time alone: what a parent looks at doesn't change under the finger.</summary>
    private void TakeContainers(string key, List<AdContainer> containers)
    {
        if (key != jsonPropertyKey.keyName)
            return;
        Signals.Get<WaitAdContainers>().RemoveListener(TakeContainers);
        AdContainers = containers;
        OnInit();
    }
}
