namespace Playhouse.Gameplay;

/// <summary>Plays its clips once, over the source of its own object.</summary>
public sealed class PlaySound : Component
{
    internal SoundClip[] menuSoundClip = [];

    private SoundSource _menuAudioSource = null!;

    protected override void OnWake() => _menuAudioSource = Get<SoundSource>()!;

    public void PlayMenuSound(int id) => _menuAudioSource.PlayOnce(menuSoundClip[id]);
}
