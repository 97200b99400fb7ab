namespace Playhouse.Games.MagicSchool;

/// <summary>While the hall is on show, its magic hums every now and then.</summary>
public sealed class MenuSoundPlayer : Component
{
    private const float FirstWait = 4;
    private const float Volume = 0.5f;

    internal string menuSoundGroup = "";
    internal string _MagicLineClipName = "";
    internal float _magicLineAnimationDuration = 4;
    internal float _waitDuration = 16;

    private MSScenesManager _scenesManager = null!;
    private Sequence? _sequence;

    private SoundSet? Sounds => SoundSet.Find(menuSoundGroup);

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, StartStopAudio);
    }

    protected override void OnDestroy() => StopAllSounds();

    public void StartStopAudio()
    {
        StopAllSounds();
        if (_scenesManager.CurrentSceneName == SceneName.Menu)
            Delay(PlayMagicLineSound, FirstWait);
    }

    public void StopAllSounds()
    {
        CancelDelays(PlayMagicLineSound);
        _sequence?.Kill();
        Sounds?.FadeOut(0.3f);
    }

    public void PlayMagicLineSound()
    {
        _sequence?.Kill();
        _sequence = new Sequence()
            .Call(() => Sounds?.Play(_MagicLineClipName, Volume))
            .Interval(_magicLineAnimationDuration)
            .Call(() => Sounds?.FadeOut(1))
            .Interval(_waitDuration)
            .Endless();
    }
}
