/*
 * Moves one bubble from its start up to the surface while it grows, rests and shrinks, all from a
 * single age counter. Rise must come first, as it supplies the water that OnStep reads.
 */
namespace Playhouse.Games.Boats;

/// <summary>A bubble that rises to the surface, rides the waves and fades.</summary>
public sealed class WaterBubble : Component
{
    internal float startScale = 0.3f;

    private const float RiseSpeed = 5;
    private const float BelowSurface = 0.05f;
    private const float SmallestScale = 0.05f;
    private const float LargestScale = 0.6f;

    // In turn. There are hundreds of bubbles, and a tween for each would be garbage.
    private const float GrowSeconds = 0.5f;
    private const float RestSeconds = 0.2f;
    private const float FadeSeconds = 3;

    private WaterSurface water = null!;
    private float _height;
    private bool _isUpped;
    private float _fullScale;
    private float _age;

    protected override void OnWake() => _height = Get<SpriteRenderer>()!.Sprite!.Shape.Height;

    protected override void OnStep()
    {
        // Ends after 0.5 + 0.2 + 3 = 3.7 seconds, or at once where the water has no height. Being
        // inactive lets PoolingWaterBubbles hand the bubble out again.
        if (water.HeightAt(Transform.Position.X) is not { } surface || _age > GrowSeconds + RestSeconds + FadeSeconds)
        {
            SceneObject.Active = false;
            return;
        }
        _age += Clock.FrameTime;
        var scale = _age < GrowSeconds
            ? Calc.Lerp(startScale, _fullScale, _age / GrowSeconds)
            : Calc.Lerp(_fullScale, 0, (_age - GrowSeconds - RestSeconds) / FadeSeconds);
        Transform.Scale = Vector3.One * scale;
        // The centre sits half the scaled height below the surface: height 1 at scale 0.4 gives
        // 0.2 + 0.05 = 0.25.
        var top = surface - _height * scale / 2 - BelowSurface;
        var height = _isUpped ? top : Transform.Position.Y + RiseSpeed * Clock.FrameTime;
        // Once set it stays set until the next Rise, so the bubble follows the surface up as well
        // as down.
        _isUpped |= height >= top;
        Transform.SetPositionXY(Transform.Position.X, MathF.Min(height, top));
    }

    public void Rise(WaterSurface surface, Vector3 place)
    {
        // Resets what the last life left behind, since bubbles are reused.
        water = surface;
        _isUpped = false;
        _age = 0;
        _fullScale = Chance.Range(SmallestScale, LargestScale);
        Transform.Position = place;
        Transform.Scale = Vector3.One * startScale;
        SceneObject.Active = true;
    }
}
