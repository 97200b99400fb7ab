/*
 * Softens the boat's joint while it touches sand and brings the pull back gradually afterwards.
 * Entering sand lowers frequency, damping and force limit, and staying there renews this whenever
 * rotation has been frozen again. Leaving restores the first two at once, while a coroutine raises
 * the force limit frame by frame. The values to restore are read from the joint at start, so that
 * must precede any contact.
 */
namespace Playhouse.Games.Boats;

/// <summary>On sand the finger pulls the boat more softly, so that it slides over instead of being torn through.</summary>
public sealed class BoatRotation : Component, IContactEnter, IContactStay, IContactExit
{
    internal float frequency = 3.5f;
    internal float damping = 0.6f;

    private const float _collisionMaxForce = 50;
    private const float _initJointMaxForce = 1000;
    private const float Recovery = 10;

    private BoatDrag _boatDrag = null!;
    private float _initJointFrequency;
    private float _initJointDampingRatio;
    private Coroutine? _forceRoutine;

    protected override void OnStart()
    {
        _boatDrag = Get<BoatDrag>()!;
        (_initJointFrequency, _initJointDampingRatio) = (_boatDrag.joint.Frequency, _boatDrag.joint.Damping);
        _boatDrag.joint.MaxForce = _initJointMaxForce;
    }

    public void OnContactEnter(Contact contact)
    {
        if (!IsSand(contact))
            return;
        _boatDrag.onSand = true;
        BoatFreeze(frequency, damping, _collisionMaxForce);
    }

    public void OnContactStay(Contact contact)
    {
        if (!IsSand(contact))
            return;
        // A recovery begun by an earlier exit must not raise the force while sand is still
        // touched.
        _forceRoutine?.Stop();
        // Frozen rotation shows that a grab or a push has set in since the last softening, which
        // left it free.
        if (_boatDrag.IsRotationFrozen)
            BoatFreeze(frequency, damping, _collisionMaxForce);
    }

    public void OnContactExit(Contact contact)
    {
        if (!IsSand(contact))
            return;
        _boatDrag.onSand = false;
        BoatFreeze(_initJointFrequency, _initJointDampingRatio, _collisionMaxForce);
        _forceRoutine?.Stop();
        if (SceneObject.ActiveInTree)
            _forceRoutine = StartCoroutine(ResetJointForce());
    }

    /// <summary>The boat turns freely, and the finger pulls like this.</summary>
    public void BoatFreeze(float frequency, float damping, float maxForce)
    {
        _boatDrag.IsRotationFrozen = false;
        _boatDrag.joint.Frequency = frequency;
        _boatDrag.joint.Damping = damping;
        _boatDrag.joint.MaxForce = maxForce;
    }

    public void ResetMass() => BoatFreeze(_initJointFrequency, _initJointDampingRatio, _initJointMaxForce);

    public IEnumerator<Wait> ResetJointForce()
    {
        // BoatFreeze has just freed the rotation; a boat still held or pushed must lean into its
        // way again.
        _boatDrag.ResetRotation();
        // Counted here, for in the air and in the deep others hold the force down.
        for (var force = _collisionMaxForce; force <= _initJointMaxForce; force += Recovery)
        {
            _boatDrag.joint.MaxForce += Recovery;
            yield return Wait.EndOfFrame;
        }
    }

    private static bool IsSand(Contact contact) => contact.Other.Alive()?.SceneObject.Tag == ConstantsBoat.sandTag;
}
