namespace Playhouse.Games.Cars;

/// <summary>Lets a part of a car move everywhere but in the garage.</summary>
public sealed class AnimatorEnable : Component
{
    internal Animator animator = null!;

    protected override void OnWake() => ListenUntilDestroyed(ScenesManager.OnLoadingDone, Decide);

    protected override void OnStart() => Decide();

    private void Decide()
    {
        if (ScenesManager.instance is { } scenes)
            animator.Enabled = !scenes.CurrentSceneName.StartsWith(ConstantsCars.GarageScenePrefix, StringComparison.Ordinal);
    }
}
