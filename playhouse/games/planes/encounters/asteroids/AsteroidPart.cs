/*
 * Measures how far a struck asteroid has drifted, and switches its collider off beyond the limit.
 * A contact or trigger starts a coroutine that compares the distance each frame until the limit is
 * passed or the asteroid is disabled. Disabling also moves it back, so the next enabling records
 * the same start and switches the collider on again.
 */
namespace Playhouse.Games.Planes;

/// <summary>An asteroid that meets nobody any more once it was knocked far away, and is in its place when the field comes again.</summary>
public sealed class AsteroidPart : Component, IContactEnter, ITriggerEnter
{
    internal float _maxOffsetDistance = 20;

    private Collider? _col;
    private Body? _body;
    private Vector2 _startPosition;
    private Coroutine? _distanceCheck;

    protected override void OnEnable()
    {
        _col = Get<Collider>();
        _body = Get<Body>();
        _startPosition = (Vector2)Transform.LocalPosition;
        _col?.Enabled = true;
    }

    protected override void OnDisable()
    {
        StopDistanceCheck();
        // The start holds only X and Y, so the present Z is put back in.
        Transform.LocalPosition = ((Vector3)_startPosition).WithZ(Transform.LocalPosition.Z);
        if (_body != null)
            _body.Stop();
    }

    public void OnContactEnter(Contact contact) => StartDistanceCheck();

    public void OnTriggerEnter(Collider other) => StartDistanceCheck();

    public void StartDistanceCheck() => _distanceCheck ??= StartCoroutine(CheckDistance());

    public void StopDistanceCheck()
    {
        _distanceCheck?.Stop();
        _distanceCheck = null;
    }

    private IEnumerator<Wait> CheckDistance()
    {
        while (((Vector2)Transform.LocalPosition - _startPosition).Length <= _maxOffsetDistance)
            yield return Wait.NextFrame;
        _col?.Enabled = false;
        _distanceCheck = null;
    }
}
