/*
 * Each frame puts the object at its target's x and a fixed height; without a living target it
 * stays put.
 */
namespace Playhouse.Games.Cars;

/// <summary>Snow that falls wherever its target goes.</summary>
public sealed class SnowFollow : Component
{
    internal Transform targetFollow = null!;

    private const float Height = 70;

    protected override void OnFrame()
    {
        if (targetFollow.Alive() is { } target)
            Transform.Position = (target.Position.X, Height);
    }
}
