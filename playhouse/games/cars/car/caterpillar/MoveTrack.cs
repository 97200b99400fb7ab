namespace Playhouse.Games.Cars;

/// <summary>
/// Lets a caterpillar's belt run with the wheels in it. While the car coasts, the belt also makes them turn together.
/// </summary>
public sealed class MoveTrack : Component
{
    internal LineRenderer?[] tracks = [];

    /// <summary>The material of the belts, whose picture repeats.</summary>
    internal Material trackMaterial = null!;

    /// <summary>The wheels in the belt. The first one leads.</summary>
    internal WheelJoint[] wheels = [];

    /// <summary>How far the picture moves in a physics step at full speed, in lengths of it.</summary>
    internal float moveOffset = 0.01f;

    private const float CoastingFactor = 2.5f;

    private static readonly NameId _mainTex = "_MainTex";

    private CarWheel _carWheel = null!;
    private Coroutine? _scroll;

    protected override void OnWake()
    {
        _carWheel = Get<CarWheel>()!;
        trackMaterial = new Material(trackMaterial);
        trackMaterial.SetOffset(_mainTex, Vector2.Zero);
        foreach (var track in tracks)
            track?.Material = trackMaterial;
        ListenUntilDestroyed(ScenesManager.OnGarageLoaded, DisableTrack);
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, SetOnRoad);
    }

    public void SetOnRoad()
    {
        if (_scroll is not { IsRunning: true })
            _scroll = StartCoroutine(Scroll());
    }

    public void DisableTrack() => _scroll?.Stop();

    /// <param name="way">In lengths of the picture, forward.</param>
    internal void Run(float way)
    {
        // Any faster, its plates would seem to run backwards.
        const float most = 0.1f;
        trackMaterial.SetOffset(_mainTex, trackMaterial.GetOffset(_mainTex) + (Calc.Clamp(way, -most, most), 0));
    }

    private IEnumerator<Wait> Scroll()
    {
        while (true)
        {
            yield return Wait.NextStep;
            var isDriven = _carWheel.accelerate || _carWheel.breaks;
            var speed = isDriven ? wheels[0].Motor.Speed : TurnTogether() * CoastingFactor;
            Run(-speed / _carWheel.maxSpeed * moveOffset);
        }
    }

    /// <returns>Their common speed, in degrees a second, which decays slowly.</returns>
    private float TurnTogether()
    {
        var speed = wheels[0].Connected!.AngularVelocity;
        foreach (var joint in wheels)
        {
            if (joint.Connected is not { Kind: not BodyKind.Static } wheel)
                continue;
            if (speed > MathF.Abs(wheel.AngularVelocity))
                speed = wheel.AngularVelocity;
            wheel.AngularVelocity = Calc.Lerp(speed, 0, Clock.FrameTime);
        }
        return speed;
    }
}
