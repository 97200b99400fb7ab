namespace Playhouse.Games.Planes;

/// <summary>Lets a hamster squirt ketchup at a touch, and when the plane comes by.</summary>
public sealed class Ketchup : HeroTriggerAndTouchDetector
{
    internal Animator _hamster = null!;

    /// <summary>Plays together with the emitters below it.</summary>
    internal ParticleEmitter _ketchup = null!;
    internal readonly SceneEvent _squirted = new();

    private static readonly NameId Squirts = "Ketchup";

    /// <summary>Squirts, unless it has just done so.</summary>
    public void Squirt()
    {
        if (!canTouch)
            return;
        _hamster.Set(Squirts);
        _ketchup.Play();
        _squirted.Raise();
        SetDelayForTouching();
    }

    protected override void ProcessTouchStart() => Squirt();

    protected override void ProcessTriggerEvent() => Squirt();
}
