namespace Playhouse.Games.Planes;

/// <summary>The pilot eats it up, bite by bite, while it flies along before him.</summary>
public sealed class Snack : Component, ITriggerEnter
{
    internal Eatable _eatable = null!;

    /// <summary>Lets the pilot chew.</summary>
    internal EatingObjectByTrigger _pilotsPart = null!;

    private const float BiteSeconds = 0.6f;

    private Coroutine? _meal;

    protected override void OnDisable() => _meal?.Stop();

    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane() && _meal is not { IsRunning: true })
            _meal = StartCoroutine(EatUp());
    }

    /// <summary>Takes a bite without the plane, as for a finger.</summary>
    public void Bite()
    {
        _eatable.EatPart();
        _pilotsPart.PlayHeroAnimations();
    }

    private IEnumerator<Wait> EatUp()
    {
        // The first bite is that of the plane's touch.
        _pilotsPart.PlayHeroAnimations();
        var thing = Get<SpawnedObjectBase>();
        for (var bites = 1; bites < _eatable._stateTriggers.Count; bites++)
        {
            yield return Wait.Seconds(BiteSeconds);
            // A finger had the last one.
            if (!Get<Collider>()!.Enabled)
                yield break;
            thing?.SetAnimationTrigger();
            Bite();
        }
    }
}
