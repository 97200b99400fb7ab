namespace Playhouse.Games.Cars;

/// <summary>A pool that also splashes under the wheels of a quick car, or mud, which has the sounds of its own player.</summary>
public sealed class WaterSurfaceSimulationCars : WaterSurface, ITriggerStay
{
    public bool isMud;

    /// <summary>Seconds from one splash under wheels to the next.</summary>
    public float delay = 0.1f;

    private const float Quick = 20;

    private float lastGen;

    public void OnTriggerStay(Collider other)
    {
        if (Clock.Time < lastGen + delay || !other.SceneObject.IsWheel()
            || other.SceneObject.Parent?.Get<Body>() is not { } car || MathF.Abs(car.Velocity.X) < Quick)
            return;
        lastGen = Clock.Time;
        var newest = Floating.Count > 0 ? Floating[^1] : null;
        newest?.SplashMade = newest.SoundPlayed = true;
        var at = other.Transform.Position with { Y = Line };
        MakeSplash(at);
        PlaySplash(at);
    }

    protected override void PlaySplash(Vector3 at)
    {
        if (isMud)
            SoundMudWater.instance?.PlaySplash(SplashSound);
        else
            base.PlaySplash(at);
    }
}
