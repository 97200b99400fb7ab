namespace Playhouse.Games.Cooking;

/// <summary>Makes a guest known as it comes, and forgotten as it leaves.</summary>
public class CharacterSetter : Component
{
    private GlobalGameplayVisualization? _characterSetter;

    protected override void OnWake() => Inject();

    public virtual void Inject() => _characterSetter = DependencesBuilderProxy.Instance.ResolveDependence<GlobalGameplayVisualization>();

    public void AddCharacter(CommonCharacterAnimator character) => _characterSetter?.Add(character);

    public void RemoveCharacter(CommonCharacterAnimator character) => _characterSetter?.Remove(character);
}
