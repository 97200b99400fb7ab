/*
 * Pulls loose things that enter its trigger toward _bottomPoint by their joints. OnTriggerEnter
 * lists a thing in _objectsInTornado and makes it heavier; OnTriggerStay renews the pull until the
 * thing is near the bottom, then switches the joint off and, if the list is full enough, destroys
 * it. Release takes a thing off the list and undoes the extra mass, for OnTriggerExit, OnFrame and
 * OnDisable alike. A listed thing carries that mass exactly once, so list and mass have to change
 * together.
 */
namespace Playhouse.Games.Boats;

/// <summary>Draws loose things down to the ground of the sea. When it holds too many, they vanish one after the other.</summary>
public sealed class ObjectsDown : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    internal Transform _bottomPoint = null!;

    private const float _bottomOffset = 0.5f;
    private const float _scaleToZeroDuration = 0.5f;
    private const int _maxObjectsInTornado = 15;
    private const float _onEnterFrequency = 1;
    private const float _onExitFrequency = 2;
    private const float _massDelimiter = 5;

    private readonly List<ObjectDrag> _objectsInTornado = [];

    /// <summary>One at a time.</summary>
    private bool _canDestroy = true;

    protected override void OnFrame()
    {
        // Nobody tells when a thing is thrown into the boat, or parked.
        for (var i = _objectsInTornado.Count - 1; i >= 0; i--)
            if (_objectsInTornado[i].Alive() is not { isDroppedToBoat: false, isUnderTornado: false })
                Release(_objectsInTornado[i]);
    }

    protected override void OnDisable()
    {
        // Ends because Release takes an entry out even when its thing is already destroyed.
        while (_objectsInTornado.Count > 0)
            Release(_objectsInTornado[^1]);
        _canDestroy = true;
    }

    public void OnTriggerEnter(Collider other)
    {
        // A second entry would add the mass twice: a thing of mass 1 goes to 6 and back to 1, but
        // from 11 it would come back to 6.
        if (Find(other) is not { isDroppedToBoat: false, isUnderTornado: false } thing || _objectsInTornado.Contains(thing))
            return;
        thing.rigid!.Mass += _massDelimiter;
        thing.AddJoint2D();
        _objectsInTornado.Add(thing);
        Pull(thing);
    }

    public void OnTriggerStay(Collider other)
    {
        if (Find(other) is not { IsTouching: false } thing || !_objectsInTornado.Contains(thing))
            return;
        if (!IsBottomNearly(thing))
        {
            // Also catches a thing that a finger has just let go in here, since Pull leaves the
            // joint's target alone while it is held.
            Pull(thing);
            return;
        }
        thing.joint!.Enabled = false;
        if (CanDestroy(thing))
            DestroyObjectInTornado(thing);
    }

    public void OnTriggerExit(Collider other)
    {
        if (Find(other) is { } thing)
            Release(thing);
    }

    public bool IsBottomNearly(ObjectDrag thing) =>
        !thing.isDroppedToBoat && MathF.Abs(thing.Transform.Position.Y - _bottomPoint.Position.Y) <= _bottomOffset;

    /// <summary>
    /// With 16 listed, two vanish in turn, and the other 14 stay until more come in.
    /// </summary>
    public bool CanDestroy(ObjectDrag thing) => _canDestroy && _objectsInTornado.Count >= _maxObjectsInTornado && thing.isActive;

    public void DestroyObjectInTornado(ObjectDrag thing)
    {
        thing.SetActive(false);
        // Goes round Release, as a thing about to be destroyed needs no mass restored; a later
        // exit doesn't find it listed and does nothing.
        _objectsInTornado.Remove(thing);
        _canDestroy = false;
        thing.SetScale(0, _scaleToZeroDuration);
        thing.SceneObject.Destroy(_scaleToZeroDuration);
        Delay(() => _canDestroy = true, _scaleToZeroDuration);
    }

    /// <returns>The loose thing that has come, if it is one that can sink.</returns>
    private static ObjectDrag? Find(Collider other)
    {
        if (other.Alive()?.SceneObject is not { Tag: ConstantsBoat.objectsDownTag } thing || thing.Parent?.Tag == ConstantsBoat.boatTag)
            return null;
        return thing.Get<ObjectDrag>() is { rigid: not null } found ? found : null;
    }

    private void Pull(ObjectDrag thing)
    {
        var joint = thing.joint!;
        joint.Frequency = _onEnterFrequency;
        if (thing.IsTouching)
            return;
        joint.Target = _bottomPoint.Position;
        joint.Enabled = true;
    }

    private void Release(ObjectDrag thing)
    {
        if (!_objectsInTornado.Remove(thing) || thing.Alive() == null)
            return;
        thing.rigid!.Mass -= _massDelimiter;
        thing.joint!.Frequency = _onExitFrequency;
        if (!thing.IsTouching)
            thing.joint.Enabled = false;
    }
}
