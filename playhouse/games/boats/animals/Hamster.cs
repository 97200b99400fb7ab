namespace Playhouse.Games.Boats;

/// <summary>A hamster who looks out of his barrel while a boat passes.</summary>
public sealed class Hamster : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    internal Animator _animator = null!;

    private static readonly NameId _isShow = "isShow";

    public void OnTriggerEnter(Collider other) => Show(other, true);

    public void OnTriggerStay(Collider other) => Show(other, true);

    public void OnTriggerExit(Collider other) => Show(other, false);

    private void Show(Collider other, bool isShown)
    {
        if (other.IsBoat())
            _animator.Set(_isShow, isShown);
    }
}
