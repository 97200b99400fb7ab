namespace Playhouse.Games.Cars;

/// <summary>Lets a loose part of the car move by itself only in races.</summary>
public sealed class Rigidbody2dChangeSimulated : Component
{
    public IReadOnlyList<Body> Rigidbody2Ds => field ??= SceneObject.GetAll<Body>();

    protected override void OnEnable()
    {
        ScenesManager.OnTrackLoaded += Begin;
        ScenesManager.OnGarageLoaded += End;
    }

    protected override void OnStart() => End();

    protected override void OnDisable()
    {
        ScenesManager.OnTrackLoaded -= Begin;
        ScenesManager.OnGarageLoaded -= End;
    }

    private void Begin() => SetSimulated(true);

    private void End() => SetSimulated(false);

    private void SetSimulated(bool isSimulated)
    {
        foreach (var body in Rigidbody2Ds)
            body.Enabled = isSimulated;
    }
}
