namespace Playhouse.Shell;

/// <summary>What a lamp throws on the wall. It changes softly, so that a child who drums on the lamp doesn't make the room flash.</summary>
internal sealed class LampLight : Component
{
    internal SpriteRenderer _light = null!;

    private const float Seconds = 0.4f;

    public void FadeTo(float alpha)
    {
        Tweens.Kill(_light);
        _light.FadeTo(alpha, Seconds);
    }
}
