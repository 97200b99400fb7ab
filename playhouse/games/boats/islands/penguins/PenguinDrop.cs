namespace Playhouse.Games.Boats;

/// <summary>A place for one penguin. It takes one that a finger lets go over it, and none that only falls past.</summary>
public sealed class PenguinDrop : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    /// <summary>Who sits here when the island opens.</summary>
    internal PenguinDrag? _defaultPenguinDrag;

    /// <summary>A penguin has sat down here, or has hopped on the spot.</summary>
    internal readonly SceneEvent _onDropIn = new();
    internal readonly SceneEvent _onDropOut = new();

    /// <summary>How the names of all penguins begin.</summary>
    private const string _penguin = "Penguin";

    private PenguinDrag? _enteredPenguinDrag;
    private PenguinDrag? _droppedPenguinDrag;

    /// <summary>Who sits here, or hops here.</summary>
    public PenguinDrag? Penguin => _droppedPenguinDrag;

    private bool _isDropped => _droppedPenguinDrag != null;

    public void OnTriggerEnter(Collider other) => OnTriggerStay(other);

    public void OnTriggerStay(Collider other)
    {
        if (Find(other) is not { isActive: true } penguin)
            return;
        if (penguin.IsTouching)
        {
            // It may have lain here before a finger took it.
            if (!_isDropped)
                _enteredPenguinDrag = penguin;
            return;
        }
        // Whoever sits here has only been lifted, or tapped.
        var belongsHere = penguin == _droppedPenguinDrag || (!_isDropped && penguin == _enteredPenguinDrag && !penguin.isDropped);
        if (belongsHere && !penguin.isOnIsland)
            DropIn(penguin, withAnimation: true);
    }

    public void OnTriggerExit(Collider other)
    {
        if (Find(other) is not { } penguin)
            return;
        if (penguin == _enteredPenguinDrag)
            _enteredPenguinDrag = null;
        // One that hops on the spot stays.
        if (penguin == _droppedPenguinDrag && penguin.isActive)
            DropOut(penguin);
    }

    public void DropIn(PenguinDrag penguin, bool withAnimation)
    {
        _enteredPenguinDrag = null;
        _droppedPenguinDrag = penguin;
        if (withAnimation)
        {
            penguin.DropToIslandWithAnimation(Transform, _onDropIn.Raise);
            return;
        }
        penguin.DropToIsland(Transform);
        _onDropIn.Raise();
    }

    public void DropOut(PenguinDrag penguin)
    {
        _enteredPenguinDrag = _droppedPenguinDrag = null;
        penguin.DropOut();
        _onDropOut.Raise();
    }

    public void DropInDefaultPenguin()
    {
        if (_defaultPenguinDrag is { } penguin)
            DropIn(penguin, withAnimation: false);
    }

    private static PenguinDrag? Find(Collider other) =>
        other.Alive()?.SceneObject.Name.StartsWith(_penguin, StringComparison.Ordinal) == true ? other.Get<PenguinDrag>() : null;
}
