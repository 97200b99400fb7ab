namespace Playhouse.Games.Cooking;

/// <summary>What the soup does where something falls in, and when it boils over with laughter.</summary>
internal sealed class Splashes : Component
{
    internal ParticleEmitter _rings = null!;
    internal ParticleEmitter _drops = null!;
    internal ParticleEmitter _bubbles = null!;

    public void PlopAt(Vector3 place)
    {
        Content.Sound("plop").PlayOnce();
        _drops.EmitAt(place, 9);
        StartCoroutine(Ring(Transform.ToLocal(place)));
    }

    public void Simmer() => _bubbles.Emit(1);

    public void Foam() => _bubbles.Emit(12);

    private IEnumerator<Wait> Ring(Vector3 place)
    {
        for (var i = 0; i < 3; i++)
        {
            _rings.EmitAt(Transform.ToWorld(place), 1);
            yield return Wait.Seconds(0.16f);
        }
    }
}
