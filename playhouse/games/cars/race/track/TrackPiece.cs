namespace Playhouse.Games.Cars;

/// <summary>A piece of the road. It looks different in each race, as it keeps one of its sceneries and one of its toys.</summary>
public sealed class TrackPiece : Component
{
    internal SceneObject?[] environmentObjects = [];
    internal SceneObject?[] entertainmentObjects = [];

    private readonly SceneEvent _disabledScene = new();

    /// <summary>The car has left it behind, and it is about to be switched off.</summary>
    public event Action OnDisabledScene { add => _disabledScene.Add(value); remove => _disabledScene.Remove(value); }

    public void Initialize(Action? onComplete = null) => StartRoutine(ChooseVariants(onComplete));

    public void CallOnDisabledScene() => _disabledScene.Raise();

    private IEnumerator<Wait> ChooseVariants(Action? onComplete)
    {
        foreach (var variants in (SceneObject?[][])[environmentObjects, entertainmentObjects])
        {
            var chosen = Chance.Range(0, variants.Length);
            for (var i = 0; i < variants.Length; i++)
            {
                yield return Wait.NextFrame;
                if (i == chosen)
                {
                    variants[i]!.Active = true;
                    continue;
                }
                variants[i]!.Destroy();
                variants[i] = null;
            }
        }
        onComplete?.Invoke();
    }
}
