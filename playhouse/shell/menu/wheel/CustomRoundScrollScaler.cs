using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Lets islands grow as they come to the front. It scales each object's first child: the object itself is a spoke.</summary>
public sealed class CustomRoundScrollScaler : ScrollResizingModifier
{
    /// <summary>How much of what is missing each step of the wheel makes up.</summary>
    private const float Approach = 0.4f;

    protected override void UpdateScrollObjectsScale()
    {
        foreach (var spoke in _childObjects)
        {
            var island = spoke.Children[0];
            var size = MaxObjectSize - MathF.Abs(island.Position.X) / _distanceBetweenObjects * MinObjectSize;
            island.Scale = Calc.Lerp(island.Scale, Vector3.One * Calc.Clamp(size, MinObjectSize, MaxObjectSize), Approach);
        }
    }
}
