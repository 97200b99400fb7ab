namespace Playhouse.Games.Cars;

/// <summary>A piece of the road. It looks different in each race, as it gets one of its sceneries and one of its toys.</summary>
public sealed class TrackPiece : Component
{
    /// <summary>The rows that may stand behind the road. Only the chosen one is ever made.</summary>
    internal Template[] environmentObjects = [];

    /// <summary>The sets of toys that may be on the way. Only the chosen one is ever made.</summary>
    internal Template[] entertainmentObjects = [];

    private readonly SceneEvent _disabledScene = new();

    /// <summary>The car has left it behind, and it is about to be switched off.</summary>
    public event Action OnDisabledScene { add => _disabledScene.Add(value); remove => _disabledScene.Remove(value); }

    public void Initialize(Action? onComplete = null) => StartCoroutine(ChooseVariants(onComplete));

    public void CallOnDisabledScene() => _disabledScene.Raise();

    private IEnumerator<Wait> ChooseVariants(Action? onComplete)
    {
        foreach (var variants in (Template[][])[environmentObjects, entertainmentObjects])
        {
            yield return Wait.NextFrame;
            if (variants is not [])
                Chance.Pick(variants).Make(SceneObject);
        }
        onComplete?.Invoke();
    }
}
