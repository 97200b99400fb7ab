namespace Playhouse.Games.Planes;

/// <summary>Plays music of its own while the plane is inside its trigger.</summary>
public sealed class CheshireCatMusic : HeroTriggerDetector
{
    private ExternalMusic _customMusic = null!;

    protected override void OnWake() => _customMusic = Get<ExternalMusic>()!;

    protected override void ProcessTriggerEnterEvent() => _customMusic.PlayMusic(0);

    protected override void ProcessTriggerExitEvent() => _customMusic.ContinueMusic();
}
