namespace Playhouse.Shell;

/// <summary>Blends the heroes' walk in as they gather speed: their layer 1 goes forwards, layer 2 backwards.</summary>
public sealed class AnimController : Component
{
    private const float Standstill = 0.01f;

    internal float currentSpeed;
    internal Animator[] animatorHeroes = [];

    /// <summary>To be called in every frame of the movement: each call comes a little nearer to the speed.</summary>
    public void SelectAnimLayer(float speed)
    {
        currentSpeed = Calc.Lerp(currentSpeed, speed, Clock.FrameTime);
        if (MathF.Abs(currentSpeed) <= Standstill)
            return;
        var layer = currentSpeed > 0 ? 1 : 2;
        foreach (var hero in animatorHeroes)
            if (layer < hero.Layers.Count)
                hero.Layers[layer].Weight = MathF.Abs(currentSpeed);
    }
}
