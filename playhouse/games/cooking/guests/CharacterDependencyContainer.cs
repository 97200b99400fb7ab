namespace Playhouse.Games.Cooking;

/// <summary>Publishes who knows the guests. It wakes before all that ask for it.</summary>
[HookOrder(-100)]
public sealed class CharacterDependencyContainer : Component
{
    internal GlobalGameplayVisualization _sourceProvider = null!;

    /// <summary>The paths of the scenes whose end the binding outlives.</summary>
    internal string[] _scene = [];

    protected override void OnWake() =>
        DependencesBuilderProxy.Instance.BindDependenceRealization<GlobalGameplayVisualization>(_sourceProvider, _scene);
}
