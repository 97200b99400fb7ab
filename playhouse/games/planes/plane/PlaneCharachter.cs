namespace Playhouse.Games.Planes;

/// <summary>The seat of somebody who flies along.</summary>
public sealed class PlaneCharachter : Component
{
    internal Transform characterSit = null!;
    internal int _characterOrder = -5;

    private Animator? _characterAnimator;

    /// <param name="heroAnimation">Of the one who takes the seat.</param>
    public void SetCharacter(Animator heroAnimation)
    {
        _characterAnimator = heroAnimation;
        _characterAnimator.SceneObject.SetParent(characterSit.SceneObject);
        _characterAnimator.Get<SortingGroup>()?.Order = _characterOrder;
    }
}
