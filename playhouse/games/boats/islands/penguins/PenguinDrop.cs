namespace Playhouse.Games.Boats;

/// <summary>A place for one penguin. It takes one that is let go over it, and none that only falls past.</summary>
public sealed class PenguinDrop : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    /// <summary>Who sits here at first.</summary>
    internal PenguinDrag? _defaultPenguinDrag;

    /// <summary>With which the names of penguins begin.</summary>
    private const string _penguin = "Penguin";

    private PenguinDrag? _enteredPenguinDrag;
    private PenguinDrag? _droppedPenguinDrag;
    private bool _isDropped;

    public void OnTriggerEnter(Collider other)
    {
        if (!_isDropped && Find(other) is { IsTouching: true } penguin)
            _enteredPenguinDrag = penguin;
    }

    public void OnTriggerStay(Collider other)
    {
        if (!_isDropped && _enteredPenguinDrag is { IsTouching: false, isDropped: false } penguin && Find(other) == penguin)
            DropIn(penguin, withAnimation: true);
    }

    public void OnTriggerExit(Collider other)
    {
        if (Find(other) is not { } penguin)
            return;
        if (penguin == _droppedPenguinDrag)
            DropOut(penguin);
        else if (penguin == _enteredPenguinDrag)
            _enteredPenguinDrag = null;
    }

    public void DropIn(PenguinDrag penguin, bool withAnimation)
    {
        _isDropped = true;
        _enteredPenguinDrag = null;
        if (withAnimation)
        {
            penguin.DropToIslandWithAnimation(Transform, () => _droppedPenguinDrag = penguin);
            return;
        }
        _droppedPenguinDrag = penguin;
        penguin.DropToIsland(Transform);
    }

    public void DropOut(PenguinDrag penguin)
    {
        _isDropped = false;
        penguin.DropOut();
        _enteredPenguinDrag = _droppedPenguinDrag = null;
    }

    public void DropInDefaultPenguin()
    {
        if (_defaultPenguinDrag is { } penguin)
            DropIn(penguin, withAnimation: false);
    }

    private static PenguinDrag? Find(Collider other) =>
        other.Alive()?.SceneObject.Name.StartsWith(_penguin, StringComparison.Ordinal) == true ? other.Get<PenguinDrag>() : null;
}
