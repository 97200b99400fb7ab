namespace Playhouse.Gameplay;

/// <summary>Plays any of its clips once, over the source of its own object.</summary>
public sealed class PlayRandomAudioClip : Component
{
    internal SoundClip[] clips = [];

    private SoundSource _source = null!;

    protected override void OnStart() => _source = Get<SoundSource>()!;

    public void PlayRandomSound() => _source.PlayOnce(Chance.Pick(clips));
}
