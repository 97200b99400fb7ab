namespace Playhouse.Games.Planes;

/// <summary>Whoever rides the carpet plays for the plane that comes by, until it has gone.</summary>
public sealed class Alladin : PlayingHeroAndObjectAnimationByTrigger
{
    /// <summary>The trigger of its animator for when the plane has gone.</summary>
    internal NameId _idleTriggerAnimation = "Idle";

    private ExternalMusic _music = null!;

    protected override void Init() => _music = Get<ExternalMusic>()!;

    protected override void ProcessTriggerEnterEvent()
    {
        base.ProcessTriggerEnterEvent();
        _music.PlayMusic(0);
    }

    protected override void ProcessTriggerExitEvent()
    {
        PlayAnimation(_idleTriggerAnimation);
        _music.ContinueMusic();
    }
}
