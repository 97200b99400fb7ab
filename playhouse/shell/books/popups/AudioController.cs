namespace Playhouse.Shell;

/// <summary>Keeps the sound source on its object silent while a popup lies over the shelves.</summary>
public sealed class AudioController : Component
{
    private SoundSource? _audioSource => field ??= Get<SoundSource>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(PopupManager.OnAddToBackStack, Mute);
        ListenUntilDisabled(PopupManager.OnBackStackIsEmpty, UnMute);
    }

    protected override void OnStart()
    {
        if (PopupManager.GetBakStackSize() > 0)
            Mute();
    }

    public void Mute() => _audioSource?.Mute = true;

    public void UnMute() => _audioSource?.Mute = false;
}
