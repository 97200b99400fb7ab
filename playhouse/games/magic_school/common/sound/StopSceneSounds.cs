namespace Playhouse.Games.MagicSchool;

/// <summary>Tells what else must fall silent when a room goes.</summary>
public sealed class StopSceneSounds : Component
{
    internal readonly SceneEvent StopSceneSoundEffects = new();

    protected override void OnStart() => ListenUntilDestroyed(MSScenesManager.instance!.LoadSceneStarted, StopSounds);

    public void StopSounds() => StopSceneSoundEffects.Raise();
}
