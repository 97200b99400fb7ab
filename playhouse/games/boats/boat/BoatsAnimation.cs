namespace Playhouse.Games.Boats;

/// <summary>Tells the boat's animator in which ways the boat moves: fast, backwards, through the air and so on.</summary>
public sealed class BoatsAnimation : Component
{
    internal Animator boatsAnimator = null!;

    // Its parameters. An empty name is one that this boat doesn't have.
    internal string parametrFastMoving = "";
    internal string parametrReverse = "";
    internal string parametrBottom = "";
    internal string parametrAir = "";
    internal string parametrMoving = "";
    internal string parametrAirFast = "";
    internal string parametrLowMoving = "";

    internal ParticleEmitter[] particle = [];
    internal bool canOffParticleUnderWater;

    /// <summary>Units a second up or down that frighten the hero.</summary>
    internal float velocityForHeroFrightening = 20;

    /// <summary>A bubble carries the boat.</summary>
    internal bool isInBubble;

    private Body _boatRigit = null!;
    private (NameId Parameter, Func<Vector2, float, bool> IsSo)[] _moveAction = [];

    protected override void OnWake() => boatsAnimator.KeepsState = true;

    protected override void OnStart()
    {
        _boatRigit = Get<Body>()!;
        _moveAction =
        [
            .. State(parametrAirFast, static (v, _) => v.X > 5 && MathF.Abs(v.Y) < 10),
            .. State(parametrFastMoving, static (v, _) => v.X > 5),
            .. State(parametrMoving, static (v, _) => MathF.Abs(v.X) > 1),
            .. State(parametrLowMoving, static (v, _) => v.X is > 0.5f and < 5),
            .. State(parametrAir, static (_, y) => y > 0),
            .. State(parametrBottom, (_, y) => y < -3 && !isInBubble),
            .. State(parametrReverse, static (v, _) => v.X < -5 && MathF.Abs(v.Y) < 10),
        ];
        ListenUntilDestroyed(Finish.onFinish, SetParticleEmissionOff);
    }

    protected override void OnFrame()
    {
        Hero.instance?.velocityForFrighteningAnimation = velocityForHeroFrightening;
        if (canOffParticleUnderWater && !Finish.isFinish)
            SetParticleEmissionState(BoatDrag.instance is not { isUnderWater: true });
        foreach (var (parameter, isSo) in _moveAction)
            boatsAnimator.Set(parameter, isSo(_boatRigit.Velocity, Transform.Position.Y));
    }

    /// <summary>The boat rests, whatever it did last.</summary>
    public void ResetState()
    {
        foreach (var (parameter, _) in _moveAction)
            if (parameter != (NameId)parametrMoving)
                boatsAnimator.Set(parameter, false);
    }

    /// <param name="isOn">False lets the boat only rest and blink.</param>
    public void OnEnableComponents(bool isOn)
    {
        Enabled = isOn;
        if (!isOn)
            boatsAnimator.Reset();
        foreach (var emitter in particle)
            emitter.SceneObject.Active = isOn;
        if (isOn)
            SetParticleEmissionOn();
    }

    public void SetParticleEmissionState(bool isOn)
    {
        foreach (var emitter in particle)
            emitter.Emits = isOn;
    }

    public void SetParticleEmissionOn() => SetParticleEmissionState(true);

    public void SetParticleEmissionOff() => SetParticleEmissionState(false);

    private static (NameId, Func<Vector2, float, bool>)[] State(string parameter, Func<Vector2, float, bool> isSo) =>
        parameter == "" ? [] : [(parameter, isSo)];
}
