namespace Playhouse.Games.Boats;

/// <summary>While it is enabled, the sandbanks of the trip are out of sight: an open island stands on ground of its own.</summary>
public sealed class SandBankHider : Component
{
    protected override void OnEnable() => RandomSandGenerator.instance?.SceneObject.Active = false;

    protected override void OnDisable() => RandomSandGenerator.instance?.SceneObject.Active = true;
}
