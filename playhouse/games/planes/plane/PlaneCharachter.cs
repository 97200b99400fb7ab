namespace Playhouse.Games.Planes;

/// <summary>The seat of somebody who flies along.</summary>
public sealed class PlaneCharachter : Component
{
    internal Transform characterSit = null!;
    internal int _characterOrder = HeroPlanes.OrderAboard;

    /// <param name="heroAnimation">Of the one who takes the seat.</param>
    public void SetCharacter(Animator heroAnimation)
    {
        heroAnimation.SceneObject.SetParent(characterSit.SceneObject, Keep.Local);
        heroAnimation.Get<SortingGroup>()?.Order = _characterOrder;
    }
}
