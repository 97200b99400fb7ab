namespace Playhouse.Books;

/// <summary>The player's way to whoever opened the book. What that one leaves unset does nothing, or is done at once.</summary>
public sealed class PlayerStoreBinding : Component
{
    private static readonly PerRun<PlayerStoreBinding?> _instance = new();

    internal Player player = null!;

    internal Func<bool>? isRated;
    internal Action<Action>? onRate;
    internal Action<string, int, int>? onOpenScene;
    internal Action<string, Action>? onOpenSocialPage;

    /// <summary>Gets whatever a book names, so <see cref="Links"/> should open it.</summary>
    internal Action<string>? onOpenUrl;

    /// <summary>The child leaves the book.</summary>
    internal Action? onSwitchBackToStore;

    /// <summary>Gets the path of a picture.</summary>
    internal Action<string>? onScreenshot;

    internal float soundFxVolume = 1;
    internal float musicVolume = 1;

    public static PlayerStoreBinding? instance => _instance.Value.Alive();

    public bool IsRated => isRated?.Invoke() == true;

    public float SoundFXVolume
    {
        get => soundFxVolume;
        set
        {
            if (soundFxVolume == value)
                return;
            soundFxVolume = value;
            player.audioManager?.SoundFXVolume = value;
        }
    }

    public float MusicVolume
    {
        get => musicVolume;
        set
        {
            if (musicVolume == value)
                return;
            musicVolume = value;
            player.audioManager?.MusicVolume = value;
        }
    }

    public void Rate(Action onComplete)
    {
        if (onRate != null)
            onRate(onComplete);
        else
            onComplete();
    }

    public void OpenScene(string id, int page, int totalPages) => onOpenScene?.Invoke(id, page, totalPages);

    public void OpenSocialPage(string url, Action onComplete)
    {
        if (onOpenSocialPage != null)
            onOpenSocialPage(url, onComplete);
        else
            onComplete();
    }

    public void OpenURL(string url) => onOpenUrl?.Invoke(url);

    public void SwitchBackToStore() => onSwitchBackToStore?.Invoke();

    protected override void OnWake() => _instance.Value = this;

    protected override void OnDestroy()
    {
        if (instance == this)
            _instance.Value = null;
    }
}
